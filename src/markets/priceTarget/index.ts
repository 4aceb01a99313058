export { usePrecision } from './usePrecision';
