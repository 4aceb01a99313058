export type { SwipeRef } from './SwipeProvider';
export { SwipeToConfirm, type SwipeToConfirmProps } from './SwipeToConfirm';
