/*
 * Draws a gradient card with a picture, a title and a body text for a referrer who has reached the
 * limit.
 */
import { ProReferrals3 } from '@frontend/design-system-mobile-illustrations';
import { Container, Illustration, Text } from '@frontend/design-system-ui-kit-mobile';
import { GradientMaskedText } from '../../components';
import { useTranslation } from '../texts';

export function RevShareReferrerMaxedHero() {
  const { t } = useTranslation();
  // Built as an element of its own because GradientMaskedText takes the title as its mask, not as
  // children.
  const title = (
    <Text spacingBottom={1} type="editorial3">
      {t('referrerLimitReached.title')}
    </Text>
  );
  return (
    <Container paddingSize="lg" variant="gradient">
      <Illustration source={ProReferrals3} width={80} />
      <GradientMaskedText maskElement={title} />
      <Text spacingTop={1} tone="neutral" type="body2">
        {t('referrerLimitReached.body.revshare')}
      </Text>
    </Container>
  );
}
