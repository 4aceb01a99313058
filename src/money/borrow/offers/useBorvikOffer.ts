/*
 * Fetches the catalogue of loan offers and picks out the one for an asset, with its percent texts
 * turned into fractions. The figures are undefined until the catalogue is there, and also when no
 * offer matches.
 */
import { useGetBorvikV1Catalogue } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { findOfferForAsset, parseRatePercent } from './offerFigures';

export function useBorvikCatalogue() {
  const { data, isLoading, isFetching, isError, refetch } = useGetBorvikV1Catalogue();
  return { offers: data?.offers, isLoading, isFetching, isError, refetch };
}

/** The rates are fractions. */
export function useBorvikOffer({ asset }: { asset: string }) {
  const { offers, ...query } = useBorvikCatalogue();
  const figures = useMemo(() => {
    const offer = findOfferForAsset(offers, asset);
    return {
      offer,
      maxRate: parseRatePercent(offer?.max_rate),
      minRate: parseRatePercent(offer?.min_rate),
      maxTerm: offer?.max_term,
      minTerm: offer?.min_term,
    };
  }, [offers, asset]);
  // The state of the query travels with the figures, so a caller can tell a missing offer from a
  // catalogue that is still loading.
  return { ...figures, ...query };
}
