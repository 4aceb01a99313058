/*
 * Offers one button per sample alert; a press hands that alert's options to showAlert, and nothing
 * is rendered here for the alert itself.
 */
import { type AlertOptions, Button, showAlert } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Each key is both the button's text and its React key.
 */
const ALERTS: Record<string, AlertOptions> = {
  Tells: { title: 'The market is closed', body: 'Your order will be placed when it opens.' },
  Asks: {
    title: 'Remove this card?',
    body: 'Recurring buys that use it will stop.',
    buttons: [{ text: 'Remove', style: 'destructive' }],
  },
};

export default function AlertSection() {
  return (
    <Example title="Over whatever is showing">
      {Object.entries(ALERTS).map(([name, alert]) => (
        <Button key={name} emphasis="medium" onPress={() => showAlert(alert)} text={name} />
      ))}
    </Example>
  );
}
