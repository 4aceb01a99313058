/*
 * Lets the customer pick the balances that will repay a loan and tells whether they cover what is
 * owed. The options are split into usable and unusable ones, the selection is either the
 * customer's own or one worked out to reach the debt, and coverRepayTarget then tells how much is
 * still missing. That shortfall decides between going on to the review and a sheet that offers to
 * add funds. The choice itself is kept by the parent, so this step only reports changes.
 */
import {
  Actions,
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  CheckboxCardGroup,
  InfoContent,
  Layout,
  ListItem,
  MainAction,
  OtherAction,
  Screen,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings, useOwnText } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';

import { formatNativeAmount } from '../LoanCentre/formats';
import { useLoanAmountFormatter } from '../LoanCentre/useLoanAmountFormatter';
import { coverRepayTarget } from './coverRepayTarget';
import {
  getMinimumSpendValueInBorrowAsset,
  getSelectedLoanRepayAssetIdsForTarget,
  INTERNAL_BORROW_AMOUNT_EPSILON,
} from './repayAmounts';
import type { LoanRepayBalanceOption } from './repayTypes';
import { useTranslation } from './texts';
import { useLoanRepayInsufficientFunds } from './useLoanRepayInsufficientFunds';

/**
 * An infinite minimum marks an option of which no amount can be spent. Such an option is still
 * listed, but it can't be ticked and never counts towards the debt.
 */
const isUnusable = (option: LoanRepayBalanceOption) =>
  getMinimumSpendValueInBorrowAsset(option) === Number.POSITIVE_INFINITY;

/**
 * One balance in the list: its name, what is held of it, and its worth in the asset of the loan.
 * An unusable option gives the reason in place of the balance.
 */
function OptionRow({
  option,
  borrowAsset,
}: {
  option: LoanRepayBalanceOption;
  borrowAsset: string;
}) {
  const { t } = useTranslation();
  const { asset, assetClass, availableBalance, maxAmountDecimals, isTradable } = option;
  const format = useLoanAmountFormatter(borrowAsset, { isOwn: true });
  // Falls back to the asset's own code while no name is known for it.
  const name = useAssetName({ asset, asset_class: assetClass }) ?? asset;
  const { numberFormat } = useFormattingSettings();
  const balance = useOwnText()(
    formatNativeAmount(availableBalance, asset, maxAmountDecimals, numberFormat),
  );
  // Worked out for each row, but shown only when the option is unusable.
  const reason = t(`LOAN_CENTRE.REPAY.${isTradable ? 'TOO_LITTLE' : 'NOT_TRADABLE'}`);
  return (
    <ListItem
      icon={<TradeAssetIcon asset={asset} assetClass={assetClass} />}
      verticalPaddingSize="none"
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel wrap>
          {isUnusable(option) ? reason : balance}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.RightPrimaryLabel>
        {format(option.availableValueInBorrowAsset)}
      </ListItem.RightPrimaryLabel>
    </ListItem>
  );
}

/**
 * Taken from the hook itself, so that its whole result can be spread into the sheet and stays in
 * step with it.
 */
type Funds = ReturnType<typeof useLoanRepayInsufficientFunds>;

/**
 * Choosing other balances and closing the sheet do the same thing: both dismiss it and leave the
 * selection beneath as it was.
 */
function InsufficientFundsSheet({ dismissInsufficientFunds: dismiss, addFunds }: Funds) {
  const { t } = useTranslation();
  return (
    <BottomSheet accessibilityLabel={t('LOAN_CENTRE.REPAY.FUNDS.TITLE')} onDismiss={dismiss}>
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={4}>
        <InfoContent
          align="center"
          body={t('LOAN_CENTRE.REPAY.FUNDS.BODY')}
          title={t('LOAN_CENTRE.REPAY.FUNDS.TITLE')}
        />
        <Layout gap={3}>
          <MainAction onPress={addFunds} text={t('LOAN_CENTRE.REPAY.FUNDS.ADD')} />
          <OtherAction onPress={dismiss} size="xxl" text={t('LOAN_CENTRE.REPAY.FUNDS.CHOOSE')} />
        </Layout>
      </Layout>
    </BottomSheet>
  );
}

