import type { Area } from '../../area';
import { catalogPaths } from './catalog-paths';
import { marketPaths } from './market-paths';
import { orderPaths } from './order-paths';
import { catchUpOrders } from './orders';
import { seedStore } from './seed';
import { sellerPaths } from './seller-paths';
import { settlementPaths } from './settlement-paths';

export const area: Area = {
  after: ['invoices'],
  seed: seedStore,
  paths(api) {
    // No timer runs for a copy: orders learn what became of their charges when somebody asks for them.
    for (const path of ['/store/*', '/orders/*']) {
      api.use(path, async (call, next) => {
        catchUpOrders(call.get('world'));
        await next();
      });
    }
    for (const paths of [catalogPaths, orderPaths, sellerPaths, settlementPaths, marketPaths]) paths(api);
  },
};
