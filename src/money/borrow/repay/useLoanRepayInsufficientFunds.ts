/*
 * Keeps whether the notice about missing funds is visible, and decides between going on and
 * showing it.
 */
import { useState } from 'react';
import { useLocalizedFunding } from '../../funding';

export function useLoanRepayInsufficientFunds() {
  const [isInsufficientFundsVisible, setIsVisible] = useState(false);
  const { startLocalizedFunding } = useLocalizedFunding();
  const showInsufficientFunds = () => setIsVisible(true);
  const dismissInsufficientFunds = () => setIsVisible(false);
  return {
    isInsufficientFundsVisible,
    showInsufficientFunds,
    dismissInsufficientFunds,
    continueOrShowInsufficientFunds({
      hasSufficientFunds,
      onContinue,
    }: {
      hasSufficientFunds: boolean;
      onContinue: () => void;
    }): boolean {
      if (hasSufficientFunds) onContinue();
      else showInsufficientFunds();
      // Tells the caller which way it went: true means that onContinue has been called.
      return hasSufficientFunds;
    },
    addFunds() {
      dismissInsufficientFunds();
      // Where no funding can be started, the notice just closes.
      startLocalizedFunding?.();
    },
  };
}
