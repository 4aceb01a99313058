/**
 * Holds the French wording under the same keys as the German and Spanish tables. The customer is
 * “vous” here, where the other two use the familiar form. Apostrophes are the typographic ’, which
 * needs no escape inside single quotes; a straight one would end the string. With “5 minutes” for
 * `time`, WAIT_chat reads “Réponse aux messages en 5 minutes environ”, so the value must carry its
 * own unit. LOCKED.CRYPTO is a question because it labels the button that leads from the general
 * notice to the one on crypto, whose title and body, under LOCKED_CRYPTO, are the answer.
 */
export default {
  'INAPP_SUPPORT_CENTER.CALL_SAFETY.BODY':
    'Nos agents ne demandent jamais votre mot de passe, un code ni un accès à distance à votre téléphone. Ils ne vous demandent jamais de transférer de l’argent. Si quelqu’un le fait, raccrochez.',
  'INAPP_SUPPORT_CENTER.CALL_SAFETY.TITLE': 'Restez en sécurité au téléphone',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.CODE':
    'Lisez votre code d’assistance à l’agent quand il le demande.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.DETAILS':
    'Ayez les détails sous la main : la date, le montant ou l’adresse.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.PLACE': 'Trouvez un endroit calme avec une bonne connexion.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.TITLE': 'Avant d’appeler',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.AGENT': 'Assistance {{APP_TITLE}}',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.BODY':
    'Appelez notre équipe par Internet. C’est gratuit, et nous savons déjà qui vous êtes.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL': 'Appeler',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL_AGAIN': 'Rappeler',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_BODY':
    'Personne ne peut prendre votre appel pour l’instant. Écrivez-nous, et nous vous répondrons dès que possible.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_TITLE': 'Nos lignes sont fermées',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DONE': 'Terminé',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_BODY':
    'La connexion a été perdue. Vérifiez la vôtre, puis rappelez-nous.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_TITLE': 'Votre appel a été coupé',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.ENDED_BODY': 'Nous espérons avoir pu vous aider.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_BODY':
    'Réessayez dans un instant, ou écrivez-nous.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_TITLE': 'Votre appel n’a pas pu aboutir',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.HANG_UP': 'Raccrocher',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_BODY':
    'Autorisez le micro dans les réglages, pour que notre agent puisse vous entendre.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_SETTINGS': 'Ouvrir les réglages',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_TITLE': 'Impossible d’utiliser votre micro',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MUTE': 'Muet',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER': 'Haut-parleur',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER_OFF': 'Couper le haut-parleur',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.TITLE': 'Parlez à quelqu’un',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.UNMUTE': 'Réactiver le micro',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.WRITE': 'Nous écrire',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.DISMISS': 'Ignorer',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.OPEN': 'Assistance, {{status}}. Revenir à votre appel',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.TITLE': 'Assistance',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL': 'Nous appeler',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL_DESCRIPTION':
    'Depuis l’app, pour que nous sachions que c’est vous',
  'INAPP_SUPPORT_CENTER.CONTACT.CONVERSATIONS': 'Vos conversations',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM': 'Écrire un e-mail',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM_DESCRIPTION': 'Nous répondons par e-mail',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_chat': 'Réponse aux messages en {{time}} environ',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_voice': 'L’attente est d’environ {{time}}',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOK': 'Prendre rendez-vous',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOKED': 'Votre rendez-vous est pris',
  'INAPP_SUPPORT_CENTER.MANAGER.ROLE': 'Votre contact dédié',
  'INAPP_SUPPORT_CENTER.MANAGER.WRITE': 'Écrire un e-mail',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BODY':
    'Nous avons vu des signes que quelqu’un essaie peut-être de vous escroquer, et avons limité votre compte pour protéger votre argent. Cessez de parler à quiconque vous dit de le transférer. Nous ne vous demanderons jamais votre mot de passe ni un code.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CONTACT': 'Contacter l’assistance',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CRYPTO': 'Et mes cryptos ?',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.BODY':
    'Elles sont toutes là, et elles sont à vous. Vous ne pouvez pas les envoyer à une autre adresse avant que nous en ayons parlé, car personne ne peut annuler un transfert sur une blockchain.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.TITLE':
    'Vos cryptos sont en sécurité chez nous',
};
