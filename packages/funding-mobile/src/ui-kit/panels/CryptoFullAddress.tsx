import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { CryptoFullAddressProps } from '@frontend/funding-sdk';

/** People compare an address by its two ends, so those stand out. */
const END_LENGTH = 6;

/** One unbroken text, so that whoever selects it gets the address and nothing else. */
export function CryptoFullAddress({
  address,
  justify = 'center',
  tone = 'neutral',
  type = 'mono',
  testID = 'CryptoFullAddress',
}: CryptoFullAddressProps) {
  const end = Math.max(END_LENGTH, address.length - END_LENGTH);
  const strong = type === 'mono' ? 'labelMono1' : type;
  return (
    <Text
      maxWidth="100%"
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
