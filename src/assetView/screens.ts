/*
 * Maps the route name declared in feature.ts to its component.
 */
import { AssetDelistingPanel } from './notices/AssetDelistingPanel';

export const screens = { AssetDelistingPanel };
