import { MarginCallSheet } from './MarginCallSheet';

export const screens = { MarginCallSheet };
