import { MasterKey } from '@frontend/design-system-mobile-illustrations';
import { Layout, TransparentVideo } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../../texts';

/** The drawing fills its frame, which is too much for a wait. */
const INSET = { transform: [{ scale: 0.72 }] };

export function MasterKeyAnimation() {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityLabel={t('kycFlows.Loading')}
      accessible
      role="progressbar"
      spacingVertical={3}
    >
      <TransparentVideo height={250} source={MasterKey} style={INSET} width={250} />
    </Layout>
  );
}
