export default {
  'SHARE.CARD.ATH': 'Allzeithoch',
  'SHARE.CARD.IPO': 'Neu an der Börse',
};
