/*
 * Adds the document routes and sample documents to the server, and gives the calling user's shared
 * data the versions accepted so far.
 */
import type { Area } from '../../area';
import { sharedDataGathered } from '../bootstrap/happenings';
import { documentPaths } from './paths';
import { seedDocuments } from './seed';
import { acceptancesOf } from './state';

export const area: Area = {
  seed: seedDocuments,
  paths: documentPaths,
  listen() {
    sharedDataGathered.listen((world, { call, data }) => {
      data.acceptances = acceptancesOf(world)[call.get('user').id] ?? [];
    });
  },
};
