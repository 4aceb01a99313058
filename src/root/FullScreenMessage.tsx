import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  type ButtonProps,
  Illustration,
  InfoContent,
  PlainScreen,
} from '@frontend/design-system-ui-kit-mobile';

const ILLUSTRATION_WIDTH = 180;

interface FullScreenMessageProps {
  illustration: IllustrationSource;
  title: string;
  body: string;
  action?: Pick<ButtonProps, 'text' | 'loading' | 'onPress'>;
  testID: string;
}

/** Stands in the place of all screens, and says why. */
export const FullScreenMessage = ({
  illustration,
  title,
  body,
  action,
  testID,
}: FullScreenMessageProps) => (
  <PlainScreen
    footer={action && <Button {...action} size="xxl" spacing={5} />}
    hasSafeArea
    spacingHorizontal={7}
    testID={testID}
  >
    <InfoContent
      accessibilityRole="alert"
      align="center"
      body={body}
      decoration={<Illustration source={illustration} width={ILLUSTRATION_WIDTH} />}
      flex
      justify="center"
      title={title}
    />
  </PlainScreen>
);
