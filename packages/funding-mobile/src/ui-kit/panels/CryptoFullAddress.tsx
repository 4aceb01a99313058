import { useTypeStyle } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { CryptoFullAddressProps } from '@frontend/funding-sdk';
import { useWindowDimensions } from 'react-native';

/** People compare an address by its two ends, so those stand out. */
const END_LENGTH = 6;

const LONGEST_LINE = 26;
/** Of a mono type, to its size; a little more, so that rounding breaks no line early. */
const CHARACTER_WIDTH = 0.64;

/** Lines of one length are easier to compare than a full one with a few letters below it. */
function useEvenLines({ length }: string): number {
  const { fontScale } = useWindowDimensions();
  const { fontSize } = useTypeStyle('bodyMono1');
  const lines = Math.ceil(length / LONGEST_LINE);
  return Math.ceil(length / lines) * fontSize * CHARACTER_WIDTH * fontScale;
}

/** One unbroken text, so that whoever selects it gets the address and nothing else. */
export function CryptoFullAddress({
  address,
  justify = 'center',
  tone = 'neutral',
  type = 'mono',
  testID = 'CryptoFullAddress',
}: CryptoFullAddressProps) {
  const end = Math.max(END_LENGTH, address.length - END_LENGTH);
  const lineWidth = useEvenLines(address);
  const strong = type === 'mono' ? 'labelMono1' : type;
  return (
    <Text
      alignSelf={justify === 'center' ? 'center' : undefined}
      maxWidth={type === 'mono' && justify === 'center' ? lineWidth : '100%'}
      selectable
      testID={testID}
      textAlign={justify === 'center' ? 'center' : 'left'}
      tone={tone}
      type={type === 'mono' ? 'bodyMono1' : type}
    >
      <Text tone="primary" type={strong}>
        {address.slice(0, END_LENGTH)}
      </Text>
      {address.slice(END_LENGTH, end)}
      <Text tone="primary" type={strong}>
        {address.slice(end)}
      </Text>
    </Text>
  );
}
