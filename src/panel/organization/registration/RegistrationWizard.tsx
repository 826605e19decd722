/*
 * Leads through the registration one step at a time and sends everything at the end. Typed values
 * and ticks live here, above the steps, so they survive when the fieldset of one step is replaced
 * by that of the next. Submitting the form checks the current step, then either moves on or sends
 * the request; a refusal is shown and opens the step that refusedStep picks. A tax number look-up
 * runs beside this and merges its answer into the typed values.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { errorCode, errorText, isAnswerLost } from '../../../core/api';
import { useAction, useForm, useLatest, useLoad } from '../../../core/hooks';
import { useLeaveGuard } from '../../../core/unsaved';
import { Button, ErrorNote, Icon, useKeptFocus } from '../../../ui';
import { getLanguage, text, translate } from '../../../ui/translation';
import { requiredConsentsGiven, type Ticks } from '../legal/consents';
import { useSignupConsents } from '../legal/signup-consents';
import { loadRegistrationOptions, lookupTaxNumber, submitOrganizationRegistration } from './api';
import {
  type RegistrationForm,
  refusedStep,
  registrationRequest,
  registrationSteps,
  stepProblem,
  withTaxpayer,
} from './registration';
import { AddressFields, ConsentFields, OrganizationFields, OwnerFields } from './StepFields';

const lastStep = registrationSteps.length - 1;
/**
 * The leave guard compares with this object by identity, so it has to be one shared constant: a
 * literal built on each render would always differ and look like unsaved input.
 */
const untouched: RegistrationForm = { participants: 50 };
// The founder may also have had an account for long, as a parent: nobody can tell.
const founded = text(
  'Udała się wcześniejsza próba: zaloguj się hasłem, które w niej podano. Jeśli konto istniało już przed nią, zarejestruj organizację z innym adresem e-mail.',
);

