/*
 * Offers the same pre-orders under two sets of routes: as IPO orders for shares, and as token sale
 * allocations for tokenized shares. Both place their orders through placePreOrder and read them
 * through preOrdersOf, and differ in the asset class and in the names of the fields. A job hands
 * out shares once a company is listed, and a control can bring that moment forward.
 */
import {
  cancelIpoOrder,
  createAllocation,
  createIpoOrder,
  getTokenSaleState,
  getTokenSaleUserState,
  listIpoOrders,
  listUpcomingIpos,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import type { World } from '../../core/world';
import { listNow } from '../market/listings';
import { requireAsset } from '../market/prices';
import { claimOrders } from '../portfolio/claims';
import { listCompanies, shareOf, statusOf } from './companies';
import {
  allotListedShares,
  cancelPreOrder,
  countCancellablePreOrders,
  findCompany,
  placePreOrder,
  preOrdersOf,
} from './preOrders';
import { situations } from './situations';

const TOKENIZED = 'tokenized_asset';

/** A token sale calls the states of an order by names of its own. */
const ALLOCATION_STATUSES: Record<string, string> = { accepted: 'confirmed' };

/**
 * The amounts in the bodies are passed on as they came, because placePreOrder checks their form
 * itself.
 */
export const ipos = defineFeature({
  situations,
  answers: [
    answer(listUpcomingIpos, ({ world, query }) => listCompanies(world, query.asset_class)),
    answer(listIpoOrders, (call) =>
      preOrdersOf(call, String(call.query.asset_class)).map(({ record }) => record),
    ),
    answer(createIpoOrder, (call) => {
      // This route is for plain shares whatever the body says; tokenized ones go through
      // createAllocation.
      const { nonce, quote_amount: amount, quote_currency: currency } = call.body;
      const company = findCompany(call.path.ipoId);
      return placePreOrder(call, { company, assetClass: 'equity', amount, currency, nonce }).record;
    }),
    answer(cancelIpoOrder, (call) => cancelPreOrder(call, call.path.ipoId, call.path.orderId)),
    answer(createAllocation, (call) => {
      // Here the company comes from the body, as token_sale_id, and not from the path.
      const { token_sale_id, allocation_amount: amount, asset, nonce } = call.body;
      const { record } = placePreOrder(call, {
        company: findCompany(token_sale_id),
        assetClass: TOKENIZED,
        amount,
        currency: asset.name.value,
        nonce,
      });
      // The allocation has the id of the order, so the user state below lists it under the same
      // one.
      return { allocation_id: record.id, transfer_request_id: `TR-${record.id}` };
    }),
    answer(getTokenSaleState, ({ world, path }) => {
      // A sale has the id of its company, and the status of its offering.
      const company = findCompany(path.saleId);
      const { name, asset } = shareOf(company, TOKENIZED);
      return { name, token: { symbol: asset }, status: statusOf(world, company) };
    }),
    answer(getTokenSaleUserState, (call) => ({
      allocations: preOrdersOf(call, TOKENIZED)
        .filter(({ company }) => company.id === call.path.saleId)
        .map(({ record }) => ({
          allocation_id: record.id,
          created_at: record.created_at,
          allocation_amount: record.quote_amount,
          accepted_asset: { name: { value: record.quote_currency } },
          status: ALLOCATION_STATUSES[record.status] ?? record.status,
          allotment: record.allotment,
        })),
    })),
  ],
  controls: {
    /** Lists a coming company at once, and hands out its shares. */
    listCompany(world: World, { id }: { id: string }) {
      // The listing must come first: allotListedShares passes over a company that has no final
      // price yet. The job may run again afterwards without harm, since an allotted order is no
      // longer live.
      listNow(world, requireAsset(findCompany(id).symbol));
      allotListedShares(world);
    },
  },
  jobs: [allotListedShares],
  // Counts only orders that could still be cancelled, in both asset classes.
  claims: (caller) => claimOrders({ held: countCancellablePreOrders(caller) }),
});
