/*
 * Holds the smaller parts of the amount screen: cards with an optional heading, a notice about a
 * pending verification, the limit line and the fee caption. They take components, texts and
 * formatters from context and keep no state of their own. A press leads on by sending an event to
 * the flow or by calling a handler that was passed in or came from a hook.
 */
import type { ComponentProps } from 'react';
import { FundingMode } from '../../../core/constants';
import type { OneFundingDepComponents } from '../../../core/kit';
import type { FundingSDKMethod } from '../../../core/types';
import { getFeeTerms, maskAddress } from '../../../core/utils';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKTranslation,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { type SelectedItemDescriptor, useFundingSDKTravelRuleEligibility } from '../../data';
import { useNavigateDepositsLimits, useOneFundingSend } from '../shared';
import { useDepositLimitShownAsAvailable } from './limitFlags';
import { useTranslation } from './texts';
import { EXACT_AMOUNT } from './useAmountForm';

/**
 * Returns the children bare when skipWhen is true, so that a single child gets no container or
 * gap. A change of skipWhen alters the tree above the children, and React then mounts them anew,
 * losing their local state.
 */
export function ConditionalLayout({
  skipWhen,
  ...props
}: ComponentProps<OneFundingDepComponents['Layout']> & { skipWhen: boolean }) {
  const { Layout } = useOneFundingDepComponents();
  return skipWhen ? props.children : <Layout {...props} />;
}

/**
 * Copies the card's props with a press that runs the extra handler first and the card's own
 * second. A card without onPress stays without one, so the extra handler alone doesn't make it
 * pressable.
 */
export const withExtraPress = (
  { onPress, ...cardProps }: SelectedItemDescriptor['cardProps'],
  onPressExtra: (() => void) | undefined,
) => ({
  ...cardProps,
  onPress:
    onPress &&
    (() => {
      onPressExtra?.();
      onPress();
    }),
});

export function SelectedItemCardWithHeaderTitle({
  headerTitle,
  cardProps,
  onPressExtra,
}: SelectedItemDescriptor & { onPressExtra?: () => void }) {
  const { SelectedItemCard, Text } = useOneFundingDepComponents();
  return (
    <ConditionalLayout gap={2} skipWhen={!headerTitle}>
      {headerTitle ? (
        <Text tone="neutral" type="label2">
          {headerTitle}
        </Text>
      ) : null}
      <SelectedItemCard {...withExtraPress(cardProps, onPressExtra)} />
    </ConditionalLayout>
  );
}

export function TravelRuleVerificationNotification() {
  const { t } = useTranslation();
  const { Notification, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const eligibility = useFundingSDKTravelRuleEligibility(useIsFocused());
  // An expired verification hides the notice even if one is still called for.
  if (!eligibility?.notificationNeeded || eligibility.isExpired) return null;
  const address = maskAddress(eligibility.addressToVerify) ?? '';
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('OneFunding.TravelRule.AmountInput.Notification.Button'),
          size: 'xxs',
          emphasis: 'medium',
          tone: 'warning',
          // What is stored may be older than what is typed, to which this leads back.
          onPress: () =>
            send({ type: 'TRAVEL_RULE_VERIFICATION_REQUIRED', data: { inputAmount: undefined } }),
        },
      ]}
      direction="inline"
      text={
        <Text type="body3">
          {t('OneFunding.TravelRule.AmountInput.Notification.Description', { address })}
        </Text>
      }
      title={t('OneFunding.TravelRule.AmountInput.Notification.Title')}
      tone="warning"
    />
  );
}

/** The most that can be entered, which leads to where it comes from. */
export function LimitInfo({ sdkMethod }: { sdkMethod: FundingSDKMethod }) {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const showDepositLimits = useNavigateDepositsLimits();
  const isWithdrawal = sdkMethod.mode === FundingMode.Withdraw;
  // The hook has to stand left of the ||. With isWithdrawal first, a withdrawal would skip the
  // call and the order of hooks could change between renders.
  const isAvailable = useDepositLimitShownAsAvailable(sdkMethod) || isWithdrawal;
  const formatAmountFn = useFundingSDKFormatAmountFn({ isOwn: isAvailable });
  const maxAmount = sdkMethod.calculatedLimits?.data?.maxAmount;
  // Until the maximum is known, a blank text of the same type keeps the line's place.
  if (maxAmount === undefined) return <Text type="body2"> </Text>;
  // The target follows the mode, not the wording: a deposit from an account with a known balance
  // reads as available, yet still leads to the deposit limits.
  return (
    <Text
      accessibilityRole="button"
      onPress={isWithdrawal ? () => send({ type: 'SHOW_AVAILABLE_BALANCE' }) : showDepositLimits}
      textDecorationLine="underline"
      textDecorationStyle="dashed"
      tone="neutral"
      type="body2"
    >
      {t(`OneFunding.AmountInput.${isAvailable ? 'Available' : 'Limit'}`, {
        amount: formatAmountFn(
          maxAmount,
          sdkMethod.asset,
          EXACT_AMOUNT,
          'formattedAmountWithAsset',
        ),
      })}
    </Text>
  );
}

export function FeeCaption({ sdkMethod }: { sdkMethod: FundingSDKMethod }) {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const sdkTexts = useFundingSDKTranslation();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const { fees, texts, inputAmountType } = sdkMethod;
  if (!fees.hasAnyFees) return null;
  // With a net input the typed amount excludes the fee, which is therefore worded as added; for
  // any other type it is worded as taken from the amount.
  const fee = t(
    `OneFunding.AmountInput.${inputAmountType === 'Net' ? 'FeeOnTop' : 'FeeIncluded'}`,
    {
      fee: getFeeTerms({ sdkMethod, t: sdkTexts.t, formatAmountFn }),
    },
  );
  // The tag for a free first deposit replaces the whole fee sentence. It comes after the check for
  // fees, so a method without fees shows neither.
  return (
    <Text textAlign="center" tone="neutral" type="body3">
      {texts.firstDepositFreeTag ?? fee}
    </Text>
  );
}
