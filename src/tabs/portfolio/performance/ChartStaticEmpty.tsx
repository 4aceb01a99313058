/*
 * Draws a faint static wave as an SVG path, computed once when the module loads; only its opacity
 * depends on the theme.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import Svg, { Path } from 'react-native-svg';

const START = -242.338;
const MIDDLE = 57.7188;
const CURVE_WIDTH = 87.7935;
const CURVES = 10;
const CREST = -15.6146;
const TROUGH = 131.052;

/**
 * Both control points share one height, at a third and two thirds of the width, and the curve ends
 * on MIDDLE, where the next begins. Crest and trough lie about 73.33 to either side of it, so the
 * joints are smooth.
 */
const curve = (index: number): string => {
  const place = (share: number) => START + CURVE_WIDTH * (index + share);
  const height = index % 2 === 0 ? CREST : TROUGH;
  return `C${place(1 / 3)} ${height} ${place(2 / 3)} ${height} ${place(1)} ${MIDDLE}`;
};

const WAVE = [
  `M${START} ${MIDDLE}`,
  ...Array.from({ length: CURVES }, (_unused, index) => curve(index)),
].join('');

/** Stands in place of a chart that has nothing to show yet. */
export function ChartStaticEmpty() {
  return (
    <Svg width="100%" height={115} fill="none" aria-hidden>
      <Path
        d={WAVE}
        stroke="#686B82"
        strokeWidth={4}
        strokeOpacity={useIsDarkTheme() ? 0.3 : 0.08}
      />
    </Svg>
  );
}
