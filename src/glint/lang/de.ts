export default {
  'GLINT.CTA.BUY': '{{asset}} kaufen',
  'GLINT.CTA.HISTORY': 'Dein Handel mit {{asset}}',
  'GLINT.CTA.AUTO_EARN': 'Jetzt verdienen',
  'GLINT.CTA.DEPOSIT': 'Geld einzahlen',
};
