/*
 * Renders the leaderboard card within a context that holds nothing but leaderboard data, then
 * checks the button, the customer's own place and the size without a card.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { RewardsHubContext, type RewardsHubContextValue } from '../RewardsHubContext';
import { RewardsHubFuturesLeaderboardCard } from './FuturesLeaderboardCard';

/**
 * Shared by the tests and not reset; the single call expected below holds because the button is
 * pressed just once.
 */
const open = jest.fn();

const show = (size: 'sm' | 'md' | 'lg', data?: object) =>
  render(
    <RewardsHubContext
      value={
        {
          futuresLeaderboardData: { data, navigateToFuturesLeaderboard: open },
        } as unknown as RewardsHubContextValue
      }
    >
      <RewardsHubFuturesLeaderboardCard size={size} />
    </RewardsHubContext>,
  );

test('the card leads to the leaderboard, and tells the customer’s own place where it is known', () => {
  // A rank of 0 has to appear as text, so it mustn't be mistaken for a missing one.
  const { unmount } = show('md', {
    nickname: 'SwiftOtter',
    pnl: '+$120',
    pnlType: 'profit',
    rank: 0,
  });
  for (const text of ['0', 'SwiftOtter', '+$120']) screen.getByText(text);
  fireEvent.click(screen.getByRole('button', { name: 'See leaderboard' }));
  expect(open).toHaveBeenCalledTimes(1);
  unmount();
  // With no rank or type of result, the card just has to render without throwing.
  show('md', { nickname: 'SwiftOtter', pnl: '−$5' }).unmount();
  // The big card gets a nickname too, and must still leave it out.
  show('lg', { nickname: 'SwiftOtter', pnl: '+$120' });
  expect(screen.queryByText('SwiftOtter')).toBeNull();
  screen.getByRole('button', { name: 'See leaderboard' });
});

test('there is no small card', () => {
  expect(show('sm').container.textContent).toBe('');
});
