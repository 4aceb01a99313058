/*
 * Gathers the screen lookups and event helpers that route syncing needs, in one module that can be
 * loaded lazily.
 */
import type { OneFundingMachineEvent } from '../../context/events';
import {
  getScreenDefinition,
  STATE_VALUES_WITHOUT_SCREEN,
} from '../screenRegistry/screenDefinitions';

/**
 * State values can be objects, which a Set compares by identity, so they are stored and looked up
 * as JSON strings.
 */
export const syncRouteUtils = {
  getScreenDefinition,
  STATE_VALUES_WITHOUT_SCREEN_SET: new Set(
    STATE_VALUES_WITHOUT_SCREEN.map((value) => JSON.stringify(value)),
  ),
  getRouteParamsFromMachineEvent: (event: OneFundingMachineEvent) => event.routeParams,
  /** All of an event that may be logged. */
  trimEventPayload: (event: OneFundingMachineEvent | undefined) => event && { type: event.type },
};
