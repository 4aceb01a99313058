/*
 * Renders one payment code in four sizes, then a loading placeholder and a bare code without a
 * card.
 */
import { PixelQRCode, QRCode } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The "ë" lies outside ASCII, so the encoder has to cope with more than plain characters.
 */
const value = 'bitcoin:bc1qexample0address0for0the0catalogue?label=Zoë';
const sizes = ['lg', 'md', 'sm', 'xs'] as const;

export default function QRCodeSection() {
  return (
    <>
      <Example title="Sizes" horizontal wrap align="end">
        {sizes.map((size) => (
          <QRCode key={size} size={size} value={value} />
        ))}
      </Example>
      <Example title="Loading, and without a card" horizontal>
        <QRCode skeleton size="md" />
        <PixelQRCode size={140} value={value} />
      </Example>
    </>
  );
}
