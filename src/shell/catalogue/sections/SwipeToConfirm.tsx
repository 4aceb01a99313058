/*
 * Shows both versions of the swipe control against a simulated order, and the second one also in
 * fixed states. The section and the approval example each call the order hook, so their counts and
 * waiting times are separate.
 */
import {
  Button,
  SwipeToConfirm,
  SwipeToConfirmV2,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

const nothing = () => undefined;
const texts = { text: 'Swipe to approve', processingText: 'Placing your order' };

/** Stands in for a backend that needs a moment. */
function useOrders() {
  // Two counters instead of a flag keep overlapping orders right: after two sends and one answer,
  // 1 < 2 still means loading.
  const [sent, setSent] = useState(0);
  const [answered, setAnswered] = useState(0);
  const send = () => {
    // The updater form counts from the latest state, which matters in the timer below, as it fires
    // 5 seconds after the render that made it.
    setSent((count) => count + 1);
    setTimeout(() => setAnswered((count) => count + 1), 5000);
  };
  return { sent, send, isLoading: answered < sent };
}

const Count = ({ sent, testID }: { sent: number; testID: string }) => (
  <Text testID={testID} tone="neutral" type="body3">{`Orders sent: ${sent}`}</Text>
);

function Approval() {
  const { sent, send, isLoading } = useOrders();
  // Holds how many orders were sent when "Start again" was last pressed. With 1 sent and 0 seen
  // the variant is success; pressing sets seen to 1 and clears it, without touching the count of
  // orders.
  const [seen, setSeen] = useState(0);
  return (
    <Example title="With its result in place">
      <SwipeToConfirmV2
        {...texts}
        completeText="Order placed"
        isLoading={isLoading}
        onComplete={send}
        testID="approval"
        variant={sent > seen ? 'success' : undefined}
      />
      <Count sent={sent} testID="approvals" />
      <Button emphasis="medium" onPress={() => setSeen(sent)} size="sm" text="Start again" />
    </Example>
  );
}

export default function SwipeToConfirmSection() {
  // The first two controls share this state, so a swipe to sell would also raise the count shown
  // for purchases; that control is disabled here.
  const { sent, send, isLoading } = useOrders();
  const still = { ...texts, onComplete: nothing };
  return (
    <>
      <Example title="With its result elsewhere">
        <SwipeToConfirm isLoading={isLoading} onComplete={send} text="Swipe to buy" />
        <Count sent={sent} testID="purchases" />
        <SwipeToConfirm disabled onComplete={send} text="Swipe to sell" />
        <SwipeToConfirm isLoading onComplete={send} text="Swipe to convert" />
      </Example>
      <Approval />
      <Example title="Disabled, busy and settled">
        <SwipeToConfirmV2 {...still} disabled />
        <SwipeToConfirmV2 {...still} isLoading />
        <SwipeToConfirmV2 {...still} completeText="Bought 0.01 BTC" variant="success" />
        <SwipeToConfirmV2 {...still} completeText="Order failed" variant="failure" />
        <SwipeToConfirmV2 {...still} completeText="Declined" variant="neutral" />
      </Example>
    </>
  );
}
