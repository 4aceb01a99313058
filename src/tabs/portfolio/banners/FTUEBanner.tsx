/*
 * Draws the invitation to a first purchase, with one button that starts buying and one that
 * dismisses. It keeps no state: NothingOwned decides when it is shown, and passes in the dismissal
 * that it gets from useFTUEBanner.
 */
import { FundAccount } from '@frontend/design-system-mobile-illustrations';
import { Button, Container, Layout, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useActionButtons } from '../../actionPanel';
import { useTranslation } from './texts';
import { APPROXIMATE_FTUE_BANNER_HEIGHT } from './useFTUEBanner';

/**
 * A minimum and not a fixed height, so longer texts can still make the banner grow.
 */
const ROOM = { minHeight: APPROXIMATE_FTUE_BANNER_HEIGHT };

/** Leads a verified customer who owns nothing to the first purchase. */
export function FTUEBanner({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation();
  const { buy } = useActionButtons('ftueBanner-');
  return (
    <Container spacingHorizontal={5} spacingTop={3}>
      <Layout gap={3} justify="center" style={ROOM}>
        <StateMessage
          body={t('PORTFOLIO.FTUE_BANNER.BODY')}
          illustration={FundAccount}
          title={t('PORTFOLIO.FTUE_BANNER.TITLE')}
        />
        <Button onPress={() => buy()} size="lg" text={t('PORTFOLIO.FTUE_BANNER.BUY')} />
        <Button
          emphasis="none"
          onPress={onDismiss}
          size="lg"
          text={t('PORTFOLIO.FTUE_BANNER.DISMISS')}
        />
      </Layout>
    </Container>
  );
}
