import {
  Actions,
  Avatar,
  Card,
  InfoContent,
  Layout,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useOAuthConnectContext } from './OAuthConnectContext';

interface ConsentScreenProps {
  header: ReactNode;
  title: string;
  text: string;
  link?: { text: string; onPress: () => void };
  actions: ReactNode;
  /** What the app asks for. */
  children: ReactNode;
  testID: string;
}

export function ConsentScreen({
  title,
  text,
  link,
  actions,
  children,
  ...screen
}: ConsentScreenProps) {
  const { client } = useOAuthConnectContext().data;
  return (
    <Screen {...screen} footer={<Actions>{actions}</Actions>} scrollable spacingHorizontal={5}>
      <Screen.ScrollView>
        <InfoContent
          align="center"
          body={text}
          decoration={<Avatar sizeOverride={64} text={client?.name} />}
          spacingTop={4}
          title={
            <Text accessibilityRole="header" spacingTop={4} textAlign="center" type="editorial4">
              {title}
            </Text>
          }
        />
        <Card spacingTop={7}>{children}</Card>
        {link && (
          <Layout align="center" spacingVertical={4}>
            <TextLink {...link} />
          </Layout>
        )}
      </Screen.ScrollView>
    </Screen>
  );
}
