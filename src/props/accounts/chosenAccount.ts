import { defineStoredValue } from '@frontend/storage';

/** The id of the prop account that the customer has chosen to see. */
export const chosenPropAccount = defineStoredValue<string | null>('props.chosenAccount', {
  default: null,
  owner: 'customer',
  schema: { parse: (stored) => (typeof stored === 'string' ? stored : null) },
});
