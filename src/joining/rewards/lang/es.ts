/**
 * Holds the Spanish texts for the deposit match offer, its notices and the suggested next steps,
 * under the same keys as the other languages. A text added or renamed here needs the same change
 * there. Several sentences put "un" or "del" before the percentage or rate, so the value must read
 * well after a masculine article, as in "un 5 %". The grace period has two bodies, one asking for
 * money and one for shares, and a button label for each. Labels that read alike, such as the two
 * that say "Depositar", remain separate keys because they belong to different places. Customers
 * are addressed as "tú".
 */
export default {
  'DEPOSIT_MATCH_EXPERIMENT.BODY':
    'Únete ahora y añadimos un {{percentage}} o más a lo que deposites.',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.DEPOSIT': 'Depositar',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.ENROLL_NOW': 'Unirme ahora',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.WHAT_COUNTS': 'Qué cuenta',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.BODY':
    'A partir de ahora cuentan tus depósitos que cumplan las condiciones.',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.TITLE': 'Ya participas',
  'DEPOSIT_MATCH_EXPERIMENT.TITLE': 'Tu identidad está verificada. Empieza con un premio',
  'DEPOSIT_MATCH_EXPERIMENT.EXPLORE_MORE_WAYS_TO_GROW': 'Más ideas para tu dinero',
  'NEXT_BEST_ACTION.ITEM.BUNDLES.DESCRIPTION': 'Invierte en toda una temática con una sola compra.',
  'NEXT_BEST_ACTION.ITEM.BUNDLES.TITLE': 'Comprar una cesta',
  'NEXT_BEST_ACTION.ITEM.CONVERT.DESCRIPTION': 'Convierte un activo en otro en segundos.',
  'NEXT_BEST_ACTION.ITEM.CONVERT.TITLE': 'Convertir criptomonedas',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.DESCRIPTION':
    'Operamos por ti cuando el precio sea el adecuado.',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.TITLE': 'Fijar un precio objetivo',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.DESCRIPTION': 'Acciones de empresas que conoces, a todas horas.',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.TITLE': 'Operar con acciones tokenizadas',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.DESCRIPTION': 'Opera tanto al alza como a la baja.',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.TITLE': 'Explorar los futuros',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.DESCRIPTION': 'Invierte un poco cada vez, automáticamente.',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.TITLE': 'Empezar una compra recurrente',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.DESCRIPTION': 'Los dos recibís un premio cuando tu amigo opera.',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.TITLE': 'Invita a tus amigos',
  'NEXT_BEST_ACTION.ITEM.TRADE.DESCRIPTION': 'Elige entre cientos de activos.',
  'NEXT_BEST_ACTION.ITEM.TRADE.TITLE': 'Comprar criptomonedas',
  'NEXT_BEST_ACTION.ITEM.USDG.DESCRIPTION':
    'Con Auto Earn activado, los dólares digitales generan recompensas cada semana.',
  'NEXT_BEST_ACTION.ITEM.USDG.TITLE': 'Gana un {{rate}} al año con USDG',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.DESCRIPTION':
    'Con Auto Earn activado, los dólares digitales generan más con la suscripción.',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.TITLE': 'Gana un {{rate}} al año con USDG',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.DESCRIPTION':
    'Comisiones más bajas y recompensas más altas con la suscripción.',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.TITLE': 'Consigue más con {{APP_TITLE}}+',
  'DEPOSIT_MATCH.CLAWBACK.BODY':
    'Tus depósitos netos se mantuvieron por debajo de lo que exige «{{promotion}}» durante el periodo de retención.',
  'DEPOSIT_MATCH.CLAWBACK.TITLE': 'Hemos anulado tu premio',
  'DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY': 'Depositar',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY':
    'Tus depósitos netos están por debajo de lo que exige «{{promotion}}». Tienes hasta el {{date}} para reponer el dinero y conservar tu premio.',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY.STOCKS':
    'Las acciones que tienes aquí ya no llegan a lo que exige «{{promotion}}». Tienes hasta el {{date}} para traer acciones y conservar tu premio.',
  'DEPOSIT_MATCH.GRACE_PERIOD.TITLE': 'Tu premio está en riesgo',
  'DEPOSIT_MATCH.GRACE_PERIOD.TRANSFER': 'Transferir acciones',
  'DEPOSIT_MATCH.NAME': 'Bono por depósito',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_ACTIVE':
    'Tu suscripción a {{APP_TITLE}}+ añade un <Color>{{percentage}}</Color> a tu bono',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_INACTIVE':
    'Recibe un bono del <Color>{{percentage}}</Color> con {{APP_TITLE}}+',
};
