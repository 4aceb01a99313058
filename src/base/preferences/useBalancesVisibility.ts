/*
 * Gives components the two balance settings of the preferences slice, each with a function that
 * switches it. The first hook reads the current route for tracking, so it works only inside a
 * navigator's screen.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRoute } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import {
  balancesVisibilitySelector,
  hasHiddenSmallBalancesSelector,
  setBalancesVisible,
  setHasHiddenSmallBalances,
} from './preferencesSlice';

export function useBalancesVisibility() {
  const dispatch = useDispatch();
  const { name: displayedIn } = useRoute();
  const areBalancesVisible = useSelector(balancesVisibilitySelector);
  function toggleBalancesVisibility(): void {
    // Names the state after the switch: visible balances are reported as 'Hidden'.
    const status = areBalancesVisible ? 'Hidden' : 'Visible';
    void trackingPlan.hideBalancesChanged({ displayedIn, status });
    dispatch(setBalancesVisible(!areBalancesVisible));
  }
  return { areBalancesVisible, toggleBalancesVisibility };
}

export function useShowSmallBalances() {
  const dispatch = useDispatch();
  return {
    hasHiddenSmallBalances: useSelector(hasHiddenSmallBalancesSelector),
    // The reducer flips the value itself.
    toggleSmallBalancesVisibility: () => void dispatch(setHasHiddenSmallBalances()),
  };
}
