export { CommunicationSettingsTracking as Startup } from './settings/CommunicationSettingsTracking';
