import { defineStoredValue, textOrNull } from '@frontend/storage';

/** The id of the prop account that the customer has chosen to see. */
export const chosenPropAccount = defineStoredValue<string | null>('props.chosenAccount', {
  default: null,
  owner: 'customer',
  schema: textOrNull,
});
