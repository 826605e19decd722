/*
 * A link button that opens a participant's profile in a dialog. The profile's code sits behind a
 * dynamic import, and the dialog is mounted only while it is open, so closing it drops its state
 * and the next opening begins at the overview tab.
 */
import { useState } from 'preact/hooks';
import type { BootstrapData, Participant } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { LinkButton, lazyDialog } from '../../../ui';
import { translate } from '../../../ui/translation';

/**
 * Made once for the module. Made inside the component, it would be a new component type on each
 * render, and an open profile would be mounted anew.
 */
const ParticipantProfile = lazyDialog(() => import('./ParticipantProfile').then((file) => file.ParticipantProfile));

interface Props {
  participant: Pick<Participant, 'id' | 'name'>;
  data: BootstrapData;
  act: Act;
}

export function ParticipantProfileButton({ participant, data, act }: Props) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <LinkButton
        className="pp-open"
        icon="ContactRound"
        aria-haspopup="dialog"
        aria-label={translate('Profil i historia: {0}', participant.name)}
        onClick={() => setOpen(true)}
      >
        {translate('Profil i historia')}
      </LinkButton>
      {open && (
        <ParticipantProfile participantId={participant.id} data={data} act={act} onClose={() => setOpen(false)} />
      )}
    </>
  );
}
