/*
 * Runs the dialog in which an instructor confirms attendance, by camera or by typing. Both ways
 * end in submitCheckinCode, whose hook supplies the busy state, the toast and the list of people
 * confirmed so far. The camera hook reports found texts and failures through callbacks, and a
 * failure opens the typed field as a fallback. The camera's phase decides whether the video or a
 * CameraMessage is seen, and closing stops the camera before the owner is told.
 */
import { useEffect, useState } from 'preact/hooks';
import type { AttendanceMark, CheckinAnswer, ClassOccurrence } from '../../../core/records';
import {
  Avatar,
  Button,
  DialogFoot,
  Icon,
  type IconName,
  LinkButton,
  Modal,
  Notice,
  selectAll,
  takeFocus,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';
import { checkinStatusLabel, isWithinCheckinWindow } from './checkin-rules';
import { type CameraPhase, useScannerCamera } from './scanner-camera';
import { type ScannerToast, useCheckinSubmit } from './submit-code';
import './checkin.css';

/**
 * The owner keeps the marks; the dialog reads them and reports each new one through onCheckedIn.
 */
interface Props {
  occurrence: ClassOccurrence;
  /** What is known of the class so far, by participant. */
  marks: ReadonlyMap<string, AttendanceMark> | undefined;
  /** After every accepted code. */
  onCheckedIn: (mark: AttendanceMark) => void;
  onClose: () => void;
}

/**
 * Icon and colour for each tone of a toast. The satisfies clause makes a tone added to
 * ScannerToast a type error here until it gets a look.
 */
const toastLook = {
  success: ['CircleCheck', 'green'],
  info: ['Info', 'blue'],
  error: ['TriangleAlert', 'red'],
} as const satisfies Record<ScannerToast['tone'], readonly [icon: IconName, tone: string]>;

export function AttendanceScanner({ occurrence, marks, onCheckedIn, onClose }: Props) {
  // Cancellation is the strict case: the camera cannot be started and the typed field is disabled.
  const cancelled = occurrence.status === 'cancelled';
  // Worked out anew on each render. Outside the window a notice appears and the camera does not
  // start by itself, but starting it by hand and typing a code both stay possible.
  const inWindow = isWithinCheckinWindow(occurrence, Date.now());
  /** Who asks for the field wants to type at once; after a failure of the camera it only stands ready. */
  const [typing, setTyping] = useState<'asked' | 'ready'>();
  const { submitCheckinCode, checking, toast, recent } = useCheckinSubmit(occurrence.id, marks, onCheckedIn);
  // The first callback returns a promise that lasts until the submission is over, and the scan
  // loop awaits it, so one camera code is handled at a time. The second keeps an existing value of
  // typing, so a camera failure does not turn a field that was asked for into one that is only
  // ready.
  const camera = useScannerCamera(
    async (found) => void (await submitCheckinCode(found, 'camera')),
    () => setTyping((old) => old ?? 'ready'),
  );
  // Includes 'starting', so the camera can also be switched off while the permission question or
  // the decoder is still pending.
  const isRunning = camera.phase === 'on' || camera.phase === 'starting';

  // Runs once, when the dialog opens. If the window opens later, the camera waits for its button.
  useEffect(() => {
    if (!cancelled && inWindow) void camera.startScannerCamera();
  }, []);

  // Shared by the modal's own closing and the footer button, so both release the camera before
  // onClose.
  const close = () => {
    camera.stop();
    onClose();
  };

  // The video element stays mounted and is merely hidden until the phase is 'on', because the
  // camera hook attaches its stream through the ref during 'starting'. Drawn only when on, it
  // would not exist at that moment.
  return (
    <Modal
      title={translate('Skanowanie obecności')}
      subject={<ClassSubject of={occurrence} />}
      focusForm={false}
      onClose={close}
    >
      <div class="modal-body checkin-scanner">
        {cancelled ? (
          <Notice tone="red" live="alert">
            {translate('Zajęcia są odwołane — obecności nie potwierdza się kodem.')}
          </Notice>
        ) : (
          !inWindow && (
            <Notice live="status">
              {translate('Kody można skanować od 30 minut przed rozpoczęciem do 30 minut po zakończeniu zajęć.')}
            </Notice>
          )
        )}
        <div class="checkin-view">
          {/* biome-ignore lint/a11y/noAriaHiddenOnFocusable: a picture without controls takes no focus */}
          <video ref={camera.video} muted playsInline autoPlay aria-hidden="true" hidden={camera.phase !== 'on'} />
          {camera.phase === 'on' ? (
            <span class="checkin-frame" aria-hidden="true" />
          ) : (
            <CameraMessage
              phase={camera.phase}
              message={camera.message}
              onStart={cancelled ? undefined : camera.startScannerCamera}
            />
          )}
          <div class="checkin-news" role="status" aria-live="polite">
            {toast && (
              <Notice icon={toastLook[toast.tone][0]} tone={toastLook[toast.tone][1]}>
                {toast.text}
              </Notice>
            )}
          </div>
          {checking && (
            <p class="checkin-checking" role="status">
              <Icon name="LoaderCircle" size={18} className="checkin-spin" />
              {translate('Sprawdzanie kodu…')}
            </p>
          )}
        </div>
        {camera.phase === 'on' && (
          <p class="field-hint">
            {translate('Skieruj aparat na kod QR w aplikacji uczestnika. Obecność zapisze się automatycznie.')}
          </p>
        )}
        {typing ? (
          <TypedCode
            focus={typing === 'asked'}
            disabled={cancelled}
            checking={checking}
            onSubmit={(code) => submitCheckinCode(code, 'manual')}
          />
        ) : (
          <LinkButton onClick={() => setTyping('asked')}>{translate('Wpisz kod ręcznie')}</LinkButton>
        )}
        {recent.length > 0 && <RecentPeople answers={recent} />}
      </div>
      <DialogFoot>
        {isRunning && (
          <Button type="button" secondary onClick={camera.stop}>
            {translate('Wyłącz aparat')}
          </Button>
        )}
        <Button type="button" secondary onClick={close}>
          {translate('Zamknij')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}

/**
 * Phases with fixed words. The ones left out ('denied', 'unavailable', 'error') bring their own
 * message in the camera state.
 */
const phaseWords: Partial<Record<CameraPhase, { words: string; action?: string }>> = {
  starting: { words: text('Uruchamianie aparatu…') },
  paused: { words: text('Aparat wstrzymany.'), action: text('Wznów aparat') },
  off: { words: text('Aparat jest wyłączony.'), action: text('Włącz aparat') },
};

/**
 * Stands in the video's place while no picture is shown. Without onStart, as for a cancelled
 * class, the words remain but the button goes.
 */
function CameraMessage({ phase, message, onStart }: { phase: CameraPhase; message: string; onStart?: () => void }) {
  const known = phaseWords[phase];
  // A known phase uses its own action, so 'starting' has no button. 'unavailable' offers none
  // either, while 'denied' and 'error' offer another try.
  const action = known ? known.action : phase === 'unavailable' ? undefined : text('Spróbuj ponownie');
  return (
    <div class="checkin-message" role={phase === 'starting' ? 'status' : undefined}>
      <Icon name={known ? 'Camera' : phase === 'denied' ? 'ShieldAlert' : 'TriangleAlert'} size={28} />
      <p>{translate(known?.words ?? message)}</p>
      {action && onStart && (
        <Button type="button" secondary onClick={() => onStart()}>
          {translate(action)}
        </Button>
      )}
    </div>
  );
}

/**
 * onSubmit resolves to true when the field may be emptied, and to false when the code should stay
 * there.
 */
interface TypedCodeProps {
  focus: boolean;
  disabled: boolean;
  checking: boolean;
  onSubmit: (code: string) => Promise<boolean>;
}

/**
 * Holds the typed text itself, so it is lost when the dialog closes but survives a refused code.
 */
function TypedCode({ focus, disabled, checking, onSubmit }: TypedCodeProps) {
  const [code, setCode] = useState('');
  return (
    <form
      class="checkin-typed"
      onSubmit={async (event) => {
        // Keeps the browser from submitting the form and reloading the page.
        event.preventDefault();
        // A reader types on at once: the next child's code takes the place of this one, also of a refused one.
        const field = event.currentTarget.querySelector('input');
        // The field's onFocus handler does not fire again for a field that already has the focus,
        // so the selection is made here, before the wait for the answer. If the button was pressed
        // instead, the focus is left where it is.
        if (field && field === document.activeElement) selectAll(field);
        // Clears only what was submitted. If '12345678' is accepted after '8765' has been typed
        // over it, the comparison fails and '8765' stays.
        if (await onSubmit(code)) setCode((now) => (now === code ? '' : now));
      }}
    >
      <label class="field-label" for="checkin-code">
        {translate('Kod z aplikacji uczestnika')}
      </label>
      <div>
        <input
          ref={focus ? takeFocus : undefined}
          class="input num"
          id="checkin-code"
          value={code}
          inputMode="numeric"
          autocomplete="off"
          autocapitalize="none"
          autoCorrect="off"
          spellcheck={false}
          placeholder="1234 5678"
          maxLength={200}
          disabled={disabled}
          aria-describedby="checkin-code-hint"
          onFocus={(event) => selectAll(event.currentTarget)}
          onInput={(event) => setCode(event.currentTarget.value)}
        />
        <Button disabled={disabled || checking || !code.trim()}>{translate('Potwierdź')}</Button>
      </div>
      <p class="field-hint" id="checkin-code-hint">
        {translate('Wpisz 8 cyfr widocznych pod kodem QR albo użyj czytnika kodów podłączonego do urządzenia.')}
      </p>
    </form>
  );
}

/**
 * Draws the answers in the order given. A missing status gets the colour of 'present', matching
 * the fallback of checkinStatusLabel.
 */
function RecentPeople({ answers }: { answers: CheckinAnswer[] }) {
  return (
    <section class="checkin-recent" aria-labelledby="checkin-recent">
      <h3 id="checkin-recent">{translate('Potwierdzeni w tej sesji')}</h3>
      <ul>
        {answers.map(({ participant, status }) => (
          <li key={participant?.id ?? ''}>
            <Avatar name={participant?.name ?? ''} id={participant?.id} size={30} />
            <span>{participant?.name}</span>
            <span class={`pill tone-${status || 'present'}`}>{checkinStatusLabel(status)}</span>
          </li>
        ))}
      </ul>
    </section>
  );
}
