export { linkToIncentive } from './links';
