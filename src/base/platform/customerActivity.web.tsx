/*
 * Merges the window's pointer, key and wheel events, caught while capturing, before an element
 * inside can stop them.
 */
import type { ReactNode } from 'react';
import { fromEvent, merge } from 'rxjs';

const inWindow = (name: string) => fromEvent(window, name, { capture: true, passive: true });

export const customerActivity$ = merge(
  inWindow('pointerdown'),
  inWindow('keydown'),
  inWindow('wheel'),
);

export const CustomerActivityRoot = ({ children }: { children: ReactNode }) => children;
