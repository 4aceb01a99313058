/*
 * Lays out the banner of a first-use step: a title, a subtitle, an optional caption, a picture and
 * up to two buttons. The step itself determines only the picture and the test id; the caller
 * supplies the texts and actions.
 */
import {
  FundAccount,
  Identity,
  type IllustrationSource,
  Pending,
  Shield,
} from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Container,
  Illustration,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { HomeFtueState } from './homeFtueState';

/**
 * A step without an entry gets no picture, and the text then has the full width.
 */
const PICTURES: Partial<Record<HomeFtueState, IllustrationSource>> = {
  verify: Identity,
  pending: Pending,
  fund: FundAccount,
  'first-deposit-in-progress': Pending,
  'loss-protection': Shield,
};

/** A button shows only with both its text and its action. */
interface HomeBannerBaseProps {
  ftueState: HomeFtueState;
  title: string;
  subtitle: string;
  caption?: string;
  buttonText?: string;
  onPress?: () => void;
  secondaryButtonText?: string;
  secondaryButtonOnPress?: () => void;
  /**
   * Turns the title and subtitle into skeletons and sets the buttons to loading; a caption stays
   * as it is.
   */
  isLoading?: boolean;
}

export function HomeBannerBase({
  ftueState,
  title,
  subtitle,
  caption,
  ...props
}: HomeBannerBaseProps) {
  const { isLoading = false } = props;
  const picture = PICTURES[ftueState];
  // An incomplete pair is dropped before places are given out, so a secondary button left alone
  // moves to place 0 and is drawn with high emphasis. An empty text counts as missing. The text is
  // also the React key, so two buttons need different texts.
  const buttons = [
    { text: props.buttonText, onPress: props.onPress },
    { text: props.secondaryButtonText, onPress: props.secondaryButtonOnPress },
  ].flatMap(({ text, onPress }) => (text && onPress ? { text, onPress } : []));
  return (
    <Container testID={`HomeBanner-${ftueState}`}>
      <Layout gap={3} spacing={2}>
        <Layout align="center" gap={4} horizontal spacingBottom={buttons.length > 0 ? 3 : 0}>
          <Layout flex gap={2}>
            <Text accessibilityRole="header" skeleton={isLoading} type="heading5">
              {title}
            </Text>
            <Text skeleton={isLoading} tone="neutral" type="body2">
              {subtitle}
            </Text>
            {caption ? <Text type="label3">{caption}</Text> : null}
          </Layout>
          {picture && <Illustration source={picture} width={80} />}
        </Layout>
        {buttons.map((button, place) => (
          <Button
            key={button.text}
            {...button}
            emphasis={place === 0 ? 'high' : 'medium'}
            loading={isLoading}
            size="xl"
          />
        ))}
      </Layout>
    </Container>
  );
}
