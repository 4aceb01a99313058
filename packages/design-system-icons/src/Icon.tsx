import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { getPicture } from './pictureRegistry';

interface PictureProps<Color> {
  /** The picture's name in the registry: "vds_" or "vds_pro_" and the icon's name. */
  name: string;
  color: Color;
  size: number;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const AnimatedSvg = Animated.createAnimatedComponent(Svg);

// The paths take the colour of the drawing around them, so that a tint that changes on every frame
// touches one native view, however many paths the picture has.
function PicturePaths({ name }: { name: string }) {
  const { outline, area, lineWidth } = getPicture(name);
  return (
    <>
      {area ? <Path d={area} fill="currentColor" /> : null}
      {outline ? (
        <Path
          d={outline}
          fill="none"
          stroke="currentColor"
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ) : null}
    </>
  );
}

function Frame({
  style,
  testID,
  children,
}: Pick<PictureProps<never>, 'style' | 'testID'> & { children: ReactNode }) {
  if (!style && !testID) return children;
  return (
    <View style={style} testID={testID}>
      {children}
    </View>
  );
}

const frameOf = (size: number, opacity?: number) => ({
  width: size,
  height: size,
  viewBox: '0 0 24 24',
  opacity,
  // What an icon means is said by the text or the label of the control around it.
  'aria-hidden': true,
});

export function Icon({ name, color, size, opacity, style, testID }: PictureProps<string>) {
  return (
    <Frame style={style} testID={testID}>
      <Svg {...frameOf(size, opacity)} color={color}>
        <PicturePaths name={name} />
      </Svg>
    </Frame>
  );
}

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
    <Frame style={style} testID={testID}>
      <AnimatedSvg {...frameOf(size, opacity)} animatedProps={animatedProps}>
        <PicturePaths name={name} />
      </AnimatedSvg>
    </Frame>
  );
}
