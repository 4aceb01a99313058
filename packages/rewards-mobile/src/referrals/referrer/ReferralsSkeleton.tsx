/*
 * Draws the placeholder for the referrals screen while its plans load: a circle of 168 (its radius
 * of 84 is half the side), two lines of text and a box, announced to screen readers as progress
 * under the screen's title.
 */
import { Container, Layout, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/** In the shape of a plan that nobody has joined yet. */
export function ReferralsSkeleton() {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityLabel={t('referrals.title')}
      accessibilityRole="progressbar"
      align="center"
      gap={6}
      spacingTop={4}
    >
      <Skeleton style={{ width: 168, height: 168, borderRadius: 84 }} />
      <Text skeleton skeletonWidth={240} type="heading2" />
      <Text skeleton skeletonWidth={280} type="body1" />
      <Container paddingSize="lg">
        <Text skeleton skeletonWidth={260} type="body1" />
      </Container>
    </Layout>
  );
}
