/*
 * Shows the total balance in a small pill in the middle of the nav bar. `RevampedNavBarCenter`
 * admits only signed-in customers and ties the pill to the scroll position: over the first 60
 * units it fades in and moves up by 4. The pill itself waits for the balance, formats it and
 * passes it through the hook that can mask it.
 */
import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import {
  type ScreenMotionKeyframes,
  Text,
  VorlanScreenMotionView,
} from '@frontend/design-system-ui-kit-mobile';
import { useOwnText, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { usePortfolioBalances } from '../../markets/balances';

/** It comes in as the screen's own figure scrolls away. */
const KEYFRAMES: ScreenMotionKeyframes = {
  inputRange: [0, 60],
  opacity: [0, 1],
  translateY: [4, 0],
};

export const HeaderBalancePill = memo(function HeaderBalancePill() {
  const { balance, isLoading } = usePortfolioBalances();
  const showOwn = useOwnText();
  const isDark = useIsDarkTheme();
  const format = useQuoteAssetFormatter();
  // Compared with undefined so that a balance of zero is still shown.
  if (isLoading || balance === undefined) return null;
  return (
    <View style={[styles.pill, isDark ? styles.dark : styles.light]} testID="HeaderBalancePill">
      <Text numberOfLines={1} tone="primary" type="label2">
        {showOwn(format(balance))}
      </Text>
    </View>
  );
});

/**
 * The check stands outside the pill, so its balance hooks don't run for a visitor.
 */
export function RevampedNavBarCenter() {
  if (!useSelector(isAuthenticatedSelector)) return null;
  return (
    <VorlanScreenMotionView keyframes={KEYFRAMES}>
      <View style={styles.center}>
        <HeaderBalancePill />
      </View>
    </VorlanScreenMotionView>
  );
}

/**
 * The pill's automatic margins centre it while there is room, and `flexShrink: 0` keeps a long
 * figure from being squeezed. Its radius of 20 is more than half the height of 32, which makes the
 * ends fully round.
 */
const styles = StyleSheet.create({
  // In reverse, a balance that is too long for the middle reaches into the free space at the start.
  center: { flexDirection: 'row-reverse', alignItems: 'center' },
  pill: {
    marginHorizontal: 'auto',
    flexShrink: 0,
    height: 32,
    borderRadius: 20,
    paddingHorizontal: Foundation.spacing[3],
    alignItems: 'center',
    justifyContent: 'center',
  },
  dark: { backgroundColor: Foundation.color.grey[1000] },
  light: {
    backgroundColor: Foundation.color.white.white,
    boxShadow: '0px 2px 8px 0px rgba(0, 0, 0, 0.12)',
  },
});
