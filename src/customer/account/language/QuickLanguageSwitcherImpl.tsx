/*
 * Draws a draggable button that floats over the app and shows the code of the current language.
 * useSnapDrag owns the position and whether a drag is under way, and the animated style turns
 * these into a transform and an opacity. A press goes through unlessDragged to selectNext, which
 * picks from the same list that LanguageScreen shows.
 */
import { Foundation, isRightToLeft, useAppDimensions } from '@frontend/design-system-core';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSnapDrag } from '../../../components/useSnapDrag';
import { useTranslation } from '../texts';
import { useSelectLanguage } from './useSelectLanguage';

const BUTTON_SIZE = 80;
const MARGIN = Foundation.spacing[3];
const FADE = { duration: 250, easing: Easing.inOut(Easing.ease) };

/** Each press goes on to the next language. */
export function QuickLanguageSwitcherImpl() {
  const { t } = useTranslation();
  const { availableLanguages, selectedLanguage, selectLanguage } = useSelectLanguage();
  const { width: SCREEN_WIDTH, height } = useAppDimensions();
  const insets = useSafeAreaInsets();
  // Limits for the button's top left corner, so its size is taken off the far sides: on a screen
  // 390 wide, maxX is 310 less the margin.
  const bounds = {
    minX: MARGIN,
    maxX: SCREEN_WIDTH - BUTTON_SIZE - MARGIN,
    minY: insets.top + MARGIN,
    maxY: height - insets.bottom - BUTTON_SIZE - MARGIN,
  };
  const { gesture, translateX, translateY, isDragged, unlessDragged } = useSnapDrag({
    bounds,
    middle: { x: SCREEN_WIDTH / 2 },
    start: { x: bounds.maxX, y: height / 2 },
  });
  // A view that stands at the start of the line begins at the right edge there.
  const origin = isRightToLeft() ? SCREEN_WIDTH - BUTTON_SIZE : 0;
  // The translation is relative to where layout puts the view, hence the subtraction: right to
  // left on a width of 390, the origin is 310, and a target of 310 needs no shift.
  const moving = useAnimatedStyle(() => ({
    opacity: withTiming(isDragged.get() ? 1 : 0.75, FADE),
    transform: [{ translateX: translateX.get() - origin }, { translateY: translateY.get() }],
  }));

  // Wraps around: with three languages, index 2 leads to 3 % 3 = 0. A selected language that is
  // not in the list gives -1 and so leads to the first. An empty list gives NaN as the index, so
  // nothing is chosen.
  function selectNext() {
    const index = selectedLanguage ? availableLanguages.indexOf(selectedLanguage) : -1;
    const next = availableLanguages[(index + 1) % availableLanguages.length];
    if (next) selectLanguage(next);
  }

  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.button, moving]}>
        <Button
          accessibilityLabel={`${t('PREFERENCES.ITEMS.LANGUAGE')}: ${selectedLanguage?.displayName}`}
          fullWidth
          size="md"
          text={selectedLanguage?.displayCode ?? ''}
          tone="neutral"
          onPress={unlessDragged(selectNext)}
        />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, start: 0, width: BUTTON_SIZE },
});
