import { useAppDimensions } from '@frontend/design-system-core';
import type { IllustrationSource } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  Illustration,
  InfoContent,
  Layout,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAndroidBackButton } from '@frontend/hooks';
import type { ReactNode } from 'react';

interface MessageScreenProps {
  illustration: IllustrationSource;
  title: string;
  text: string;
  navigationTitle?: string;
  /** In place of the navigation bar. */
  header?: ReactNode;
  maxIllustrationSize?: number;
  /** Also answers the system's back button. */
  onClose: () => void;
  /** Draws that way out as an arrow, for a screen in the middle of a road. */
  leadsBack?: boolean;
  actions: ReactNode;
  /** Below the text. */
  children?: ReactNode;
  testID: string;
}

const MAX_ILLUSTRATION_SIZE = 192;

/** Where a road ends or waits: a picture, what has happened, and what to do next. */
export function MessageScreen({
  illustration,
  title,
  text,
  navigationTitle,
  header,
  maxIllustrationSize = MAX_ILLUSTRATION_SIZE,
  onClose,
  leadsBack,
  actions,
  children,
  testID,
}: MessageScreenProps) {
  const size = Math.min(maxIllustrationSize, useAppDimensions().width / 2);
  useAndroidBackButton(() => {
    onClose();
    return true;
  });
  return (
    <Screen
      footer={<Actions>{actions}</Actions>}
      header={
        header ?? (
          <Screen.NavBar
            {...(leadsBack ? { onBack: onClose } : { onClose })}
            title={navigationTitle}
          />
        )
      }
      scrollable
      spacingHorizontal={5}
      testID={testID}
    >
      <Screen.ScrollView>
        <InfoContent
          align="center"
          body={text}
          decoration={<Illustration height={size} source={illustration} width={size} />}
          spacingTop={9}
          title={
            <Text accessibilityRole="header" spacingTop={7} textAlign="center" type="editorial4">
              {title}
            </Text>
          }
        />
        {children && <Layout spacingTop={7}>{children}</Layout>}
      </Screen.ScrollView>
    </Screen>
  );
}
