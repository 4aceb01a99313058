export { endSharedSession } from '@frontend/security-mobile';
