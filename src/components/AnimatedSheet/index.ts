export { AnimatedSheet } from './AnimatedSheet';
