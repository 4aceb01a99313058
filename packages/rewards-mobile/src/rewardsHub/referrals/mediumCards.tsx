import { isPro } from '@frontend/design-system-core';
import {
  BixoCash,
  FundAccountSmiley,
  ProReferrals1,
  ProReferrals3,
  Referrals,
} from '@frontend/design-system-mobile-illustrations';
import { Button, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { drawSpans } from '@frontend/monorepo-intl-legacy';
import { memo } from 'react';
import { pickByFlavour } from '../../utils/pickByFlavour';
import { RewardsHubCardMedium } from '../cards';
import { nameButton, useRefereePlanData, useReferrerPlanFoundData } from './cardData';
import { useTranslation } from './texts';

const TITLE_TYPE = isPro ? 'body1' : 'heading6';

/** The marked part of a text stands out in the tone. */
const markWith = (type: TextProps['type'], tone: TextProps['tone']) => {
  const text = <Text tone={tone} type={type} />;
  return { Positive: text, Color: text };
};

interface RichTextProps {
  text: string;
  tone: TextProps['tone'];
}

export const RichTitle = ({ text, tone }: RichTextProps) => (
  <Text accessibilityRole="header" type={TITLE_TYPE}>
    {drawSpans(text, markWith(TITLE_TYPE, tone))}
  </Text>
);

export const RichBody = ({ text, tone }: RichTextProps) => (
  <Text tone="neutral" type="body2">
    {drawSpans(text, markWith('body2', tone))}
  </Text>
);

export const RefereeCardMedium = memo(function RefereeCardMedium() {
  const { t } = useTranslation();
  const { title, body, handleNavigateToRefereeScreen } = useRefereePlanData();
  return (
    <RewardsHubCardMedium
      body={body && <RichBody text={body} tone="positive" />}
      buttons={[
        <Button
          accessibilityLabel={nameButton(t('rewardsHub.referrals.buttons.seeDetails'), title)}
          emphasis="high"
          key="seeDetails"
          onPress={handleNavigateToRefereeScreen}
          size="xs"
          text={t('rewardsHub.referrals.buttons.seeDetails')}
        />,
      ]}
      heading={<RichTitle text={title} tone="positive" />}
      illustration={isPro ? ProReferrals1 : FundAccountSmiley}
    />
  );
});

export const ReferrerCardMedium = memo(function ReferrerCardMedium() {
  const { t } = useTranslation();
  const { title, body, handleInvite, handleNavigateToReferrerScreen } =
    useReferrerPlanFoundData('md');
  return (
    <RewardsHubCardMedium
      body={<RichBody text={body} tone="primary" />}
      buttons={[
        <Button
          accessibilityLabel={nameButton(t('rewardsHub.referrals.buttons.invite'), title)}
          emphasis="high"
          key="invite"
          onPress={handleInvite}
          size="xs"
          text={t('rewardsHub.referrals.buttons.invite')}
        />,
        <Button
          accessibilityLabel={nameButton(t('rewardsHub.referrals.buttons.seeDetails'), title)}
          emphasis="low"
          key="seeDetails"
          onPress={handleNavigateToReferrerScreen}
          size="xs"
          text={t('rewardsHub.referrals.buttons.seeDetails')}
        />,
      ]}
      heading={<RichTitle text={title} tone="primary" />}
      illustration={isPro ? ProReferrals3 : Referrals}
    />
  );
});

export function ReferrerNoPlanMedium() {
  const { t } = useTranslation();
  return (
    <RewardsHubCardMedium
      body={t('rewardsHub.referrals.referrer.noPlans.body')}
      heading={t('rewardsHub.referrals.referrer.noPlans.title')}
      illustration={pickByFlavour({ consumer: FundAccountSmiley, pay: BixoCash })}
    />
  );
}
