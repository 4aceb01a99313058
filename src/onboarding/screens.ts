/*
 * Maps the FtueFullScreenBanner route name to the component that renders it.
 */
import { FtueFullScreenBanner } from './banners/FtueFullScreenBanner';

export const screens = { FtueFullScreenBanner };
