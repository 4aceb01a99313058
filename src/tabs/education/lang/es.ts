/**
 * Holds the Spanish texts of the lessons and the margin sheet. Names in double braces are
 * placeholders: minAmount in AMOUNT.BODY, and APP_TITLE in the sheet's body and in both labels for
 * the Pro app. They may move within a sentence but must not be translated or renamed. Here the
 * amount follows “con”, so the sentence works for 10 as well as for 2,000. LearnMoreButton at the
 * end of SPREAD.BODY is a tag without content, which is easily lost in an edit because no words
 * mark its place. The reader is addressed as tú.
 */
export default {
  'LEARN_THE_BASICS.DONE': 'Listo',
  'LEARN_THE_BASICS.LEARN_MORE': 'Leer sobre estrategias',
  'LEARN_THE_BASICS.NEXT': 'Siguiente',
  'LEARN_THE_BASICS.PAGES.AMOUNT.TITLE': 'Empieza con poco',
  'LEARN_THE_BASICS.PAGES.AMOUNT.BODY':
    '<Text>No tienes que comprar una moneda entera. Puedes empezar con {{minAmount}}.</Text><BulletPoint><BulletPointTitle>Solo lo que te sobre</BulletPointTitle><BulletPointText>Los precios pueden bajar mucho y rápido. Deja fuera el dinero que necesitas para facturas y emergencias.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>Compra más a medida que aprendas</BulletPointTitle><BulletPointText>Puedes comprar más en cualquier momento y vender cuando quieras.</BulletPointText></BulletPoint>',
  'LEARN_THE_BASICS.PAGES.CRYPTO.TITLE': 'Qué compras',
  'LEARN_THE_BASICS.PAGES.CRYPTO.BODY':
    '<Text>Una moneda es dinero digital o una parte de una red sobre la que la gente construye. No la emite ningún banco, y su precio es lo que otros pagan por ella.</Text><BulletPointWithTitle><BulletPointTitle>Conviene saberlo</BulletPointTitle><BulletPointText>Las criptomonedas se negocian día y noche.</BulletPointText><BulletPointText>Ninguna garantía de depósitos las cubre.</BulletPointText><BulletPointText>Las monedas grandes suelen moverse menos que las pequeñas.</BulletPointText></BulletPointWithTitle>',
  'LEARN_THE_BASICS.PAGES.REGULARLY.TITLE': 'Compra de forma periódica',
  'LEARN_THE_BASICS.PAGES.REGULARLY.BODY':
    '<Text>Nadie sabe cuál es el mejor día para comprar. Con el mismo importe cada semana o mes, compras más cuando los precios están bajos y menos cuando están altos.</Text><Notification>Una compra recurrente lo hace por ti. Puedes pararla cuando quieras.</Notification>',
  'LEARN_THE_BASICS.PAGES.SPREAD.TITLE': 'Reparte el riesgo',
  'LEARN_THE_BASICS.PAGES.SPREAD.BODY':
    '<BulletPoint><BulletPointTitle>Varias monedas</BulletPointTitle><BulletPointText>Lo que una pierde, otra puede ganarlo. Una cesta contiene muchas a la vez.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>Un plan para ambos casos</BulletPointTitle><BulletPointText>Decide antes de comprar cuándo venderías, con ganancia y con pérdida.</BulletPointText></BulletPoint><LearnMoreButton/>',
  'LEARN_THE_BASICS.TITLE': 'Aprende lo básico',
  'MARGIN_SHEET.BODY':
    'Con margen, operas con más de lo que tienes. Las ganancias y las pérdidas crecen por igual, y puedes perder todo lo que pongas. Lo encuentras en {{APP_TITLE}} Pro, con esta misma cuenta.',
  'MARGIN_SHEET.ELIGIBILITY': 'Quién puede operar con margen',
  'MARGIN_SHEET.GET_PRO': 'Conseguir {{APP_TITLE}} Pro',
  'MARGIN_SHEET.LEARN_MORE': 'Más información',
  'MARGIN_SHEET.OPEN_PRO': 'Abrir {{APP_TITLE}} Pro',
  'MARGIN_SHEET.TITLE': 'Operar con margen',
};
