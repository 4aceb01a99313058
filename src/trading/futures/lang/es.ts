/**
 * Supplies the Spanish wording for the futures screens, as a flat object from dotted key to text
 * with the same keys as the German one. A sentence may put its placeholders and tags in another
 * order than German does, since they are told apart by name and not by position. The names inside
 * the braces and tags are identifiers and stay untranslated: {{leverage}}, {{asset}}, <terms>,
 * <max> and <Link1> are spelled the same in both languages. A few keys begin with PERPS, PTL or
 * EXPLORE instead of FUTURES, and that prefix is as much a part of the key as the rest.
 */
export default {
  'PERPS.LIST_ITEM.LEVERAGE': 'Hasta {{leverage}}× de apalancamiento',
  'FUTURES.POSITION.CARD.TITLE': 'Tu posición de futuros',
  'FUTURES.POSITION.CARD.CLOSE': 'Cerrar',
  'FUTURES.POSITION.CARD.HINT': 'Abre la posición',
  'FUTURES.POSITION.CARD.TARGET': 'Objetivo {{target}}',
  'FUTURES.PRICE_RISE': 'El precio sube',
  'FUTURES.PRICE_FALL': 'El precio baja',
  'FUTURES.CONTRACTS.TITLE': 'Futuros',
  'FUTURES.CONTRACTS.SEARCH': 'Buscar contratos',
  'FUTURES.CONTRACTS.HISTORY': 'Historial de futuros',
  'FUTURES.CONTRACTS.HOW_IT_WORKS': 'Cómo funcionan los futuros',
  'FUTURES.INTRO.TITLE': 'Futuros',
  'FUTURES.INTRO.PAGE': 'Página {{page}} de {{pages}}',
  'FUTURES.INTRO.NEXT': 'Siguiente',
  'FUTURES.INTRO.CHOOSE': 'Elige un contrato',
  'FUTURES.INTRO.DIRECTION.TITLE': 'Sube o baja',
  'FUTURES.INTRO.DIRECTION.BODY':
    'Una posición larga gana cuando el precio sube; una corta, cuando baja. Nunca tienes el activo en sí.',
  'FUTURES.INTRO.LEVERAGE.TITLE': 'Más de lo que aportas',
  'FUTURES.INTRO.LEVERAGE.BODY':
    'El apalancamiento hace que una posición sea mayor que tu dinero. Con 10×, un movimiento del 1 % supone ganar o perder un 10 % de lo que aportas.',
  'FUTURES.INTRO.LIMITS.TITLE': 'Límites desde el principio',
  'FUTURES.INTRO.LIMITS.BODY':
    'Cada posición tiene un stop-loss, que la cierra antes de que se pierda todo lo que aportas. Si los precios dan un salto, aún puedes perder más de lo que dice el límite.',
  'FUTURES.INTRO.COSTS.TITLE': 'Cuánto cuesta',
  'FUTURES.INTRO.COSTS.BODY':
    'Pagas una comisión al abrir y al cerrar. Mientras la posición está abierta, cada hora se paga o se recibe financiación.',
  'FUTURES.TERMS.TITLE': 'Antes de empezar',
  'FUTURES.TERMS.BODY':
    'Los futuros son complejos y tienen un riesgo alto. La mayoría de quienes operan con apalancamiento pierden dinero. Usa solo dinero que puedas permitirte perder.',
  'FUTURES.TERMS.POINT.LOSS': 'Puedes perder en minutos todo lo que aportas.',
  'FUTURES.TERMS.POINT.ACCOUNT':
    'Te abrimos una cuenta de futuros, que guarda lo que aportas a tus posiciones abiertas.',
  'FUTURES.TERMS.POINT.BALANCE': 'Lo que devuelve una posición vuelve a tu saldo.',
  'FUTURES.TERMS.AGREEMENT':
    'Al continuar, aceptas las <terms>condiciones para operar con futuros</terms>.',
  'FUTURES.TERMS.ACCEPT': 'Aceptar y continuar',
  'FUTURES.TERMS.RESTRICTED.TITLE': 'Los futuros no están disponibles para ti',
  'FUTURES.TERMS.RESTRICTED.BODY':
    'Tu cuenta no puede operar con futuros en este momento. Nada más ha cambiado.',
  'FUTURES.TERMS.FAILED': 'No hemos podido abrir tu cuenta de futuros. No se ha cobrado nada.',
  'FUTURES.HISTORY.TITLE': 'Historial de futuros',
  'FUTURES.HISTORY.opened_position.long': 'Largo de {{asset}} abierto',
  'FUTURES.HISTORY.opened_position.short': 'Corto de {{asset}} abierto',
  'FUTURES.HISTORY.closed_position.long': 'Largo de {{asset}} cerrado',
  'FUTURES.HISTORY.closed_position.short': 'Corto de {{asset}} cerrado',
  'FUTURES.HISTORY.liquidated_position.long': 'Largo de {{asset}} liquidado',
  'FUTURES.HISTORY.liquidated_position.short': 'Corto de {{asset}} liquidado',
  'FUTURES.HISTORY.FUNDING': 'Financiación de {{asset}}',
  'FUTURES.HISTORY.FROM_BALANCE': 'Desde tu saldo',
  'FUTURES.HISTORY.TO_BALANCE': 'A tu saldo',
  'FUTURES.HISTORY.OTHER': 'Cuenta de futuros',
  'FUTURES.HISTORY.ONLY_FEE': 'Comisión',
  'FUTURES.HISTORY.FEE': 'Comisión {{fee}}',
  'FUTURES.HISTORY.FAILED': 'No hemos podido cargar tu historial de futuros.',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE': 'Tamaño de la posición',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE_EXPLAINER':
    'Lo que aportas multiplicado por el apalancamiento. Con {{leverage}}×, 100 $ crean una posición {{leverage}} veces mayor, y las ganancias y pérdidas son {{leverage}} veces más grandes.',
  'FUTURES.RISE_EXPLANATION_TITLE': 'Largo: el precio sube',
  'FUTURES.RISE_EXPLANATION_BODY':
    'Ganas cuando el precio sube y pierdes cuando baja. Con {{leverage}}×, un movimiento del 1 % supone un {{leverage}} % de lo que aportas.',
  'FUTURES.FALL_EXPLANATION_TITLE': 'Corto: el precio baja',
  'FUTURES.FALL_EXPLANATION_BODY':
    'Ganas cuando el precio baja y pierdes cuando sube. Con {{leverage}}×, un movimiento del 1 % supone un {{leverage}} % de lo que aportas.',
  'FUTURES.AMOUNT_INPUT.FEE': 'Comisión',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.OPEN':
    'La comisión por abrir la posición es una parte de su tamaño, no de lo que aportas. Cerrarla también tiene comisión.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.CLOSE':
    'La comisión por cerrar la posición es una parte de su tamaño en ese momento. Se descuenta de lo que recuperas.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.OPEN':
    'La comisión por hacer la predicción es una parte de la posición que hay detrás. Terminarla también tiene comisión.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.CLOSE':
    'La comisión por terminar la predicción es una parte de la posición que hay detrás. Se descuenta de lo que recuperas.',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.TITLE': 'Stop-loss',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.BODY':
    'La posición se cierra automáticamente cuando el precio se ha movido hasta aquí en tu contra. Si los precios dan un salto, puede cerrarse a un precio peor, y pierdes más.',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.TITLE': 'Take-profit',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.BODY':
    'La posición se cierra automáticamente cuando el precio se ha movido hasta aquí a tu favor. Sin él, sigue abierta hasta que la cierres tú o el stop-loss.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.TITLE': 'Cierre automático',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY1':
    'Cada posición tiene un stop-loss, que limita lo que puedes perder. Un take-profit asegura una ganancia y es opcional.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY2':
    'Ambos siguen el precio de marca, una media de varios mercados, para que una sola operación extraña no cierre nada.',
  'FUTURES.REVIEW.FUNDING_RATE_TITLE': 'Tasa de financiación',
  'FUTURES.FUNDING.FUNDING_RATE_DESCRIPTION':
    'Mantiene el contrato cerca del precio del activo. Cuando está por encima de cero, las posiciones largas pagan a las cortas cada hora; por debajo de cero, es al revés.',
  'FUTURES.REVIEW.FUNDING_RATE_FEE': 'Financiación pagada',
  'FUTURES.FUNDING.FUNDING_RATE_FEE_DESCRIPTION':
    'Tu posición paga esto al otro lado, hora a hora, mientras siga abierta. Se liquida cuando la posición se cierra.',
  'FUTURES.REVIEW.FUNDING_RATE_CREDIT': 'Financiación recibida',
  'FUTURES.FUNDING.FUNDING_RATE_CREDIT_DESCRIPTION':
    'Tu posición recibe esto del otro lado, hora a hora, mientras siga abierta. Se liquida cuando la posición se cierra.',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.TITLE': 'Interés abierto',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.DESCRIPTION':
    'El valor de todas las posiciones abiertas en este contrato. Cuanto más haya, más fácil es abrir y cerrar una.',
  'FUTURES.COLLATERAL_INFO_SHEET.TITLE': 'Con qué pagas',
  'FUTURES.COLLATERAL_INFO_SHEET.BODY':
    'El importe se paga con tu {{asset}}. Si no son dólares, antes lo convertimos.',
  'FUTURES.COLLATERAL_INFO_SHEET.AVAILABLE_BALANCE': 'Saldo disponible',
  'FUTURES.REVIEW.EEA_DISCLAIMER':
    'Los futuros son productos complejos. Lee antes los <Link1>documentos de datos fundamentales</Link1>.',
  'FUTURES.LIMITS.TITLE': 'Cierre automático',
  'FUTURES.LIMITS.HOW_IT_WORKS': 'Cómo funciona',
  'FUTURES.LIMITS.LEVERAGE': 'Apalancamiento de {{leverage}}×',
  'FUTURES.LIMITS.TAKE_PROFIT': 'Take-profit',
  'FUTURES.LIMITS.STOP_LOSS': 'Stop-loss',
  'FUTURES.LIMITS.NONE': 'Sin fijar',
  'FUTURES.LIMITS.NO_TAKE_PROFIT': 'Sin take-profit',
  'FUTURES.LIMITS.AT_PRICE': '{{move}} a {{price}}',
  'FUTURES.LIMITS.NEAREST': 'Más cercano',
  'FUTURES.LIMITS.WIDEST': 'Más amplio',
  'FUTURES.LIMITS.SAVE': 'Guardar',
  'FUTURES.LIMITS.SAVED': 'Tus límites han cambiado',
  'FUTURES.LIMITS.FAILED': 'No hemos podido cambiar tus límites. Siguen los anteriores.',
  'FUTURES.LIMITS.UNKNOWN':
    'Aún no podemos decir si tus límites han cambiado. Mira tu posición e inténtalo de nuevo.',
  'FUTURES.LIMITS.PARTLY':
    'Tu stop-loss ha cambiado, pero el take-profit no se ha podido cambiar. Inténtalo de nuevo.',
  'FUTURES.LIMITS.PASSED':
    'El precio ha superado uno de estos límites mientras tanto. Elige de nuevo.',
  'FUTURES.LIMITS.GONE': 'Esta posición ya ha terminado.',
  'FUTURES.LIMITS.NO_PRICE':
    'No hay un precio actual, así que ahora no se pueden cambiar los límites.',
  'FUTURES.AMOUNT_INPUT.TITLE': 'Futuros de {{asset}}',
  'FUTURES.AMOUNT_INPUT.SIDE': 'Dirección',
  'FUTURES.AMOUNT_INPUT.LONG': 'Largo',
  'FUTURES.AMOUNT_INPUT.SHORT': 'Corto',
  'FUTURES.AMOUNT_INPUT.MAX': 'Máx.',
  'FUTURES.AMOUNT_INPUT.MAX_AMOUNT': 'Puedes aportar hasta {{amount}}. <max>Usar el máximo</max>',
  'FUTURES.AMOUNT_INPUT.SUBMIT': 'Continuar',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD_HINT':
    'Este saldo no llega al mínimo de {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD': 'Pagar de otra forma',
  'FUTURES.AMOUNT_INPUT.ERROR.BELOW_MINIMUM': 'El mínimo es {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.ADD_FUNDS': 'Depositar',
  'FUTURES.AMOUNT_INPUT.ERROR.YOU_ARE_MISSING': 'Importe que falta: {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.MAX_TRADE_SIZE': 'El mercado acepta ahora hasta {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.MARKET_CLOSED':
    'No se puede pagar con esto mientras la bolsa esté cerrada',
  'FUTURES.AMOUNT_INPUT.ERROR.NO_PRICE': 'Ahora no podemos obtener un precio para esto',
  'FUTURES.AMOUNT_INPUT.PREDICT.PAYOUT_IF_CORRECT': 'si aciertas',
  'FUTURES.LEVERAGE.TITLE': 'Apalancamiento',
  'FUTURES.LEVERAGE.BODY':
    'Multiplica por igual ganancias y pérdidas. Cuanto más alto, antes se cierra tu posición si el precio va en tu contra.',
  'FUTURES.LEVERAGE.WIDEST_LOSS': 'Stop-loss a un máximo del {{move}}',
  'FUTURES.LEVERAGE.CHANGE': 'Apalancamiento de {{leverage}}× en {{asset}}',
  'FUTURES.LEVERAGE.POSITION': 'Posición {{size}}',
  'FUTURES.INSTANT_PAYMENT_METHOD': 'Paga al momento',
  'FUTURES.PAYMENT.NOT_LOADED': 'No hemos podido cargar tus métodos de pago.',
  'FUTURES.PAYMENT.TITLE': 'Pagar con',
  'FUTURES.PAYMENT.WALLET.apple': 'Apple Pay',
  'FUTURES.PAYMENT.WALLET.google': 'Google Pay',
  'FUTURES.PAYMENT.GROUP.instant': 'Tarjetas y monederos',
  'FUTURES.PAYMENT.GROUP.fiat': 'Dinero',
  'FUTURES.PAYMENT.GROUP.stable_coin': 'Stablecoins',
  'FUTURES.PAYMENT.GROUP.crypto': 'Criptomonedas',
  'FUTURES.PAYMENT.GROUP.equity': 'Acciones',
  'FUTURES.PAYMENT.GROUP.tokenized_asset': 'Acciones tokenizadas',
  'FUTURES.ADD_FUNDS.TITLE': 'Necesitas un poco más',
  'FUTURES.ADD_FUNDS.BODY': 'Deposita en este saldo o paga con otra cosa.',
  'FUTURES.ADD_FUNDS.DEPOSIT': 'Depositar {{asset}}',
  'FUTURES.REVIEW.TITLE.LONG': 'Largo de {{asset}} a {{leverage}}×',
  'FUTURES.REVIEW.TITLE.SHORT': 'Corto de {{asset}} a {{leverage}}×',
  'FUTURES.REVIEW.CONFIRM.LONG': 'Abrir posición larga',
  'FUTURES.REVIEW.CONFIRM.SHORT': 'Abrir posición corta',
  'FUTURES.REVIEW.AMOUNT': 'Pagas',
  'FUTURES.REVIEW.CONVERSION_FEE': 'Comisión de conversión',
  'FUTURES.REVIEW.CARD_FEE': 'Comisión de tarjeta',
  'FUTURES.REVIEW.STAKE': 'Importe aportado',
  'FUTURES.REVIEW.PREDICTION_PAYOUT': 'Cobro si aciertas',
  'FUTURES.REVIEW.PAYMENT_METHOD': 'Pagado con',
  'FUTURES.REVIEW.PAYMENT_METHOD_BALANCE': 'Saldo en {{asset}}',
  'FUTURES.REVIEW.STOP_LOSS': 'Stop-loss',
  'FUTURES.REVIEW.TAKE_PROFIT': 'Take-profit',
  'FUTURES.REVIEW.NO_LIMIT': 'Sin fijar',
  'FUTURES.REVIEW.EDIT_LIMITS': 'Cambia cuándo se cierra automáticamente la posición',
  'FUTURES.REVIEW.NO_PRICE': 'No hemos podido obtener un precio',
  'FUTURES.REVIEW.ADDITION':
    'Esto se suma a tu posición de {{asset}}. Los límites de abajo valen entonces para toda ella.',
  'FUTURES.REVIEW.LIQUIDATION': 'Precio de liquidación',
  'FUTURES.REVIEW.FEW_OFFERS':
    'Ahora mismo hay pocas ofertas en el mercado. A sus precios pierdes de golpe unos {{amount}} de lo que aportas. Con un importe menor pierdes menos.',
  'FUTURES.REVIEW.STOP_TOO_FAR':
    'Tu posición se liquidaría a {{price}}, antes de llegar a tu stop-loss. Acerca el stop-loss.',
  'FUTURES.REVIEW.RISK':
    'La comisión se descuenta de lo que aportas. Puedes perder la mayor parte en minutos, y todo si los precios dan un salto.',
  'FUTURES.REVIEW.STEP.PAYING': 'Pagando con tu tarjeta…',
  'FUTURES.REVIEW.STEP.CONVERTING': 'Convirtiendo a dólares…',
  'FUTURES.REVIEW.STEP.OPENING': 'Abriendo tu posición…',
  'FUTURES.REVIEW.MOVED.TITLE': 'Tu posición aún no está abierta',
  'FUTURES.REVIEW.MOVED.BODY':
    'Tu dinero está en tu saldo en {{asset}}. Inténtalo de nuevo para seguir desde ahí: no pagarás dos veces.',
  'FUTURES.REVIEW.ONLY_TRADED':
    'Tu última orden fue una operación y no abrió ninguna posición de futuros. Elige un importe para esta.',
  'FUTURES.REVIEW.ERROR.TITLE': 'Tu posición no se ha abierto',
  'FUTURES.REVIEW.ERROR.BODY': 'Encontrarás el motivo encima del botón.',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.TITLE_BALANCE': 'No hay suficiente dinero',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.BODY_BALANCE':
    'Prueba con un importe menor o con otro método de pago.',
  'FUTURES.REVIEW.REASON.THIN_BOOK':
    'No hay suficientes ofertas en el mercado para este tamaño. Prueba con un importe menor.',
  'FUTURES.REVIEW.REASON.MAINTENANCE':
    'Los futuros están en pausa por mantenimiento. Inténtalo más tarde.',
  'FUTURES.REVIEW.REASON.PRICE_MOVED':
    'El precio ya ha superado uno de tus límites. Revísalos e inténtalo de nuevo.',
  'FUTURES.REVIEW.REASON.TOO_LARGE':
    'La posición sería mayor de lo que permite este apalancamiento. Baja el importe o el apalancamiento.',
  'FUTURES.REVIEW.REASON.OPPOSITE':
    'Tienes una posición en la otra dirección. Ciérrala antes de abrir esta.',
  'FUTURES.REVIEW.REASON.TOO_SMALL': 'El importe está por debajo del mínimo.',
  'FUTURES.REVIEW.REASON.LEVERAGE': 'Este apalancamiento no se ofrece para este contrato.',
  'FUTURES.REVIEW.REASON.RESTRICTED': 'Puedes cerrar posiciones de futuros, pero no abrir nuevas.',
  'FUTURES.REVIEW.REASON.FUNDS': 'No hay suficiente dinero para esto.',
  'FUTURES.REVIEW.REASON.LOANS': 'Este dinero garantiza tus préstamos.',
  'FUTURES.REVIEW.REASON.TOO_OFTEN': 'Demasiados intentos. Espera un momento.',
  'FUTURES.REVIEW.REASON.CARD':
    'Tu pago con tarjeta no se ha realizado. Inténtalo de nuevo o paga de otra forma.',
  'FUTURES.REVIEW.REASON.PRICE_EXPIRED': 'El precio ha caducado. No se ha convertido nada.',
  'FUTURES.REVIEW.REASON.UNCLEAR_PAYMENT':
    'Si tu pago se realizó, el dinero está en tu saldo: míralo antes de volver a pagar.',
  'FUTURES.REVIEW.REASON.MARKET_CLOSED':
    'La bolsa ha cerrado. Tus acciones se venderán cuando abra, y entonces recibirás los dólares.',
  'FUTURES.REVIEW.REASON.LATE':
    'Tu dinero aún está de camino a tu saldo. Inténtalo de nuevo en un momento.',
  'FUTURES.REVIEW.REASON.SESSION':
    'Tu sesión de futuros ha terminado y no hemos podido iniciar otra. Inténtalo de nuevo en un momento.',
  'FUTURES.REVIEW.REASON.OTHER': 'Algo ha ido mal y no se ha cobrado nada más.',
  'FUTURES.EARLIER_ORDER.CHECKING': 'Comprobando tu última orden…',
  'FUTURES.EARLIER_ORDER.CONTINUE': 'Seguir',
  'FUTURES.EARLIER_ORDER.DONE.TITLE': 'Tu última orden se ha ejecutado',
  'FUTURES.EARLIER_ORDER.DONE.BODY':
    'No sabíamos cómo había terminado. Ahora aparece en tus posiciones.',
  'FUTURES.EARLIER_ORDER.REFUSED.TITLE': 'Tu última orden no se ha ejecutado',
  'FUTURES.EARLIER_ORDER.REFUSED.BODY': 'No se ha cobrado nada por ella. Puedes crear otra.',
  'FUTURES.EARLIER_ORDER.UNKNOWN.TITLE': 'No encontramos tu última orden',
  'FUTURES.EARLIER_ORDER.UNKNOWN.BODY':
    'Probablemente no llegó al mercado. Mira tus posiciones antes de crearla de nuevo.',
  'FUTURES.UNKNOWN_CONTRACT.TITLE': 'Este contrato no está disponible',
  'FUTURES.UNKNOWN_CONTRACT.BODY': 'Puede que no se ofrezca en tu región, o que ya no se ofrezca.',
  'FUTURES.PRO_POSITIONS.TITLE': 'Tienes posiciones en Vorlan Pro',
  'FUTURES.PRO_POSITIONS.BODY':
    'Comparten su margen con toda tu cuenta de futuros. Ciérralas allí antes de operar con {{asset}} aquí.',
  'FUTURES.PRO_POSITIONS.OPEN': 'Abrir Vorlan Pro',
  'FUTURES.RESTRICTED.TITLE': 'No puedes abrir posiciones nuevas',
  'FUTURES.RESTRICTED.BODY':
    'Tu cuenta no puede abrir posiciones de futuros en este momento. Las que están abiertas conservan sus límites.',
  'FUTURES.CLOSE.TITLE': 'Cierra tu posición de {{asset}}',
  'FUTURES.CLOSE.RESULT': 'Ganancia o pérdida',
  'FUTURES.CLOSE.FUNDING': 'Financiación',
  'FUTURES.CLOSE.YOU_GET': 'Recuperas',
  'FUTURES.CLOSE.BODY': 'Se cierra al precio de mercado, que aún puede moverse un poco.',
  'FUTURES.CLOSE.FEW_OFFERS':
    'Ahora mismo hay pocas ofertas en el mercado, así que recibes menos de lo que muestra tu posición.',
  'FUTURES.CLOSE.THIN_BOOK':
    'Ahora mismo no hay suficientes ofertas en el mercado para cerrarla. Sus límites siguen activos. Inténtalo de nuevo en un momento.',
  'FUTURES.CLOSE.CONFIRM': 'Cerrar posición',
  'FUTURES.CLOSE.DONE.TITLE': 'Tu posición de {{asset}} está cerrada',
  'FUTURES.CLOSE.DONE.BACK': 'Has recuperado {{amount}} en tu saldo en USD.',
  'FUTURES.CLOSE.DONE.COMING': 'Recuperarás {{amount}} en tu saldo en USD en unos minutos.',
  'FUTURES.CLOSE.DONE.NOTHING': 'No ha quedado nada de lo que aportaste.',
  'FUTURES.CLOSE.DONE.UNKNOWN':
    'Lo que queda del importe aportado volverá a tu saldo en USD en unos minutos.',
  'FUTURES.CLOSE.GONE.TITLE': 'No hay nada que cerrar',
  'FUTURES.CLOSE.GONE.BODY': 'Esta posición ya ha terminado.',
  'FUTURES.HOLDINGS.LONG': 'Largo',
  'FUTURES.HOLDINGS.SHORT': 'Corto',
  'FUTURES.PNL': 'Ganancias y pérdidas',
  'FUTURES.POSITION_SIZE': 'Tamaño de la posición',
  'FUTURES.FUNDING_RATE': 'Tasa de financiación',
  'FUTURES.OPEN_POSITION.YOUR_POSITION': 'Tu posición',
  'FUTURES.OPEN_POSITION.LONG': 'Largo',
  'FUTURES.OPEN_POSITION.SHORT': 'Corto',
  'FUTURES.OPEN_POSITION.SHARE_HINT': 'Comparte tu resultado como imagen',
  'FUTURES.OPEN_POSITION.DETAILS': 'Detalles',
  'FUTURES.OPEN_POSITION.DIRECTION': 'Dirección',
  'FUTURES.OPEN_POSITION.FUNDING': 'Financiación hasta ahora',
  'FUTURES.OPEN_POSITION.ENTRY': 'Precio de entrada',
  'FUTURES.OPEN_POSITION.LIQUIDATION': 'Precio de liquidación',
  'FUTURES.OPEN_POSITION.MARGIN': 'Importe aportado',
  'FUTURES.OPEN_POSITION.LIMITS': 'Límites',
  'FUTURES.OPEN_POSITION.STOP_LOSS': 'Stop-loss',
  'FUTURES.OPEN_POSITION.TAKE_PROFIT': 'Take-profit',
  'FUTURES.OPEN_POSITION.NO_LIMIT': 'Sin fijar',
  'FUTURES.OPEN_POSITION.EDIT_LIMITS': 'Editar límites',
  'FUTURES.OPEN_POSITION.CLOSE': 'Cerrar posición',
  'FUTURES.OPEN_POSITION.ADD': 'Ampliar',
  'FUTURES.OPEN_NEW_POSITION.OPEN_INTEREST': 'Interés abierto',
  'FUTURES.OPEN_NEW_POSITION.LONG': 'Largo',
  'FUTURES.OPEN_NEW_POSITION.SHORT': 'Corto',
  'FUTURES.DETAIL.TITLE': 'Futuros de {{asset}}',
  'FUTURES.DETAIL.DAY': 'últimas 24 horas',
  'FUTURES.DETAIL.HISTORY': 'Historial de futuros',
  'FUTURES.DETAIL.ENDED':
    'Tu posición ha terminado. Lo que quedaba de ella vuelve a tu saldo en USD.',
  'FUTURES.DETAIL.LEFT':
    'Ya no te ofrecemos este contrato. Puedes cerrar una posición en él, pero no abrir ninguna.',
  'FUTURES.DETAIL.SEE_HISTORY': 'Ver qué ha pasado',
  'FUTURES.DETAIL.UNKNOWN.TITLE': 'Este contrato no está disponible',
  'FUTURES.DETAIL.UNKNOWN.BODY': 'Puede que haya terminado o que no se ofrezca donde vives.',
  'FUTURES.DETAIL.UNKNOWN.ACTION': 'Ver todos los contratos',
  'FUTURES.STATUS.DISABLED':
    'Las operaciones están en pausa. Tus posiciones y sus límites se mantienen.',
  'FUTURES.STATUS.OFFLINE':
    'El servicio de futuros no está conectado. Ahora no se pueden abrir ni cerrar posiciones.',
  'FUTURES.STATUS.CONNECT': 'Conectar de nuevo',
  'FUTURES.STATUS.RESTRICTED':
    'En este momento no puedes abrir posiciones de futuros. Las que están abiertas conservan sus límites.',
  'FUTURES.STATUS.SESSION_ENDED':
    'Hemos perdido la conexión con tu cuenta de futuros. Tus posiciones y sus límites se mantienen.',
  'FUTURES.STATUS.DEGRADED':
    'El servicio de futuros va lento en este momento. Las órdenes pueden tardar más.',
  'FUTURES.CHART.SHOW_LINE': 'Mostrar una línea',
  'FUTURES.CHART.SHOW_CANDLES': 'Mostrar velas',
  'FUTURES.CHART.LABEL': 'Precio de {{asset}} a lo largo del tiempo',
  'FUTURES.CHART.FAILED': 'No hemos podido cargar el gráfico.',
  'FUTURES.CHART.ENTRY': 'Entrada',
  'FUTURES.CHART.STOP_LOSS': 'Stop',
  'FUTURES.CHART.TAKE_PROFIT': 'Objetivo',
  'EXPLORE.PREDICT.HINT': 'Abre la orden',
  'EXPLORE.PREDICT.RISK':
    'Con apalancamiento de {{leverage}}×. Si el precio va en sentido contrario, puedes perder todo lo que aportes.',
  'EXPLORE.PREDICT.TITLE': '¿Hacia dónde irá {{asset}}?',
};
