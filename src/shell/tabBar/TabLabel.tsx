import { Foundation } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { StyleSheet, View } from 'react-native';
import { type componentTexts, useTranslation } from '../../components/texts';

/** By the name of the tab, in lower case. */
const LABELS: Readonly<Record<string, TextKey<typeof componentTexts>>> = {
  account: 'BOTTOM_NAVIGATION.ACCOUNT',
  balances: 'BOTTOM_NAVIGATION.BALANCES',
  bixo: 'BOTTOM_NAVIGATION.BIXO',
  earn: 'BOTTOM_NAVIGATION.EARN',
  explore: 'BOTTOM_NAVIGATION.EXPLORE',
  home: 'BOTTOM_NAVIGATION.HOME',
  more: 'BOTTOM_NAVIGATION.MORE',
  pay: 'BOTTOM_NAVIGATION.PAY',
};

/** Gives the function from a tab's name to its label, which is empty for a name that has none. */
export function useTabLabels() {
  const { t } = useTranslation();
  return (name: string): string => {
    const key = LABELS[name.toLowerCase()];
    return key ? t(key) : '';
  };
}

export const TabLabel = ({ name, focused }: { name: string; focused: boolean }) => (
  <View style={styles.label}>
    {/* Larger ones would run into each other. */}
    <Text
      maxFontSizeMultiplier={1.2}
      numberOfLines={1}
      tone={focused ? 'primary' : 'neutral'}
      type="caption2"
    >
      {useTabLabels()(name)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // A long word may reach into the space around its neighbours, which six tabs leave no other.
  label: { marginHorizontal: -Foundation.spacing[1] },
});
