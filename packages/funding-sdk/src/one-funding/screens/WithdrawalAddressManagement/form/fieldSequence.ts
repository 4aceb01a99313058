/*
 * Walks through a list of steps and sorts form fields into groups. A `SequenceState` carries its
 * whole list, so `getNext` and `getPrev` build a new state from the one they get and remember
 * nothing themselves.
 */
import { getFirstZwebError } from '../../../../core/utils';

export const FieldGroup = { Holder: 1, Details: 2, Name: 3 } as const;
export type FieldGroup = (typeof FieldGroup)[keyof typeof FieldGroup];

export function getFieldGroupByFieldName(fieldName: string): FieldGroup {
  if (fieldName === 'name_on_account') return FieldGroup.Holder;
  return fieldName === 'name' ? FieldGroup.Name : FieldGroup.Details;
}

export interface SequenceState<Step> {
  full: readonly Step[];
  prev?: Step;
  current: Step;
  next?: Step;
}

/**
 * An index beyond either end reads `undefined`, so there is no state there; a falsy step such as 0
 * ends the walk as well.
 */
function stateAt<Step>(full: readonly Step[], index: number): SequenceState<Step> | undefined {
  const current = full[index];
  return current ? { full, prev: full[index - 1], current, next: full[index + 1] } : undefined;
}

/**
 * `indexOf` finds the first match, so the steps of a list have to differ.
 */
const moveBy =
  (distance: number) =>
  <Step>(state: SequenceState<Step> | undefined) =>
    state && stateAt(state.full, state.full.indexOf(state.current) + distance);

export const sequenceStateUtils = {
  getInitial: <Step>(full: readonly Step[]): SequenceState<Step> => ({
    full,
    prev: undefined,
    current: full[0] as Step,
    next: full[1],
  }),
  getNext: moveBy(1),
  getPrev: moveBy(-1),
};

/** Whether the backend refused a field that none of these groups holds. */
export function isFieldErrorInPreviousSequence(
  error: unknown,
  fieldGroups: readonly FieldGroup[] | undefined,
  fields: readonly { fieldName: string; fieldGroup?: FieldGroup }[],
): boolean {
  const refused = getFirstZwebError(error)?.field;
  const group = fields.find(({ fieldName }) => fieldName === refused)?.fieldGroup;
  // An unknown field or one without a group gives false; without `fieldGroups`, any group counts
  // as elsewhere.
  return group !== undefined && !fieldGroups?.includes(group);
}
