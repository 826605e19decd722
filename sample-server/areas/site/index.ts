import type { AppDownloads, PublicCompany } from '../../../src/site/api';
import type { Area } from '../../area';
import { companyOf, distributionOf } from './state';

export const area: Area = {
  paths(api) {
    api.get('/public/company', (call) => call.json(companyOf(call.get('world')) satisfies PublicCompany));

    api.get('/public/downloads', (call) => {
      const { android_url, ios_url } = distributionOf(call.get('world'));
      return call.json({ android_url, ios_url } satisfies AppDownloads);
    });
  },
};
