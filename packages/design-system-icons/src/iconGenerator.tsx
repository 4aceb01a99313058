import { Path, Svg } from '@frontend/design-system-core';
import type { ReactElement } from 'react';
import type {
  CircleProps,
  ClipPathProps,
  GProps,
  LineProps,
  PathProps,
  RectProps,
  SvgProps,
} from 'react-native-svg';

type Attributes<Props> = (props: Props) => Props;

/**
 * An icon's vector source. Whoever draws it has the last word on every element's attributes. Icons
 * on the screen don't: they come from the picture registry.
 */
export type IconGenerator = (attributes: {
  svgProps: Attributes<SvgProps>;
  pathProps: Attributes<PathProps>;
  circleProps: Attributes<CircleProps>;
  rectProps: Attributes<RectProps>;
  lineProps: Attributes<LineProps>;
  clipPathProps: Attributes<ClipPathProps>;
  gProps: Attributes<GProps>;
  defsProps: Attributes<object>;
}) => ReactElement | null;

/** The generator of the icons whose only source is the picture registry. */
export const Stub: IconGenerator = () => null;

export const drawCloseCircle: IconGenerator = ({ svgProps, pathProps }) => (
  <Svg {...svgProps({ width: '24', height: '24', viewBox: '0 0 24 24', fill: 'none' })}>
    <Path
      {...pathProps({
        d: 'M15 9L9 15M15 15L9 9M21 12C21 16.971 16.971 21 12 21C7.029 21 3 16.971 3 12C3 7.029 7.029 3 12 3C16.971 3 21 7.029 21 12Z',
        stroke: '#F7F7FA',
        strokeWidth: '2',
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      })}
    />
  </Svg>
);