export function RegistrationWizard({ onDone }: { onDone: (done: { email?: string; message?: string }) => void }) {
  // Until the options are there the list is empty and no industry is preselected;
  // registrationRequest then sends ''.
  const industries = useLoad(loadRegistrationOptions, { key: 'options' }).data?.industries ?? [];
  const consents = useSignupConsents();
  const { form: typed, change } = useForm(untouched);
  const { form: ticks, change: tick } = useForm<Ticks>({});
  const [step, setStep] = useState(0);
  // The fields of the other steps are not on the page.
  useLeaveGuard(typed !== untouched);
  /** What our own check has found, in Polish. */
  const [problem, setProblem] = useState('');
  const lookup = useAction();
  const sending = useAction();
  const fields = useStepFocus(step);
  useKeptFocus(fields, !!(lookup.busy || sending.busy));
  // The first industry is only a default laid under the typed values. It stays out of the typed
  // form, so that its arrival alone does not count as unsaved input.
  const form = { industry: industries[0], ...typed };
  // A look-up answers later, while typing may go on. Merging into the form as it was at the click
  // would undo what was typed since.
  const latest = useLatest(typed);
  const failure = sending.error ?? lookup.error;

  // A failure is shown in preference to a problem, so old failures have to go or the new message
  // would stay hidden. The look-up is cleared only when it failed: the notice of a successful one
  // is what marks the number as looked up.
  const say = (message: string) => {
    setProblem(message);
    sending.clear();
    if (lookup.error) lookup.clear();
  };
  const goTo = (next: number) => {
    say('');
    setStep(next);
  };

  const lookUp = (nip = '') => {
    say('');
    // The notice names the number, so that it goes when another one is typed.
    void lookup.run(() => lookupTaxNumber(nip).then((found) => change(withTaxpayer(latest.current, found))), {
      notice: nip,
    });
  };

  /** The address of an earlier try without an answer, which may have succeeded. */
  const tried = useRef<string | undefined>('');
  // Runs inside sending.run. Refusals are thrown on after the step has changed, so that the action
  // still ends with an error to show.
  const register = async () => {
    try {
      const { message } = await submitOrganizationRegistration(registrationRequest(form, ticks, getLanguage()));
      onDone({ email: form.email, message });
    } catch (refusal) {
      // Suppose the answer to a first try is lost, and a second try with the same address is told
      // that the account exists. The first one may well have succeeded, so this ends as done, with
      // a message that explains both possibilities. With another address it stays an ordinary
      // refusal.
      if (errorCode(refusal) === 'ACCOUNT_EXISTS' && tried.current === form.email) {
        return onDone({ email: form.email, message: founded });
      }
      // Only a lost answer leaves the outcome open. After a clear refusal there is nothing to
      // remember.
      if (isAnswerLost(refusal)) tried.current = form.email;
      setStep(refusedStep(refusal));
      throw refusal;
    }
  };

  // This is the only way forward, so the last step is reached only through the checks of those
  // before it. The form has noValidate, which leaves these checks to do the work of the browser's
  // own.
  const goOn = (event: Event) => {
    event.preventDefault();
    const items = consents.data?.organization;
    // Consents that have not loaded count as not given, so nothing can be sent before they could
    // be read.
    const unticked = step === lastStep && !(items && requiredConsentsGiven(items, ticks));
    const found = unticked ? text('Zaznacz wymagane zgody i oświadczenia') : stepProblem(step, form);
    say(found);
    if (found) return;
    if (step < lastStep) setStep(step + 1);
    else void sending.run(register);
  };

  return (
    <form noValidate onSubmit={goOn}>
      <StepList current={step} />
      <fieldset key={step} ref={fields} class="reg-fields" tabIndex={-1} disabled={!!sending.busy}>
        {step === 0 && (
          <OrganizationFields
            form={form}
            change={change}
            industries={industries}
            lookup={lookup.busy ? 'busy' : lookup.notice && lookup.notice === form.tax_no ? 'done' : 'idle'}
            onLookup={() => lookUp(form.tax_no)}
          />
        )}
        {step === 1 && <AddressFields form={form} change={change} />}
        {step === 2 && <OwnerFields form={form} change={change} />}
        {step === lastStep && (
          <ConsentFields form={form} consents={consents} ticks={ticks} onTick={(key, on) => tick({ [key]: on })} />
        )}
      </fieldset>
      <ErrorNote>{failure ? errorText(failure) : translate(problem)}</ErrorNote>
      <div class="reg-actions">
        {step > 0 && (
          <Button type="button" secondary icon="ArrowLeft" disabled={!!sending.busy} onClick={() => goTo(step - 1)}>
            {translate('Wstecz')}
          </Button>
        )}
        <Button busy={!!sending.busy}>
          {translate(sending.busy ? 'Tworzymy organizację…' : step === lastStep ? 'Utwórz organizację' : 'Dalej')}
          {!sending.busy && <Icon name="ArrowRight" size={18} />}
        </Button>
      </div>
    </form>
  );
}

/**
 * Steps count from 0 but are shown from 1. With current at 2, the first two entries carry a check
 * mark and the third shows 3 and is marked as the current step.
 */
function StepList({ current }: { current: number }) {
  return (
    <ol class="reg-steps" aria-label={translate('Etapy rejestracji')}>
      {registrationSteps.map((label, step) => (
        <li
          key={label}
          class={step < current ? 'is-done' : undefined}
          aria-current={step === current ? 'step' : undefined}
        >
          <i>
            {step < current ? <Icon name="Check" size={14} role="img" aria-label={translate('Ukończono')} /> : step + 1}
          </i>
          {translate(label)}
        </li>
      ))}
    </ol>
  );
}

/** Goes onto the fields: whoever uses the keyboard or a screen reader begins each further step at its top. */
function useStepFocus(step: number) {
  const fields = useRef<HTMLFieldSetElement>(null);
  // Starts at the first step shown, so that opening the page does not pull the focus into the
  // form.
  const shown = useRef(step);
  useEffect(() => {
    // Focus that is already within the new fields is left where it is.
    if (shown.current !== step && !fields.current?.contains(document.activeElement)) fields.current?.focus();
    shown.current = step;
  }, [step]);
  return fields;
}
