/**
 * Supplies the Spanish wording for the same bundle keys as the German and French tables,
 * addressing the reader as "tú". A bundle is a "cesta" throughout, so words describing it are
 * feminine, as in "Creada por"; another noun would mean changing those endings too. Word order
 * around a slot is free, but its name is not: "Deshacer {{name}}" puts it last and "{{name}} se ha
 * deshecho" first. LEAVE_OUT.BODY is a complete sentence without a slot, while its "_some" form
 * lists the excluded assets. BULLET_4_SUBTITLE ends in a space, which separates it from text
 * placed directly after it; trimming it would join the two.
 */
export default {
  'BUNDLES.AUTHOR.AUDIENCE': '{{count}} seguidores',
  'BUNDLES.AUTHOR.SINCE': 'desde {{year}}',
  'BUNDLES.AUTHOR.TITLE': 'Creada por',
  'BUNDLES.AUTHOR.VERIFIED': 'Verificada',
  'BUNDLES.AUTHOR.WEBSITE': 'Sitio web',
  'BUNDLES.BALANCE.ACTIONS.UNBUNDLE': 'Deshacer cesta',
  'BUNDLES.BALANCE.TITLE': 'Lo que tienes',
  'BUNDLES.DEFINE.ASSETS': 'Qué contiene',
  'BUNDLES.DEFINE.MARKET_CLOSED.BUY':
    'La bolsa está cerrada. Compra esta cesta cuando abra, o elige arriba una compra recurrente.',
  'BUNDLES.DEFINE.MARKET_CLOSED.SELL':
    'La bolsa está cerrada. Podrás vender esta cesta cuando abra.',
  'BUNDLES.DEFINE.NOTHING_LEFT':
    'Has excluido todos los activos de esta cesta, así que no queda nada que comprar.',
  'BUNDLES.DEFINE.NOTHING_LEFT.CHANGE': 'Cambiar los excluidos',
  'BUNDLES.DEFINE.TITLE.BUY': 'Comprar {{name}}',
  'BUNDLES.DEFINE.TITLE.SELL': 'Vender {{name}}',
  'BUNDLES.DEFINE.DELISTED':
    'Conservas lo que ya no se puede vender: {{assets}}. Para retirarlo, deshaz la cesta.',
  'BUNDLES.DEFINE.TOO_SMALL_TO_SELL':
    'Lo que queda es demasiado poco para venderlo. Deshaz la cesta para quedarte con sus activos.',
  'BUNDLES.LEAVE_OUT.TITLE': 'Excluir activos',
  'BUNDLES.LEAVE_OUT.BODY': 'Tus próximas compras pueden omitir algunos.',
  'BUNDLES.LEAVE_OUT.BODY_some': 'Excluidos de tus próximas compras: {{assets}}',
  'BUNDLES.ORDERS.ANOTHER': 'Crear otra',
  'BUNDLES.ORDERS.ERROR': 'No hemos podido cargar tus compras recurrentes',
  'BUNDLES.ORDERS.NEXT': 'Próxima compra el {{date}}',
  'BUNDLES.ORDERS.NONE.BODY':
    'Invierte la misma cantidad cada semana o mes, hagan lo que hagan los precios. Puedes parar cuando quieras.',
  'BUNDLES.ORDERS.NONE.TITLE': 'Compra de forma periódica',
  'BUNDLES.ORDERS.PAUSED': 'En pausa: ver por qué',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DAILY_INFO':
    'Se reajusta a sus porcentajes cada día. <Link>Más información</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DEFAULT_INFO':
    'Se reajusta a sus porcentajes de vez en cuando. <Link>Más información</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_MONTHLY_INFO':
    'Se reajusta a sus porcentajes cada mes. <Link>Más información</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_QUARTERLY_INFO':
    'Se reajusta a sus porcentajes cada tres meses. <Link>Más información</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_TOKENIZED_INFO':
    'Contiene acciones tokenizadas, que se negocian mientras su mercado está abierto. <Link>Más información</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_WEEKLY_INFO':
    'Se reajusta a sus porcentajes cada semana. <Link>Más información</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_YEARLY_INFO':
    'Se reajusta a sus porcentajes cada año. <Link>Más información</Link>',
  'BUNDLES.TRANSACTION.RISK_RATING.HIGHER_RISK_BUNDLE':
    'Esta cesta tiene más riesgo del que tus respuestas indican para ti.',
  'BUNDLES.TRANSACTION.RISK_RATING.LOWER_RISK_BUNDLE':
    'Esta cesta tiene menos riesgo del que tus respuestas indican para ti.',
  'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.DESCRIPTION':
    'Sus activos se están cambiando a la versión nueva. Podrás volver a operar con ella en un momento.',
  'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.TITLE': 'Esta cesta se está actualizando',
  'BUNDLES_V2.COMPOSITION_DETAILS.DISCLAIMER':
    'Tu dinero se reparte según estos porcentajes. Las cantidades exactas dependen de los precios en el momento de comprar.',
  'BUNDLES_V2.COMPOSITION_DETAILS.TITLE': 'Qué contiene {{name}}',
  'BUNDLES_V2.DELISTED_NOTIFICATION.BUTTON': 'Deshacer {{bundleName}}',
  'BUNDLES_V2.DELISTED_NOTIFICATION.DESCRIPTION':
    'Conservas lo que tienes. Para vender o retirar sus activos uno a uno, deshaz la cesta.',
  'BUNDLES_V2.DELISTED_NOTIFICATION.TITLE': 'Un activo de {{bundleName}} ya no se puede comprar',
  'BUNDLES_V2.DETAILS.ALLOCATION': 'Qué contiene',
  'BUNDLES_V2.DETAILS.ALLOCATION.BALANCE': 'Valor',
  'BUNDLES_V2.DETAILS.ALLOCATION.DRIFT': 'Desviación',
  'BUNDLES_V2.DETAILS.ALLOCATION_HINT': 'Objetivo / ahora',
  'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR': 'No se han podido cargar algunos datos.',
  'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR_RELOAD': 'Recargar',
  'BUNDLES_V2.DETAILS.CHART_LABEL': 'Si hubieras invertido {{amount}}',
  'BUNDLES_V2.DETAILS.NOT_FOUND': 'Esta cesta ya no se ofrece.',
  'BUNDLES_V2.DETAILS.PAST_PERFORMANCE_DISCLAIMER':
    'Rentabilidades pasadas no garantizan rentabilidades futuras. <Link>Leer más</Link>',
  'BUNDLES_V2.DETAILS.RISK': 'Riesgos',
  'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_BODY':
    'El objetivo es el porcentaje que debe tener cada activo. Los precios alejan de él el porcentaje real, hasta que la cesta se reajusta.',
  'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_HEADER': 'Porcentaje objetivo y porcentaje real',
  'BUNDLES_V2.QUOTE_DETAILS.FEE': 'Comisión {{amount}}',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.RECEIVES': 'Comprado',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.SPENDS': 'Vendido',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.TITLE': 'Reajuste de {{name}}',
  'BUNDLES_V2.RISK_SHEET.BODY':
    '<Paragraph>Una cesta reparte tu dinero entre varios activos. Todos pueden caer a la vez, y puedes perder lo que inviertas.</Paragraph><Paragraph>Lee sobre cada activo en nuestras <Link>fichas de activos</Link>.</Paragraph>',
  'BUNDLES_V2.RISK_SHEET.TITLE': 'Qué puede salir mal',
  'BUNDLES_V2.UNBUNDLE.CONFIRM': 'Deshacer cesta',
  'BUNDLES_V2.UNBUNDLE.BODY':
    'Estos activos se quedan en tu cuenta y puedes operar con cada uno por separado. No se vende nada y no hay comisión.',
  'BUNDLES_V2.UNBUNDLE.DONE.BODY': 'Sus activos están en tu cartera y puedes operar con ellos.',
  'BUNDLES_V2.UNBUNDLE.DONE.PORTFOLIO': 'Ir a la cartera',
  'BUNDLES_V2.UNBUNDLE.DONE.TITLE': '{{name}} se ha deshecho',
  'BUNDLES_V2.UNBUNDLE.EMPTY': 'No queda nada en esta cesta.',
  'BUNDLES_V2.UNBUNDLE.FAILED':
    'La cesta no se ha deshecho y nada ha cambiado. Inténtalo de nuevo.',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.BUTTON': 'Entendido',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.DESCRIPTION':
    'Tu cesta está como estaba. Inténtalo de nuevo en un rato.',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.TITLE': 'Ahora no se pueden deshacer cestas',
  'BUNDLES_V2.UNBUNDLE.TITLE': 'Deshacer {{name}}',
  'BUNDLES_V2.UNBUNDLE.TOTAL': 'En total',
  'BUNDLES.INTRO.STOCKS.BULLET_1.TEXT':
    'Tienes una parte de cada empresa, y sus dividendos son tuyos.',
  'BUNDLES.INTRO.STOCKS.BULLET_1.TITLE': 'Acciones reales',
  'BUNDLES.INTRO.STOCKS.BULLET_2.TEXT':
    'Todo se compra y se vende a la vez, así que hay que esperar mientras la bolsa está cerrada.',
  'BUNDLES.INTRO.STOCKS.BULLET_2.TITLE': 'Horario de la bolsa',
  'BUNDLES.INTRO.STOCKS.BULLET_3.TEXT':
    'Cada cesta tiene un nivel de riesgo. Te avisamos cuando no encaja con el tuyo.',
  'BUNDLES.INTRO.STOCKS.BULLET_3.TITLE': 'Un riesgo a tu medida',
  'BUNDLES.INTRO.STOCKS.RECOMMENDED': 'Encaja con tu riesgo',
  'BUNDLES.INTRO.STOCKS.TEXT': 'Una sola compra reparte tu dinero entre varias empresas.',
  'BUNDLES.INTRO.STOCKS.TITLE': 'Cestas de acciones',
  'BUNDLES.INTRO.TOKENIZED.BULLET_1.TEXT':
    'Un token sigue el precio de una acción, que se guarda por ti. No da derecho a voto.',
  'BUNDLES.INTRO.TOKENIZED.BULLET_1.TITLE': 'Qué es una acción tokenizada',
  'BUNDLES.INTRO.TOKENIZED.BULLET_2.TEXT':
    'Todo se compra y se vende a la vez, así que hay que esperar mientras el mercado está cerrado.',
  'BUNDLES.INTRO.TOKENIZED.BULLET_2.TITLE': 'Horario de la bolsa',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.ACTION': 'Empezar',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.TEXT':
    'Esta cesta contiene acciones tokenizadas. Antes de que puedas comprarla, tenemos que hacerte unas preguntas sobre ellas.',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.TITLE': 'Un paso antes de comprar',
  'BUNDLES.INTRO.TOKENIZED.TEXT': 'Esta cesta contiene empresas en forma de tokens.',
  'BUNDLES.INTRO.TOKENIZED.TITLE': 'Cestas de acciones tokenizadas',
  'CRYPTO_BUNDLES.INTRO.CONTINUE': 'Continuar',
  'CRYPTO_BUNDLES.INTRO.NEXT': 'Siguiente',
  'CRYPTO_BUNDLES.INTRO.SEE_BUNDLES': 'Ver las cestas',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_SUBTITLE':
    'Una sola compra reparte tu dinero según porcentajes fijos.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_TITLE': 'Muchos activos, una decisión',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_SUBTITLE': 'Vende la parte que quieras cuando quieras.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_TITLE': 'Entra y sal en cualquier momento',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_SUBTITLE':
    'El reajuste periódico evita que un activo acabe pesando demasiado.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_TITLE': 'Siempre en equilibrio',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE':
    'Los activos de una cesta son tuyos. Deshazla para tener cada uno por separado. ',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK': '¿Qué precio tiene una cesta?',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_BODY':
    'Una cesta no tiene precio propio. Vale lo que valen juntos sus activos, a sus precios actuales.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_TITLE': 'El precio de una cesta',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_TITLE': 'Sigue siendo tuya',
  'CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE':
    'Un conjunto de activos que compras y vendes como uno solo.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.TITLE': 'Descubre las cestas',
  'CRYPTO_BUNDLES.INTRO.FAQ': 'Preguntas y respuestas',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.SUBTITLE':
    'Añadimos cestas nuevas de vez en cuando. Mientras tanto, todas están en la búsqueda.',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.TITLE': 'Aún no hay cestas para tu nivel de riesgo',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.SUBTITLE': 'Todas las cestas están en la búsqueda.',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.TITLE': 'No hemos podido cargar nuestras sugerencias',
};
