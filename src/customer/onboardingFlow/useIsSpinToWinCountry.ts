import { useSpinToWinEnabled } from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { isEEAUserSelector } from '../../markets/markets';

/** Whether new customers there are invited to the spin game: nowhere while there is none. */
export function useIsSpinToWinCountry(): boolean {
  const hasGame = useSpinToWinEnabled();
  return useSelector(isEEAUserSelector) && hasGame;
}
