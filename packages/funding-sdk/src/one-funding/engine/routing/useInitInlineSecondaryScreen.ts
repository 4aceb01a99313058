import { getLogger } from '@frontend/logger';
import { type RefObject, useMemo } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { RoutingDriver } from './types';

const logger = getLogger('useInitInlineSecondaryScreen');

export const INLINE_SECONDARY = 'InlineSecondary';

export type InlineSecondaryConfig = Partial<OneFundingScreenProps>;

/** A sheet that only explains, and so needs no state of the machine. */
export interface InlineSecondaryScreen {
  open(config: InlineSecondaryConfig): void;
  close(): void;
  _configRef: RefObject<InlineSecondaryConfig | undefined>;
}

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
        screen._configRef.current = config;
        routingDriver.goTo(INLINE_SECONDARY);
      },
      close: () => routingDriver.goBackToLastMainLayerScreen(),
    };
    return screen;
  }, [routingDriver]);
