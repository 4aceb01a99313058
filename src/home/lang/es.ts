export default {
  'HOME.BALANCE_ERROR.TEXT': 'No hemos podido cargar tu valor total.',
  'HOME.MARKETS.PERIOD': 'Últimas 24 horas',
  'HOME.MARKETS.TITLE': 'Mercados',
  'START.BODY': 'Todo lo que tienes en un solo lugar, con precios que se mueven con el mercado.',
  'START.OFFLINE.BODY': 'Seguimos intentándolo y continuaremos en cuanto responda.',
  'START.OFFLINE.TITLE': 'No se puede conectar con Vorlan',
  'START.TITLE': 'Te damos la bienvenida a Vorlan',
};
