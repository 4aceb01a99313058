/*
 * Shows the buttons for selling and buying above the tabs while the navigator's state calls for
 * them, and lets them rise and fade in. The outer component decides, the inner one mounts and
 * starts the animation, and there is no animation for leaving.
 */
import { Foundation } from '@frontend/design-system-core';
import {
  Button,
  GradientContainer,
  Layout,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {
  CTA_ANIMATION_DURATION,
  CTA_BUTTONS_HEIGHT,
  CTA_TRANSLATE_Y_OFFSET,
} from '../../../components/TabBar';
import { useTranslation } from '../../../components/texts';
import { useActionButtons } from '../../../tabs/actionPanel';
import { useShouldShowTabBarCTAButtons } from '../../../tabs/home';

import type { TabsProps } from '../useTabs';

/**
 * Fast at first, then slowing down: at half the time, 1 - 0.5 ** 3 = 0.875 of the way is done.
 */
export const CTA_EASING = Easing.out(Easing.cubic);

/**
 * One value from 0 to 1 drives both the fade and the movement. At 0.75 a quarter of the offset is
 * left. The effect starts it after mounting, so the first frame is transparent.
 */
function useEntryStyle() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: CTA_ANIMATION_DURATION, easing: CTA_EASING }));
  }, [progress]);
  return useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * CTA_TRANSLATE_Y_OFFSET }],
  }));
}

function Buttons() {
  const { buy, sell } = useActionButtons('tab-bar-');
  const { t } = useTranslation();
  const backgroundColor = useScreenBackgroundColor();
  // The handlers are wrapped so that the press event isn't passed on to sell and buy as an
  // argument.
  return (
    <Animated.View style={useEntryStyle()}>
      <GradientContainer color={backgroundColor}>
        <Layout align="center" gap={4} horizontal style={[styles.row, { backgroundColor }]}>
          <Layout flex>
            <Button emphasis="medium" size="xl" text={t('TAB_BAR.SELL')} onPress={() => sell()} />
          </Layout>
          <Layout flex>
            <Button size="xl" text={t('TAB_BAR.BUY')} onPress={() => buy()} />
          </Layout>
        </Layout>
      </GradientContainer>
    </Animated.View>
  );
}

/**
 * Buttons is a component of its own, so its hooks don't run while it is hidden and its entry plays
 * again whenever it comes back.
 */
export const TabBarCTAButtons = ({ state }: Pick<TabsProps, 'state'>) =>
  useShouldShowTabBarCTAButtons(state) ? <Buttons /> : null;

const styles = StyleSheet.create({
  row: { height: CTA_BUTTONS_HEIGHT, paddingHorizontal: Foundation.spacing[5] },
});
