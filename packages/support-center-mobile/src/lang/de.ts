export default {
  'INAPP_SUPPORT_CENTER.CMS.RETRY': 'Erneut versuchen',
  'INAPP_SUPPORT_CENTER.COMMON.LEARN_MORE': 'Mehr erfahren',
  'INAPP_SUPPORT_CENTER.COMMON.SOMETHING_WENT_WRONG': 'Etwas ist schiefgelaufen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CONNECTING': 'Verbindung wird hergestellt …',
};
