import { Path } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getPicture } from './pictureRegistry';

export interface PictureProps<Color> {
  /** The picture's name in the registry: "vds_" or "vds_pro_" and the icon's name. */
  name: string;
  color: Color;
  size: number;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

// The paths take the colour of the drawing around them, so that a tint that changes on every frame
// touches one native view, however many paths the picture has.
export function PicturePaths({ name }: { name: string }) {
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

export function PictureFrame({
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

/** The properties of the drawing around the paths. */
export const frameOf = (size: number, opacity?: number) => ({
  width: size,
  height: size,
  viewBox: '0 0 24 24',
  opacity,
  // What an icon means is said by the text or the label of the control around it.
  'aria-hidden': true,
});
