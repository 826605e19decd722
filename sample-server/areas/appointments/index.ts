/*
 * Connects appointments to the server: their seed follows passes and calendar, and shared data
 * receives the appointments its caller may see.
 */
import type { Area } from '../../area';
import { sharedDataGathered } from '../bootstrap/happenings';
import { appointmentPaths, visibleAppointments } from './paths';
import { seedAppointments } from './seed';

export const area: Area = {
  after: ['passes', 'calendar'],
  seed: seedAppointments,
  paths: appointmentPaths,
  listen() {
    sharedDataGathered.listen((_, { call, data }) => {
      data.appointments = visibleAppointments(call);
    });
  },
};
