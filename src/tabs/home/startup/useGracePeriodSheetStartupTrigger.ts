/*
 * Lets the grace period sheets open only while useIsSettledOnHomeTabs says yes.
 */
import { useIsSettledOnHomeTabs } from '../../../base/navigation';
import { useGracePeriodSheetEffect } from './useGracePeriodSheetEffect';

export const useGracePeriodSheetStartupTrigger = (): void =>
  useGracePeriodSheetEffect({ enabled: useIsSettledOnHomeTabs() });
