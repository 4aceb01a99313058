import { Spotlight } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { type ReactNode, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useLongPressEnabled } from '../../../../trading/trade';
import { useTranslation } from '../texts';

const seen = defineStoredValue('longPressAssetViewSpotlightSeen', {
  default: false,
  owner: 'device',
});

/** A screen that was over the list has slid away by then. */
const SETTLE_MS = 600;

/** Below this share of the window, the row may be behind the tab bar. */
const LOWEST_PLACE = 0.75;

export function useAssetMenuSpotlight() {
  const [longPressAssetViewSpotlightSeen, setLongPressAssetViewSpotlightSeen] =
    useStoredValue(seen);
  return { longPressAssetViewSpotlightSeen, setLongPressAssetViewSpotlightSeen };
}

/** Tells once on a device that a long press opens an asset's menu, if the row is in sight. */
export function AssetMenuSpotlight({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const spotlight = useAssetMenuSpotlight();
  const isDue = useLongPressEnabled() && !spotlight.longPressAssetViewSpotlightSeen;
  const { height } = useWindowDimensions();
  const row = useRef<View>(null);
  const [isInSight, setIsInSight] = useState(false);
  useVisibleEffect(() => {
    if (!isDue) return;
    const look = () =>
      row.current?.measureInWindow((_left, top) =>
        setIsInSight(top > 0 && top < height * LOWEST_PLACE),
      );
    const timer = setTimeout(look, SETTLE_MS);
    return () => {
      clearTimeout(timer);
      setIsInSight(false);
    };
  }, [isDue, height]);
  return (
    <View ref={row} collapsable={false}>
      <Spotlight
        onDismiss={() => spotlight.setLongPressAssetViewSpotlightSeen(true)}
        text={t('HOME.ASSET_MENU_SPOTLIGHT.TEXT')}
        title={t('HOME.ASSET_MENU_SPOTLIGHT.TITLE')}
        visible={isDue && isInSight}
      >
        {children}
      </Spotlight>
    </View>
  );
}
