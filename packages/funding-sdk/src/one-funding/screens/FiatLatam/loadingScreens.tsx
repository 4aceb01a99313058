/*
 * Builds the props of the two waiting screens shown while bank details or a PIX code are being
 * created. Both exported hooks only choose a picture and a text; the shared private hook lays
 * these out above the spinner and leaves the rest to useLoadingScreenProps.
 */
import { getFoundationalComponent, useTextColor } from '@frontend/design-system-core';
import { Bank } from '@frontend/design-system-icons';
import type { ReactNode } from 'react';
import type { FundingSDKIcon } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSelectedSDKMethod,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { useLoadingScreenProps } from '../shared';
import { useTranslation } from './texts';

/**
 * One size for logos, icons and the PIX mark, so that the texts below start at the same height on
 * either screen.
 */
const ICON_SIZE = 42;

/**
 * A logo is a component carried by the method itself, while an icon is only named and has to be
 * looked up. Anything else, including no icon at all, shows the Bank icon.
 */
function MethodIcon({ icon }: { icon: FundingSDKIcon | undefined }) {
  // Read before the early return, as hooks must run on every render, although a logo is drawn
  // without this colour.
  const color = useTextColor({ tone: 'primary' });
  if (icon?.type === 'VDSLogo') return <icon.logo height={ICON_SIZE} width={ICON_SIZE} />;
  const Icon = getFoundationalComponent(icon?.type === 'VDSIcon' ? icon.vdsIcon : Bank);
  return <Icon color={color} size={ICON_SIZE} />;
}

/**
 * The second argument is the middle part of the translation keys, so each allowed value needs both
 * a Title and a Subtitle in texts.ts.
 */
function useGeneratingScreen(
  icon: ReactNode,
  what: 'GeneratingBankDetails' | 'GeneratingPIXCode',
): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Text } = useOneFundingDepComponents();
  return useLoadingScreenProps({
    preSpinnerContent: (
      <Layout align="center" gap={2}>
        {icon}
        <Text textAlign="center" tone="primary" type="heading4">
          {t(`OneFunding.PayAmigo.${what}.Title`)}
        </Text>
        <Text textAlign="center" tone="neutral" type="body2">
          {t(`OneFunding.PayAmigo.${what}.Subtitle`)}
        </Text>
      </Layout>
    ),
  });
}

/**
 * If no method is selected the icon is undefined and the picture falls back to the bank.
 */
export function useLatamLoadingScreenProps(): OneFundingScreenProps {
  const icon = useFundingSelectedSDKMethod(useIsFocused())?.icon;
  return useGeneratingScreen(<MethodIcon icon={icon} />, 'GeneratingBankDetails');
}

/**
 * The picture is fixed here, so this screen does not depend on the selected method.
 */
export function usePixLoadingScreenProps(): OneFundingScreenProps {
  const { Pix } = useOneFundingDepComponents();
  return useGeneratingScreen(<Pix height={ICON_SIZE} width={ICON_SIZE} />, 'GeneratingPIXCode');
}
