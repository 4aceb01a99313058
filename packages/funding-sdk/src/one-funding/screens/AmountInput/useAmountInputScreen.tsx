import { useLatestDefinedValue } from '@frontend/hooks';
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { FundingFlowKey, FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { normalizeOneFundingAssetName } from '../../../core/utils';
import {
  useFundingSDKPrivateStore,
  useFundingSelectedSDKMethod,
  useIsDizezThemeEligibleApp,
  useIsFocused,
  useOneFundingDepComponents,
  useTryRefetchSDKQueries,
} from '../../context';
import { type SelectedItemDescriptor, useFundingSDKTravelRuleEligibility } from '../../data';
import {
  useLoadingScreenProps,
  useOneFundingScreenCommonCallbacks,
  useOtherWaysAboveKeypad,
  WithdrawalHoldNotice,
} from '../shared';
import { ExchangeRateCaption, useRenderAmountInput, useRenderKeyboard } from './amountFields';
import { FeeCaption, LimitInfo, TravelRuleVerificationNotification } from './pieces';
import { QuickAmounts } from './QuickAmounts';
import { SubmitCards } from './SubmitCards';
import { useTranslation } from './texts';
import { useAmountCards } from './useAmountCards';
import { useAmountForm } from './useAmountForm';
import { useAutoInvalidateForFreshFeeToken } from './useAutoInvalidateForFreshFeeToken';
import { isUnderTravelRule, useSubmitAmount } from './useSubmitAmount';

type FlowWithLabel = 'PayAmigoPixDeposit' | 'PayAmigoSpeiDeposit';

export const getAmountInputSubmitButtonLabel = (
  flowKey: FundingFlowKey | undefined,
  t: Translate<`OneFunding.AmountInput.SubmitButton.${FlowWithLabel}`>,
) =>
  flowKey === 'PayAmigoPixDeposit' || flowKey === 'PayAmigoSpeiDeposit'
    ? t(`OneFunding.AmountInput.SubmitButton.${flowKey}`)
    : undefined;

/** Without these nothing can be entered; any other query may fail unnoticed. */
const NEEDED_QUERIES = ['methods', 'limits', 'fxRate', 'addresses', 'listFundingAddressesV1'];

/**
 * A method with a frame of its own replaces any of the screen's fields by `screenLayoutOverrides`,
 * and one that takes no saved address the cards that say where the money goes.
 */
export function useAmountInputScreen(
  screenLayoutOverrides?: Partial<OneFundingScreenProps>,
  ownCards?: readonly SelectedItemDescriptor[],
): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Form, Layout, Notification, RecurringDepositFakeDoor } = useOneFundingDepComponents();
  const isFocused = useIsFocused();
  const sdkMethod = useLatestDefinedValue(useFundingSelectedSDKMethod(isFocused));
  useAutoInvalidateForFreshFeeToken(isFocused);
  const form = useAmountForm(sdkMethod);
  const submit = useSubmitAmount(form, sdkMethod);
  const renderAmountInput = useRenderAmountInput(form);
  const renderKeyboard = useRenderKeyboard(form);
  const { cards, warningContent, lacksAddress, isLoading } = useAmountCards(sdkMethod, isFocused);
  const isVerifying = useFundingSDKTravelRuleEligibility(isFocused)?.notificationNeeded;
  const retry = useTryRefetchSDKQueries(isFocused);
  const hasFailed = useFundingSDKPrivateStore(
    ({ sdkQueries }) => NEEDED_QUERIES.some((name) => sdkQueries.isError[name]),
    isFocused,
  );
  const isDizezTheme = useIsDizezThemeEligibleApp();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const otherWays = useOtherWaysAboveKeypad();
  const loading = useLoadingScreenProps();
  if (!sdkMethod || isLoading) return { isDizezTheme, ...loading };

  const { mode, asset, flowKey } = sdkMethod;
  const ownLabel = getAmountInputSubmitButtonLabel(flowKey, t);
  const disabled = !form.isValid || lacksAddress;
  const keyboard = renderKeyboard(<QuickAmounts form={form} sdkMethod={sdkMethod} />);
  const warning = hasFailed ? (
    <Notification
      buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: retry }]}
      direction="inline"
      text={t('OneFunding.AmountInput.NotLoaded')}
      tone="negative"
    />
  ) : (
    warningContent
  );
  // A withdrawal's own limits have other reasons.
  const isCutByHolds =
    mode === FundingMode.Withdraw &&
    sdkMethod.calculatedLimits?.data?.maxAmountCapReason?.key === 'maxAmountFromLimit';
  const verification = isUnderTravelRule(sdkMethod) && isVerifying;
  return {
    ...callbacks,
    isDizezTheme,
    hasVirtualKeyboard: keyboard !== null,
    hasInputs: keyboard === null,
    variant: keyboard ? 'centered-info' : 'centered-info-with-keyboard',
    title: t(`OneFunding.AmountInput.Title.${mode}`, {
      asset: normalizeOneFundingAssetName(asset),
    }),
    bodyTopContent: (warning || verification || isCutByHolds || otherWays) && (
      <>
        {isCutByHolds && <WithdrawalHoldNotice />}
        {warning}
        {verification && <TravelRuleVerificationNotification />}
        {otherWays}
      </>
    ),
    bodyMiddleContent: (
      <Form onSubmit={lacksAddress ? undefined : submit}>
        <Layout gap={2}>
          {renderAmountInput(<LimitInfo sdkMethod={sdkMethod} />)}
          <FeeCaption sdkMethod={sdkMethod} />
        </Layout>
      </Form>
    ),
    bodyBottomContent: (
      <>
        <ExchangeRateCaption form={form} sdkMethod={sdkMethod} />
        {RecurringDepositFakeDoor && flowKey === FundingFlowKey.PlaidUSDeposit && (
          <RecurringDepositFakeDoor />
        )}
        <SubmitCards
          button={{ onPress: submit, disabled, loading: form.isSubmitting }}
          cards={ownCards ?? cards}
          hasFullWidthButton={ownLabel !== undefined}
          label={ownLabel ?? t('Common.General.Review')}
          onPressExtra={form.setInputAmountToSDKState}
        />
        {keyboard ?? <QuickAmounts form={form} sdkMethod={sdkMethod} />}
      </>
    ),
    ...screenLayoutOverrides,
  };
}
