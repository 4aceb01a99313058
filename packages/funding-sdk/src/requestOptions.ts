import { REQUEST_X_HEADER_INITIATOR_VALUE } from './core/constants/general';

/** Names this package in its requests. */
export const requestOptions = {
  headers: { 'x-initiated-through': REQUEST_X_HEADER_INITIATOR_VALUE },
};
