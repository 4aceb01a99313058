import { Line } from 'react-native-svg';

/** A dotted line that carries a level across a chart. */
export const LevelLine = ({ y, width, color }: { y: number; width: number; color: string }) => (
  <Line
    x1={0}
    x2={width}
    y1={y}
    y2={y}
    stroke={color}
    strokeOpacity={0.48}
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeDasharray={[0.01, 5]}
  />
);
