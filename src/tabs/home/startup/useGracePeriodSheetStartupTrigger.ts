import { useGracePeriodSheetEffect } from '../../../joining/rewards/useGracePeriodSheetEffect';
import { useIsSettledOnHomeTabs } from './useIsSettledOnHomeTabs';

export const useGracePeriodSheetStartupTrigger = (): void =>
  useGracePeriodSheetEffect({ enabled: useIsSettledOnHomeTabs() });
