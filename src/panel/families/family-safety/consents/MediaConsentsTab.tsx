/*
 * Shows a child's media consents as checkboxes and saves them against a known version of the
 * record. Ticks live in a draft laid over the current consent, and saving sends the whole set of
 * choices with the version it was based on. What the server accepted stands in for the old record
 * until `refresh` brings a new `child.consent`, and the boxes are locked in that gap. When no
 * answer comes back, the draft remembers what was sent, so that its later arrival is recognised as
 * one's own change. The history below reloads when the version of the consent changes.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { isAnswerLost, isHeld } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { useDraft, useLoad } from '../../../../core/hooks';
import { AskFirst, Button, CheckField, Icon, Notice, SaveBar } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { loadConsentHistory, saveConsents } from '../api';
import { SafetyStatusLine } from '../pieces';
import type { ConsentChoices, FamilySafetyChild, MediaConsent } from '../records';
import { HistoryFold, HistoryList } from '../SafetyHistory';
import { type Refresh, useSafetyAction, useWish } from '../safety-action';
import { consentKinds, describeConsentChange, formatSafetyStamp } from '../words';
import { allowsPictures, choicesOf, withChoice } from './choices';

/** `unanswered` is what the server may hold although no answer came: taken back, it is still a change. */
const draftOf = (consent: ConsentChoices) => ({
  choices: choicesOf(consent),
  unanswered: undefined as ConsentChoices | undefined,
});

interface Props {
  child: FamilySafetyChild;
  /** What the family calls the child: on a phone its buttons are out of sight. */
  callName: string;
  refresh: Refresh;
}

