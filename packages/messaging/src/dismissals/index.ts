export { FOR_EVER, messagingReducer, type StateWithMessaging } from './messagingSlice';
export { type Dismissible, useDismissible, useDismissibles } from './useDismissibles';
