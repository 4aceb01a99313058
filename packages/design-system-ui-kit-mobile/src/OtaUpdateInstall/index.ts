export { OtaUpdateInstall } from './OtaUpdateInstall';
