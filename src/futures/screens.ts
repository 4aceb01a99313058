import { infoSheets } from './infoSheets/table';

export const screens = { ...infoSheets };
