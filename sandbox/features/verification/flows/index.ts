// One line for each flow, and nothing else: whatever this file exports is served.
export { intermediate } from './intermediate';
export { accountReview } from './serverDescribed';
export { ukFinProm } from './ukFinProm';
