import type { Decimal } from 'decimal.js';

const field = (id: string, value: string) =>
  `${id}${String(value.length).padStart(2, '0')}${value}`;

/** CRC-16 with the polynomial 0x1021, beginning with all ones. */
function checksum(text: string): string {
  let sum = 0xffff;
  for (const byte of Buffer.from(text)) {
    sum ^= byte << 8;
    for (let bit = 0; bit < 8; bit += 1)
      sum = (sum & 0x8000 ? (sum << 1) ^ 0x1021 : sum << 1) & 0xffff;
  }
  return sum.toString(16).toUpperCase().padStart(4, '0');
}

/** What a banking app reads from the QR code, or takes as text. The key belongs to nobody. */
export function createPixCode(amount: Decimal, reference: string): string {
  const key = field('00', 'br.gov.bcb.pix') + field('01', '123e4567-e89b-12d3-a456-426614174000');
  const payment = [
    field('00', '01'),
    field('26', key),
    field('52', '0000'),
    field('53', '986'),
    field('54', amount.toFixed(2)),
    field('58', 'BR'),
    field('59', 'PayAmigo'),
    field('60', 'Curitiba'),
    field('62', field('05', reference)),
    '6304',
  ].join('');
  return payment + checksum(payment);
}
