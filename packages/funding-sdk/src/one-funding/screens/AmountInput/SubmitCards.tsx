/*
 * Stacks the cards of the chosen items above the button that submits. If the kit has a card with a
 * forward button and the label needs no full width, the last card leaves the list and is drawn
 * together with the button. Otherwise the list keeps it and a bottom button follows. In both cases
 * a pressable card runs the extra handler before its own.
 */
import { useOneFundingDepComponents } from '../../context';
import type { SelectedItemDescriptor } from '../../data';
import { Body } from '../shared';
import { SelectedItemCardWithHeaderTitle, withExtraPress } from './pieces';

interface SubmitCardsProps {
  cards: readonly SelectedItemDescriptor[];
  onPressExtra: () => void;
  label: string;
  /** For a label that says more than an arrow could. */
  hasFullWidthButton: boolean;
  button: { onPress: () => void; disabled: boolean; loading: boolean };
}

/** The last card shares its line with the button that submits. */
export function SubmitCards(props: SubmitCardsProps) {
  const { cards, onPressExtra, label, hasFullWidthButton, button } = props;
  const { Layout, SelectedItemCardWithForwardCTA: ForwardCard } = useOneFundingDepComponents();
  // An empty list gives undefined here too, which leaves the bottom button alone.
  const paired = ForwardCard && !hasFullWidthButton ? cards.at(-1) : undefined;
  return (
    <Layout gap={3}>
      {(paired ? cards.slice(0, -1) : cards).map((card) => (
        <SelectedItemCardWithHeaderTitle
          key={card.cardProps.itemTitle}
          {...card}
          onPressExtra={onPressExtra}
        />
      ))}
      {ForwardCard && paired ? (
        <ForwardCard
          buttonProps={{ ...button, emphasis: 'high', tone: 'primary', label }}
          cardProps={withExtraPress(paired.cardProps, onPressExtra)}
        />
      ) : (
        <Body.BottomButton {...button} text={label} />
      )}
    </Layout>
  );
}
