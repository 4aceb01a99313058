/*
 * Lists the three conditions of the offer, each as an icon with a line of text. The first two are
 * fixed; the third takes one of two forms, a countdown with a link to the terms or a plain
 * sentence, depending on which props are given. The same list thus serves as content and as its
 * own loading skeleton.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { Clock, LineChartUp, ShieldTick } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { memo, type ReactNode } from 'react';
import { Trans, useTranslation } from './texts';

interface BulletProps {
  icon: IconComponent;
  isIconLoading?: boolean;
  isTextLoading?: boolean;
  children: ReactNode;
}

const Bullet = ({ icon, isIconLoading, isTextLoading, children }: BulletProps) => (
  <Layout align="center" gap={4} horizontal role="listitem">
    <CircleIcon emphasis="low" icon={icon} size="sm" skeleton={isIconLoading} tone="primary" />
    <Text flex={1} skeleton={isTextLoading} tone="neutral" type="body2">
      {children}
    </Text>
  </Layout>
);

interface LossProtectionBulletsProps {
  /**
   * Undefined when the end of the offer isn't known; the third bullet then leaves out both the
   * countdown and the link to the terms.
   */
  formattedTimeLeft?: string;
  /**
   * Affects only the third bullet, and only in its plain form, since the other texts need no data.
   */
  loading: boolean;
  onTermsPress?: () => void;
}

export const LossProtectionBullets = memo(function LossProtectionBullets({
  formattedTimeLeft: timeLeft,
  loading,
  onTermsPress,
}: LossProtectionBulletsProps) {
  const { t } = useTranslation();
  return (
    <Layout gap={4} role="list">
      <Bullet icon={ShieldTick}>{t('PTL.LOSS_PROTECTION.BULLET.FIRST_BUY')}</Bullet>
      <Bullet icon={LineChartUp}>{t('PTL.LOSS_PROTECTION.BULLET.DAY31')}</Bullet>
      {onTermsPress && timeLeft ? (
        <Bullet icon={Clock}>
          <Trans
            components={{ Color: <Text tone="brand" onPress={onTermsPress} /> }}
            i18nKey="PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE_WITH_COUNTDOWN"
            values={{ timeLeft }}
          />
        </Bullet>
      ) : (
        <Bullet icon={Clock} isIconLoading={loading && !onTermsPress} isTextLoading={loading}>
          {t('PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE')}
        </Bullet>
      )}
    </Layout>
  );
});
