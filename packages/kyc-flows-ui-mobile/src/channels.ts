import { createEventChannel } from '@frontend/hooks';
import type { Answers, Choice } from '@frontend/kyc-flows';
import { useEffect } from 'react';

const navigateToField = createEventChannel<string>();
export const emitKycNavigateToFieldRequest = navigateToField.emit;
export const onKycNavigateToFieldRequest = navigateToField.on;
export const useKycNavigateToFieldRequest = navigateToField.useEvent;

/** Emits when the customer has confirmed that they want to leave. */
export const kycExitFlowPanelEmitter = createEventChannel();

/** A choice's value, or the parts of an address by the names of their fields. */
export type Selection = Choice['const'] | Answers;

const selections = createEventChannel<{ key: string; selection: Selection }>();
export const emitKycDropdownSelection = selections.emit;

export function useKycDropdownSelectionEvent(key: string, callback: (chosen: Selection) => void) {
  useEffect(
    () => selections.on((event) => event.key === key && callback(event.selection)),
    [key, callback],
  );
}

type OnMultiSelection = (chosen: Choice['const'][]) => void;

const multiSelections = createEventChannel<{ key: string; selection: Choice['const'][] }>();
export const emitKycDropdownMultiSelection = multiSelections.emit;

export const onKycDropdownMultiSelectionEvent = (key: string, callback: OnMultiSelection) =>
  multiSelections.on((event) => event.key === key && callback(event.selection));

export function useKycDropdownMultiSelectionEvent(key: string, callback: OnMultiSelection) {
  useEffect(() => onKycDropdownMultiSelectionEvent(key, callback), [key, callback]);
}
