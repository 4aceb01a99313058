import { getCookie } from './cookies';
import { type AttributionProps, createDefaultEventProps } from './defaultEventProps';

export const attributionProps: Partial<Record<string, () => AttributionProps>> =
  createDefaultEventProps({ getCookie });
