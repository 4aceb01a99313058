export { type ToastOptions, ToastService } from './ToastService';
export { CLOSABLE_TIMEOUT, DEFAULT_ICON, DEFAULT_OFFSET, DEFAULT_TIMEOUT } from './toastDefaults';