interface ChooseStepProps {
  options: readonly LoanRepayBalanceOption[];
  borrowAsset: string;
  owed: number;
  /** Nothing until the customer chooses for themselves: then it is as much as it takes. */
  chosen: readonly string[] | undefined;
  /**
   * Gets the whole new list of asset ids, not just the one that was ticked or unticked.
   */
  onChoose: (chosen: string[]) => void;
  /**
   * Called only when the selection covers the debt; gets the full options, since the ids alone
   * carry no balances.
   */
  onReview: (assets: LoanRepayBalanceOption[]) => void;
}

export function ChooseStep(props: ChooseStepProps) {
  const { options, borrowAsset, owed, chosen, onChoose, onReview } = props;
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useLoanAmountFormatter(borrowAsset, { isOwn: true });
  const funds = useLoanRepayInsufficientFunds();
  // Must come before the selection, so that an unusable balance is neither preselected nor counted
  // as cover.
  const usable = options.filter((option) => !isUnusable(option));
  // Only undefined brings the automatic selection. An empty list is a choice too: whoever unticks
  // everything keeps it that way, and doesn't find the boxes ticked again.
  const selected =
    chosen ??
    getSelectedLoanRepayAssetIdsForTarget({
      balanceOptions: usable,
      targetValueInBorrowAsset: owed,
    });
  // Keeps the order of the options rather than the order of ticking, and drops a chosen id whose
  // option has since gone or become unusable.
  const assets = usable.filter(({ asset }) => selected.includes(asset));
  // Counts what the sales bring after their fees, so balances worth exactly the debt can still
  // fall short when they have to be sold.
  const { missing } = coverRepayTarget(assets, borrowAsset, owed);
  // A remainder within the epsilon comes from rounding and must not hold up a repayment that is
  // covered in all but name.
  const isShort = missing > INTERNAL_BORROW_AMOUNT_EPSILON;

  return (
    <Screen
      footer={
        options.length > 0 && (
          <Actions>
            {isShort && (
              <Text accessibilityRole="alert" textAlign="center" tone="negative" type="body2">
                {t('LOAN_CENTRE.REPAY.MISSING', { amount: format(missing) })}
              </Text>
            )}
            <MainAction
              onPress={() =>
                funds.continueOrShowInsufficientFunds({
                  hasSufficientFunds: !isShort,
                  // The button stays pressable while funds are short: the press then opens the
                  // sheet instead of the review.
                  onContinue: () => onReview(assets),
                })
              }
              text={t('LOAN_CENTRE.REPAY.REVIEW')}
            />
          </Actions>
        )
      }
      header={<Screen.NavBar onBack={navigation.goBack} title={t('LOAN_CENTRE.REPAY.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="LoanRepay"
    >
      <Screen.ScrollView>
        <Layout gap={6} spacingVertical={4}>
          <Layout align="center" gap={1}>
            <Text tone="neutral">{t('LOAN_CENTRE.REPAY.OWED')}</Text>
            <Text adjustsFontSizeToFit numberOfLines={1} type="heading1">
              {format(owed)}
            </Text>
          </Layout>
          {options.length === 0 ? (
            <StateMessage
              action={{ text: t('LOAN_CENTRE.REPAY.FUNDS.ADD'), onPress: funds.addFunds }}
              body={t('LOAN_CENTRE.REPAY.NOTHING')}
            />
          ) : (
            <Layout gap={3}>
              <Text accessibilityRole="header" type="label1">
                {t('LOAN_CENTRE.REPAY.WITH')}
              </Text>
              <CheckboxCardGroup onChange={onChoose} selected={selected}>
                {options.map((option) => (
                  <CheckboxCardGroup.Item
                    disabled={isUnusable(option)}
                    id={option.asset}
                    key={option.asset}
                    variant="on-background"
                  >
                    <OptionRow borrowAsset={borrowAsset} option={option} />
                  </CheckboxCardGroup.Item>
                ))}
              </CheckboxCardGroup>
            </Layout>
          )}
        </Layout>
      </Screen.ScrollView>
      {funds.isInsufficientFundsVisible && <InsufficientFundsSheet {...funds} />}
    </Screen>
  );
}
