/*
 * Builds the props of a confirmation screen: the entered amount above the fee overview, then a
 * notice above the confirm button. The selected method supplies the asset, the state of the fees
 * and the mode that picks the title and button texts. The amount comes from the shared funding
 * state, while whether and how to submit stays with the caller, who passes it in as settings. The
 * shared callbacks are spread first, so a field set here wins over the same one among them.
 */
import { useIsDense } from '@frontend/design-system-core';
import { useLatestDefinedValue } from '@frontend/hooks';
import type { ReactNode } from 'react';
import { FundingMode, type FundingSDKInfoItemGroupingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { InfoItemsOptions } from '../../../core/types';
import { isFxSDKMethod } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useTryRefetchSDKQueries,
} from '../../context';
import {
  AssetIconWithAmount,
  Body,
  useDisplayCurrencyTogglerWithSDKGroupedInfoItemsComponent,
  useFundingSDKGroupedInfoItems,
  useOneFundingScreenCommonCallbacks,
} from '../shared';
import { useTranslation } from './texts';

export interface ConfirmationSettings {
  groupingMode: FundingSDKInfoItemGroupingMode;
  /**
   * Spread last into the options of the overview, so it can replace the asset, the rate or the
   * free-fee setting chosen here.
   */
  groupingModeOverride?: InfoItemsOptions;
  /**
   * While a request runs this is ignored: the button then shows as loading, not as disabled.
   */
  canSubmit: boolean;
  /** It will be known in a moment whether it can be sent. */
  isChecking?: boolean;
  handleConfirm: () => void;
  /** In place of "Confirm", where the same can't be sent again. */
  confirmText?: string;
  /**
   * Also hides a fee error, so that no retry of the fees is offered in the middle of a request.
   */
  isSubmitting: boolean;
  /** Below the overview. */
  extraContent?: ReactNode;
  /** Just above the button, where it can't be missed. */
  notice?: ReactNode;
}

/** The amount, the overview of its fee, and the button. */
export function useConfirmationScreenBase(settings: ConfirmationSettings): OneFundingScreenProps {
  const { canSubmit, handleConfirm, isSubmitting } = settings;
  const { t } = useTranslation();
  const { Layout, Notification } = useOneFundingDepComponents();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const sdkMethod = useLatestDefinedValue(useFundingSelectedSDKMethod());
  // Until a method is known the mode falls back to Withdraw, which the title and button then
  // follow, and the amount shows as loading.
  const { asset, assetClass, mode = FundingMode.Withdraw, calculatedFees } = sdkMethod ?? {};
  const [inputAmount] = useFundingSDKState('inputAmount');
  const retry = useTryRefetchSDKQueries();
  const gap = useIsDense() ? 3 : 5;
  // The quoted rate of a method that converts is not the market's, so its rows show both sides.
  const shownAsset = isFxSDKMethod(sdkMethod) ? undefined : asset;
  const {
    assetToShow,
    assetRateInDisplayCurrency,
    SDKGroupedInfoItemsWithDisplayCurrencyToggler: Overview,
  } = useDisplayCurrencyTogglerWithSDKGroupedInfoItemsComponent(shownAsset, assetClass);
  // The asset and its rate come from the toggler above, so a switch of currency there also changes
  // these rows.
  const items = useFundingSDKGroupedInfoItems(settings.groupingMode, {
    assetToShow,
    rateInAssetToShow: assetRateInDisplayCurrency,
    isFreeFeeEnabled: true,
    ...settings.groupingModeOverride,
  });

  return {
    ...callbacks,
    isSending: isSubmitting,
    title: t(`OneFunding.Confirmation.Title.${mode}`),
    bodyMiddleContent: (
      <Layout gap={gap}>
        <AssetIconWithAmount
          amount={inputAmount}
          asset={asset}
          assetClass={assetClass}
          isLoading={!sdkMethod}
        />
        <Overview sdkGroupedInfoItems={items} />
        {settings.extraContent}
      </Layout>
    ),
    bodyBottomContent: (
      <>
        {calculatedFees?.isError && !isSubmitting ? (
          <Notification
            buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: retry }]}
            text={t('OneFunding.Confirmation.FeeNotLoaded')}
            tone="negative"
          />
        ) : (
          settings.notice
        )}
        <Body.BottomButton
          disabled={!canSubmit && !isSubmitting}
          loading={isSubmitting || settings.isChecking}
          onPress={() => handleConfirm()}
          text={settings.confirmText ?? t(`OneFunding.Confirmation.Button.${mode}`)}
        />
      </>
    ),
  };
}
