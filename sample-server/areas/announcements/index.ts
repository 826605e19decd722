/*
 * Joins the seed data, the paths and the timetable listener of announcements into one area.
 */
import type { Area } from '../../area';
import { rememberTimetableChanges } from './changes';
import { feedPaths } from './feed-paths';
import { senderPaths } from './paths';
import { seedAnnouncements } from './seed';

export const area: Area = {
  // Messages give some guardians their accounts.
  after: ['calendar', 'messages'],
  seed: seedAnnouncements,
  paths(api) {
    // Goes first, because /announcements/:id in senderPaths would otherwise catch
    // /announcements/feed.
    feedPaths(api);
    senderPaths(api);
  },
  listen: rememberTimetableChanges,
};
