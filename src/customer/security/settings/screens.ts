/*
 * Gathers the settings' screen components into one object, some named one by one and the rest
 * spread from whole modules.
 */
import * as credentials from './credentialViews';
import { ApprovedDevices } from './devices/ApprovedDevices';
import { RemoveDevicePanel } from './devices/RemoveDevicePanel';
import { SignOutEverywherePanel } from './devices/SignOutEverywherePanel';
import {
  AddAuthenticatorAppEnterCode,
  AddAuthenticatorAppQRCode,
} from './methods/addAuthenticatorViews';
import * as methods from './methods/methodViews';
import * as panels from './panels/panels';
import * as providerPanels from './panels/providerPanels';
import { SecurityAboveEverything } from './SecurityAboveEverything';
import { SecurityScreen } from './SecurityScreen';
import { SecuritySettings } from './SecuritySettings';

/**
 * The spreads take in each runtime export of their modules, so a helper exported there lands among
 * the screens too. Where two spread modules share a name, the later one wins silently.
 */
export const screens = {
  SecurityScreen,
  SecurityAboveEverything,
  SecuritySettings,
  AddAuthenticatorAppQRCode,
  AddAuthenticatorAppEnterCode,
  ...methods,
  ...panels,
  ...providerPanels,
  ...credentials,
  ApprovedDevices,
  RemoveDevicePanel,
  SignOutEverywherePanel,
};
