import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

const LINE_HEIGHT = 3;
/** Stands out on light and on dark ground. */
const GREY = '#83889A';

export function DashedText({ dashColor = GREY, ...text }: TextProps & { dashColor?: string }) {
  return (
    <View style={styles.block}>
      <Text {...text} />
      <Svg height={LINE_HEIGHT} style={styles.line} width="100%">
        <Line
          stroke={dashColor}
          strokeDasharray="3 2"
          strokeLinejoin="round"
          strokeWidth={LINE_HEIGHT}
          x2="100%"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { maxWidth: '100%' },
  // Out of the flow, so that the text alone decides the width.
  line: { position: 'absolute', bottom: -LINE_HEIGHT },
});
