export { Timeline, type TimelineStatus } from './Timeline';
