import { Line, Svg } from 'react-native-svg';

/** As wide as its parent. Drawn, since phones don't dash a single edge of a view. */
export const DashedLine = ({ color }: { color: string }) => (
  <Svg aria-hidden width="100%" height={1}>
    <Line x1={0} y1={0.5} x2="100%" y2={0.5} stroke={color} strokeDasharray="3 3" />
  </Svg>
);
