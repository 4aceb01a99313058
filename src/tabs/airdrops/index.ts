export { AirdropEntry } from './AirdropEntry';
