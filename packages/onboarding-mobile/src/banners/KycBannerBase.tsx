/*
 * Puts a stacked notification in a layout that sets its outer spacing, and works out button order
 * and icon from the props.
 */
import { isPro } from '@frontend/design-system-core';
import { InfoCircle } from '@frontend/design-system-icons';
import {
  Layout,
  type LayoutProps,
  Notification,
  type NotificationProps,
} from '@frontend/design-system-ui-kit-mobile';

export interface KycBannerBaseProps
  extends Pick<NotificationProps, 'title' | 'text' | 'tone' | 'buttonPropsList' | 'onClose'>,
    Pick<LayoutProps, 'spacingHorizontal' | 'spacingTop' | 'spacingBottom'> {
  hideIcon?: boolean;
}

/** The frame of every remediation and regulatory banner. */
export function KycBannerBase({
  tone = 'neutral',
  hideIcon = false,
  buttonPropsList = [],
  spacingHorizontal = 0,
  spacingTop = 3,
  spacingBottom,
  ...content
}: KycBannerBaseProps) {
  // Buttons given as [main, second] come out as [second, main] where `isPro` holds. `reverse`
  // works in place, so it gets a copy to spare the caller's array. More than one button drops the
  // icon even if `hideIcon` is false.
  return (
    <Layout {...{ spacingHorizontal, spacingTop, spacingBottom }}>
      <Notification
        {...content}
        buttonPropsList={isPro ? [...buttonPropsList].reverse() : buttonPropsList}
        direction="stacked"
        icon={hideIcon || buttonPropsList.length > 1 ? undefined : InfoCircle}
        tone={tone}
      />
    </Layout>
  );
}
