export { handleDeeplink } from './handleDeeplink';
export { NotificationsBell } from './NotificationsBell';
