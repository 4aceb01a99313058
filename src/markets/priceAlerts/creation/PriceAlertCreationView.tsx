/*
 * Lets the customer set an alert for one pair: at a preset distance from the live price, at a
 * price that came with the route, or at one chosen in the editor. All three go through `save`,
 * which notes the attempt and sends it under a mutex; the outcome comes back through the callbacks
 * of the mutation, not through the promise. On success the creation screens leave the stack, and
 * the push prompt or a toast follows. On failure the screen stays, so another price can be tried.
 */
import { Layout, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePriceFormatter } from '@frontend/formatting-core';
import { useAsyncMutex } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { isZwebRequestError } from '@frontend/zweb-request';
import { CommonActions } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { openRoute, useRootNavigation, useRouteParams } from '../../../base/navigation';
import {
  shouldShowNotificationsPermissionPromptSelector,
  TradeAssetIcon,
  useAssetName,
  useAssetPriceInfo,
  useDisplayCurrency,
} from '../../markets';

import { useCreatePriceAlert } from '../mutations';
import { useTranslation } from '../texts';
import { showDone, showFailure } from '../toasts';
import type { PriceAlertInput } from '../trigger';
import { useOpenAlertEditor } from '../useOpenAlertEditor';
import { CustomPriceCard, OptionCard } from './cards';
import { routesAfterCreation } from './routesAfterCreation';

const logger = getLogger('PriceAlertCreationView');

/**
 * Ratios to the live price, in the order of the cards: at a live price of 200, 0.15 offers 230 and
 * -0.15 offers 170. Each value is also the React key of its card, so it may occur only once.
 */
const PERCENTAGES = [0.15, 0.1, 0.05, -0.05, -0.1, -0.15];

function CurrentPrice({ asset, quote }: { asset: string; quote: string }) {
  const { t } = useTranslation();
  // Undefined until a price is known, and the text shows its skeleton for that time.
  const price = useAssetPriceInfo(asset, quote)?.last;
  const format = usePriceFormatter(quote);
  return (
    <Layout align="center" gap={1} spacingVertical={4}>
      <TradeAssetIcon asset={asset} assetClass="currency" size="lg" />
      <Text spacingTop={3} tone="neutral" type="body2">
        {t('NOTIFICATIONS.PRICE_ALERTS.CURRENT_PRICE')}
      </Text>
      <Text skeleton={!price} skeletonWidth={160} type="heading2">
        {format(price)}
      </Text>
    </Layout>
  );
}

/** An alert that was just set is the best reason to allow notifications, so they are asked for now. */
function useFinishCreation(destination: string | undefined) {
  const navigation = useRootNavigation();
  const asksForPush = useSelector(shouldShowNotificationsPermissionPromptSelector);
  return () => {
    // Read when the alert has been created, not during the render, because the stack may have
    // changed while the request ran.
    const state = navigation.getState();
    // From HomeTabs, Search, PriceAlertCreation and the destination HomeTabs, only HomeTabs
    // remains; without a destination, HomeTabs and Search do. Undefined means that the creation
    // screen is no longer in the stack, and then the navigation is left alone.
    const routes = routesAfterCreation(state.routes, destination);
    if (routes) {
      // The index must point into the shortened list, so it moves to the last route. The reset
      // comes before the prompt is opened; the other way round it would take the prompt off the
      // stack again.
      navigation.dispatch(
        CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state),
      );
    }
    // The prompt stands in for the toast, as its text already says that the alert is set. A
    // customer who has left the creation screens gets just the toast and isn't interrupted.
    if (routes && asksForPush) openRoute('PriceAlertPushPrompt');
    else showDone('CREATED');
  };
}

export function PriceAlertCreationView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const displayCurrency = useDisplayCurrency();
  const {
    asset,
    quote = displayCurrency,
    price,
    navigateOnClose,
  } = useRouteParams<'PriceAlertCreation'>();
  const name = useAssetName({ asset, asset_class: 'currency' }) ?? asset;
  const openEditor = useOpenAlertEditor(asset, quote);
  const finish = useFinishCreation(navigateOnClose);
  // `addAlert` returns a promise that ends with the request, so the mutex is held from the press
  // until the answer.
  const { withMutex, isExecuting } = useAsyncMutex();

  // A ref, because `onSuccess` needs the latest attempt and no render depends on it.
  const attempt = useRef<AnalyticsEvents['priceAlertCreated']>(undefined);
  const { addAlert, isPending } = useCreatePriceAlert({
    onSuccess() {
      if (attempt.current) trackingPlan.priceAlertCreated(attempt.current);
      finish();
    },
    onError(error) {
      logger.warn('An alert was not created', { error });
      // Only the first error of the backend is looked at. An error of another kind, such as a lost
      // connection, has no refusal and is shown as a failed save.
      const refusal = isZwebRequestError(error) ? error.zwebErrors?.[0]?.type : undefined;
      showFailure(refusal === 'Too many alerts' ? 'LIMIT' : 'SAVE', error);
    },
  });
  // Takes the method during the render and the input on the press, so each card can be given a
  // handler that already knows how it will be tracked. A price from the route counts as custom,
  // like one from the editor.
  const save = (method: 'preset' | 'custom') => (input: PriceAlertInput) =>
    withMutex(() => {
      // Has to be set before the request goes out, or a success would be tracked with the values
      // of the attempt before.
      attempt.current = { pair: `${asset}/${quote}`, predicate: input.predicate, method };
      return addAlert(input);
    });
  // The mutation tells of its start a moment after the press.
  const isSaving = isExecuting || isPending;

  return (
    <Screen
      header={
        <Screen.NavBar
          title={t('NOTIFICATIONS.PRICE_ALERTS.ASSET_TITLE', { name })}
          onBack={navigation.goBack}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="PriceAlertCreationView"
    >
      <Screen.ScrollView>
        <CurrentPrice asset={asset} quote={quote} />
        <Layout gap={3} spacingBottom={5}>
          <Text accessibilityRole="header" spacingVertical={2} type="heading6">
            {t('NOTIFICATIONS.PRICE_ALERTS.CHOOSE')}
          </Text>
          {price && (
            <>
              <OptionCard
                {...{ asset, quote, price }}
                isPending={isSaving}
                note={t('NOTIFICATIONS.PRICE_ALERTS.CHOSEN')}
                onPress={save('custom')}
              />
              <Text accessibilityRole="header" spacingBottom={2} spacingTop={5} type="heading6">
                {t('NOTIFICATIONS.PRICE_ALERTS.OTHERS')}
              </Text>
            </>
          )}
          {PERCENTAGES.map((percentage) => (
            <OptionCard
              key={percentage}
              {...{ asset, quote, percentage }}
              isPending={isSaving}
              onPress={save('preset')}
            />
          ))}
          <CustomPriceCard disabled={isSaving} onPress={() => openEditor(save('custom'))} />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
