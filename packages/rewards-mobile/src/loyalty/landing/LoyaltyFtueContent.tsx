/*
 * Lays out the introduction to the loyalty programme, with a title, a description, an optional
 * countdown, optional bullets and one button in the footer. The variant and the countdown date
 * together choose the texts, and the parent decides what the button does. Nothing is fetched or
 * stored here, so the caller has to keep the variant and the date in step.
 */
import { CheckSmall, Zuvazudivir as LoyaltyPoints } from '@frontend/design-system-icons';
import { Badge, Button, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings } from '@frontend/formatting-core';
import { formatTimeLeft } from '@frontend/formatting-core/duration';
import { useCountdown } from '@frontend/hooks';
import type { LoyaltyFtueTexts } from '@frontend/rewards-core';
import { RewardsScreen, Rise } from '../../components';
import { LoyaltyTitleText } from '../components/LoyaltyGradientText';
import { LoyaltyFrame } from '../dashboard/LoyaltyFrame';
import { LoyaltyNavigationHeader } from '../dashboard/LoyaltyNavigationHeader';
import { useTranslation } from '../texts';
import type { LoyaltyFtueVariant } from './useLoyaltyFtueState';

function Countdown({ date }: { date: Date }) {
  const { t } = useTranslation();
  const { language } = useFormattingSettings();
  // The total is taken out so that only the remaining parts of the countdown go to the formatter.
  const { totalSeconds, ...left } = useCountdown(date.getTime());
  return (
    <Badge
      alignSelf="center"
      text={t('loyalty.ftue.countdown', { time: formatTimeLeft(left, language) })}
      tone="brand"
    />
  );
}

interface LoyaltyFtueContentProps {
  /**
   * Also forms part of the button's translation key, so a new or renamed variant needs a matching
   * `loyalty.ftue.<variant>.cta` text.
   */
  variant: LoyaltyFtueVariant;
  texts: LoyaltyFtueTexts;
  /**
   * Shows the countdown whenever it is set, even after launch; `useLoyaltyFtueState` returns a
   * date only for `preLaunch`.
   */
  countdownDate?: Date;
  onContinue: () => void;
}

/**
 * Gives the variants one shape, so the layout needn't know which was chosen. Before launch the
 * bullets are an empty list, which drops their whole block.
 */
function chooseTexts({ variant, texts, countdownDate }: LoyaltyFtueContentProps) {
  if (variant === 'postLaunch') return texts.postLaunch;
  const { title, titleWithCountdown, description, descriptionWithCountdown } = texts.preLaunch;
  // The wording follows the date: once the countdown runs out and the date becomes undefined,
  // title and description switch to the plain pair together with the badge disappearing.
  return countdownDate
    ? { title: titleWithCountdown, description: descriptionWithCountdown, bullets: [] }
    : { title, description, bullets: [] };
}

/** What the programme is about, before and after its start. */
export function LoyaltyFtueContent(props: LoyaltyFtueContentProps) {
  const { t } = useTranslation();
  const { variant, countdownDate, onContinue } = props;
  // Bullets serve as their own React keys further down, so the texts within one list have to
  // differ from each other.
  const { title, description, bullets } = chooseTexts(props);
  return (
    <LoyaltyFrame
      footer={
        <Layout spacingVertical={5}>
          <Button onPress={onContinue} size="xl" text={t(`loyalty.ftue.${variant}.cta`)} />
        </Layout>
      }
      header={<LoyaltyNavigationHeader showFaq={false} variant="ftue" />}
    >
      <RewardsScreen.ScrollView
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
        skipBottomInset
      >
        <Layout gap={7} spacingHorizontal={5} spacingVertical={5}>
          <Rise order={0}>
            <Layout align="center" gap={4}>
              <LoyaltyPoints size="xxl" tone="primary" />
              <LoyaltyTitleText accessibilityRole="header" textAlign="center" type="editorial3">
                {title}
              </LoyaltyTitleText>
              <Text textAlign="center" tone="neutral" type="body1">
                {description}
              </Text>
              {countdownDate && <Countdown date={countdownDate} />}
            </Layout>
          </Rise>
          {bullets.length > 0 && (
            <Rise order={2}>
              <Layout alignSelf="center" gap={5}>
                {bullets.map((bullet) => (
                  <Layout align="center" gap={4} horizontal key={bullet}>
                    <CircleIcon emphasis="low" icon={CheckSmall} size="xs" tone="brand" />
                    <Text flexShrink={1} type="body1">
                      {bullet}
                    </Text>
                  </Layout>
                ))}
              </Layout>
            </Rise>
          )}
        </Layout>
      </RewardsScreen.ScrollView>
    </LoyaltyFrame>
  );
}
