/*
 * Draws one picture in a plain string colour: the frame takes the style, the drawing inside takes
 * size, opacity and colour.
 */
import { Svg } from '@frontend/design-system-core';
import { frameOf, PictureFrame, PicturePaths, type PictureProps } from './picturePieces';

export const Icon = ({ name, color, size, opacity, style, testID }: PictureProps<string>) => (
  <PictureFrame style={style} testID={testID}>
    <Svg {...frameOf(size, opacity)} color={color}>
      <PicturePaths name={name} />
    </Svg>
  </PictureFrame>
);
