/*
 * Shows the information sheet twice: once with a title and body alone, and once with an icon, a
 * warning tone and an action button.
 */
import { Gift } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Placeholder handler, so pressing the button in the example has no effect.
 */
const nothing = () => undefined;

export default function InfoSheetSection() {
  return (
    <>
      <Example title="Explains">
        <InfoSheet body="The gap between the best price to buy and to sell." title="Spread" />
      </Example>
      <Example title="With an action">
        <InfoSheet
          actions={[{ text: 'Add money', onPress: nothing }]}
          body="Add money by Friday to keep your bonus."
          icon={Gift}
          title="Keep your bonus"
          tone="warning"
        />
      </Example>
    </>
  );
}
