export { SwipeToConfirmV2, type SwipeToConfirmV2Props } from './SwipeToConfirmV2';
