/*
 * Shows a bullet group in its two forms: plain strings as children, and items with a heading and
 * an optional body and icon. The items differ on purpose, so that a missing body, a missing icon
 * and a tone can be compared.
 */
import { Lock, Repeat } from '@frontend/design-system-icons';
import { BulletGroup, CircleIcon } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Passed as the children themselves, an array of strings; the group makes the bullets.
 */
const conditions = [
  'Your friend signs up with your link.',
  'They verify their identity and buy for $100 or more within 30 days.',
  'You both get a reward.',
];

export default function BulletGroupSection() {
  return (
    <>
      <Example title="Plain texts">
        <BulletGroup>{conditions}</BulletGroup>
      </Example>
      <Example title="Items">
        <BulletGroup gap={6}>
          <BulletGroup.Item
            body="Choose an amount and a day, and we buy for you. Stop whenever you like."
            fullWidth
            heading="Buy on a schedule"
            icon={<CircleIcon emphasis="low" icon={Repeat} />}
          />
          <BulletGroup.Item
            align="center"
            heading="Kept safe, offline"
            icon={<CircleIcon emphasis="low" icon={Lock} />}
          />
          <BulletGroup.Item
            body="A passport or a driving licence"
            heading="Without an icon"
            tone="primary"
          />
        </BulletGroup>
      </Example>
    </>
  );
}
