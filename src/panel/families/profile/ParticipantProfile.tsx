/*
 * Shows a participant's history in a side drawer, where a transfer or cancellation panel takes the
 * place of the tabs while one is open. A tab asks for a panel through onOpen; the panel's onDone
 * closes it, shows a short note and reloads the history. When there is history, an error appears
 * above it; without history the error fills the drawer, and with neither a skeleton is shown.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useExpiry, useOpened } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { Avatar, ageLabel, ErrorState, Notice, SideDrawer, Skeleton } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { formatShortDate } from './format';
import type { ParticipantHistory } from './history';
import { EnrollmentCancelPanel } from './operations/EnrollmentCancelPanel';
import { EnrollmentTransferPanel } from './operations/EnrollmentTransferPanel';
import type { PanelRequest } from './operations/panel';
import { type ProfileTab, ProfileTabBar, ProfileTabPanel } from './ProfileTabs';
import { useParticipantHistory } from './participant-history';
import './profile.css';

interface Props {
  participantId: string;
  data: BootstrapData;
  act: Act;
  onClose: () => void;
}

/**
 * Milliseconds until the note about a saved change disappears.
 */
const noteTime = 6000;

/** One participant's history in a drawer. Nothing of it, an open panel included, passes on to the next person. */
export function ParticipantProfile(props: Props) {
  // A changed key makes Preact mount a new drawer, so the tab, the panel and the note start
  // afresh.
  return <ProfileDrawer key={props.participantId} {...props} />;
}

function ProfileDrawer({ participantId, data, act, onClose }: Props) {
  const { history, error, loading, reload } = useParticipantHistory(participantId);
  const [chosenTab, setTab] = useState<ProfileTab>('overview');
  const { dialog: panel, open: setPanel, close: onBack } = useOpened<PanelRequest>();
  // An object, so that the same words said again begin their time anew.
  const [note, setNote] = useState<{ text: string }>();
  useExpiry(note, noteTime, () => setNote(undefined));

  // The money tab exists only when the history carries money. Without it the overview is shown
  // instead, but the choice is kept: if a reload brings the money back, so does the tab.
  const tab = chosenTab === 'money' && !history?.money ? 'overview' : chosenTab;
  // Closes the panel and shows the note without waiting for the reload. A missing or empty message
  // falls back to the general wording.
  const onDone = (message?: string) => {
    onBack();
    setNote({ text: message ? translateServerMessage(message) : translate('Zmiany zostały zapisane') });
    void reload();
  };

  // Picks the body of the drawer: the tab while no panel is open, otherwise the panel for the
  // requested kind. Kinds other than transfer share the cancel panel, where 'settle' just sets a
  // flag.
  const face = (history: ParticipantHistory) => {
    // The key gives each tab an element of its own. If the element were kept, Preact would not
    // call the unchanged beginFace ref again when the tab changes.
    if (!panel) return <ProfileTabPanel key={tab} tab={tab} history={history} busy={loading} onOpen={setPanel} />;
    const operation = { enrollment: panel.enrollment, act, onDone, onBack };
    return panel.kind === 'transfer' ? (
      <EnrollmentTransferPanel {...operation} history={history} groups={data.groups ?? []} />
    ) : (
      <EnrollmentCancelPanel {...operation} settle={panel.kind === 'settle'} />
    );
  };

  // Undefined until there is history; the title, the facts and the avatar each allow for that.
  const person = history?.participant;
  return (
    <SideDrawer
      className="pp-drawer"
      title={person?.name || translate('Profil uczestnika')}
      subject={person && personFacts(person)}
      avatar={person ? <Avatar name={person.name} id={person.id} size={52} /> : <span class="pp-no-avatar" />}
      tabs={history && !panel && <ProfileTabBar tab={tab} history={history} onChange={setTab} />}
      closeLabel={translate('Zamknij profil')}
      onClose={onClose}
    >
      {history ? (
        <>
          {note && (
            <Notice tone="green" live="status">
              {note.text}
            </Notice>
          )}
          {error && (
            <Notice tone="red" live="alert">
              {error}
            </Notice>
          )}
          {face(history)}
        </>
      ) : error ? (
        <ErrorState text={error} onRetry={reload} />
      ) : (
        <ParticipantProfileSkeleton />
      )}
    </SideDrawer>
  );
}

/**
 * A missing date hands on its own empty value instead of a phrase, so that no "born on" or "member
 * since" is built around nothing.
 */
function personFacts({ birth_date, created_at }: ParticipantHistory['participant']): string {
  return joinFacts(
    ageLabel(birth_date),
    birth_date && translate('ur. {0}', formatShortDate(birth_date)),
    created_at && translate('w organizacji od {0}', formatShortDate(created_at)),
  );
}

function ParticipantProfileSkeleton() {
  return (
    <div aria-busy="true">
      <Skeleton shape="cards" label={translate('Wczytywanie profilu uczestnika')} />
    </div>
  );
}
