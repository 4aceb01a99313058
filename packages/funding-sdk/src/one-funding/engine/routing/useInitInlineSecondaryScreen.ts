/*
 * Gives the flow a way to open one secondary screen on top of the current one and to return from
 * it to the last main-layer screen.
 */
import { getLogger } from '@frontend/logger';
import { useMemo } from 'react';
import { INLINE_SECONDARY, type InlineSecondaryScreen } from '../../context/inlineSecondaryScreen';
import type { RoutingDriver } from '../../context/routes';

const logger = getLogger('useInitInlineSecondaryScreen');

export const useInitInlineSecondaryScreen = (routingDriver: RoutingDriver) =>
  useMemo(() => {
    const screen: InlineSecondaryScreen = {
      _configRef: { current: undefined },
      open(config) {
        if (routingDriver.history.getCurrent()?.screenName === INLINE_SECONDARY) {
          logger.error(
            'Cannot open an inline secondary screen from another inline secondary screen.',
          );
          return;
        }
        // Set before `goTo`, which asks the host to show the screen at once; the other order could
        // show it with the previous config.
        screen._configRef.current = config;
        routingDriver.goTo(INLINE_SECONDARY);
      },
      close: () => routingDriver.goBackToLastMainLayerScreen(),
    };
    return screen;
  }, [routingDriver]);
