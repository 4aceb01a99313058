export default {
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.LATER': 'Jeter d’abord un œil',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.NEXT': 'Vérifier mon identité',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TEXT':
    'Avant tout dépôt ou ordre, nous devons savoir qui vous êtes. Cela prend quelques minutes.',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TITLE': 'Votre compte est créé',
  'ONBOARDING.ACCOUNT_RESTRICTED.CLOSE': 'Fermer',
  'ONBOARDING.ACCOUNT_RESTRICTED.TEXT':
    'Nous ne pouvons pas proposer nos services là où vous vivez : vous ne pouvez donc ni déposer d’argent ni acheter ou vendre avec ce compte.',
  'ONBOARDING.ACCOUNT_RESTRICTED.TITLE': 'Votre compte est restreint',
  'ONBOARDING.ACTIVATION_SIGNIN.NEXT': 'Activer le compte',
  'ONBOARDING.ACTIVATION_SIGNIN.PASSWORD_MISSING':
    'Saisissez le mot de passe choisi à l’inscription.',
  'ONBOARDING.ACTIVATION_SIGNIN.START_OVER': 'Recommencer l’inscription',
  'ONBOARDING.ACTIVATION_SIGNIN.TEXT':
    'Saisissez vos informations d’inscription, et le code de notre e-mail.',
  'ONBOARDING.ACTIVATION_SIGNIN.TITLE': 'Terminer l’inscription',
  'ONBOARDING.ACTIVATION_SIGNIN.WRONG_CREDENTIALS':
    'Cet e-mail et ce mot de passe ne correspondent à aucune inscription. Vérifiez-les, ou recommencez l’inscription.',
  'ONBOARDING.AUTO_EARN_CONSENT':
    'Les conditions couvrent aussi Auto Earn, que vous pouvez activer et désactiver à tout moment.',
  'ONBOARDING.CONFIRM_ACCOUNT.NEXT': 'Créer le compte',
  'ONBOARDING.CONFIRM_ACCOUNT.PRIMING':
    'Nous vous demanderons ensuite où vous vivez et vérifierons votre identité. Gardez votre pièce d’identité à portée de main.',
  'ONBOARDING.CONFIRM_ACCOUNT.TEXT':
    'Vous n’avez pas encore de compte {{APP_TITLE}}. Nous pouvons en ouvrir un pour vous maintenant.',
  'ONBOARDING.CONFIRM_ACCOUNT.TITLE': 'Confirmez votre nouveau compte',
  'ONBOARDING.COUNTRY.CHECK_STALLED':
    'Impossible de vérifier votre position pour l’instant. Nous continuons d’essayer.',
  'ONBOARDING.COUNTRY.COUNTRY_SELECTOR': 'Sélecteur de pays',
  'ONBOARDING.COUNTRY.LABEL': 'Pays',
  'ONBOARDING.COUNTRY.NEXT': 'Continuer',
  'ONBOARDING.COUNTRY.PROVINCE': 'Province',
  'ONBOARDING.COUNTRY.REGIONS_STALLED':
    'Impossible de charger la liste pour l’instant. Nous continuons d’essayer.',
  'ONBOARDING.COUNTRY.REGION_SELECTOR': 'Sélecteur de région',
  'ONBOARDING.COUNTRY.SIGN_OUT': 'Se déconnecter',
  'ONBOARDING.COUNTRY.STATE': 'État',
  'ONBOARDING.COUNTRY.STATE_V2': 'État ou province',
  'ONBOARDING.COUNTRY.TEXT':
    'Cela détermine ce que nous pouvons vous proposer, et doit correspondre à vos documents.',
  'ONBOARDING.COUNTRY.TITLE': 'Choisissez votre pays',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_ACTIVE':
    'Votre compte est déjà actif. Fermez cet écran, puis connectez-vous.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_CLOSED':
    'Ce compte a été clôturé. Contactez l’assistance si vous avez besoin de ses données.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_EXPIRED':
    'Ce code ne fonctionne plus. Demandez un nouvel e-mail.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_INCOMPLETE': 'Saisissez les 6 chiffres de notre e-mail.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_WRONG':
    'Ce code est incorrect. Consultez notre dernier e-mail.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID':
    'Saisissez une adresse e-mail, comme nom@exemple.com.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_TAKEN':
    'Cette adresse a déjà un compte. Connectez-vous, ou utilisez-en une autre.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC': 'Une erreur s’est produite. Veuillez réessayer.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC_TITLE': 'Impossible de créer votre compte',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.PASSWORD_WEAK':
    'Choisissez un mot de passe qui respecte toutes les règles ci-dessous.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_NOT_ELIGIBLE':
    'Votre code de parrainage n’est pas valable là où vous vivez. Retirez-le pour continuer.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_OWN':
    'C’est votre propre code de parrainage. Utilisez celui qu’un ami vous a donné.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_UNKNOWN':
    'Nous ne connaissons pas ce code de parrainage.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.TOO_MANY':
    'Trop de tentatives. Patientez quelques minutes, puis réessayez.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNAVAILABLE':
    '{{APP_TITLE}} est injoignable pour l’instant. Vérifiez votre connexion, puis réessayez.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNKNOWN':
    'Nous n’avons pas reçu de réponse, et vos informations sont peut-être déjà enregistrées. Vérifiez votre connexion et réessayez.',
  'ONBOARDING.EMAIL.LABEL': 'E-mail',
  'ONBOARDING.EMAIL.NEXT': 'Continuer',
  'ONBOARDING.EMAIL.PASSWORD_LABEL': 'Mot de passe',
  'ONBOARDING.EMAIL.SIGN_IN': 'J’ai déjà un compte',
  'ONBOARDING.EMAIL.TEXT': 'Nous vous enverrons un code pour confirmer votre adresse.',
  'ONBOARDING.EMAIL.TITLE': 'Créez votre compte',
  'ONBOARDING.EMI_DISCLAIMER':
    'L’argent de votre compte est de la monnaie électronique. Il est protégé, mais n’est pas couvert par le Financial Services Compensation Scheme.',
  'ONBOARDING.FINRA_DISCLAIMER':
    'Les actions sont proposées par un membre de la <0>FINRA</0> et de la <1>SIPC</1>. Les cryptoactifs ne sont pas protégés par la SIPC. <2>Lire les mentions</2>.',
  'ONBOARDING.MICA_DISCLAIMER':
    'Les cryptoactifs peuvent perdre leur valeur, et ne sont couverts par aucune garantie des dépôts ni aucun système d’indemnisation des investisseurs.',
  'ONBOARDING.REFERRAL_CODE_PANEL.APPLY': 'Appliquer le code',
  'ONBOARDING.REFERRAL_CODE_PANEL.DONE': 'Terminé',
  'ONBOARDING.REFERRAL_CODE_PANEL.EXPIRED':
    'Un code ne peut être ajouté que dans les deux heures qui suivent l’inscription.',
  'ONBOARDING.REFERRAL_CODE_PANEL.LABEL': 'Code de parrainage',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.LOTTERY':
    'Cette offre vous inscrit à un tirage au sort dès que vous remplissez les conditions.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.MILESTONES':
    'Cette offre récompense chaque étape que vous franchissez.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.SIMPLE':
    'Cette offre vous récompense dès que vous remplissez les conditions.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.LOTTERY':
    'Vous et votre ami participez à un tirage au sort dès que vous remplissez les conditions.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.MILESTONES':
    'Vous et votre ami gagnez des récompenses à chaque étape que vous franchissez.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE':
    'Cette invitation vous rapporte {{rewardAmount}} dès que vous remplissez les conditions.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE.NO_AMOUNT':
    'Cette invitation vous rapporte une récompense dès que vous remplissez les conditions.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.TITLE': 'Code appliqué',
  'ONBOARDING.REFERRAL_CODE_PANEL.REMOVE': 'Retirer le code',
  'ONBOARDING.REFERRAL_CODE_PANEL.TEXT':
    'Saisissez le code qu’un ami ou une campagne vous a donné.',
  'ONBOARDING.REFERRAL_CODE_PANEL.TITLE': 'Ajouter un code de parrainage',
  'ONBOARDING.REFERRAL_CODE_PROMPT.ADD': 'Vous avez un code de parrainage ?',
  'ONBOARDING.REFERRAL_CODE_PROMPT.APPLIED': 'Code de parrainage appliqué',
  'ONBOARDING.REFERRAL_CODE_PROMPT.CHANGE': 'Changer de code de parrainage',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.BODY':
    'Vous pouvez tout de même vous inscrire, sans la récompense. Touchez pour lire les conditions de l’offre.',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.TITLE':
    'Votre code n’est pas valable là où vous vivez',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.BODY':
    'Saisissez-le à nouveau, ou continuez sans la récompense.',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.TITLE': 'Impossible de confirmer votre code',
  'ONBOARDING.RESTRICTED_REGION.ERROR': 'Nos services sont limités là où vous vivez.',
  'ONBOARDING.RESTRICTED_REGION.LEARN_MORE': 'En savoir plus',
  'ONBOARDING.RESTRICTED_REGION.NOTICE':
    'Vous pouvez ouvrir un compte, mais ne pourrez peut-être pas l’utiliser entièrement.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED':
    'Nous ne pouvons pas proposer nos services là où vous vivez.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED_VERIFY':
    'Nous ne pourrons peut-être pas vérifier les clients là où vous vivez.',
  'ONBOARDING.TERMS.ACCEPT': 'Accepter les conditions',
  'ONBOARDING.TERMS.TEXT':
    'J’accepte les <terms>conditions d’utilisation</terms> et j’ai lu la <privacy>politique de confidentialité</privacy>.',
  'ONBOARDING.VERIFY_EMAIL.CHANGE_ADDRESS': 'Utiliser une autre adresse e-mail',
  'ONBOARDING.VERIFY_EMAIL.CODE_LABEL': 'Code d’activation',
  'ONBOARDING.VERIFY_EMAIL.NEXT': 'Activer le compte',
  'ONBOARDING.VERIFY_EMAIL.SPAM_HINT':
    'Rien reçu ? Cela peut prendre une minute, ou se trouver dans vos spams.',
  'ONBOARDING.VERIFY_EMAIL.TEXT':
    'Saisissez le code que nous avons envoyé à {{email}}, ou ouvrez le lien dans cet e-mail.',
  'ONBOARDING.VERIFY_EMAIL.TITLE': 'Consultez vos e-mails',
};
