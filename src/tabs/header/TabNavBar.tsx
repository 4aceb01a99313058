import { useIsNarrow } from '@frontend/design-system-core';
import {
  Layout,
  type NavBarProps,
  NavBarProvider,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { ConnectivityStatusIndicator } from '@frontend/messaging';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useAgenticUIRedesignEnabled } from '../../base/betaTesting';
import {
  GBRegulatoryBanner,
  isGBAccountOrDeviceSelector,
  NavBarBackground,
  OrvaxIconButton,
} from '../../components/NavBar';
import { NotificationsBell } from '../../customer/notifications';

import { RevampedNavBarCenter } from './HeaderBalancePill';
import { HeaderLeftUserAvatar } from './HeaderLeftUserAvatar';
import { RewardsHubNavBarItem } from './RewardsHubNavBarItem';

interface TabNavBarProps {
  /** Names the screen for the regulatory banner. */
  screen: string;
  /** The screen's own buttons, before those of the app. */
  actions?: ReactNode;
  children?: ReactNode;
}

function Frame({ screen, ...props }: NavBarProps & { screen: string }) {
  const isGB = useSelector(isGBAccountOrDeviceSelector);
  return (
    // Without the indicator that every other nav bar gets: here it stands below the banner.
    <NavBarProvider>
      <Screen.NavBar
        headerLeft={<HeaderLeftUserAvatar />}
        {...props}
        headerTop={
          <Layout gap={2}>
            {isGB && <GBRegulatoryBanner screen={screen} />}
            <ConnectivityStatusIndicator />
          </Layout>
        }
        isGBDisclaimerShown={isGB}
      />
    </NavBarProvider>
  );
}

export const RevampedNavBar = memo(function RevampedNavBar({ actions, ...props }: TabNavBarProps) {
  const isNarrow = useIsNarrow();
  // Between the bell and the screen's own buttons, a narrow screen has no room for the balance.
  const hasCenter = !(isNarrow && actions);
  return (
    <View>
      <NavBarBackground />
      <Frame
        {...props}
        headerLeft={
          <>
            <HeaderLeftUserAvatar />
            <NotificationsBell />
          </>
        }
        headerCenter={hasCenter && <RevampedNavBarCenter />}
        headerRight={
          <>
            {actions}
            <OrvaxIconButton />
          </>
        }
      />
    </View>
  );
});

const LegacyNavBar = ({ actions, ...props }: TabNavBarProps) => (
  <Frame
    {...props}
    headerRight={
      <>
        {/* It joins late, and here it moves no other button. */}
        <RewardsHubNavBarItem />
        {actions}
        <NotificationsBell />
      </>
    }
  />
);

/** The header of a tab's screen, in the design that the customer sees. */
export const TabNavBar = (props: TabNavBarProps) =>
  useAgenticUIRedesignEnabled() ? <RevampedNavBar {...props} /> : <LegacyNavBar {...props} />;
