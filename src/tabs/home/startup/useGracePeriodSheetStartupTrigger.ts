import { useIsSettledOnHomeTabs } from '../../../base/navigation/useIsSettledOnHomeTabs';
import { useGracePeriodSheetEffect } from './useGracePeriodSheetEffect';

export const useGracePeriodSheetStartupTrigger = (): void =>
  useGracePeriodSheetEffect({ enabled: useIsSettledOnHomeTabs() });
