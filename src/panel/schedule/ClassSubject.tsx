import { formatDate, formatTime } from '../../core/time';

interface Props {
  of: { name: string; start: string; end: string };
  /** How the day is written; day and month unless given. */
  day?: Intl.DateTimeFormatOptions;
}

/** A dialog's subject line for a class or an appointment. */
export function ClassSubject({ of: { name, start, end }, day }: Props) {
  return (
    <>
      <b>{name}</b>
      <br />
      {formatDate(start, day)} ·{' '}
      <time class="num" dateTime={start}>
        {formatTime(start)}–{formatTime(end)}
      </time>
    </>
  );
}
