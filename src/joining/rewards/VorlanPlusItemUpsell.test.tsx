/*
 * Checks which rate the membership row shows and whether it can be pressed. The subscription hook
 * is replaced by a mock that reads two variables whenever it is called, so a test sets them before
 * it renders.
 */
import { render, screen } from '@testing-library/react';
import { VorlanPlusItemUpsell } from './VorlanPlusItemUpsell';

/**
 * Jest moves jest.mock above the imports and lets its factory use outside variables only if their
 * names start with "mock".
 */
let mockIsMember = false;
let mockHasNoOffer = false;
jest.mock('../../customer/membershipStatus/useOpenSubscriptionPlan', () => ({
  useOpenSubscriptionPlan: () => ({
    hasActiveSubscriptionPlan: mockIsMember,
    hasNoSubscriptionOffer: mockHasNoOffer,
    openSubscriptionPlan: jest.fn(),
  }),
}));

// With a flat rate of 0.01 and a boost of 0.005, a non-member sees the sum, 1.5%, and a member
// only the boost, 0.5%.
test.each<[string, boolean, boolean, number, string | null, boolean]>([
  // status, a member now, a member as the match knows it, boost, shown, leads to the membership
  ['notEnrolled', false, true, 0.005, '1.5%', true],
  ['notEnrolled', true, false, 0.005, '0.5%', false],
  ['enrolled', true, false, 0.005, '1.5%', true],
  ['enrolled', false, true, 0.005, '0.5%', false],
  ['enrolled', true, true, 0, null, false],
])(
  '%s, member: %s and %s, boost %s: %s',
  (depositMatchStatus, isMember, isSubscriptionActive, ...facts) => {
    const [vorlanPlusBoostPercentage, shown, leadsOn] = facts;
    mockIsMember = isMember;
    render(
      <VorlanPlusItemUpsell
        {...{ depositMatchStatus, isSubscriptionActive, vorlanPlusBoostPercentage }}
        flatRatePercentage={0.01}
      />,
    );
    expect(screen.queryByText(/%$/)?.textContent ?? null).toBe(shown);
    expect(screen.queryByRole('button') !== null).toBe(leadsOn);
  },
);

test('the membership isn’t sold where it isn’t offered', () => {
  mockIsMember = false;
  // Stays set after this test, so a test added below has to choose its own value.
  mockHasNoOffer = true;
  const { container } = render(
    <VorlanPlusItemUpsell
      depositMatchStatus="notEnrolled"
      flatRatePercentage={0.01}
      isSubscriptionActive={false}
      vorlanPlusBoostPercentage={0.005}
    />,
  );
  expect(container.textContent).toBe('');
});
