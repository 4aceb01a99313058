/*
 * Takes a trade flow back to the entry screen it was started from. The plain function looks that
 * screen up in the navigation state and pops to it, and the hook wraps it in a callback that stays
 * the same as long as the navigation object does.
 */
import { type NavigationAction, StackActions } from '@react-navigation/native';
import { useCallback } from 'react';

const DEFINE_ROUTES = ['Define', 'BundleDefine', 'LossProtectionAssetSelection'];

interface Stack {
  getState(): { routes: readonly { name: string; params?: object }[] };
  dispatch(action: NavigationAction): void;
}

export function navigateBackToDefine(
  navigation: Stack,
  options?: { navigateToPaymentMethodsPanel?: boolean },
): void {
  // The search runs from the top of the stack, so of Define, BundleDefine and an error screen it
  // picks BundleDefine. Without a match nothing is dispatched and the customer stays where they
  // are.
  const route = navigation.getState().routes.findLast(({ name }) => DEFINE_ROUTES.includes(name));
  if (!route) return;
  const { name, params } = route;
  const asksAmount = name === 'Define' || name === 'BundleDefine';
  // A sell, a convert or the loss protection screen never gets the sheet, whatever the option
  // says.
  const isBuy = asksAmount && params && 'tradeType' in params && params.tradeType === 'buy';
  const opensSheet = isBuy && options?.navigateToPaymentMethodsPanel === true;
  // `popTo` replaces the params of its target, so the old ones are handed over again. Without them
  // the screen would lose its asset and trade type.
  navigation.dispatch(
    StackActions.popTo(
      name,
      opensSheet ? { ...params, openOnMountPanelType: 'paymentMethodPanel' } : params,
    ),
  );
}

export const useNavigateBackToDefine = (navigation: Stack) =>
  useCallback(
    (options?: Parameters<typeof navigateBackToDefine>[1]) =>
      navigateBackToDefine(navigation, options),
    [navigation],
  );
