import { createStrictContext } from '@frontend/hooks';
import { type ReactNode, useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import { useFundingApiV1MigrationGates } from '../fundingData/useFundingApiV1MigrationGates';
import { useMethodSources } from '../methods/MethodSources';
import { useQueryResultsRecombined } from '../queryGate/useQueryResultCombined';
import {
  useFundingSDKAssetsMapPerModeV1ByParams,
  useFundingSDKAssetsMapV0ByParams,
} from './assetMaps';

/** From the generation of the API that is in charge. In shadow mode the newer is asked, and not heeded. */
function useAssetsOfMode(mode: FundingMode) {
  const { isV1Shadow, isV1Switchover } = useFundingApiV1MigrationGates();
  const v0 = useFundingSDKAssetsMapV0ByParams({ mode });
  const v1 = useFundingSDKAssetsMapPerModeV1ByParams({ mode }, { enabled: isV1Shadow });
  const assets = useQueryResultsRecombined(
    [isV1Switchover ? v1 : v0],
    isV1Switchover ? v1.data[mode] : v0.data,
  );
  const mapV0 = v0.data;
  return useMemo(() => ({ assets, mapV0 }), [assets, mapV0]);
}

type AssetsOfMode = ReturnType<typeof useAssetsOfMode>;

const [AssetsPerModeContext, useAssetsPerMode] =
  createStrictContext<Record<FundingMode, AssetsOfMode>>('FundingSDKProvider');

/** The assets of both directions, worked out once for all that read them. */
export function AssetsPerMode({ children }: { children: ReactNode }) {
  const deposit = useAssetsOfMode(FundingMode.Deposit);
  const withdraw = useAssetsOfMode(FundingMode.Withdraw);
  const perMode = useMemo(() => ({ deposit, withdraw }), [deposit, withdraw]);
  return <AssetsPerModeContext value={perMode}>{children}</AssetsPerModeContext>;
}

export function useFundingSDKAssetsMapByParams({ mode }: { mode?: FundingMode }) {
  const perMode = useAssetsPerMode();
  const ofNoMode = useQueryResultsRecombined([useMethodSources()], undefined);
  return mode ? perMode[mode].assets : ofNoMode;
}

/** From the older API, whichever is in charge. */
export const useAssetsMapV0 = (mode: FundingMode | undefined) => {
  const perMode = useAssetsPerMode();
  return mode && perMode[mode].mapV0;
};
