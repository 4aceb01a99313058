/*
 * Shows toasts on a button press: one button for each tone, and one toast with its own icon and a
 * close handler. The section renders only the buttons; the toasts go through the service, called
 * from the handlers.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { Button, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

const nothing = () => undefined;
/**
 * Each tone serves as key, button text and toast tone. The failure toast further down passes its
 * icon as a component, not as an element.
 */
const tones = ['positive', 'negative', 'warning', 'info', 'primary'] as const;

export default function ToastServiceSection() {
  return (
    <>
      <Example title="With the icon of their tone">
        {tones.map((tone) => (
          <Button
            key={tone}
            emphasis="medium"
            text={tone}
            onPress={() => ToastService.show({ tone, title: 'Address copied', text: 'bc1q…0wlh' })}
          />
        ))}
      </Example>
      <Example title="Own icon, closable">
        <Button
          emphasis="medium"
          text="Failure"
          onPress={() =>
            ToastService.show({
              icon: WarningCircle,
              tone: 'negative',
              text: 'Your order did not reach us. Nothing was bought.',
              onClose: nothing,
            })
          }
        />
      </Example>
    </>
  );
}
