/*
 * Lays out three selling points side by side, each as a title, a value and a subtitle.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { Text } from '../text';
import { useTranslation } from '../texts';

/**
 * Each name becomes part of three translation keys, such as
 * VORLAN_CARD.ONBOARDING.USPS.CASHBACK.VALUE, so a new column needs its three texts too.
 */
const COLUMNS = ['TRANSFER', 'CASHBACK', 'SALARY_MATCH'] as const;

export function VorlanCardUsps() {
  const { t } = useTranslation();
  return (
    <Layout alignSelf="stretch" horizontal>
      {COLUMNS.map((name, place) => {
        // The box and its text are aligned alike, because wrapped lines follow textAlign and not
        // the box.
        const textAlign = place === 0 ? undefined : 'center';
        return (
          <Layout align={place === 0 ? 'start' : 'center'} flex key={name}>
            <Text semanticType="cardStatLabel" textAlign={textAlign} tone="neutral">
              {t(`VORLAN_CARD.ONBOARDING.USPS.${name}.TITLE`)}
            </Text>
            <Text semanticType="cardStatValue" textAlign={textAlign}>
              {t(`VORLAN_CARD.ONBOARDING.USPS.${name}.VALUE`)}
            </Text>
            <Text semanticType="cardStatLabel" textAlign={textAlign} tone="neutral">
              {t(`VORLAN_CARD.ONBOARDING.USPS.${name}.SUBTITLE`)}
            </Text>
          </Layout>
        );
      })}
    </Layout>
  );
}
