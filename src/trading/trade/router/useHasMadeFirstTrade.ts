/*
 * Reads and sets the stored mark that a trade was made; once it is seen as set, further reports
 * dispatch nothing.
 */
import { useDispatch, useSelector } from 'react-redux';
import { hasMadePtlOrderSelector, setHasMadePtlOrder } from '../../../base/preferences';

export function useHasMadeFirstTrade() {
  const dispatch = useDispatch();
  const hasMadeFirstTrade = useSelector(hasMadePtlOrderSelector);
  return {
    hasMadeFirstTrade,
    isFirstTrade: !hasMadeFirstTrade,
    onFirstTrade() {
      if (!hasMadeFirstTrade) dispatch(setHasMadePtlOrder(true));
    },
  };
}
