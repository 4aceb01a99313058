import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { useRegulatoryBanners } from './regulatoryBanners';

/** The risk warning that customers in the United Kingdom must see. `screen` names where it stands. */
export function GBRegulatoryBanner({ screen }: { screen: string }) {
  const { t } = useTranslation();
  const { setGBRegulatoryBannerHeight } = useRegulatoryBanners();
  return (
    <Layout
      spacingHorizontal={5}
      spacingTop={3}
      testID={`GBRegulatoryBanner-${screen}`}
      onLayout={({ nativeEvent }) => setGBRegulatoryBannerHeight(nativeEvent.layout.height)}
    >
      <Notification size="sm" text={t('REGULATORY.GB.RISK_WARNING')} />
    </Layout>
  );
}
