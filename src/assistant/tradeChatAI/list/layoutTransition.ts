import { LinearTransition } from 'react-native-reanimated';

/** Moves what an answer pushes aside; the heavier, the slower. */
export const ProportionalChatLayoutTransition = (mass = 0.2) =>
  LinearTransition.springify().mass(mass).damping(17).stiffness(46).overshootClamping(1);

export const ChatLayoutTransition = ProportionalChatLayoutTransition();
