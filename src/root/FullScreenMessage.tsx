/*
 * Lays out a message that fills the screen: illustration, title and body in the centre, with up to
 * two buttons in the footer. Callers choose only the text, loading state and handler of a button,
 * while its size, width and emphasis are fixed here.
 */
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  type ButtonProps,
  Illustration,
  InfoContent,
  Layout,
  PlainScreen,
} from '@frontend/design-system-ui-kit-mobile';

const ILLUSTRATION_WIDTH = 180;

type MessageAction = Pick<ButtonProps, 'text' | 'loading' | 'onPress'>;

interface FullScreenMessageProps {
  illustration: IllustrationSource;
  title: string;
  body: string;
  action?: MessageAction;
  /**
   * Shown only below action: without that one the whole footer is left out, and this button with
   * it.
   */
  secondAction?: MessageAction;
  testID: string;
}

/** Stands in the place of all screens, and says why. */
export const FullScreenMessage = ({
  illustration,
  title,
  body,
  action,
  secondAction,
  testID,
}: FullScreenMessageProps) => (
  <PlainScreen
    footer={
      action && (
        <Layout gap={3} spacing={5}>
          <Button {...action} fullWidth size="xxl" />
          {secondAction && <Button {...secondAction} emphasis="medium" fullWidth size="xxl" />}
        </Layout>
      )
    }
    hasSafeArea
    scrollable
    spacingHorizontal={7}
    testID={testID}
  >
    <PlainScreen.CentredBody>
      <InfoContent
        accessibilityRole="alert"
        align="center"
        body={body}
        decoration={<Illustration source={illustration} width={ILLUSTRATION_WIDTH} />}
        title={title}
      />
    </PlainScreen.CentredBody>
  </PlainScreen>
);
