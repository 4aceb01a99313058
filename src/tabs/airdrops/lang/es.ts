/**
 * Supplies the Spanish texts of the airdrop feature under the keys that texts.ts uses for English.
 * A key must match exactly, and so must each placeholder in double braces, or the value meant for
 * it finds no place in the sentence. Texts that address the user do so informally, with 'tú'
 * forms. Some texts already carry the article for a date: 'Las tareas cuentan hasta el' and 'Tus
 * monedas llegan el {{date}}' both need a date that doesn't bring its own 'el'.
 * 'AIRDROP.TIMER_CARD.STARTS' is the second half of a phrase and makes sense only after an amount
 * of time.
 */
export default {
  'AIRDROP.BADGE.QUALIFIED': 'Ya participas',
  'AIRDROP.BOTTOM_SHEET.DISCLAIMER':
    'Lo que recibes depende de cuánta gente participe. Se aplican condiciones.',
  'AIRDROP.COUNTDOWN.DAYS': 'días',
  'AIRDROP.COUNTDOWN.HOURS': 'horas',
  'AIRDROP.COUNTDOWN.MINUTES': 'min',
  'AIRDROP.COUNTDOWN.SECONDS': 's',
  'AIRDROP.DETAILS.DEADLINE': 'Las tareas cuentan hasta el',
  'AIRDROP.DETAILS.DROP_DATE': 'Fecha del drop',
  'AIRDROP.DETAILS.REWARD': 'Recibes',
  'AIRDROP.DETAILS.START': 'Las operaciones cuentan desde el',
  'AIRDROP.DETAILS.TITLE': 'Detalles',
  'AIRDROP.EMPTY.BODY': 'Ahora no hay ningún drop de {{asset}}. El próximo aparecerá en Inicio.',
  'AIRDROP.EMPTY.TITLE': 'Este drop ha terminado',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION':
    'No se completaron a tiempo todas las tareas de este drop de {{asset}}.',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION_NO_SUBSCRIPTION':
    'La mayoría de los drops son para quienes tienen la suscripción. Suscríbete ahora y no te pierdas el próximo.',
  'AIRDROP.FAILED_BOTTOM_SHEET.TITLE': 'Te has perdido el drop de {{asset}}',
  'AIRDROP.HOW_DROPS_WORK.BODY':
    'Completa las tareas antes de la fecha límite. El día del drop repartimos las monedas entre quienes lo hayan hecho, y las tuyas llegan automáticamente a tu cartera.',
  'AIRDROP.HOW_DROPS_WORK.TITLE': 'Cómo funcionan los drops',
  'AIRDROP.PROGRESS.ERROR.BODY': 'No hemos podido comprobar lo que llevas hecho.',
  'AIRDROP.BUY': 'Comprar {{asset}}',
  'AIRDROP.SECTION.HOW_IT_WORKS.TITLE': 'Cómo funciona',
  'AIRDROP.TASK_DONE': 'Hecho',
  'AIRDROP.TIMER_CARD.DROP_DATE.SUBTITLE': 'Has operado a tiempo por valor de {{formattedAmount}}.',
  'AIRDROP.TIMER_CARD.DROP_DATE.TITLE': 'Tus monedas llegan el {{date}}',
  'AIRDROP.TIMER_CARD.STARTS': 'hasta que tus operaciones cuenten',
  'AIRDROP.TIMER_CARD.SUBTITLE.QUALIFIED': 'Objetivo: {{formattedAmount}}',
  'AIRDROP.TIMER_CARD.TITLE': 'Tiempo restante:',
  'AIRDROP.TIMER_CARD.TITLE.QUALIFIED': 'Tus operaciones de {{asset}}',
  'AIRDROP.TIMER_CARD.WARNING.RESUBSCRIBE':
    'Tu suscripción ha terminado. Vuelve a suscribirte antes de la fecha límite para participar.',
  'AIRDROP.TITLE': 'Drop',
};
