/*
 * Shows a blocking screen that replaces a main screen inside a small phone frame, switched by a
 * button below it. The frame keeps both screens within the example, and the button stays outside
 * so that it can be reached while the app is blocked.
 */
import { Support } from '@frontend/design-system-mobile-illustrations';
import {
  AppBlockingScreenWithTransition,
  Button,
  Illustration,
  Layout,
  Text,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';
import { PhoneFrame } from '../PhoneFrame';

/**
 * Both screens are passed as components, not elements. Defined at module level they keep their
 * identity between renders; defined inside the section they would be mounted anew each time.
 */
const Portfolio = () => (
  <Layout align="center" flex justify="center">
    <Text tone="neutral" type="body2">
      Total value
    </Text>
    <Text type="heading2">$48,210.37</Text>
  </Layout>
);

function Maintenance() {
  const backgroundColor = useScreenBackgroundColor({ tone: 'primary' });
  return (
    <Layout align="center" backgroundColor={backgroundColor} flex gap={5} justify="center">
      <Illustration source={Support} width={96} />
      <Text type="heading5">We’ll be right back</Text>
    </Layout>
  );
}

export default function AppBlockingScreenSection() {
  // Null as the blocking screen stands for an app that isn't blocked.
  const [isBlocked, setIsBlocked] = useState(false);
  return (
    <Example title="Fades in over the app">
      <PhoneFrame height={280}>
        <AppBlockingScreenWithTransition
          BlockingScreen={isBlocked ? Maintenance : null}
          MainScreen={Portfolio}
        />
      </PhoneFrame>
      <Button
        emphasis="medium"
        onPress={() => setIsBlocked(!isBlocked)}
        text={isBlocked ? 'Unblock' : 'Block'}
      />
    </Example>
  );
}
