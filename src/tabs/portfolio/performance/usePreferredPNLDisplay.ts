/*
 * Reads and stores which profit figure the customer prefers; the unrealised return stands in as
 * long as the store has no choice.
 */
import { useDispatch, useSelector } from 'react-redux';
import {
  PreferredPNLDisplayValue,
  preferredPNLDisplaySelector,
  setPreferredPNLDisplay,
} from '../../../base/preferences';

export function usePreferredPNLDisplay() {
  const dispatch = useDispatch();
  return {
    preferredPNLDisplay:
      useSelector(preferredPNLDisplaySelector) ?? PreferredPNLDisplayValue.UNREALIZED_RETURN,
    updatePreferredPNLDisplay: (value: PreferredPNLDisplayValue) =>
      void dispatch(setPreferredPNLDisplay(value)),
  };
}
