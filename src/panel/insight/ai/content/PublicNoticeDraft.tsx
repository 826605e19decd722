/*
 * Offers a card where a person picks a topic, agrees to send it to the named providers and gets a
 * draft notice back. The loaded state supplies the setup and its `revision`; topic, consent and
 * draft live here. A run spends the consent, sends the order and shows either the draft or an
 * error. Both requests go through `inSameSession`, so an answer that arrives after the session has
 * changed is dropped.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { newClientId } from '../../../../core/client-id';
import { useAction, useLoad } from '../../../../core/hooks';
import { Button, Card, CheckField, ErrorNote, FieldGrid, SelectField } from '../../../../ui';
import { useLanguage, useLanguagePair } from '../../../../ui/translation';
import { recipientNames } from '../providers';
import { inSameSession } from '../same-session';
import { draftNotice, loadNoticeState, type NoticeDraft } from './api';

/** A cloud provider drafts a notice from nothing but a topic. Each draft needs a consent of its own. */
export function PublicNoticeDraft() {
  const pair = useLanguagePair();
  const locale = useLanguage();
  // Resolves to undefined when the session changed during the load, which leaves `core` empty and
  // the card hidden.
  const state = useLoad(() => inSameSession(loadNoticeState), { key: 'notice' });
  const action = useAction();
  // The empty string means no topic yet; it matches the first option and keeps the consent box
  // disabled.
  const [topic, setTopic] = useState('');
  const [agreed, setAgreed] = useState(false);
  const [draft, setDraft] = useState<NoticeDraft>();
  const core = state.data?.core;
  // The consent was for this topic, in these words, under this setup.
  useLayoutEffect(() => setAgreed(false), [topic, locale, core?.revision]);
  // Has to stay below the hooks: `core` is missing on the first render and present later, and
  // hooks must run in the same order each time.
  if (!core) return null;

  const busy = !!action.busy;
  // A new topic also removes the old draft and error, so neither stands under a topic it was not
  // made for. The consent is withdrawn by the layout effect.
  const chooseTopic = (next: string) => {
    setTopic(next);
    setDraft(undefined);
    action.clear();
  };
  const submit = (event: Event) => {
    event.preventDefault();
    // Checked here as well as on the controls, so that no order leaves without a topic and a
    // consent, however the submit came about.
    if (!topic || !agreed) return;
    action.run(async () => {
      // The consent is used up before the request starts, so a retry after a failure needs a new
      // tick. The order below reads its values from this render and is not affected.
      setAgreed(false);
      setDraft(undefined);
      // `as const` keeps `confirmed` as the literal true that `NoticeOrder` demands. Each run gets
      // a new request key and names the revision the person saw.
      const order = { topic, locale, confirmed: true, revision: core.revision, requestKey: newClientId() } as const;
      try {
        setDraft(await inSameSession(() => draftNotice(order)));
      } catch (failure) {
        // The setup may have changed, so it is loaded again before the failure is passed on: if
        // the revision went from 4 to 5, the next order carries 5. Throwing again hands the
        // failure to `action`, whose error is shown below the form.
        await state.reload();
        throw failure;
      }
    });
  };

  return (
    <Card
      padded
      className="form-card"
      icon="Megaphone"
      title={pair('Szkic komunikatu publicznego', 'Draft a public notice')}
      subtitle={pair(
        'Do AI trafia tylko wybrany temat organizacyjny. Sprawdź tekst przed użyciem.',
        'AI receives only the selected public topic. Review the text before using it.',
      )}
    >
      <form class="ai-form" onSubmit={submit}>
        <FieldGrid>
          <SelectField
            span="half"
            label={pair('Temat komunikatu', 'Notice topic')}
            options={[
              { value: '', label: pair('Wybierz temat', 'Select a topic') },
              { value: 'schedule', label: pair('Kalendarz organizatora', 'Organizer calendar') },
              { value: 'registration', label: pair('Zasady zapisów', 'Registration rules') },
              { value: 'information', label: pair('Informacje organizacyjne', 'Organizer updates') },
            ]}
            disabled={busy}
            value={topic}
            onValue={chooseTopic}
          />
        </FieldGrid>
        <CheckField
          label={`${pair('Zgadzam się przekazać ten temat do', 'I agree to send this topic to')} ${recipientNames(core.providers)}`}
          disabled={busy || !topic}
          checked={agreed}
          onValue={setAgreed}
        />
        <div class="ai-actions">
          <Button secondary busy={busy} disabled={!agreed}>
            {busy ? pair('Przygotowuję…', 'Drafting…') : pair('Przygotuj szkic', 'Create draft')}
          </Button>
        </div>
      </form>
      <ErrorNote>
        {!!action.error &&
          errorText(action.error, pair('Nie udało się przygotować szkicu.', 'Could not create the draft.'))}
      </ErrorNote>
      {draft && (
        <div class="ai-turn" role="status">
          <h3>{pair('Szkic do sprawdzenia', 'Draft to review')}</h3>
          <small>{recipientNames([draft.provider])}</small>
          <p class="ai-text">{draft.text}</p>
        </div>
      )}
    </Card>
  );
}
