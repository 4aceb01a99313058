/*
 * Invites a referee to become a referrer, in a card with a text, two buttons and a picture. The
 * plan's reward per user decides whether the text names an amount, and the plan is handed on to
 * the buttons for the invitation. On narrow displays the picture is dropped, which leaves the
 * whole width to the text and buttons.
 */
import { useIsNarrow } from '@frontend/design-system-core';
import {
  FundAccountProSmiley2,
  FundAccountProSmiley2Blur,
} from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Container,
  Illustration,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { paysAmount, type ReferrerPlan } from '@frontend/rewards-core';
import { StyleSheet, View } from 'react-native';
import { useRewardsNavigation } from '../../navigation';
import { useReferralRewardText } from '../data';
import { type Invitation, useInviteFriends } from '../sharing';
import { useTranslation } from './texts';

/**
 * Takes the whole invitation as its props and passes it on unchanged, so what sharing needs is set
 * by the parent. The second button opens the referrer side instead of sharing.
 */
export function RefereeReferralsPromotionButtons(invitation: Invitation) {
  const { t } = useTranslation();
  const { referrals } = useRewardsNavigation();
  const invite = useInviteFriends(invitation);
  return (
    <Layout gap={3} horizontal wrap>
      <Button
        onPress={() => void invite()}
        size="xxs"
        text={t('refereeScreen.referralsPromotion.buttons.invite')}
      />
      <Button
        emphasis="medium"
        onPress={() => referrals.navigateToReferrals('referrer')}
        size="xxs"
        text={t('refereeScreen.referralsPromotion.buttons.seeDetails')}
      />
    </Layout>
  );
}

/** The glow around the picture reaches beyond its square. */
export const RefereeReferralsPromotionImage = () => (
  <View style={styles.square}>
    <Illustration source={FundAccountProSmiley2Blur} style={styles.glow} width={GLOW_SIZE} />
    <Illustration source={FundAccountProSmiley2} style={styles.picture} width={115} />
  </View>
);

/** Once the steps are done, the customer can bring friends of their own. */
export function RefereeReferralsPromotion({ referrerPlan }: { referrerPlan: ReferrerPlan }) {
  const { t } = useTranslation();
  const { rewardPerUser, hasMultipleRewards } = referrerPlan;
  // Needed only where the reward pays an amount, but hooks have to run on each render.
  const amount = useReferralRewardText(rewardPerUser, hasMultipleRewards);
  const isNarrow = useIsNarrow();
  return (
    <Container paddingSize="lg">
      <Layout align="center" gap={4} horizontal>
        <Layout flex gap={2}>
          <Text accessibilityRole="header" type="heading5">
            {t('refereeScreen.referralsPromotion.title')}
          </Text>
          <Text spacingBottom={2} tone="neutral" type="body2">
            {paysAmount(rewardPerUser)
              ? t('refereeScreen.referralsPromotion.body.amount', { amount })
              : t('refereeScreen.referralsPromotion.body')}
          </Text>
          <RefereeReferralsPromotionButtons
            referrerPlan={referrerPlan}
            trackingShareSource="refereeScreen"
          />
        </Layout>
        {!isNarrow && <RefereeReferralsPromotionImage />}
      </Layout>
    </Container>
  );
}

/**
 * The space the picture takes up in the card's row, whatever the size of the glow.
 */
const SQUARE_SIZE = 107;
/**
 * Larger than the square on purpose: the glow is positioned absolutely, so its size doesn't push
 * the text aside.
 */
const GLOW_SIZE = 287.5;

/**
 * Half the difference of the sizes centres the glow: (107 - 287.5) / 2 = -90.25, and -90.25 +
 * 287.5 / 2 = 53.5, the middle of the square.
 */
const styles = StyleSheet.create({
  square: { alignItems: 'center', width: SQUARE_SIZE, height: SQUARE_SIZE },
  glow: {
    position: 'absolute',
    top: (SQUARE_SIZE - GLOW_SIZE) / 2,
    left: (SQUARE_SIZE - GLOW_SIZE) / 2,
  },
  picture: { top: -4 },
});
