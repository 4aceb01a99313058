/*
 * Turns the state of the customer's spin game into at most one item for the rewards hub.
 * `useSpinItems` reads the game, `getSpinKind` maps its status to the name of a kind, and
 * `spinKinds` holds under that same name the section, the priority and the components to draw.
 */
import {
  isSpinGameOver,
  type SpinGameData,
  useSpinGameHistory,
  useSpinToWinEnabled,
} from '@frontend/rewards-core';
import type { HubFamilyAnswer, HubKind, HubKinds } from '../family';
import type { RewardsHubItemKind } from '../items/types';
import {
  RewardsHubSpinToWinCard,
  SpinToWinErrorCard,
  SpinToWinSmallCard,
  SpinToWinSmallCompletedCard,
} from './cards';

const offer: HubKind = {
  priority: 8,
  section: 'offers',
  Card: SpinToWinSmallCard,
  group: 'spinToWin',
  Featured: RewardsHubSpinToWinCard,
};

export const spinKinds: HubKinds = {
  spinToWinFtue: offer,
  spinToWinCalendar: offer,
  spinToWinNotTraded: offer,
  spinToWinError: { priority: 90, section: 'offers', Card: SpinToWinErrorCard },
  spinToWinCompleted: {
    priority: 50,
    section: 'completed',
    Card: SpinToWinSmallCompletedCard,
    Tile: RewardsHubSpinToWinCard,
  },
};

/** Nothing for a customer who was shut out. */
function getSpinKind(game: SpinGameData): RewardsHubItemKind | undefined {
  if (game.status === 'suspended') return undefined;
  if (game.status === 'not_traded') return 'spinToWinNotTraded';
  if (game.status === 'can_play_first_time') return 'spinToWinFtue';
  // Comes last because it splits whatever the three statuses above have left over.
  return isSpinGameOver(game) ? 'spinToWinCompleted' : 'spinToWinCalendar';
}

export function useSpinItems(): HubFamilyAnswer {
  const isEnabled = useSpinToWinEnabled();
  const { data, error, isLoading, isRefreshing, isSpinAvailable, refetch } =
    useSpinGameHistory(isEnabled);
  const known = data && getSpinKind(data);
  // An error counts only while there is no data, so a failed refresh keeps the item that was
  // already known.
  const kind = error && !data ? 'spinToWinError' : known;
  // With the game turned off there are no items and no `refetch`, and `spinAvailable` is false
  // whatever the history says.
  return {
    items: isEnabled && kind ? [{ kind } as HubFamilyAnswer['items'][number]] : [],
    isLoading,
    isRefreshing,
    refetch: isEnabled ? refetch : undefined,
    featured: { spinAvailable: isEnabled && isSpinAvailable },
  };
}
