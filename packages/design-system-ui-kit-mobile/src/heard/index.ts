export { announce } from './announce';
export { HeardText, HeardView } from './heard';
export { isHeard, useIsTextHeard } from './isHeard';
