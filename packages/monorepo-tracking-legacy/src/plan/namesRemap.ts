import type { EventName } from './events';

export type EventNamesRemap = Partial<Record<EventName, string>>;

/** Events go out under their method's name; one that the service counts under another stands here. */
export const namesRemap: EventNamesRemap = {};
