/*
 * Lays out an intro as an illustration, a centred heading, rows of bullets and one main button in
 * the footer. The heading and the bullet row are exported on their own as well, so that a carousel
 * can show the same pieces without the page around them. The page holds no state: the caller
 * passes translated texts and the button's handler, and only closing is dealt with here, by going
 * back.
 */
import { Bundles } from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  CircleIcon,
  type CircleIconProps,
  Illustration,
  Layout,
  MainAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useRootNavigation } from '../../navigation';

const PICTURE_WIDTH = 160;

/**
 * Holds finished texts, not translation keys. The title also serves as the React key where bullets
 * are listed, so two bullets of one list must not share a title.
 */
export interface Bullet {
  icon: CircleIconProps['icon'];
  title: string;
  text: string;
}

export const BulletRow = ({ icon, title, text }: Bullet) => (
  <Layout align="center" gap={4} horizontal>
    <CircleIcon emphasis="low" icon={icon} />
    <Layout flex>
      <Text type="label1">{title}</Text>
      <Text tone="neutral" type="body2">
        {text}
      </Text>
    </Layout>
  </Layout>
);

/**
 * Returns a fragment, so picture and texts become separate children of the caller's `Layout` and
 * take their spacing from its `gap`.
 */
export const IntroHeading = ({ title, text }: { title: string; text: ReactNode }) => (
  <>
    <Layout align="center">
      <Illustration source={Bundles} width={PICTURE_WIDTH} />
    </Layout>
    <Layout gap={2}>
      <Text accessibilityRole="header" textAlign="center" type="heading3">
        {title}
      </Text>
      <Text textAlign="center" tone="neutral" type="body1">
        {text}
      </Text>
    </Layout>
  </>
);

interface IntroPageProps {
  title: string;
  text: string;
  bullets?: readonly Bullet[];
  /**
   * Spread onto `MainAction` as it is, so its field names must stay those of the button's props.
   */
  action: { text: string; onPress: () => void };
  testID: string;
  children?: ReactNode;
}

/** What has to be known before a buy, on one page. */
export function IntroPage({ title, text, bullets = [], action, testID, children }: IntroPageProps) {
  const navigation = useRootNavigation();
  return (
    <Screen
      footer={
        <Actions>
          <MainAction {...action} />
        </Actions>
      }
      header={<Screen.NavBar onClose={navigation.goBack} />}
      scrollable
      testID={testID}
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingHorizontal={5}>
          <IntroHeading text={text} title={title} />
          {bullets.map((bullet) => (
            <BulletRow key={bullet.title} {...bullet} />
          ))}
          {children}
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
