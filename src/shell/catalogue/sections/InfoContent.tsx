/*
 * Shows information blocks with an icon or an illustration above the text, centred or aligned to
 * the start. The decoration is passed in as an element, while further content such as a button
 * goes in as children. The wide illustration at the end stands alone, without a block around it.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { Check, Warning } from '@frontend/design-system-icons';
import { RocketMoon } from '@frontend/design-system-mobile-illustrations';
import { Button, InfoContent } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

export default function InfoContentSection() {
  // The illustration comes as a dark and a light picture, and the hook picks one on each render,
  // so a change of theme swaps both uses below.
  const image = RocketMoon[useIsDarkTheme() ? 'dark' : 'light'];
  return (
    <>
      <Example title="Centred, with an icon">
        <InfoContent
          align="center"
          body="0.00260362 BTC is in your portfolio."
          decoration={<InfoContent.Icon icon={Check} tone="positive" />}
          title="You bought Bitcoin"
        />
      </Example>
      <Example title="At the start, with more below">
        <InfoContent
          align="start"
          body="Your bank declined the payment. Nothing was bought."
          decoration={<InfoContent.Icon icon={Warning} tone="warning" />}
          title="Payment declined"
        >
          <Button emphasis="medium" size="md" text="Try again" />
        </InfoContent>
      </Example>
      <Example title="Illustrations">
        <InfoContent
          align="center"
          decoration={<InfoContent.Illustration image={image} />}
          title="Ready to start"
        />
        <InfoContent.Illustration aspectRatio={2} image={image} size="wide" />
      </Example>
    </>
  );
}
