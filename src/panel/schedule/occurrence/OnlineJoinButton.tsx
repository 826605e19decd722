/*
 * Gives a class its button for joining online, until the meeting is over. A click asks the server
 * for the address, checks it, and opens it through the device in the native app or in a new window
 * in a browser. If the window doesn't open, the address is kept and shown as a link to click.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { openExternal } from '../../../core/device';
import { useAction } from '../../../core/hooks';
import type { ClassOccurrence } from '../../../core/records';
import { isNative } from '../../../core/session';
import { formatHours } from '../../../core/time';
import { Button, ErrorNote, Icon, LinkButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { joinMeeting } from './api';
import { meetingAddress, meetingTimes, openWindow } from './meeting';
import './occurrence.css';

/** The way into the online meeting of a class. The server decides whether the meeting can be joined yet. */
export function OnlineJoinButton({ occurrence }: { occurrence: Pick<ClassOccurrence, 'id' | 'start' | 'end'> }) {
  const { run, busy, error } = useAction();
  /** Where the browser would not open the window by itself. */
  const [address, setAddress] = useState('');

  // `isOpen` changes only the label and look of the button. It can be clicked earlier too, and the
  // server then decides.
  const { opensAt, isOpen, isOver } = meetingTimes(occurrence, Date.now());
  // Must stay below the hooks, which have to run in the same order on each render.
  if (isOver) return null;

  const join = () =>
    run(async () => {
      // Removes the link of an earlier attempt, so it can't stand beside a new error.
      setAddress('');
      const { url } = await joinMeeting(occurrence.id);
      const meeting = meetingAddress(url);
      // Thrown inside `run`, so a bad address ends up in the error note like a failed request.
      if (!meeting) throw new Error(translate('Nieprawidłowy adres'));
      if (isNative) await openExternal(meeting);
      else if (!openWindow(meeting)) setAddress(meeting);
    });

  return (
    <div class="occ-join">
      <Button type="button" small icon="Video" secondary={!isOpen} busy={!!busy} onClick={join}>
        {busy
          ? translate('Łączenie…')
          : isOpen
            ? translate('Dołącz online')
            : `${translate('Online · link od ')}${formatHours(opensAt)}`}
      </Button>
      {address && (
        <LinkButton external href={address}>
          {translate('Otwórz spotkanie')}
          <Icon name="ExternalLink" size={16} />
        </LinkButton>
      )}
      <ErrorNote>{failureText(error)}</ErrorNote>
    </div>
  );
}
