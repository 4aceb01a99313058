import { useSelector } from 'react-redux';
import { isEEAUserSelector } from '../../markets/markets';

export const useIsSpinToWinCountry = (): boolean => useSelector(isEEAUserSelector);
