/*
 * Shows the rocket above its swiper and offers three ways to launch it: a pull on the handle, an
 * activation of the handle, and a button. The pull goes through `gesture` and the other two
 * through `launchByPress`, and all of them end in the same launch inside `useSwiperAnimation`.
 */
import { activationProps, Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useTranslation } from '../texts';
import { DefaultSwiper } from './DefaultSwiper';
import { Rocket } from './Rocket';
import { useSwiperAnimation } from './useSwiperAnimation';

interface RocketSwiperProps {
  spinHistoryLoading: boolean;
  onRocketAnimationStarted: () => void;
}

/** The start of a spin: by a pull and a release, or by a press. */
export function RocketSwiper({ spinHistoryLoading, onRocketAnimationStarted }: RocketSwiperProps) {
  const { t } = useTranslation();
  // What is left in `swiper` are the animated styles of the handle and the trail, which go on to
  // `DefaultSwiper` as they are.
  const { gesture, launchByPress, rocketAnimatedStyle, swiperOpacityStyle, ...swiper } =
    useSwiperAnimation({ spinHistoryLoading, onRocketAnimationStarted });
  // While the history loads the handle is announced as disabled; the press itself is turned away
  // inside `launchByPress`.
  const handleProps = {
    ...activationProps(launchByPress),
    'aria-disabled': spinHistoryLoading,
    'aria-label': t('spinGame.game.launch'),
  };
  // The detector wraps the whole track, so a touch is measured from the track's top and not from
  // the moving handle. `touchAction="none"` keeps a browser from scrolling with the pull. The hint
  // and the button share the swiper's opacity and fade out with it.
  return (
    <Layout align="center" flex>
      <Layout flex justify="center">
        <Animated.View style={rocketAnimatedStyle}>
          <Rocket />
        </Animated.View>
      </Layout>
      <Animated.View style={swiperOpacityStyle}>
        <Layout align="center" gap={4}>
          <GestureDetector gesture={gesture} touchAction="none">
            <View testID="RocketSwiper">
              <DefaultSwiper
                {...swiper}
                handleProps={handleProps}
                spinHistoryLoading={spinHistoryLoading}
              />
            </View>
          </GestureDetector>
          <Text textAlign="center" type="label1">
            {t('spinGame.game.hint')}
          </Text>
          <Button
            disabled={spinHistoryLoading}
            emphasis="none"
            onPress={launchByPress}
            size="md"
            text={t('spinGame.game.tap')}
            tone="neutral"
          />
        </Layout>
      </Animated.View>
    </Layout>
  );
}
