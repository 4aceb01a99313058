import { Foundation } from '@frontend/design-system-core';
import { SIDE_MARGIN } from '@frontend/funding-mobile/ui-kit';
import type { CardIssuerPageProps } from '@frontend/funding-sdk';
import { StyleSheet, View } from 'react-native';
import { CallbackWebView } from '../../../trading/trade';

/** From edge to edge: the bank's page has margins of its own. */
export const CardIssuerPage = (props: CardIssuerPageProps) => (
  <View style={styles.page}>
    <CallbackWebView {...props} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, marginHorizontal: -Foundation.spacing[SIDE_MARGIN] },
});
