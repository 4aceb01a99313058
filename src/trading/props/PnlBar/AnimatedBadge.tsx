/*
 * Shows the state of a props account as a coloured badge, either plain or fading when the state
 * changes. The fade rests on the `key`: a new state mounts a new view, while the old one fades
 * out.
 */
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import type { PropAccountState } from '@frontend/props-trading';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '../texts';

const TONES = {
  challenge_failed: 'negative',
  challenge_passed: 'positive',
  funded: 'positive',
  in_evaluation: 'brand',
} as const;

export function AccountStateBadge({ state }: { state: PropAccountState }) {
  const { t } = useTranslation();
  // Text and tone both hang on the state's name, so a new state needs an entry in each.
  return <Badge size="sm" text={t(`PROPS.ACCOUNT.STATE.${state}`)} tone={TONES[state]} />;
}

/** Fades over to the next state of an account. */
export const AnimatedBadge = ({ state }: { state: PropAccountState }) => (
  <Animated.View entering={FadeIn} exiting={FadeOut} key={state}>
    <AccountStateBadge state={state} />
  </Animated.View>
);
