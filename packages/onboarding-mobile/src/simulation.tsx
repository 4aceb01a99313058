/*
 * Shares two settings for simulation with the components below: the simulated user and whether
 * simulating is on. Both live in component state, so they start afresh when their provider is
 * mounted again.
 */
import { createContext, type ReactNode, useState } from 'react';

/**
 * Outside a provider the user reads as an empty string and the setter silently does nothing.
 */
export const SimulatedUserContext = createContext({
  simulatedUser: '',
  setSimulatedUser: (_user: string) => {},
});

export function SimulatedUserProvider({ children }: { children: ReactNode }) {
  const [simulatedUser, setSimulatedUser] = useState('');
  return (
    <SimulatedUserContext value={{ simulatedUser, setSimulatedUser }}>
      {children}
    </SimulatedUserContext>
  );
}

/**
 * The mode is on by default, both without a provider and at a provider's start, so it has to be
 * turned off explicitly.
 */
export const SimulateContext = createContext({
  simulateMode: true,
  setSimulateMode: (_isOn: boolean) => {},
});

export function SimulateProvider({ children }: { children: ReactNode }) {
  const [simulateMode, setSimulateMode] = useState(true);
  return <SimulateContext value={{ simulateMode, setSimulateMode }}>{children}</SimulateContext>;
}
