/*
 * Lays out the navigation bar of the second-factor screens: a title, and below it an icon with the
 * name of the method, each text held to one line.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { Layout, Screen, Text } from '@frontend/design-system-ui-kit-mobile';

interface TfaHeaderProps {
  /**
   * Both subtitles are required; `isMasterKey` picks which one shows.
   */
  translations: { title: string; subtitle: string; masterKeySubtitle: string };
  onPressBack?: () => void;
  onPressClose?: () => void;
  /**
   * Shown as given, so for the master key the caller has to pass the matching icon.
   */
  SubtitleIcon: IconComponent;
  isMasterKey?: boolean;
  isSafeArea?: boolean;
}

export const TfaHeader = ({
  translations: { title, subtitle, masterKeySubtitle },
  onPressBack,
  onPressClose,
  SubtitleIcon,
  isMasterKey = false,
  isSafeArea,
}: TfaHeaderProps) => (
  <Screen.NavBar
    hasSafeArea={isSafeArea}
    headerCenter={
      <Layout align="center">
        <Text numberOfLines={1} type="label2">
          {title}
        </Text>
        <Layout align="center" gap={1} horizontal>
          <SubtitleIcon size="xs" tone="neutral" />
          <Text numberOfLines={1} tone="neutral" type="body3">
            {isMasterKey ? masterKeySubtitle : subtitle}
          </Text>
        </Layout>
      </Layout>
    }
    onBack={onPressBack}
    onClose={onPressClose}
  />
);
