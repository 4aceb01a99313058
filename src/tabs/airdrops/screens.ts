/*
 * Maps each airdrop route name to what shows it; feature.ts imports this map on demand.
 */
import { Airdrop } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { AirdropDetailsScreen } from './AirdropDetailsScreen';
import { AirdropFailedBottomSheetView } from './AirdropFailedBottomSheetView';
import { t } from './texts';

export const screens = {
  AirdropDetails: AirdropDetailsScreen,
  AirdropFailedBottomSheet: AirdropFailedBottomSheetView,
  ...infoSheets({
    // A function, so that `t` runs when the sheet's content is asked for, not while this module
    // loads.
    HowDropsWork: () => ({
      icon: Airdrop,
      title: t('AIRDROP.HOW_DROPS_WORK.TITLE'),
      body: t('AIRDROP.HOW_DROPS_WORK.BODY'),
    }),
  }),
};
