import { Path, type PathProps } from 'react-native-svg';
import { isDot } from './curves';

const DOT_SIZE = 6;

/** The line of a chart; of a single value, a dot large enough to be seen. */
export const ChartStroke = ({ strokeWidth = 2, ...props }: PathProps & { d: string }) => (
  <Path
    fill="none"
    strokeWidth={isDot(props.d) ? DOT_SIZE : strokeWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  />
);
