/*
 * Full-size messages for when there are no loans to show: one for a failed load, which can be
 * retried, and one for customers who can't borrow, which has no action. Both put their words
 * through the same centred layout.
 */
import { BackHistory } from '@frontend/design-system-icons';
import { Button, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

/**
 * Lets the message grow into the free height, without which there would be no room to centre it
 * vertically.
 */
const GROWING = { flexGrow: 1 };

const Centred = ({ children }: { children: ReactNode }) => (
  <Layout align="center" gap={5} justify="center" spacing={7} style={GROWING}>
    {children}
  </Layout>
);

const Words = ({ title, text }: { title: string; text: string }) => (
  <Layout align="center" gap={2}>
    <Text accessibilityRole="header" textAlign="center" type="heading5">
      {title}
    </Text>
    <Text textAlign="center" tone="neutral" type="body2">
      {text}
    </Text>
  </Layout>
);

/**
 * Retrying is left to the caller; nothing here tracks whether a new attempt is running.
 */
export const LoanCentreErrorState = ({ onRetry }: { onRetry: () => void }) => (
  <Centred>
    <Words
      text="We couldn't load your loan information. Please try again."
      title="Something went wrong"
    />
    <Button onPress={onRetry} size="lg" text="Try again" tone="brand" />
  </Centred>
);

export const LoanCentreIneligibleState = () => (
  <Centred>
    <CircleIcon emphasis="low" icon={BackHistory} size="lg" tone="neutral" />
    <Words
      text="You're not currently eligible to borrow. Check back later or deposit supported collateral to get started."
      title="Borrowing unavailable"
    />
  </Centred>
);
