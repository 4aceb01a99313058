import { OtaUpdatesScreen } from './OtaUpdatesScreen';

export const screens = { OtaUpdates: OtaUpdatesScreen };
