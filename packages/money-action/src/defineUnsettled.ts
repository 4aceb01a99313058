import { defineStoredValue, textOrNull } from '@frontend/storage';

/** The reference of an action whose outcome the customer has not learnt yet. It outlasts a restart. */
export const defineUnsettled = (name: string) =>
  defineStoredValue<string | null>(name, { default: null, owner: 'customer', schema: textOrNull });
