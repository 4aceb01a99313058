/*
 * Finds the header and body rows among a drawn table's children and decides how many rows show.
 * The hook depends on how the table is drawn: a part must have both the expected element type and
 * the expected name in its key. Only the expanded flag is state; the rest is worked out anew at
 * each render.
 */
import { Children, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

const MOST_ROWS = 7;

type DrawnElement = ReactElement<{ children?: ReactNode }>;

export const isElementWithChildren = (value: unknown): value is DrawnElement =>
  isValidElement(value);

/**
 * An element without a key has null here, and the comparison with true turns the resulting
 * undefined into false.
 */
const isPart = ({ type, key }: DrawnElement, part: { of: unknown; name: string }) =>
  type === part.of && key?.includes(part.name) === true;

/** A long table shows its first rows only, until the customer asks for the rest. */
export function useMarkdownTable(children: ReactNode) {
  const [isExpanded, setIsExpanded] = useState(false);
  let tableHeader: DrawnElement | undefined;
  let rows: ReactNode[] = [];
  Children.forEach(children, (child) => {
    if (!isElementWithChildren(child)) return;
    if (isPart(child, { of: Animated.View, name: 'thead' })) tableHeader = child;
    // toArray drops null and boolean children, so they don't add to the row count.
    if (isPart(child, { of: View, name: 'tbody' })) rows = Children.toArray(child.props.children);
  });
  // With 7 rows all show and there is nothing to expand; with 8, 7 show until expanded.
  const canExpand = rows.length > MOST_ROWS;
  return {
    isExpanded,
    toggleExpand: () => setIsExpanded((isOn) => !isOn),
    tableHeader,
    rowCount: rows.length,
    visibleRows: canExpand && !isExpanded ? rows.slice(0, MOST_ROWS) : rows,
    canExpand,
  };
}
