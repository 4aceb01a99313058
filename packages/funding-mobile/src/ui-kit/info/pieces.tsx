/*
 * Fits small components of the design system to the props that the funding SDK hands over, mostly
 * by filling in a default or translating a single prop. The info popover is made by a factory
 * instead, because opening its panel depends on a hook that the caller supplies.
 */
import { isPro } from '@frontend/design-system-core';
import { Copy, Vorlan } from '@frontend/design-system-icons';
import * as DesignSystem from '@frontend/design-system-ui-kit-mobile';
import type {
  InfoPanelContent,
  InfoPopoverProps,
  KitNotificationProps,
  KitQRCodeProps,
  ShareButtonProps,
  SkeletonItemProps,
} from '@frontend/funding-sdk';
import { useTranslation } from '../texts';

/**
 * An icon of true asks for the Vorlan icon; other values go through as given.
 */
export const Notification = ({ icon, ...props }: KitNotificationProps) => (
  <DesignSystem.Notification {...props} icon={icon === true ? Vorlan : icon} />
);

export const QRCode = ({ size = 'md', ...props }: KitQRCodeProps) => (
  <DesignSystem.QRCode {...props} size={size} />
);

/**
 * The given style comes after width and height, so it wins where they overlap.
 */
export const SkeletonItem = ({ width, height, style, ...props }: SkeletonItemProps) => (
  <DesignSystem.Skeleton {...props} style={[{ width, height }, style]} />
);

/**
 * Without enableContainer the children stand bare, and the other container props have no effect.
 */
export const MaybeContainer = ({
  enableContainer,
  ...props
}: DesignSystem.ContainerProps & { enableContainer?: boolean }) =>
  enableContainer ? <DesignSystem.Container paddingSize="none" {...props} /> : props.children;

export function ShareButton({ value, spacingTop }: ShareButtonProps) {
  const { t } = useTranslation();
  // Nothing awaits the sharing, so this handler is what keeps a rejection from going unhandled,
  // and it tells the customer in a toast.
  const tellFailure = () =>
    DesignSystem.ToastService.show({ tone: 'negative', text: t('FUNDING.SHARE_FAILED') });
  return (
    <DesignSystem.Button
      emphasis="none"
      iconStart={Copy}
      onPress={() => void DesignSystem.shareText(value).catch(tellFailure)}
      size={isPro ? 'xs' : 'sm'}
      spacingTop={spacingTop}
      text={t('FUNDING.DEPOSIT.FIAT_DEPOSIT_BANK_DETAILS.COPY_ALL')}
      tone="brand"
    />
  );
}

/**
 * To be called once, outside rendering, since each call gives a new component type.
 */
export const getInfoPopoverForOneFunding = (
  useOpenPanel: () => (content: InfoPanelContent) => void,
) =>
  // biome-ignore lint/correctness/noComponentHookFactories: bound once, as the app loads its kit
  function InfoPopover({ triggerText, placement: _placement, ...content }: InfoPopoverProps) {
    'use no memo';
    // The trigger's text and the placement are taken out of the props first; all that remains is
    // the content of the panel.
    const openPanel = useOpenPanel();
    return (
      <DesignSystem.TextTooltip onPress={() => openPanel(content)} tone="neutral" type="body2">
        {triggerText}
      </DesignSystem.TextTooltip>
    );
  };
