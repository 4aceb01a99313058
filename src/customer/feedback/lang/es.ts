/**
 * Spanish texts for the feedback title and the notes of version 3.0.0. The keys mirror those in
 * `texts.ts`, so a key renamed there has to be renamed here as well.
 */
export default {
  'FEEDBACK.TITLE': 'Danos tu opinión',
  'UPDATE_NOTES.3_0_0.EXPLORE.BODY':
    'Monedas, acciones y noticias en un solo lugar, con una búsqueda para todo.',
  'UPDATE_NOTES.3_0_0.EXPLORE.TITLE': 'Más que explorar',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.BODY': 'Mira cómo ha ido todo lo que tienes, el día que elijas.',
  'UPDATE_NOTES.3_0_0.PORTFOLIO.TITLE': 'Una cartera más clara',
  'UPDATE_NOTES.3_0_0.SECURITY.BODY':
    'Inicia sesión con una llave de acceso: nada que recordar ni escribir.',
  'UPDATE_NOTES.3_0_0.SECURITY.TITLE': 'Más seguro y más rápido',
  'UPDATE_NOTES.TITLE': 'Novedades de la versión {{version}}',
};
