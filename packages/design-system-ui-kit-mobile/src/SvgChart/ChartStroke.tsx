import { Path, type PathProps } from 'react-native-svg';

/** The line of a chart. */
export const ChartStroke = (props: PathProps & { d: string }) => (
  <Path fill="none" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" {...props} />
);
