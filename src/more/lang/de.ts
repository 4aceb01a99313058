/**
 * German titles for three cards, looked up by text key.
 */
export default {
  'MORE.CARDS.BIXO.TITLE': 'Bixo',
  'MORE.CARDS.PERPS.TITLE_V2': 'Perpetual Futures',
  'MORE.CARDS.PROPS.TITLE': 'Prop-Challenge',
};
