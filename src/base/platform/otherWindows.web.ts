import {
  getStoredVersion,
  noteTakenOver,
  readStoredSlice,
  type StoredSlice,
  storedElsewhere,
  storedShapes,
} from '@frontend/app-core';
import type { Dispatch } from '@reduxjs/toolkit';

const isSignedIn = ({ authenticated }: StoredSlice) => authenticated === 'true';
const parse = (text: string | undefined) => (text === undefined ? undefined : JSON.parse(text));

const CHANGE_KEY = 'lastChange';
let changedElsewhereAt = 0;

/** Something was changed, and what the other tabs have read of it is out of date. */
export function tellOtherWindows(): void {
  try {
    localStorage.setItem(CHANGE_KEY, String(Date.now()));
  } catch {
    // The browser has no room left. They read it anew a little later.
  }
}

export const hasChangedElsewhereSince = (time: number): boolean => time < changedElsewhereAt;

/** A browser's tabs share one session and one storage: what one of them changes holds in all. */
export function followOtherWindows(dispatch: Dispatch): void {
  window.addEventListener('storage', ({ key: place, oldValue, newValue }) => {
    if (place === CHANGE_KEY) changedElsewhereAt = Date.now();
    const key = place?.split('persist:')[1] ?? '';
    const shape = storedShapes.get(key);
    if (!shape) return;
    const [before, now] = [readStoredSlice(oldValue), readStoredSlice(newValue)];
    if (key === 'auth') {
      // A tab that missed a sign-out would go on showing the former customer, and then ask for the
      // next one's data in their name.
      if (isSignedIn(before) !== isSignedIn(now)) window.location.reload();
      return;
    }
    // A tab of another release may store other kinds of values.
    if (getStoredVersion(now) !== shape.version) return;
    noteTakenOver(key, now);
    const changed = shape.fields.filter((name) => before[name] !== now[name]);
    if (changed.length === 0) return;
    const fields = Object.fromEntries(changed.map((name) => [name, parse(now[name])]));
    dispatch(storedElsewhere({ key, fields }));
  });
}
