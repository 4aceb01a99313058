/*
 * Joins children into a column or a row by telling each member its place, from which it can round
 * its own corners. `placeMembers` does the counting for both directions. A row inside a column is
 * a member itself: it receives a `groupPosition` and passes it on to its children together with
 * their place in the row. Children that aren't members are drawn unchanged and don't count.
 */
import { Foundation, type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Card } from '../Card';
import { BaseDropdownButton, DropdownButton, DropdownButtonNew } from '../DropdownButton';
import { assignGroupPositions, type GroupPosition } from '../primitives';
import { PasswordInput, TextInput } from '../TextInput';

interface MemberProps {
  groupPosition?: GroupPosition;
  horizontalGroupPosition?: GroupPosition;
}

type Member = ReactElement<MemberProps>;
type MemberType = ReactElement['type'];

interface SharedProps extends SpacingProps, Omit<ViewProps, 'style'> {
  /** Between the members, in layout points. */
  gap?: number;
}

export interface GroupProps extends SharedProps {
  /** Further components that take a `groupPosition`. */
  allowed?: readonly MemberType[];
}

/**
 * Compared by identity with the type of an element, so a component that merely wraps one of these
 * isn't recognised in a column unless it is in `allowed`. A row also uses the list to tell which
 * members need a sharing wrapper.
 */
const FIELDS: readonly MemberType[] = [
  DropdownButton,
  PasswordInput,
  TextInput,
  BaseDropdownButton,
  DropdownButtonNew,
];

/** The children in their order, with each member placed by its position among the members. */
function placeMembers(
  children: ReactNode,
  isMember: (type: MemberType) => boolean,
  place: (member: Member, position: GroupPosition | undefined) => ReactNode,
): ReactNode[] {
  // `toArray` drops null, undefined and booleans, so a child left out by a condition takes no
  // place. It also gives each element a key, which the returned array needs.
  const all = Children.toArray(children);
  const members = all.filter(
    (child): child is Member => isValidElement(child) && isMember(child.type),
  );
  const positions = assignGroupPositions(members.length);
  // Keyed by the element itself, so whatever isn't a member finds no entry and falls through to
  // the original child. In `[a, b, c]` with `b` no member, `a` is first and `c` is last.
  const placed = new Map<ReactNode, ReactNode>(
    members.map((member, index) => [member, place(member, positions[index])]),
  );
  return all.map((child) => placed.get(child) ?? child);
}

/**
 * Takes any element as a member, whereas a column asks for a known type.
 */
function Horizontal(props: SharedProps & Pick<MemberProps, 'groupPosition'>) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { gap = Foundation.spacing[1], groupPosition, children, ...viewProps } = restProps;
  // Where a wrapper is added it takes over the member's key, because it is then the direct child
  // in the list.
  const place = (member: Member, horizontalGroupPosition: GroupPosition | undefined) => {
    // Every member gets the row's own place as well. In a first row with two members they receive
    // `first first` and `first last`, which together tell the corners on the outside of the block.
    const placed = cloneElement(member, { groupPosition, horizontalGroupPosition });
    // Fields have no `fullWidth` by which to share the row, as cards do.
    return FIELDS.includes(member.type) ? (
      <View key={member.key} style={styles.share}>
        {placed}
      </View>
    ) : (
      placed
    );
  };
  return (
    <View {...viewProps} style={[styles.row, { gap }, spacingStyle]}>
      {placeMembers(children, () => true, place)}
    </View>
  );
}

function Vertical(props: GroupProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { gap = Foundation.spacing[1], allowed = [], children, ...viewProps } = restProps;
  // `Horizontal` is in the list so that a whole row counts as one place in the column.
  const memberTypes = [Card, Horizontal, ...FIELDS, ...allowed];
  return (
    <View {...viewProps} style={[{ gap }, spacingStyle]}>
      {placeMembers(
        children,
        (type) => memberTypes.includes(type),
        (member, groupPosition) => cloneElement(member, { groupPosition }),
      )}
    </View>
  );
}

/**
 * `flex: 1` gives the wrapped fields of a row equal shares of its width.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, share: { flex: 1 } });

/** Joins cards, fields and dropdown buttons into one block with only its outer corners rounded. */
export const Group = Object.assign(Vertical, { Horizontal });
