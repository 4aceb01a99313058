/*
 * Draws one picture whose colour is a shared value, handing that colour to the drawing through
 * animated props, so that a new colour needs no new render of the component.
 */
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';
import { frameOf, PictureFrame, PicturePaths, type PictureProps } from './picturePieces';

/**
 * Made once, outside the component: a new component type at each render would make React mount the
 * drawing again.
 */
const AnimatedSvg = Animated.createAnimatedComponent(Svg);

export function AnimatedIcon({
  name,
  color,
  size,
  opacity,
  style,
  testID,
}: PictureProps<SharedValue<string>>) {
  const animatedProps = useAnimatedProps(() => ({ color: color.get() }));
  return (
    <PictureFrame style={style} testID={testID}>
      <AnimatedSvg {...frameOf(size, opacity)} animatedProps={animatedProps}>
        <PicturePaths name={name} />
      </AnimatedSvg>
    </PictureFrame>
  );
}
