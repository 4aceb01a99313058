/** The force of the impact, and what Android calls the same moment. */
export type HapticPair = readonly [
  impact: 'impactLight' | 'impactMedium' | 'impactHeavy',
  feedback: 'virtualKey' | 'gestureStart' | 'gestureEnd' | 'confirm' | 'longPress' | 'clockTick',
];

export type HapticNotification = 'success' | 'warning' | 'error';
