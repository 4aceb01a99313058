import { Button, Container, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type CommunicationPreferencesResult,
  type PreferenceBundleId,
  useApplyBundle,
  useBundlesToRender,
  useOptimisticBundleUpdate,
} from '@frontend/preference-center-core';
import { useNavigation } from '@react-navigation/native';
import { mobilePreferenceCache } from '../data/preferenceCache';
import { showUpdateFailure } from '../data/useUpdatePreferences';
import { preferenceCenterModuleConfig } from '../preferenceCenterModule';
import { useTranslation } from '../texts';
import { PreferencesPage } from './PreferencesPage';
import { PreferenceCenterRoutes } from './routes';
import { getBundleItemTranslations } from './translations';

const BUNDLE_PLACEHOLDERS: readonly PreferenceBundleId[] = [
  'everything',
  'important_only',
  'minimum',
];

interface BundleItemProps {
  bundleId: PreferenceBundleId;
  isLoading?: boolean;
  selected?: boolean;
  onPress?: () => void;
}

function BundleItem({ bundleId, isLoading = false, ...row }: BundleItemProps) {
  const texts = getBundleItemTranslations(useTranslation().t, { bundleId });
  return (
    <ListItem spacingHorizontal={5} verticalPaddingSize="xl" {...row}>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton={isLoading} wrap>
          {texts?.title}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel skeleton={isLoading} skeletonWidth={200} wrap>
          {texts?.description}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}

function Bundles({
  result: { active_bundle_id: activeBundleId },
}: {
  result: CommunicationPreferencesResult;
}) {
  const { t } = useTranslation();
  const bundles = useBundlesToRender({ activeBundleId });
  const showAsActive = useOptimisticBundleUpdate(mobilePreferenceCache);
  const { applyBundle } = useApplyBundle({
    preferenceCenter: preferenceCenterModuleConfig('product'),
    platform: 'mobile',
    cache: mobilePreferenceCache,
  });

  async function choose(bundleId: PreferenceBundleId) {
    if (bundleId === activeBundleId) return;
    await showAsActive(bundleId);
    await applyBundle({ preference_bundle_id: bundleId }).catch(showUpdateFailure);
  }

  if (bundles.length === 0) return null;
  return (
    <Container accessibilityLabel={t('bundles.title')} paddingSize="none" role="radiogroup">
      {bundles.map((bundleId) => (
        <BundleItem
          key={bundleId}
          bundleId={bundleId}
          selected={bundleId === activeBundleId}
          onPress={() => void choose(bundleId)}
        />
      ))}
    </Container>
  );
}

const skeleton = (
  <Container paddingSize="none">
    {BUNDLE_PLACEHOLDERS.map((bundleId) => (
      <BundleItem key={bundleId} bundleId={bundleId} isLoading />
    ))}
  </Container>
);

export function BundleSelectScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <PreferencesPage
      footer={
        <Button
          emphasis="medium"
          size="xxl"
          spacing={5}
          text={t('advancedSettings.title')}
          onPress={() => navigation.navigate(PreferenceCenterRoutes.PreferencesScreen)}
        />
      }
      skeleton={skeleton}
      testID="BundleSelectScreen"
      title={t('bundles.title')}
    >
      {(result) => (
        <>
          <Text spacingBottom={5} spacingTop={3} tone="neutral">
            {t('bundles.subtitle')}
          </Text>
          <Bundles result={result} />
        </>
      )}
    </PreferencesPage>
  );
}
