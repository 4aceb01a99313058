/*
 * Builds the table of components that the funding SDK draws its screens with. The kit is spread
 * first, so an entry after it replaces a kit export of the same name. The kit's factories run
 * once, at module load, and receive the app's navigation hooks uncalled, because a hook can run
 * only while a component renders.
 */
import {
  Button,
  Card,
  Divider,
  Layout,
  LoadingSpinner,
  notificationAsync,
  SearchInput,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useNavigateToFundingSDKInfoPanels } from '@frontend/funding-mobile/hooks';
import * as Kit from '@frontend/funding-mobile/ui-kit';
import type { OneFundingDepComponents } from '@frontend/funding-sdk';
import { useNavigateToInfoPopoverPanel } from '../../../base/navigation';
import { askForSlotCode, askForStepUp } from '../../../customer/security';

import { askForAddressProof } from '../addressVerification/askForAddressProof';
import { CardIssuerPage } from './CardIssuerPage';

/** The kit as the funding engine gets it: bound to the app's routes and prompts. */
export const fundingComponents: OneFundingDepComponents = {
  ...Kit,
  CardIssuerPage,
  Button,
  Card,
  Divider,
  Layout,
  SearchInput,
  UnknownOutcome,
  Spinner: LoadingSpinner,
  AmountJumboInputKeyboard: Kit.getAmountJumboInputKeyboard({
    // Gives a warning when the keypad refuses a key; void marks that the result is not awaited.
    onRefused: () => void notificationAsync('warning'),
  }),
  InfoPopover: Kit.getInfoPopoverForOneFunding(useNavigateToInfoPopoverPanel),
  SDKGroupedInfoItems: Kit.getSDKGroupedInfoItemsForOneFunding(useNavigateToFundingSDKInfoPanels),
  SDKGroupedListItems: Kit.SDKGroupedListItemsForOneFunding,
  TfaPromptByRef: Kit.getTfaPromptByRef({ askForSlotCode, askForStepUp, askForAddressProof }),
};
