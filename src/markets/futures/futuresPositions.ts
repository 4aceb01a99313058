import {
  createParameterizedObservable$,
  droplet$,
  type Flow,
  flow$,
  useTap,
} from '@frontend/app-core';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { getBaseAssetNameFromContract } from './contracts';
import type { FuturesPosition } from './transformOpenPositions';

/** What the positions' readers are told; the session has an error of the same name. */
export const FUTURES_RESTRICTED_ERROR = '401: Futures Restricted';

type Positions = Readonly<Record<string, FuturesPosition>>;

interface FuturesPositionsState {
  isLoading: boolean;
  /** By the contract's symbol, in capitals. */
  positions: Positions;
  /** What the customer is closing or has closed last: its end is no news to them. */
  closing: FuturesPosition | undefined;
}

const NONE: FuturesPositionsState = { isLoading: false, positions: {}, closing: undefined };

export const futuresPositionsStore$ = droplet$<FuturesPositionsState>(NONE);
onAccountChange(() => futuresPositionsStore$.set(NONE));

const positions$ = flow$(() => futuresPositionsStore$.positions.get());

const heldAssetsWithPositions$ = flow$(() =>
  Object.keys(positions$.get()).map(getBaseAssetNameFromContract),
);

export const futuresPositions = {
  positions$,
  heldAssetsWithPositions$,
  updatePositions(positions: Positions | undefined): void {
    futuresPositionsStore$.positions.set(positions ?? {});
  },
};

/** Such a position can draw on the whole account. */
export const hasNonIsolatedPosition$ = flow$(() =>
  Object.values(positions$.get()).some(({ maxFixedLeverage }) => !maxFixedLeverage),
);

const hasPositions$ = flow$(() => Object.keys(positions$.get()).length > 0);

const getPosition$ = createParameterizedObservable$(
  (assetName: string) =>
    flow$(() =>
      Object.values(positions$.get()).find(
        ({ instrument }) =>
          getBaseAssetNameFromContract(instrument).toUpperCase() === assetName.toUpperCase(),
      ),
    ),
  (assetName) => assetName,
);

export const usePosition = (assetName: string) => ({
  position: useTap(getPosition$(assetName)),
  isLoading: useTap(futuresPositionsStore$.isLoading),
});

/** By the contract's symbol, whichever way it is written. */
export const useContractPosition = (symbol: string): FuturesPosition | undefined =>
  useTap(positions$)[symbol.toUpperCase()];

export const usePositions = (): FuturesPosition[] => Object.values(useTap(positions$));

export const useHasPositions = (): boolean => useTap(hasPositions$);

export const useHasPositionForSymbol$ = createParameterizedObservable$(
  (base: string): Flow<boolean> => flow$(() => getPosition$(base).get() !== undefined),
  (base) => base,
);
