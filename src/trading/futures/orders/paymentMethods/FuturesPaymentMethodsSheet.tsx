/*
 * Lists wallets and held assets under group headings and makes the tapped one the draft's payment
 * method. An asset is selected at once, a wallet only after `chooseWallet` calls back. Either way
 * the choice is tracked, stored through `futuresOrders.actions`, and the sheet closes.
 */
import { useTap } from '@frontend/app-core';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { isEqualAsset } from '@frontend/trade-foundation';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { Subscription } from 'rxjs';
import { useRootNavigation } from '../../../../base/navigation';
import { isWalletPayCreditCardEnabledSelector } from '../../../../base/preferences';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';
import { chooseWallet } from '../../../trade';

import { isUSDTradingOnly$ } from '../../status/statusStore';
import { flowType$, futuresOrders, futuresSelectedPaymentMethod$ } from '../futuresOrders';
import { toDraftedMethod } from '../payment/instantPayments';
import { useTranslation } from '../texts';
import type { FuturesPaymentMethod } from '../types';
import { FuturesPaymentMethodItem } from './FuturesPaymentMethodItem';
import { useFuturesPaymentGroupDisabled, useFuturesPaymentMethodsGrouped } from './groups';

/**
 * Sets the order of the headings. A group under any other key in `groupedAssets` isn't listed.
 */
const GROUPS = ['fiat', 'stable_coin', 'crypto', 'equity', 'tokenized_asset'] as const;

/**
 * A heading or a method. The `label` key tells them apart when the list is drawn.
 */
type Entry = FuturesPaymentMethod | { label: string };

/**
 * Returns the tap handler. Its `lifetime` subscription is open while the sheet is mounted and
 * nothing has been chosen yet.
 */
function useChoose() {
  const navigation = useRootNavigation();
  const enableCreditCard = useSelector(isWalletPayCreditCardEnabledSelector);
  // `Subscription.EMPTY` is already closed, so nothing can be selected before the effect has put
  // an open one in its place.
  const lifetime = useRef(Subscription.EMPTY);
  useEffect(() => {
    // A closed subscription can't be reopened, so each mount makes its own.
    lifetime.current = new Subscription();
    return () => lifetime.current.unsubscribe();
  }, []);

  return (method: FuturesPaymentMethod) => {
    function select() {
      if (lifetime.current.closed) return;
      // Closing it here makes the choice final: a second tap, or a wallet that answers late, stops
      // at the check above and can't call `goBack` twice.
      lifetime.current.unsubscribe();
      void trackingPlan.perpPaymentMethodUpdated({
        assetName: method.asset.asset,
        default: false,
        flowType: flowType$.peek(),
      });
      futuresOrders.actions.selectPaymentMethod(toDraftedMethod(method));
      navigation.goBack();
    }
    if (!method.instant) return select();
    // A wallet without a card is set up first.
    const wallet = {
      type: 'google',
      asset: method.inputAsset,
      google_pay_mid: method.google_pay_mid,
    } as const;
    // `select` is passed on as a callback, and `lifetime` goes with it, which is closed when the
    // sheet unmounts.
    void chooseWallet({ method: wallet, enableCreditCard, select, lifetime: lifetime.current });
  };
}

/** All that can pay the margin, cash first. */
export function FuturesPaymentMethodsSheet() {
  const { t } = useTranslation();
  const choose = useChoose();
  const selected = useTap(futuresSelectedPaymentMethod$);
  const isUSDOnly = useTap(isUSDTradingOnly$);
  const { groupedAssets, instantMethods } = useFuturesPaymentMethodsGrouped();
  const { isPaymentMethodDisabled } = useFuturesPaymentGroupDisabled(groupedAssets);
  // One flat list of headings and methods. With no wallets, two fiat currencies and one coin it
  // has five entries: heading, two methods, heading, one method.
  const entries: Entry[] = [
    ...(instantMethods.length > 0
      ? [{ label: t('FUTURES.PAYMENT.GROUP.instant') }, ...instantMethods]
      : []),
    ...GROUPS.flatMap((group): Entry[] => {
      // A group that is missing or empty adds nothing, not even its heading.
      const methods = groupedAssets[group] ?? [];
      return methods.length > 0 ? [{ label: t(`FUTURES.PAYMENT.GROUP.${group}`) }, ...methods] : [];
    }),
  ];
  // `Boolean` makes a missing `instant` equal to false. Both must be of the same kind before they
  // are compared, so a wallet that pays in a currency and the balance in that currency aren't
  // marked together. Wallets are matched by `inputAsset` alone.
  const isSelected = (method: FuturesPaymentMethod) =>
    Boolean(method.instant) === Boolean(selected?.instant) &&
    (method.instant
      ? method.inputAsset === selected?.inputAsset
      : isEqualAsset(method.asset, selected?.asset));
  // Without the spot markets, nothing else becomes dollars.
  const isHeldBack = ({ asset, instant }: FuturesPaymentMethod) =>
    isUSDOnly && (instant === true || asset.asset !== FUTURES_PAYMENT_CURRENCY);

  return (
    <BottomSheet isScreensPanel scrollable title={t('FUTURES.PAYMENT.TITLE')}>
      <Layout spacingHorizontal={BOTTOM_SHEET_SPACING} testID="FuturesPaymentMethodsSheet">
        {entries.map((entry) =>
          'label' in entry ? (
            <Text
              key={entry.label}
              accessibilityRole="header"
              spacingTop={4}
              tone="neutral"
              type="label2"
            >
              {entry.label}
            </Text>
          ) : (
            <FuturesPaymentMethodItem
              key={`${entry.type ?? ''}:${entry.asset.asset_class}:${entry.asset.asset}`}
              disabled={isPaymentMethodDisabled(entry) || isHeldBack(entry)}
              method={entry}
              onPress={choose}
              selected={isSelected(entry)}
            />
          ),
        )}
      </Layout>
    </BottomSheet>
  );
}
