import { createContext, useContext } from 'react';

/** What the frame of a flow offers to the components inside it. */
export interface FlowContextValue {
  openFlow: (flowName: string) => void;
  openModal: (name: string) => void;
  screens: readonly unknown[];
  signOut: () => void;
  exit: () => void;
}

const doNothing = () => {};

const FlowContext = createContext<FlowContextValue>({
  openFlow: doNothing,
  openModal: doNothing,
  screens: [],
  signOut: doNothing,
  exit: doNothing,
});

export const FlowContextProvider = FlowContext.Provider;
export const useFlowContext = () => useContext(FlowContext);
