import { useGracePeriodSheetEffect } from '../../rewards';
import { useIsSettledOnHomeTabs } from './useIsSettledOnHomeTabs';

export const useGracePeriodSheetStartupTrigger = (): void =>
  useGracePeriodSheetEffect({ enabled: useIsSettledOnHomeTabs() });
