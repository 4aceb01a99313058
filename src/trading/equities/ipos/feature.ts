/*
 * Registers the offering's pages and the link that leads to them, loading the screens on demand.
 */
import { openRoute } from '../../../base/navigation';
import { defineFeature, screen } from '../../../base/registry';

export type IpoDetailsParams = { id: string } | { symbol: string; asset_class: string };

export const routes = {
  root: {
    IpoDetails: screen<IpoDetailsParams>({
      access: 'everybody',
      // Must mirror `open` below: one segment is an id, two are the class and then the symbol.
      // Swapping the two here would make `open` take the symbol for a class.
      link: (ipo) => ['ipo', ...('id' in ipo ? [ipo.id] : [ipo.asset_class, ipo.symbol])],
    }),
    IpoPreOrderDetails: screen<{ ipoId: string }>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: {
    // By the company's id, or by the class and the symbol of its shares.
    ipo: {
      route: 'IpoDetails',
      open({ segments: [first, symbol] }) {
        if (!first) return;
        openRoute('IpoDetails', symbol ? { asset_class: first, symbol } : { id: first });
      },
    },
  },
});
