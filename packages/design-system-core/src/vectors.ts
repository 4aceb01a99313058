/**
 * For the drawings that are part of the app's start, where a browser has no library for them. Any
 * other drawing takes its parts from the library itself, which can do more.
 */
export {
  Circle,
  Defs,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Svg,
} from 'react-native-svg';
