import { useState } from 'preact/hooks';
import { apiPath, apiRequest, errorText } from '../../../core/api';
import { openExternal } from '../../../core/device';
import { useAction } from '../../../core/hooks';
import { safeHref } from '../../../core/links';
import type { ClassOccurrence } from '../../../core/records';
import { isNative } from '../../../core/session';
import { formatTime } from '../../../core/time';
import { Button, ErrorNote, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { openWindow } from './open-window';
import './occurrence.css';

const opensBefore = 15 * 60_000;

/** The way into the online meeting of a class. The server decides whether the meeting can be joined yet. */
export function OnlineJoinButton({ occurrence }: { occurrence: Pick<ClassOccurrence, 'id' | 'start' | 'end'> }) {
  const { run, busy, error } = useAction();
  /** Where the browser would not open the window by itself. */
  const [address, setAddress] = useState('');

  const now = Date.now();
  const opensAt = Date.parse(occurrence.start) - opensBefore;
  if (Date.parse(occurrence.end) < now) return null;
  const open = now >= opensAt;

  const join = () =>
    run(async () => {
      setAddress('');
      const { url } = await apiRequest<{ url?: string }>(apiPath`/occurrences/${occurrence.id}/join`);
      const meeting = safeHref(url);
      if (!meeting || !/^https?:/i.test(meeting)) throw new Error(translate('Nieprawidłowy adres'));
      if (isNative) await openExternal(meeting);
      else if (!openWindow(meeting)) setAddress(meeting);
    });

  return (
    <div class="occ-join">
      <Button type="button" className={open ? 'button small' : 'button secondary small'} busy={!!busy} onClick={join}>
        {!busy && <Icon name="Video" size={18} />}
        {busy
          ? translate('Łączenie…')
          : open
            ? translate('Dołącz online')
            : `${translate('Online · link od ')}${formatTime(opensAt)}`}
      </Button>
      {address && (
        <a class="small-link" href={address} target="_blank" rel="noopener noreferrer">
          {translate('Otwórz spotkanie')}
          <Icon name="ExternalLink" size={16} />
        </a>
      )}
      <ErrorNote>{!!error && errorText(error)}</ErrorNote>
    </div>
  );
}
