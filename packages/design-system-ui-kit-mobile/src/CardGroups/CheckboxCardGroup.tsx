/*
 * Joins cards into a group in which each card is one checkbox. The caller owns the selection: the
 * group shares it through a context, and a pressed card reports a new list of ids without storing
 * anything.
 */
import { createContext, use } from 'react';
import { Card, type CardProps } from '../Card';
import { Checkbox } from '../Checkbox';
import { Group, type GroupProps } from '../Group';
import { toggleId } from '../primitives';
import { MarkedContent } from './MarkedContent';

interface Selection {
  selected: readonly string[];
  onChange: (ids: string[]) => void;
}

export interface CheckboxCardGroupProps extends Selection, Omit<GroupProps, 'allowed'> {}

/**
 * Outside a group nothing is ticked and presses change nothing.
 */
const SelectionContext = createContext<Selection>({ selected: [], onChange: () => undefined });

function Item({ id, children, ...cardProps }: CardProps & { id: string }) {
  // Each press works from the list of the last render, so the caller must pass the new list back
  // before the next press can build on it.
  const { selected, onChange } = use(SelectionContext);
  const isTicked = selected.includes(id);
  return (
    <Card
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isTicked }}
      onPress={() => onChange(toggleId(selected, id))}
      variant="on-container"
      {...cardProps}
    >
      <MarkedContent align="center" mark={<Checkbox selected={isTicked} size="md" />}>
        {children}
      </MarkedContent>
    </Card>
  );
}

const Cards = ({ selected, onChange, ...groupProps }: CheckboxCardGroupProps) => (
  <SelectionContext value={{ selected, onChange }}>
    <Group allowed={[Item]} role="group" {...groupProps} />
  </SelectionContext>
);

/** Joined cards, of which any number can be ticked. */
export const CheckboxCardGroup = Object.assign(Cards, { Item });
