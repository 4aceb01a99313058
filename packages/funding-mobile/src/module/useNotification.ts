import { type ToastOptions, ToastService } from '@frontend/design-system-ui-kit-mobile';

type Notification = Omit<ToastOptions, 'icon'> & { icon?: ToastOptions['icon'] | boolean };

function show({ icon, onPress, ...fields }: Notification): void {
  ToastService.show({
    ...fields,
    // The toast draws no icon for `false`, although its type doesn't know of it.
    ...(icon !== true && { icon: icon as ToastOptions['icon'] }),
    onPress: () => {
      onPress?.();
      ToastService.remove();
    },
  });
}

/** An `icon` of true takes the tone's own. A press always dismisses the toast. */
export const useNotification = () => show;
