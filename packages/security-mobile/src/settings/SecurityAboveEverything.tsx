/*
 * Shows a fixed list of security resources, each with an icon, a text and a button that opens a
 * support article or a page in the in-app browser. The rows come from `ITEMS`, whose names also
 * pick each row's texts out of `translations`.
 */
import { isPay } from '@frontend/design-system-core';
import { Bolt, Book, Play, ShieldTick } from '@frontend/design-system-icons';
import {
  Button,
  CircleIcon,
  type CircleIconProps,
  Layout,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { openSecurityArticle } from './articles';

interface ItemTranslations {
  title: string;
  text: string;
  buttonText: string;
}

interface ItemProps {
  onPressButton: () => void;
  icon: CircleIconProps['icon'];
  translations: ItemTranslations;
}

/**
 * Only the control differs by app: a text link where `isPay` holds, a small button otherwise. Both
 * call the same handler.
 */
export const SecurityAboveEverythingItem = ({
  onPressButton,
  icon,
  translations: { title, text, buttonText },
}: ItemProps) => (
  <Layout align="start" gap={5} horizontal>
    <CircleIcon emphasis="low" icon={icon} tone="brand" />
    <Layout align="start" flex gap={2}>
      <Text type="label1">{title}</Text>
      <Text tone="neutral">{text}</Text>
      {isPay ? (
        <TextLink onPress={onPressButton} text={buttonText} />
      ) : (
        <Button
          emphasis="medium"
          onPress={onPressButton}
          size="xs"
          spacingTop={2}
          text={buttonText}
        />
      )}
    </Layout>
  </Layout>
);

/**
 * Each entry is a name, an icon and an opener, in the order shown. `as const` keeps the names as
 * literal types, from which the `translations` prop is built, so a new entry won't compile until
 * callers supply its texts.
 */
const ITEMS = [
  ['supportArticles', Book, () => openSecurityArticle('securingAccount')],
  ['videoGuides', Play, () => openInAppBrowser('securityVideos')],
  ['securityAtVorlan', ShieldTick, () => openInAppBrowser('security')],
  ['vorlanSecurityLabs', Bolt, () => openInAppBrowser('securityLabs')],
] as const;

interface SecurityAboveEverythingProps {
  onBack?: () => void;
  onClose?: () => void;
  translations: { title: string } & Record<(typeof ITEMS)[number][0], ItemTranslations>;
}

/**
 * `bar` holds just `onBack` and `onClose`, which go to the navigation bar as given. A row's `open`
 * is called with its result discarded, so the screen doesn't wait for the page or article to open.
 */
export const SecurityAboveEverything = ({ translations, ...bar }: SecurityAboveEverythingProps) => (
  <Screen
    header={<Screen.NavBar {...bar} title={translations.title} />}
    scrollable
    spacingHorizontal={5}
    testID="security-above-everything"
  >
    <Screen.ScrollView>
      <Layout gap={8} spacingVertical={5}>
        {ITEMS.map(([name, icon, open]) => (
          <SecurityAboveEverythingItem
            key={name}
            icon={icon}
            onPressButton={() => void open()}
            translations={translations[name]}
          />
        ))}
      </Layout>
    </Screen.ScrollView>
  </Screen>
);
