import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { useSupportNavigation } from '../navigation';
import { InAppSupportCenterRouteName } from '../routes';
import { useTranslation } from '../texts';
import { SearchBar } from './SearchBar';

/** Looks like a search bar, and opens the screen where the typing happens. */
export function SupportSearchSection() {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  return (
    <Layout gap={4}>
      <Text accessibilityRole="header" type="label2">
        {t('INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.AI_SEARCH_HEADING')}
      </Text>
      <View>
        <View aria-hidden pointerEvents="none">
          <SearchBar isStandAlone />
        </View>
        {/* Over the bar and not around it: a control must hold no other. */}
        <Touchable
          accessibilityLabel={t('INAPP_SUPPORT_CENTER.SEARCH.PLACEHOLDER')}
          accessibilityRole="button"
          onPress={() =>
            navigation.navigate(InAppSupportCenterRouteName.SUPPORT_SEARCH_SCREEN, {
              searchTerm: '',
            })
          }
          style={StyleSheet.absoluteFill}
          testID="support-search-section-trigger"
        />
      </View>
    </Layout>
  );
}
