/** The person's classes as a calendar file, for an `ExportDownloadButton`. */
export const calendarExport = { path: '/api/v1/calendar.ics', name: 'Orvano-kalendarz.ics' };
