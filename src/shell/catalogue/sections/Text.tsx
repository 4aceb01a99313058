/*
 * Shows text in its types and tones, then nested runs, cutting, addresses, skeletons and
 * animation. The first two examples are generated from the lists below, so a new entry there
 * appears without further changes. Animated text is fed by a shared value instead of React state.
 */
import type { TextType, Tone } from '@frontend/design-system-core';
import { AnimatedText, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { Example } from '../Example';

/**
 * The annotation makes the compiler reject a name that isn't a text type, but it doesn't report
 * one left out. The names are also the React keys, so each may appear once.
 */
const types: TextType[] = [
  'heroNumber',
  'heading1',
  'heading2',
  'heading3',
  'heading4',
  'heading5',
  'heading6',
  'editorial1',
  'editorial2',
  'editorial3',
  'editorial4',
  'editorial5',
  'label1',
  'label2',
  'label3',
  'body1',
  'body2',
  'body3',
  'body4',
  'value1',
  'value2',
  'value3',
  'caption1',
  'caption2',
  'labelMono2',
  'bodyMono2',
];

const tones: Tone[] = [
  'primary',
  'neutral',
  'dimmed',
  'brand',
  'positive',
  'negative',
  'warning',
  'info',
];

/**
 * The effect replaces the first text after mounting. Setting a shared value doesn't render the
 * component, so AnimatedText has to pick up the change itself.
 */
function Animated() {
  const text = useSharedValue('Not moved yet');
  useEffect(() => text.set('Written without a render'), [text]);
  return <AnimatedText text={text} type="label2" tone="positive" />;
}

/**
 * The hero type shows an amount, every other its own name with digits, such as "body1 128". The
 * explicit spaces around the link are needed because JSX drops whitespace next to a line break.
 */
export default function TextSection() {
  return (
    <>
      <Example title="Types">
        {types.map((type) => (
          <Text key={type} type={type} numberOfLines={1}>
            {type === 'heroNumber' ? '$48,210.37' : `${type} 128`}
          </Text>
        ))}
      </Example>
      <Example title="Tones" horizontal wrap>
        {tones.map((tone) => (
          <Text key={tone} type="label1" tone={tone}>
            {tone}
          </Text>
        ))}
      </Example>
      <Example title="Runs and links">
        <Text type="body2" tone="neutral">
          By continuing you accept the{' '}
          <Text tone="brand" textDecorationLine="underline" onPress={() => undefined}>
            terms of service
          </Text>{' '}
          and the <Text type="label2">fees</Text>.
        </Text>
      </Example>
      <Example title="Cut after one line">
        <Text numberOfLines={1}>A long sentence that does not fit into the width of a phone</Text>
      </Example>
      <Example title="Every character of an address or a key stays itself">
        <Text>0x52908400098527886E0F7030</Text>
        <Text type="bodyMono1">0x5f3a c2VjcmV0IQ==</Text>
      </Example>
      <Example title="Loading">
        <Text type="heading3" skeleton skeletonWidth={180} />
        <Text type="body2" skeleton />
      </Example>
      <Example title="Animated">
        <Layout>
          <Animated />
        </Layout>
      </Example>
    </>
  );
}
