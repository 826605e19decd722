import { text } from '../../../ui/translation';

/** The person's classes as a calendar file, for an `ExportDownloadButton`. */
export const calendarExport = {
  path: '/api/v1/calendar.ics',
  name: 'Orvano-kalendarz.ics',
  caveat: text('Plik pobrany. Zmiany w planie sprawdzaj w Orvano.'),
};
