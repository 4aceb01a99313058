import { worldState } from '../../core/world';

/** From a device's push token to the e-mail address of the customer whose notifications it gets. */
export const pushTokensState = worldState(() => new Map<string, string>());
