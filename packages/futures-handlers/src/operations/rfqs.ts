import { DERIVATIVES, key, operation, query, takes } from '../operation';

interface OfRfq {
  rfqUid: string;
}

type Offer = OfRfq & { body: unknown };

export const { getRfqs, getRfqsCacheKeys, createGetRfqsQueryOptions, useGetRfqs } = query(
  'getRfqs',
  {
    method: 'GET',
    path: DERIVATIVES,
    route: '/rfqs',
    key: () => key('GET', `${DERIVATIVES}/rfqs`),
  },
);

export const { getOpenRfqs, getOpenRfqsCacheKeys, createGetOpenRfqsQueryOptions, useGetOpenRfqs } =
  query('getOpenRfqs', {
    method: 'GET',
    path: DERIVATIVES,
    route: '/rfqs/open-rfqs',
    key: () => key('GET', `${DERIVATIVES}/rfqs/open-rfqs`),
  });

export const { getOpenRfq, getOpenRfqCacheKeys, createGetOpenRfqQueryOptions, useGetOpenRfq } =
  query(
    'getOpenRfq',
    {
      method: 'GET',
      path: DERIVATIVES,
      route: '/rfqs/{rfqUid}',
      key: (rfqUid?: string) => key('GET', `${DERIVATIVES}/rfqs`, rfqUid),
      takes: takes<OfRfq>(),
    },
    ({ rfqUid }) => [rfqUid],
  );

export const { createRfq, createRfqCacheKeys } = operation('createRfq', {
  method: 'POST',
  path: DERIVATIVES,
  route: '/rfqs/open-rfqs',
  key: () => key('POST', `${DERIVATIVES}/rfqs/open-rfqs`),
  takes: takes<{ body: unknown }>(),
});

export const { cancelUserRfq, cancelUserRfqCacheKeys } = operation('cancelUserRfq', {
  method: 'DELETE',
  path: DERIVATIVES,
  route: '/rfqs/open-rfqs/{rfqUid}',
  key: (asked?: unknown) => key('DELETE', `${DERIVATIVES}/rfqs/open-rfqs`, asked),
  takes: takes<OfRfq>(),
});

export const { acceptOfferOnUserRfq, acceptOfferOnUserRfqCacheKeys } = operation(
  'acceptOfferOnUserRfq',
  {
    method: 'POST',
    path: DERIVATIVES,
    route: '/rfqs/open-rfqs/accept-offer/{rfqUid}',
    key: (asked?: unknown) => key('POST', `${DERIVATIVES}/rfqs/open-rfqs/accept-offer`, asked),
    takes: takes<Offer>(),
  },
);

export const {
  getOpenOffers,
  getOpenOffersCacheKeys,
  createGetOpenOffersQueryOptions,
  useGetOpenOffers,
} = query('getOpenOffers', {
  method: 'GET',
  path: DERIVATIVES,
  route: '/rfqs/open-offers',
  key: () => key('GET', `${DERIVATIVES}/rfqs/open-offers`),
});

export const { placeOffer, placeOfferCacheKeys } = operation('placeOffer', {
  method: 'POST',
  path: DERIVATIVES,
  route: '/rfqs/place-offer/{rfqUid}',
  key: (asked?: unknown) => key('POST', `${DERIVATIVES}/rfqs/place-offer`, asked),
  takes: takes<Offer>(),
});

export const { cancelOffer, cancelOfferCacheKeys } = operation('cancelOffer', {
  method: 'DELETE',
  path: DERIVATIVES,
  route: '/rfqs/cancel-offer/{rfqUid}',
  key: (rfqUid?: string) => key('DELETE', `${DERIVATIVES}/rfqs/cancel-offer`, rfqUid),
  takes: takes<OfRfq>(),
});
