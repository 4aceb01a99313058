/*
 * Shows the portfolio builder card on local state, with no order behind it. Edits come back
 * through onChange into `value`; a submit switches isSubmitting on and a timer switches it off,
 * and a new stateId resets both.
 */
import { useEffect, useRef, useState } from 'react';
import { PortfolioBuilderCard } from '../cards/portfolioBuilder/PortfolioBuilderCard';
import { type BuilderStateId, createPortfolioBuilderPlaygroundValue } from './states';

const SUBMIT_MS = 1200;

/** The card of its own, with a submit that only takes its time. */
export function PortfolioBuilderPlaygroundPreview({ stateId }: { stateId: BuilderStateId }) {
  const [shownId, setShownId] = useState(stateId);
  const [value, setValue] = useState(() => createPortfolioBuilderPlaygroundValue(stateId));
  const [isSubmitting, setIsSubmitting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Setting state during render makes React render again before the card is drawn, so the old
  // value is not shown under the new state. Recording shownId keeps this from looping.
  if (stateId !== shownId) {
    setShownId(stateId);
    setValue(createPortfolioBuilderPlaygroundValue(stateId));
    setIsSubmitting(false);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: another state ends the submit
  useEffect(() => () => clearTimeout(timer.current), [stateId]);

  function submit() {
    // A second submit gets its full 1200 ms instead of being cut short by the first timer.
    clearTimeout(timer.current);
    setIsSubmitting(true);
    timer.current = setTimeout(() => setIsSubmitting(false), SUBMIT_MS);
  }

  return (
    <PortfolioBuilderCard
      {...value}
      isSubmitting={isSubmitting}
      subtitle="A balanced crypto portfolio designed for long-term growth, diversified downside, and enough dry powder to stay flexible."
      swipeCompleteText="Portfolio ready"
      swipeProcessingText="Preparing portfolio"
      swipeText="Swipe to buy"
      title="Portfolio Builder"
      totalAmount={5000}
      onChange={setValue}
      onSubmit={submit}
    />
  );
}
