/*
 * Shows the message for an order whose answer was lost, which offers another check, and for one
 * accepted but unfinished, which gets no such handler.
 */
import { UnknownOutcome } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

const nothing = () => undefined;

export default function UnknownOutcomeSection() {
  return (
    <>
      <Example title="The answer was lost">
        <UnknownOutcome onCheckAgain={nothing} onOpenHistory={nothing} />
      </Example>
      <Example title="Accepted, and slow to end">
        <UnknownOutcome onOpenHistory={nothing} wasAccepted />
      </Example>
    </>
  );
}
