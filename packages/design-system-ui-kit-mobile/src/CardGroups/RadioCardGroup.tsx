/*
 * Joins cards into a radio group whose one chosen id is held by the caller. The group passes the
 * id, the callback and the variant through a context, and each card compares its own id to tell
 * whether it is chosen. A press only reports the id, and the card shows as chosen once the caller
 * passes it back.
 */
import { createContext, use } from 'react';
import { Card, type CardProps, type CardVariant } from '../Card';
import { Group, type GroupProps } from '../Group';
import { rovingKeys } from '../primitives';
import { Radio } from '../Radio';
import { MarkedContent } from './MarkedContent';

interface Selection {
  /** How the chosen card shows: by its border, by a radio button, or without a variant not at all. */
  variant?: 'border' | 'radio';
  /**
   * An id that no card has leaves all of them unchosen.
   */
  selected: string;
  /**
   * Also called when the card that is already chosen is pressed.
   */
  onChange: (id: string) => void;
}

export interface RadioCardGroupProps extends Selection, Omit<GroupProps, 'allowed'> {}

/**
 * `border` applies only to an item outside a group. A group passes on its own `variant` even if it
 * is undefined, and then neither mark shows.
 */
const SelectionContext = createContext<Selection>({
  variant: 'border',
  selected: '',
  onChange: () => undefined,
});

function Item({
  id,
  cardVariant = 'on-container',
  children,
  ...cardProps
}: CardProps & { id: string; cardVariant?: CardVariant }) {
  const { variant, selected, onChange } = use(SelectionContext);
  const isChosen = id === selected;
  // Created for each card but mounted only with the `radio` variant.
  const radio = <Radio emphasis="high" selected={isChosen} size="lg" />;
  return (
    <Card
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={() => onChange(id)}
      selected={variant === 'border' && isChosen}
      variant={cardVariant}
      {...cardProps}
    >
      {variant === 'radio' ? (
        <MarkedContent mark={radio} markSpacingTop={1}>
          {children}
        </MarkedContent>
      ) : (
        children
      )}
    </Card>
  );
}

const Cards = ({ variant, selected, onChange, ...groupProps }: RadioCardGroupProps) => (
  <SelectionContext value={{ variant, selected, onChange }}>
    <Group allowed={[Item]} role="radiogroup" {...rovingKeys('radio')} {...groupProps} />
  </SelectionContext>
);

/** Joined cards, of which one is chosen. */
export const RadioCardGroup = Object.assign(Cards, { Item });
