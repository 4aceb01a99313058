import {
  Button,
  Layout,
  PullToRefresh,
  Screen,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import type { CommunicationPreferencesResult } from '@frontend/preference-center-core';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { getPreferencesParams } from '../data/preferenceCache';
import { useRefreshControl } from '../data/useRefreshControl';
import { useGetUserCommunicationPreferences } from '../operations';
import { useTranslation } from '../texts';
import { ErrorState } from './ErrorState';

interface PreferencesPageProps {
  title: string;
  skeleton: ReactNode;
  testID: string;
  footer?: ReactNode;
  children: (result: CommunicationPreferencesResult) => ReactNode;
}

/** Both screens show the same answer, which may be pulled anew. */
export function PreferencesPage({
  title,
  skeleton,
  testID,
  footer,
  children,
}: PreferencesPageProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { data, isError, isPaused, refetch } = useGetUserCommunicationPreferences({
    params: getPreferencesParams(),
  });
  const { isRefreshing, onRefresh } = useRefreshControl();
  const hasPreferences = data !== undefined && data.preferences.length > 0;

  function renderContent() {
    if (hasPreferences) return children(data);
    if (data) return <StateMessage size="screen" title={t('bundles.empty')} />;
    if (!isError && !isPaused) return skeleton;
    return (
      <Layout gap={6}>
        <ErrorState />
        <Button
          alignSelf="center"
          emphasis="medium"
          text={t('COMMON.RETRY')}
          tone="neutral"
          onPress={() => void refetch()}
        />
      </Layout>
    );
  }

  return (
    <Screen
      footer={hasPreferences && footer}
      header={<Screen.NavBar title={title} onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID={testID}
    >
      <Screen.ScrollView
        refreshControl={
          <PullToRefresh refreshing={isRefreshing} onRefresh={() => void onRefresh(refetch)} />
        }
      >
        {renderContent()}
      </Screen.ScrollView>
    </Screen>
  );
}
