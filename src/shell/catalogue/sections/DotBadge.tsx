/*
 * Puts dot badges on icon buttons and on round icons, first in different states and then at six
 * positions, each on the outer edge and within the border. A badge wraps its child, so hiding the
 * dot leaves the button in place, and the buttons' labels tell the count that the dot cannot.
 */
import { Bell } from '@frontend/design-system-icons';
import { CircleIcon, DotBadge, IconButton } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The const assertion keeps the literal types, which lets the suffixed form
 * “top-left-within-border” be checked as a position too.
 */
const positions = [
  'top-left',
  'top-right',
  'bottom-left',
  'bottom-right',
  'center-left',
  'center-right',
] as const;

export default function DotBadgeSection() {
  const circle = <CircleIcon emphasis="low" icon={Bell} tone="neutral" />;
  return (
    <>
      <Example title="Shown, in another tone, hidden" horizontal gap={7}>
        <DotBadge>
          <IconButton accessibilityLabel="Notifications, 2 new" icon={Bell} />
        </DotBadge>
        <DotBadge tone="negative">
          <IconButton accessibilityLabel="Notifications, 1 new" icon={Bell} />
        </DotBadge>
        <DotBadge hide>
          <IconButton accessibilityLabel="Notifications" icon={Bell} />
        </DotBadge>
      </Example>
      <Example title="Positions" horizontal gap={5}>
        {positions.map((position) => (
          <DotBadge key={position} position={position}>
            {circle}
          </DotBadge>
        ))}
      </Example>
      <Example title="Within the border" horizontal gap={5}>
        {positions.map((position) => (
          <DotBadge key={position} position={`${position}-within-border`}>
            {circle}
          </DotBadge>
        ))}
      </Example>
    </>
  );
}