/** What may be photographed, filmed and published of a child. Nothing, until somebody says so. */
export function MediaConsentsTab({ child, callName, refresh }: Props) {
  const action = useSafetyAction();
  const status = action.status && `${callName}: ${action.status}`;
  /** What the server has agreed to, over the record before it. */
  const [saved, setSaved] = useState<{ over: MediaConsent; consent: MediaConsent }>();
  // Until the new version is loaded, there is none over which a further change could be saved.
  const isBehind = saved?.over === child.consent;
  // The comparison is by identity: as soon as the parent hands down another `child.consent`
  // object, the local copy in `saved` stops counting and the loaded record is used again.
  const consent = isBehind ? saved.consent : child.consent;
  const { busy } = action;
  const draft = useDraft(consent, draftOf);
  const { values, changed: isDirty } = draft;
  const { choices, unanswered } = values;
  // What has arrived is one's own work, and can be changed without a conflict.
  const { version } = unanswered && isHeld(unanswered, consent) ? consent : draft.source;
  // Whoever is told of the other guardian's decision sees it before the next one.
  const isRefused = !!action.error && version !== consent.version;
  // `choices` is read here but is not a dependency, so the draft is dropped when a record arrives
  // or a save is refused, not while someone is ticking. Example: the draft rests on version 4, the
  // loaded consent is version 5 and the action holds an error; `isRefused` is true and the ticks
  // give way to version 5. The same happens without an error when the new record already holds
  // what was ticked.
  useLayoutEffect(() => {
    if (isRefused || isHeld(choices, consent)) draft.undo();
  }, [isRefused, consent]);

  const edit = (next: ConsentChoices) => {
    // "Zgody zapisane" must not stand above a choice that is not.
    action.clear();
    // Touches the choices alone. `unanswered` is not part of this edit, because it describes what
    // was sent earlier and not what is ticked now.
    draft.edit({ choices: next });
  };
  // Tells when a save that did not end well has come true after all: a decision is on record,
  // nothing is left unsaved, and the record holds what was sent. The notice kept with the wish is
  // then the same one a normal save would have given.
  const wish = useWish(
    action,
    ({ sent }: { sent: ConsentChoices; notice: string }) => consent.recorded && !isDirty && isHeld(sent, consent),
    ({ notice }) => notice,
  );
  const save = async () => {
    // True as soon as one consent on record is missing from the choices. With `photos_public`
    // granted before and unticked now, the notice also tells the guardian to ask for published
    // pictures to be removed; granting further consents adds no such sentence.
    const withdraws = consentKinds.some(({ key }) => consent[key] && !choices[key]);
    const savedText = translate('Zgody zapisane. Zmiana obowiązuje od razu.');
    const notice = withdraws
      ? `${savedText} ${translate('O usunięcie opublikowanych już zdjęć poproś organizatora.')}`
      : savedText;
    const isDone = await action.run(async () => {
      // `expected_version` is the version the draft started from, so a decision made on an older
      // record can be told from one made on the newest.
      const { changed } = await saveConsents(child.id, { ...choices, expected_version: version }).catch((failure) => {
        if (isAnswerLost(failure)) draft.edit({ unanswered: choices });
        // The failure has to travel on to `action.run`. Swallowed here, it would leave `undefined`
        // to be destructured, and the real reason would be replaced by a type error.
        throw failure;
      });
      // Set before the refresh, so the accepted choices already show while the new record loads.
      // The spread keeps the old version number, which is why nothing more may be saved over this
      // copy.
      setSaved({ over: child.consent, consent: { ...consent, ...choices, recorded: true } });
      await refresh();
      // Just an explicit `false` counts as "nothing changed"; an answer without the field gets the
      // usual notice.
      return changed === false ? text('Zgody nie zostały zmienione.') : notice;
    });
    if (!isDone) wish({ sent: choices, notice });
  };
  /** The other guardian, if the last decision was theirs. */
  const other = child.guardians.find(({ name, is_me }) => !is_me && name === consent.updated_by_name);
  // Consents being newly granted, not all that are ticked. With `photos_internal` on record and
  // `video_recording` just ticked, the question names the video alone. An empty list, as when
  // consents are merely withdrawn, also keeps the warning about the other guardian away.
  const allowed = consentKinds.filter(({ key }) => choices[key] && !consent[key]);

  return (
    <>
      <Notice calm icon="ShieldCheck">
        {translate(child.adult ? 'Zgody uczestnika dorosłego.' : 'Zgody opiekuna.')}{' '}
        {translate(
          'Domyślnie żadna zgoda nie jest udzielona. Wycofanie zgody działa natychmiast, a każda zmiana jest zapisywana w historii.',
        )}
      </Notice>
      <SafetyStatusLine action={{ ...action, status }} />

      <div class="block" data-form>
        <fieldset class="choice-boxes fs-consents" aria-label={translate('Zgody na wizerunek')}>
          {consentKinds.map(({ key, icon, label, description }) => (
            <CheckField
              key={key}
              label={
                <b>
                  <Icon name={icon} size={18} />
                  {translate(label)}
                </b>
              }
              note={translate(description)}
              checked={choices[key]}
              disabled={busy || isBehind || (key === 'name_with_photo' && !allowsPictures(choices))}
              onValue={(granted) => edit(withChoice(choices, key, granted))}
            />
          ))}
        </fieldset>
        <SaveBar state={!isBehind && lastChange(consent)} dirty={isDirty}>
          {isDirty && (
            <Button type="button" secondary disabled={busy} onClick={() => edit(choicesOf(consent))}>
              {translate('Cofnij zmiany')}
            </Button>
          )}
          <AskFirst
            harmless
            subject={
              <>
                <b>{child.name}</b> · {allowed.map(({ label }) => translate(label)).join(', ')}
              </>
            }
            loses={
              other &&
              allowed.length > 0 &&
              translate('{0} nie wyraża na to zgody. Uzgodnijcie to najpierw.', other.name)
            }
          >
            <Button type="button" busy={busy} disabled={consent.recorded && !isDirty} onClick={save}>
              {busy
                ? translate('Zapisywanie…')
                : joinFacts(translate(consent.recorded ? 'Zapisz zgody' : 'Zapisz decyzję'), callName)}
            </Button>
          </AskFirst>
        </SaveBar>
      </div>

      <HistoryFold
        title={translate('Historia zgód')}
        showLabel={translate('Pokaż historię zgód')}
        hideLabel={translate('Ukryj historię zgód')}
      >
        <ConsentVersions participantId={child.id} version={consent.version} />
      </HistoryFold>
    </>
  );
}

/**
 * An unrecorded consent has no date or author worth showing, so it is answered first, with the
 * reminder that no decision counts as no consent.
 */
function lastChange({ recorded, updated_at, updated_by_name, version }: MediaConsent): string {
  if (!recorded) return translate('Brak zapisanej decyzji. Do czasu zapisania traktujemy to jako brak zgody.');
  // The author brings its own separator, because the sentence puts {0} and {1} side by side.
  // Without a name nothing is left dangling between the date and the version.
  const author = updated_by_name ? ` · ${updated_by_name}` : '';
  return translate('Ostatnia zmiana: {0}{1} · wersja {2}', formatSafetyStamp(updated_at), author, version);
}

function ConsentVersions({ participantId, version }: { participantId: string; version: number }) {
  // The version is the key of the load, so a saved change is fetched into the history once the
  // refreshed record arrives with its new number.
  const history = useLoad(() => loadConsentHistory(participantId), { key: `${version}`, onChange: 'keep' });
  // Stays `undefined` until there is data, which the list can tell from an empty history. An entry
  // whose description comes out empty was a decision granting nothing, and says so.
  const entries = history.data?.map((entry) => ({
    ...entry,
    label: translate('Wersja {0}', entry.version),
    description: describeConsentChange(entry) || translate('Zapisano decyzję bez zgód.'),
  }));
  return (
    <HistoryList
      of={history}
      failure={translate('Nie udało się wczytać historii.')}
      entries={entries}
      empty={translate('Brak zapisanych zmian.')}
    />
  );
}
