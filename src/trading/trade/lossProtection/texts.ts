/*
 * Holds the English texts of the loss protection offer, and binds the translation hook and the
 * `Trans` component to their keys. Callers fill the placeholders by name, so renaming one, such as
 * `timeLeft`, means changing its caller too. The same goes for the `Color` tag, which the bullets
 * map to the pressable link to the terms.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation, Trans } = defineTexts({
  'PTL.LOSS_PROTECTION.ADD_FUNDS': 'Deposit',
  'PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE': 'The offer covers your first trade only.',
  'PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE_WITH_COUNTDOWN':
    'Covers your first trade, if you make it within {{timeLeft}}. <Color>Terms apply</Color>',
  'PTL.LOSS_PROTECTION.BULLET.DAY31':
    'If it’s worth less on day 31, we pay you the difference. Any gain is yours.',
  'PTL.LOSS_PROTECTION.BULLET.FIRST_BUY': 'Your first buy is protected for 30 days.',
  'PTL.LOSS_PROTECTION.BUY': 'Buy {{amount}} of {{asset}}',
  'PTL.LOSS_PROTECTION.COVERED': 'Covered up to {{amount}}',
  'PTL.LOSS_PROTECTION.GONE.ACTION': 'Buy without protection',
  'PTL.LOSS_PROTECTION.GONE.BODY': 'It has run out, or your first trade is already made.',
  'PTL.LOSS_PROTECTION.GONE.TITLE': 'This offer has ended',
  'PTL.LOSS_PROTECTION.TITLE': 'Loss protection',
  'PTL.LOSS_PROTECTION.TOO_LITTLE': 'Your balance is below {{amount}}. Choose another way to pay.',
});
