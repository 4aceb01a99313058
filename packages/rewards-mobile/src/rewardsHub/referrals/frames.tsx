/*
 * Lays out the referral cards in two sizes from the same frame of title, body and actions.
 * `useButtons` turns the actions into labelled buttons in their given order, and the first gets
 * the stronger look in both sizes. The marked spans of a text are styled by `markWith`. The medium
 * card draws its spans itself, while the big one hands the text and the styles to its card
 * component.
 */
import { isPro } from '@frontend/design-system-core';
import { Button, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { drawSpans } from '@frontend/monorepo-intl-legacy';
import type { ComponentProps, ReactNode } from 'react';
import { HERO_HEIGHT, RewardsHubCardBig } from '../cardBig';
import { RewardsHubCardMedium } from '../cards';
import { useRewardsHubContext } from '../RewardsHubContext';
import { useTranslation } from './texts';

const TITLE_TYPE = isPro ? 'body1' : 'heading6';

/** The marked part of a text stands out in the tone. */
const markWith = (type: TextProps['type'], tone?: TextProps['tone']) => {
  const text = <Text tone={tone} type={type} />;
  // Translations may use either name for the mark, and both look the same.
  return { Positive: text, Color: text };
};

interface Frame {
  title: string;
  body: string;
  /** The first is what the card is for. */
  actions: readonly { id: 'invite' | 'seeDetails'; onPress: () => void }[];
}

/** Other cards have buttons of the same text, so each is named with its card’s title. */
function useButtons({ title, actions }: Frame) {
  const { t } = useTranslation();
  // Screen readers should get the words without the marks. The pattern takes out opening and
  // closing tags that have a bare name, and would leave one with attributes.
  const plainTitle = title.replaceAll(/<\/?\w+>/g, '');
  return actions.map(({ id, onPress }) => {
    // The ids are part of the translation key, so a new action needs a text under its id.
    const text = t(`rewardsHub.referrals.buttons.${id}`);
    return { id, onPress, text, accessibilityLabel: `${text}: ${plainTitle}` };
  });
}

interface MediumFrame extends Frame {
  titleTone: TextProps['tone'];
  bodyTone: TextProps['tone'];
  illustration: ComponentProps<typeof RewardsHubCardMedium>['illustration'];
  children?: ReactNode;
}

export function ReferralCardMedium({
  titleTone,
  bodyTone,
  illustration,
  children,
  ...frame
}: MediumFrame) {
  const { title, body } = frame;
  // An empty body is passed on as it is, without a `Text` around it. `useButtons` is a hook, so
  // its call has to stay outside any condition, though it stands among the props.
  return (
    <RewardsHubCardMedium
      body={
        body && (
          <Text tone="neutral" type="body2">
            {drawSpans(body, markWith('body2', bodyTone))}
          </Text>
        )
      }
      buttons={useButtons(frame).map(({ id, ...button }, place) => (
        <Button {...button} emphasis={place === 0 ? 'high' : 'low'} key={id} size="xs" />
      ))}
      heading={
        <Text accessibilityRole="header" type={TITLE_TYPE}>
          {drawSpans(title, markWith(TITLE_TYPE, titleTone))}
        </Text>
      }
      illustration={illustration}
    >
      {children}
    </RewardsHubCardMedium>
  );
}

const MAIN = { tone: 'neutral' } as const;
/**
 * The further buttons keep their dark look whatever the theme of the app.
 */
const FURTHER = { emphasis: 'low', enforceTheme: 'dark' } as const;

interface BigFrame extends Frame {
  background: ReactNode;
  pill?: ReactNode;
}

export function ReferralCardBig({ background, pill, ...frame }: BigFrame) {
  const { bigCardReferralsIllustration } = useRewardsHubContext();
  // The `id` is taken out so that it doesn't reach the button as a prop. Here the title and body
  // stay raw text with their marks, and the card gets the styles for them beside it.
  return (
    <RewardsHubCardBig.RewardsHubCardBigComponent
      background={background}
      body={frame.body}
      bodyComponents={markWith('label2')}
      buttonsProps={useButtons(frame).map(({ id: _id, ...button }, place) => ({
        ...button,
        ...(place === 0 ? MAIN : FURTHER),
        size: 'lg',
      }))}
      height={HERO_HEIGHT}
      illustration={bigCardReferralsIllustration}
      pill={pill}
      title={frame.title}
      titleComponents={markWith('heading3', 'positive')}
    />
  );
}
