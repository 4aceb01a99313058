/*
 * Frames a screen of the game: the sky at the back, then an optional bar, the content and an
 * optional footer. It always uses the dark theme, and the props it doesn't know go on to the sky.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EnforceTheme, RewardsScreen } from '../components';
import { SpinGameSky, type SpinGameSkyProps } from './SpinGameSky';
import { useTranslation } from './texts';

interface SkyScreenProps extends SpinGameSkyProps {
  /** Without it there is no bar. */
  onClose?: () => void;
  footer?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** The frame of the game’s own screens: the sky reaches behind the bar and to every edge. */
export function SkyScreen({ onClose, footer, testID, children, ...sky }: SkyScreenProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // The screen's own safe area is turned off so that the sky can fill it, and the insets are added
  // to the content by hand. The top one is left out when the bar stands above the content.
  return (
    <EnforceTheme dark>
      <RewardsScreen bottomPadding={false} hasSafeArea={false} testID={testID}>
        <SpinGameSky {...sky} />
        {onClose && <RewardsScreen.NavBar onClose={onClose} title={t('spinGame.navbar.title')} />}
        <Layout flex style={{ paddingTop: onClose ? 0 : top, paddingBottom: bottom }}>
          <Layout flex>{children}</Layout>
          {footer && (
            <Layout gap={3} spacingHorizontal={5} spacingVertical={5}>
              {footer}
            </Layout>
          )}
        </Layout>
      </RewardsScreen>
    </EnforceTheme>
  );
}
