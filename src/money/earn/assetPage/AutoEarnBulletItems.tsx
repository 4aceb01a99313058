/*
 * Renders three fixed selling points of auto-earn as a bullet list, with icons, headings and
 * optional subtitles. The texts are translation keys under one shared prefix.
 */
import { Calendar, Coins, Percentage } from '@frontend/design-system-icons';
import { BulletGroup, CircleIcon, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';

/**
 * Kept as literals, so that the keys built from heading and body stay exact strings for the
 * translation function. The heading is also the React key and must be unique.
 */
const BULLETS = [
  { icon: Coins, heading: 'TRADE_ANYTIME', body: 'NO_LOCKUP' },
  { icon: Percentage, heading: 'AUTO_REWARDS', body: 'START_EARNING' },
  { icon: Calendar, heading: 'WEEKLY_PAYOUTS', body: 'PAID_DIRECTLY' },
] as const;

export function AutoEarnBulletItems({
  assetsAmount,
  displaySubtitles = true,
}: {
  /**
   * Passed as the count to each heading, for texts that vary with the number of assets.
   */
  assetsAmount: number;
  displaySubtitles?: boolean;
}) {
  const { t } = useTranslation();
  return (
    <BulletGroup gap={5}>
      {BULLETS.map(({ icon, heading, body }) => (
        <BulletGroup.Item
          key={heading}
          align="center"
          body={
            displaySubtitles && (
              <Text tone="neutral" type="body2">
                {t(`PTL.CONFIRM.INFO.AUTO_EARN.SHEET.${body}`)}
              </Text>
            )
          }
          heading={
            <Text type="label2">
              {t(`PTL.CONFIRM.INFO.AUTO_EARN.SHEET.${heading}`, { count: assetsAmount })}
            </Text>
          }
          icon={<CircleIcon emphasis="low" icon={icon} size="md" />}
        />
      ))}
    </BulletGroup>
  );
}
