/*
 * Lays out an informational screen from translation keys: picture, title, subtitle, optional note
 * and one button in the footer. One `context` object fills the placeholders of all these texts,
 * and `leftAligned` switches both the text alignment and the layout's. The component keeps no
 * state; what happens next is up to the callbacks it is given.
 */
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  Illustration,
  Layout,
  MainAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { InterpolatedTrans } from '../schema-components/texts/interpolated';
import { SchemaText } from '../schema-components/texts/SchemaText';
import { translateText } from '../schema-components/texts/textKeys';

export interface OnboardingInfoProps {
  illustration?: IllustrationSource;
  /**
   * Used when `illustration` is undefined; if both are given, `illustration` wins.
   */
  image?: IllustrationSource;
  titlei18nKey: string;
  subtitlei18nKey: string;
  notei18nKey?: string;
  buttoni18nKey: string;
  context?: object;
  leftAligned?: boolean;
  /**
   * Called without the press event, so a function with optional parameters can be passed as it is.
   */
  onButtonPress: () => void;
  /** Without it, the screen has no close control. */
  onClosePress?: () => void;
  /** For the `<Link>` in the subtitle. */
  onLinkPress?: () => void;
}

/** A picture, a few words and one way on. */
export function OnboardingInfo(props: OnboardingInfoProps) {
  const { image, illustration = image, context, leftAligned, onLinkPress } = props;
  const textAlign = leftAligned ? 'left' : 'center';
  // It has no text of its own: the words between the `<Link>` tags of the translation become its
  // content. It is handed over just when there is an `onLinkPress`; otherwise `tags` is undefined.
  const link = <Text accessibilityRole="link" onPress={() => onLinkPress?.()} tone="brand" />;
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            onPress={() => props.onButtonPress()}
            text={translateText(props.buttoni18nKey, context)}
          />
        </Actions>
      }
      header={<Screen.NavBar onClose={props.onClosePress} />}
      scrollable
      spacingHorizontal={7}
      tone="neutral"
    >
      <Screen.ScrollView contentContainerStyle={styles.growing}>
        <Layout
          align={leftAligned ? 'start' : 'center'}
          gap={3}
          grow
          justify="center"
          spacingBottom={7}
        >
          {illustration && <Illustration source={illustration} width={160} />}
          <SchemaText
            context={context}
            i18nKey={props.titlei18nKey}
            spacingTop={4}
            textAlign={textAlign}
            type="editorial4"
          />
          <Text textAlign={textAlign} tone="neutral">
            <InterpolatedTrans
              context={context}
              i18nKey={props.subtitlei18nKey}
              tags={onLinkPress && { Link: link }}
              type="body1"
            />
          </Text>
          <SchemaText
            context={context}
            i18nKey={props.notei18nKey}
            textAlign={textAlign}
            tone="neutral"
            type="body3"
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

/**
 * Gives the inner layout the full height of the viewport, without which `justify="center"` would
 * have no spare room to centre short content in.
 */
const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
