import { isScreenShort } from './deviceUtils';

/** `isScreenShort`, for whatever is drawn: a browser's window can be made lower at any time. */
export const useIsScreenShort = (): boolean => isScreenShort;

/** Whether rows may stand closer than a finger needs: in a low window, under a mouse. */
export const useIsDense = (): boolean => false;
