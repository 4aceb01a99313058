/*
 * Renders small links that name the kind of stock being traded and open a panel about it. The two
 * exported triggers choose the texts, the panel and perhaps a logo, and the shared InfoTrigger
 * lays them out and navigates. It takes the root navigation because both panels are registered at
 * the root, beside the Trade stack.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../../base/navigation';
import { HoldexLogo } from '../../../../markets/markets';

import { useTranslation } from './texts';

interface TriggerProps {
  text: string;
  panel: 'HoldexInfoPanel' | 'TraditionalStocksInfoPanel';
  logo?: ReactNode;
  accessibilityLabel?: string;
}

function InfoTrigger({ text, panel, logo, accessibilityLabel }: TriggerProps) {
  const navigation = useRootNavigation();
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      hitSlop={8}
      onPress={() => navigation.navigate(panel)}
    >
      <Layout align="center" gap={2} horizontal justify="center">
        {logo}
        <Text tone="primary" type="label3">
          {text}
        </Text>
        <InfoCircle size="sm" tone="neutral" />
      </Layout>
    </Touchable>
  );
}

/** In the United States there is no other kind of stock to tell it from. */
export function TraditionalStocksInfoTrigger() {
  const { t } = useTranslation();
  // Any value other than 'US', undefined included, shows the trigger. Both hooks run before this
  // return, since React needs the same hooks in the same order on each render.
  if (useSelector(accountProfileCountrySelector) === 'US') return null;
  return (
    <InfoTrigger
      panel="TraditionalStocksInfoPanel"
      text={t('EQUITIES.TRADITIONAL_STOCKS.TRIGGER')}
    />
  );
}

export function HoldexInfoTrigger() {
  const { t } = useTranslation();
  return (
    <InfoTrigger
      accessibilityLabel={t('EQUITIES.HOLDEX_INFO.TRIGGER_ACCESSIBILITY')}
      logo={<HoldexLogo size="xs" />}
      panel="HoldexInfoPanel"
      text={t('EQUITIES.HOLDEX_INFO.TRIGGER')}
    />
  );
}
