import { useLayoutEffect, useRef } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { frameOf, PictureFrame, PicturePaths, type PictureProps } from './picturePieces';

/** The animation library numbers its own listeners upwards. */
let lastListener = 0;

/** Listens to the colour itself: every icon comes with this file, and the library would too. */
export function AnimatedIcon({
  name,
  color,
  size,
  opacity,
  style,
  testID,
}: PictureProps<SharedValue<string>>) {
  const drawing = useRef<SVGSVGElement>(null);
  useLayoutEffect(() => {
    const tint = (value: string) => drawing.current?.setAttribute('color', value);
    lastListener -= 1;
    const listener = lastListener;
    color.addListener(listener, tint);
    tint(color.get());
    return () => color.removeListener(listener);
  }, [color]);
  return (
    <PictureFrame style={style} testID={testID}>
      <svg {...frameOf(size, opacity)} aria-hidden ref={drawing}>
        <PicturePaths name={name} />
      </svg>
    </PictureFrame>
  );
}
