/*
 * Draws a round mark for a broker. AcatsTransferIcon looks the logo up by the broker's name, and
 * BrokerageIcon draws it or falls back to a letter.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { Image } from 'react-native';
import { useAcatsBrokerList } from './useAcatsBrokerList';

const SIZE = 28;
const GREY_500 = '#666B7D';
const GREY_700 = '#3F4351';

interface BrokerageIconProps {
  name?: string;
  logoUrl?: string;
  size?: number;
}

/** A broker's logo, or its first letter in a circle. */
export function BrokerageIcon({ name = 'A', logoUrl, size = SIZE }: BrokerageIconProps) {
  const isLight = !useIsDarkTheme();
  // A radius of half the side makes a circle: 14 for the default 28.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (logoUrl) return <Image aria-hidden source={{ uri: logoUrl }} style={circle} />;
  return (
    <Layout
      align="center"
      aria-hidden
      backgroundColor={isLight ? GREY_500 : GREY_700}
      justify="center"
      style={circle}
    >
      <Text tone={isLight ? 'inverted' : 'primary'} type="label1">
        {name.charAt(0).toUpperCase()}
      </Text>
    </Layout>
  );
}

/** The other broker of a stock transfer. */
export function AcatsTransferIcon({ brokerName, size }: { brokerName?: string; size?: number }) {
  // The name must match exactly. While the list is not there yet, or has no such broker, the logo
  // is undefined and the letter shows; without a name that letter is 'A'.
  const broker = useAcatsBrokerList().data?.find(({ name }) => name.value === brokerName);
  return <BrokerageIcon logoUrl={broker?.logo?.value?.url} name={brokerName} size={size} />;
}
