/*
 * Keeps the default icon, tone and text key for statuses that several sorts of incentive share.
 * The lookup takes any string and gives undefined for one that isn't listed, such as
 * 'notEnrolled', so callers must cope with having no look. Labels are keys rather than texts;
 * IncentiveStatusText translates them when it renders.
 */
import type { IconComponent } from '@frontend/design-system-core';
import {
  BadgeTickFilled,
  Clock,
  LightningFilled,
  Lock,
  WarningCircle,
} from '@frontend/design-system-icons';
import type { TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import type { incentiveStatusTexts } from './texts';

interface StatusLook {
  icon: IconComponent;
  /**
   * NonNullable because a look has to settle the tone, whereas the Text property may be left out.
   */
  tone: NonNullable<TextProps['tone']>;
  /**
   * Limited to the keys of `incentiveStatusTexts`, so a label without a text there doesn't
   * compile.
   */
  label: TextKey<typeof incentiveStatusTexts>;
}

/** Plans, competitions and deposit matches share these; each has others of its own. */
const LOOKS: ReadonlyMap<string, StatusLook> = new Map<string, StatusLook>([
  [
    'completed',
    {
      icon: BadgeTickFilled,
      tone: 'positive',
      label: 'rewardsHub.incentiveStatus.completed',
    },
  ],
  [
    'enrolled',
    { icon: LightningFilled, tone: 'brand', label: 'rewardsHub.incentiveStatus.enrolled' },
  ],
  ['expired', { icon: Lock, tone: 'primary', label: 'rewardsHub.incentiveStatus.expired' }],
  [
    'ineligible',
    { icon: WarningCircle, tone: 'negative', label: 'rewardsHub.incentiveStatus.ineligible' },
  ],
  [
    'pendingPayout',
    { icon: Clock, tone: 'brand', label: 'rewardsHub.incentiveStatus.pendingPayout' },
  ],
  [
    'qualifiedForBonus',
    {
      icon: LightningFilled,
      tone: 'brand',
      label: 'rewardsHub.incentiveStatus.qualifiedForBonus',
    },
  ],
]);

/** Nothing for a status whose card brings its own icon, tone and label. */
export const getStatusLook = (status: string): StatusLook | undefined => LOOKS.get(status);
