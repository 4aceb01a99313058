import { createEventChannel } from '@frontend/hooks';
import type { ReactNode } from 'react';

/** From the lowest to the highest. */
const OVERLAY_LAYERS = ['float', 'sheet', 'menu', 'toast'] as const;
export type OverlayLayer = (typeof OVERLAY_LAYERS)[number];

/** All others are dialogs: what lies under them can't be reached, by a screen reader neither. */
export const LEAVE_SCREENS_IN_REACH: readonly OverlayLayer[] = ['float', 'toast'];

export interface OverlayEntry {
  id: number;
  layer: OverlayLayer;
  content: ReactNode;
}

export interface OverlayHandle {
  update: (content: ReactNode) => void;
  remove: () => void;
}

let entries: readonly OverlayEntry[] = [];
let lastId = 0;
const changes = createEventChannel();

function change(next: readonly OverlayEntry[]) {
  entries = next;
  changes.emit();
}

const byLayer = (a: OverlayEntry, b: OverlayEntry) =>
  OVERLAY_LAYERS.indexOf(a.layer) - OVERLAY_LAYERS.indexOf(b.layer);

/** Shows something above all screens, from any code. Inside a component, render `Overlay`. */
export function showOverlay(layer: OverlayLayer, content: ReactNode): OverlayHandle {
  lastId += 1;
  const id = lastId;
  change([...entries, { id, layer, content }].sort(byLayer));
  return {
    update: (next) =>
      change(entries.map((entry) => (entry.id === id ? { ...entry, content: next } : entry))),
    remove: () => change(entries.filter((entry) => entry.id !== id)),
  };
}

export const getOverlays = () => entries;

export const countDialogs = () =>
  entries.filter(({ layer }) => !LEAVE_SCREENS_IN_REACH.includes(layer)).length;

export const subscribeToOverlays = changes.on;

export const dismissals = createEventChannel();

/** For what opens a screen from outside. Each closes as if by the customer, so some may stay. */
export const dismissDialogs = dismissals.emit;
