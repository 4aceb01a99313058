import { Card } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';

/** Half of its row, and all of it when it stands alone. */
export const boostCell = StyleSheet.create({ cell: { width: '45%', flexGrow: 1 } }).cell;

export const LoyaltyBoostCardLoading = () => (
  <View style={boostCell}>
    <Card fullWidth skeleton>
      <View style={{ height: 56, alignSelf: 'stretch' }} />
    </Card>
  </View>
);
