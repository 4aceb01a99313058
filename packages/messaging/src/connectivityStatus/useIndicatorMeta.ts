import type { IconProps } from '@frontend/design-system-core';
import { Wifi } from '@frontend/design-system-icons';
import { LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentType } from 'react';
import { useTranslation } from '../texts';
import { useConnectivityStatus } from './connectivityContext';
import type { ConnectivityStatus } from './connectivityStatusOf';

type IndicatorTone = 'negative' | 'info' | 'positive';

interface IndicatorLook {
  tone: IndicatorTone;
  icon: ComponentType<Pick<IconProps, 'size' | 'spacingEnd'> & { tone: IndicatorTone }>;
}

const LOOKS: Record<ConnectivityStatus, IndicatorLook> = {
  offline: { tone: 'negative', icon: Wifi },
  connecting: { tone: 'info', icon: LoadingSpinner },
  connected: { tone: 'positive', icon: Wifi },
};

export function useIndicatorMeta(): IndicatorLook & { label: string } {
  const { connectivityStatus } = useConnectivityStatus();
  const { t } = useTranslation();
  return {
    ...LOOKS[connectivityStatus],
    label: t(`messaging.connectivityStatus.${connectivityStatus}`),
  };
}
