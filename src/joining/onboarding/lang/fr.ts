/**
 * French wording for the same account joining, verification and closure messages, under the same
 * keys as the Spanish table. It is plain data: a caller looks up a full dotted key, fills the
 * {{...}} slots if the text has them and shows the result. Because the two tables share keys and
 * slot names, the calling code can stay the same whichever language is in use. The reader is
 * addressed formally as vous throughout the instructions, while answers and confirmations the
 * reader picks are phrased with je.
 */
export default {
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.TITLE': 'Clôturer votre compte',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BODY': 'Voici ce qu’il faut savoir avant de partir.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.NEXT': 'Continuer',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BALANCES': 'Retirez d’abord votre argent et annulez vos ordres.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.DOCUMENTS':
    'Téléchargez les relevés nécessaires à vos impôts tant que vous pouvez vous connecter.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.RECORDS':
    'Nous conservons les données que la loi nous impose de conserver.',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.TITLE': 'Pourquoi partez-vous ?',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.BODY': 'Choisissez tout ce qui s’applique.',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.NEXT': 'Continuer',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.another_account': 'J’ai un autre compte',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.fees': 'Les frais sont trop élevés',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.hard_to_use': 'L’app est difficile à utiliser',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.missing_features':
    'Il manque des actifs ou des fonctions dont j’ai besoin',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.not_investing': 'J’ai arrêté d’investir',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.other': 'Autre chose',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.security': 'La sécurité ou la confidentialité m’inquiète',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.TITLE': 'Avant de le clôturer',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.NEXT': 'Continuer',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.FIRST_VISIT':
    'Ces points bloquent la clôture. Réglez-les à votre rythme, et revenez quand vous aurez terminé.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.LATER_VISIT': 'Voici ce qu’il reste à régler.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR': 'Rien ne s’y oppose',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR_BODY':
    'Vous n’avez plus rien à retirer, et rien n’est en cours.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN': 'Un point nécessite notre aide',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN.HINT': 'Contactez l’assistance pour le régler',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_one': 'Vous détenez {{count}} actif',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_other': 'Vous détenez {{count}} actifs',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.HINT':
    'Retirez tout, ou vendez et retirez l’argent',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.SELL': 'Vendre',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.WITHDRAW': 'Retirer',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_one': '{{count}} actif rapporte des récompenses',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_other':
    '{{count}} actifs rapportent des récompenses',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn.HINT':
    'Sortez-les du staking avant de les retirer',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_one': '{{count}} prêt est en cours',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_other': '{{count}} prêts sont en cours',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan.HINT': 'Remboursez ce que vous devez',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership': 'Votre abonnement continue',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership.HINT':
    'La boutique d’applications vous le facture jusqu’à sa résiliation, même une fois votre compte fermé',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_one': '{{count}} ordre est programmé',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_other': '{{count}} ordres sont programmés',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders.HINT': 'Annulez tous vos ordres',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_one': '{{count}} opération est en cours',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_other': '{{count}} opérations sont en cours',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending.HINT': 'Attendez que tout soit réglé',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_one':
    '{{count}} position en futures est ouverte',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_other':
    '{{count}} positions en futures sont ouvertes',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures.HINT': 'Clôturez toutes vos positions',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_one': 'Vous détenez {{count}} jeton on-chain',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_other':
    'Vous détenez {{count}} jetons on-chain',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain.HINT':
    'Vendez-les d’abord : leur wallet ferme avec votre compte',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_one':
    'Vous détenez {{count}} actif sur votre compte Bixo',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_other':
    'Vous détenez {{count}} actifs sur votre compte Bixo',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay.HINT': 'Transférez d’abord tout vers ce compte',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_one':
    '{{count}} compte financé peut encore vous rapporter',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_other':
    '{{count}} comptes financés peuvent encore vous rapporter',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props.HINT':
    'Clôturez ses positions, et retirez votre bénéfice',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards': '{{amount}} de récompenses restent à verser',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards.HINT':
    'Vous les perdez si vous clôturez votre compte avant leur versement',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.TITLE': 'Clôturer définitivement ?',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.BODY': 'Cette action est irréversible.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.NEXT': 'Clôturer mon compte',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SKIP': 'Garder mon compte',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CONFIRM_CHECK':
    'Je comprends que mon compte sera clôturé définitivement.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGN_IN':
    'Votre session prend fin sur tous vos appareils, et vous ne pouvez plus vous connecter.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DEPOSITS':
    'Tout envoi ultérieur à vos adresses de dépôt peut être perdu.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DUST':
    'Vous renoncez à tout reliquat d’une valeur totale inférieure à 1 dollar américain.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.REFUSED':
    'Impossible de clôturer votre compte. Revenez en arrière pour voir ce qui s’y oppose.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.UNKNOWN':
    'Nous n’avons pas eu de réponse. Réessayez : un compte clôturé reçoit un e-mail qui l’indique.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT': 'Votre session est terminée',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT_BODY':
    'Si votre compte a été clôturé, nous vous avons envoyé un e-mail.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED': 'Votre compte est clôturé',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED_BODY':
    'Nous vous avons envoyé une confirmation par e-mail.',
  'CAMERA.MISSING_PERMISSION.BROWSER':
    'Autorisez l’appareil photo dans les réglages de ce site, à côté de la barre d’adresse.',
  'CAMERA.MISSING_PERMISSION.DENY': 'Pas maintenant',
  'CAMERA.MISSING_PERMISSION.SETTINGS': 'Ouvrir les réglages',
  'CAMERA.MISSING_PERMISSION.TEXT':
    'Autorisez-le dans vos réglages pour photographier votre document, ou revenez en arrière pour importer un fichier.',
  'CAMERA.MISSING_PERMISSION.TITLE': 'Impossible d’utiliser l’appareil photo',
  'CAMERA.SHUTTER': 'Prendre une photo',
  'EXIT_PANEL.VERIFICATION_TIER_3.BODY':
    'Les étapes terminées sont enregistrées. Les photos que vous n’avez pas envoyées sont supprimées.',
  'EXIT_PANEL.VERIFICATION_TIER_3.LEAVE': 'Terminer plus tard',
  'EXIT_PANEL.VERIFICATION_TIER_3.STAY': 'Continuer',
  'EXIT_PANEL.VERIFICATION_TIER_3.TITLE': 'Quitter la vérification ?',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.BODY':
    'Il doit indiquer votre nom et votre adresse, et dater de <strong>moins de trois mois</strong>. Nous acceptons :',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_BANK': 'Relevés bancaires',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_CREDIT':
    'Relevés de carte de crédit',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_INSURANCE':
    'Attestations d’assurance',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_PAYROLL': 'Bulletins de salaire',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_RESIDENCE':
    'Certificats de résidence',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_TAX': 'Documents fiscaux',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_UTILITY':
    'Factures d’énergie ou d’eau',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.TITLE': 'Justificatif de domicile',
  'ONBOARDING.ENGAGE.CONTINUE': 'Continuer',
  'ONBOARDING.ENGAGE.LINK_BANK.BUTTON': 'Associer un compte bancaire',
  'ONBOARDING.ENGAGE.LINK_BANK.FAILED':
    'Impossible de commencer l’association de votre banque. Veuillez réessayer.',
  'ONBOARDING.ENGAGE.QUESTIONS.PLACE': 'Question {{place}} sur {{total}}',
  'ONBOARDING.ENGAGE.QUESTIONS.experience': 'Combien avez-vous déjà investi ?',
  'ONBOARDING.ENGAGE.QUESTIONS.goal': 'Qu’est-ce qui vous amène chez {{APP_TITLE}} ?',
  'ONBOARDING.ENGAGE.ANSWERS.earn': 'Recevoir des récompenses sur ce que je détiens',
  'ONBOARDING.ENGAGE.ANSWERS.explore': 'Je regarde simplement',
  'ONBOARDING.ENGAGE.ANSWERS.invest': 'Investir à long terme',
  'ONBOARDING.ENGAGE.ANSWERS.none': 'C’est la première fois',
  'ONBOARDING.ENGAGE.ANSWERS.regular': 'J’investis régulièrement',
  'ONBOARDING.ENGAGE.ANSWERS.some': 'Quelques fois',
  'ONBOARDING.ENGAGE.ANSWERS.trade': 'Acheter et vendre activement',
  'ONBOARDING.ENGAGE.SKIP': 'Passer',
  'ONBOARDING.ENGAGE.WATCH_LIST.BODY':
    'Ils vous attendront dans votre liste de suivi. Vous pouvez la modifier à tout moment.',
  'ONBOARDING.ENGAGE.WATCH_LIST.FIRST_TITLE': 'Bienvenue ! Choisissez des actifs à suivre',
  'ONBOARDING.ENGAGE.WATCH_LIST.TITLE': 'Choisissez des actifs à suivre',
  'ONBOARDING.FIRST_BUY.BODY':
    'Commencez par un actif populaire. Vous choisirez ensuite le montant.',
  'ONBOARDING.FIRST_BUY.BUYERS': '{{buyers}} acheteurs',
  'ONBOARDING.FIRST_BUY.SEE_ALL': 'Voir toutes les cryptos',
  'ONBOARDING.FIRST_BUY.TITLE': 'Choisissez un actif',
  'ONBOARDING.RECURRING_BUY.BODY':
    'Acheter {{amount}} chaque semaine lisse les hauts et les bas. Modifiez ou arrêtez à tout moment.',
  'ONBOARDING.RECURRING_BUY.DISCLAIMER':
    'Si vous aviez acheté chaque semaine depuis un an, hors frais. Les cours passés ne préjugent pas des cours futurs.',
  'ONBOARDING.RECURRING_BUY.ONCE': 'Acheter une fois',
  'ONBOARDING.RECURRING_BUY.TITLE': 'Acheter {{asset}} chaque semaine ?',
  'ONBOARDING.RECURRING_BUY.WEEKLY': 'Acheter chaque semaine',
  'ONBOARDING.TRADE_SUCCESS.BODY': 'Vous le trouverez dans votre portefeuille.',
  'ONBOARDING.TRADE_SUCCESS.SCHEDULED_BODY':
    'Vous pouvez le modifier ou l’annuler à tout moment, parmi les ordres de votre compte.',
  'NEXT_BEST_ACTIONS.WELCOME.BUTTON': 'Créer un compte',
  'NEXT_BEST_ACTIONS.WELCOME.REQUIREMENTS': 'Ce qu’il faut pour un nouveau compte',
  'NEXT_BEST_ACTIONS.WELCOME.SECONDARY_BUTTON': 'Se connecter',
  'ONBOARDING.EXPRESS_VERIFYING.BODY': 'Cela prend en général moins d’une minute.',
  'ONBOARDING.EXPRESS_VERIFYING.TEXT': 'Vérification de votre identité',
  'ONBOARDING.IDENTITY_VERIFIED.BODY':
    'Votre compte est prêt. Vous pouvez déposer de l’argent, acheter et vendre.',
  'ONBOARDING.IDENTITY_VERIFIED.BUY': 'Acheter un actif',
  'ONBOARDING.IDENTITY_VERIFIED.DEPOSIT': 'Déposer de l’argent',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.locked':
    'Les règles britanniques exigent une évaluation avant d’investir. Elle est bloquée pour l’instant : renseignez-vous sur les risques, et réessayez dès qu’elle rouvre.',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.missingFlow':
    'Les règles britanniques exigent une courte évaluation avant d’investir. Les nouveaux clients ont ensuite 24 heures de réflexion.',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.unverified':
    'Il vous reste quelque chose à faire avant de pouvoir investir.',
  'ONBOARDING.IDENTITY_VERIFIED.LATER': 'Pas maintenant',
  'ONBOARDING.IDENTITY_VERIFIED.LIMITED_BODY':
    'Votre compte est prêt, avec un plafond de {{limit}} jusqu’à ce que vous ajoutiez une photo de votre pièce d’identité.',
  'ONBOARDING.IDENTITY_VERIFIED.TITLE': 'Votre identité est vérifiée',
  'ONBOARDING.KYC_FLOW.CONTINUE': 'Continuer',
  'ONBOARDING.KYC_FLOW.PENDING.PARAGRAPH':
    'Nous avons tout ce qu’il nous faut pour l’instant. Revenez plus tard pour voir le résultat.',
  'ONBOARDING.KYC_FLOW.PENDING.TITLE': 'Nous examinons vos réponses',
  'ONBOARDING.VERIFYING.BUTTON': 'Compris',
  'ONBOARDING.VERIFYING.TEXT':
    'La plupart des examens prennent quelques minutes. Vous pouvez quitter cet écran et revenir plus tard.',
  'ONBOARDING.VERIFYING.TITLE': 'Nous examinons vos documents',
  'UNVERIFIED_CORPORATE_ACCOUNT.BODY':
    'Les comptes professionnels se vérifient sur notre site Web. Terminez là-bas, puis reconnectez-vous ici.',
  'UNVERIFIED_CORPORATE_ACCOUNT.CTA': 'Se déconnecter',
  'UNVERIFIED_CORPORATE_ACCOUNT.TITLE': 'Votre entreprise n’est pas encore vérifiée',
  'ONBOARDING.DOCUMENTS.IDENTITY': 'Pièce d’identité avec photo',
  'ONBOARDING.DOCUMENTS.IDVERIFICATION': 'Photo de votre visage',
  'ONBOARDING.DOCUMENTS.RESIDENCE': 'Justificatif de domicile',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.COUNTRY': 'Pays de résidence',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.DURATION': 'Cela prend environ deux minutes.',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.EMAIL': 'Adresse e-mail',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.PASSWORD': 'Mot de passe',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.USERNAME':
    'Un nom d’utilisateur, que nous créons pour vous',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.VERIFICATION': 'Vérification d’identité',
  'ONBOARDING.REQUIREMENTS.DONE': '{{text}} : terminé',
  'ONBOARDING.REQUIREMENTS.REFRESH': 'Impossible de charger la liste. Touchez pour réessayer.',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.ADDRESS': 'Adresse du domicile',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOB': 'Date de naissance',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOCUMENTS': 'Autres documents',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DURATION': 'Cela prend environ cinq minutes.',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.HEADING': 'Nous pouvons demander',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.MOBILE': 'Numéro de téléphone',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.NAME': 'Nom complet',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.OCCUPATION': 'Profession',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.SSN': 'Quatre derniers chiffres de votre SSN',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.START': 'Commencer la vérification',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.TITLE': 'Ce qu’il vous faudra',
  'ONBOARDING.SSN.FULL_SSN': 'Numéro de sécurité sociale',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.BUTTON': 'Vérifier votre identité',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.HEADING': 'Vos tours de roue vous attendent',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.SUBHEADING':
    'Terminez la configuration pour tenter de gagner jusqu’à {{amount}}.',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.DEPOSIT_AND_TRADE': 'Déposer et passer un ordre',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.COMPLETED': 'Identité vérifiée',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.INCOMPLETE':
    'Confirmez que c’est vous',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SIGNED_UP': 'Compte créé',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SPINS': 'Tournez la roue et gagnez jusqu’à {{amount}}',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.BUTTON': 'Continuer',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.HEADING': 'Votre identité est vérifiée',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.SUBHEADING':
    'Plus qu’une étape pour tenter de gagner jusqu’à {{amount}}.',
  'FTUE_BANNER.CONTINUE': 'Continuer',
  'FTUE_BANNER.FUND.BODY': 'Déposez de l’argent pour faire votre premier achat.',
  'FTUE_BANNER.FUND.TITLE': 'Votre compte est prêt',
  'FTUE_BANNER.LOSS_PROTECTION.BODY':
    'Utilisez votre protection contre les pertes pour votre premier achat.',
  'FTUE_BANNER.LOSS_PROTECTION.TITLE': 'Votre offre vous attend',
  'FTUE_BANNER.PENDING.BODY': 'Vous n’avez rien d’autre à faire pour le moment.',
  'FTUE_BANNER.PENDING.TITLE': 'Nous vérifions vos informations',
  'FTUE_BANNER.STEP.ACCOUNT': 'Créer votre compte',
  'FTUE_BANNER.STEP.BUY': 'Faire votre premier achat',
  'FTUE_BANNER.STEP.FUND': 'Déposer de l’argent',
  'FTUE_BANNER.STEP.VERIFY': 'Vérifier votre identité',
  'FTUE_BANNER.STEP_DONE': '{{step}} : terminé',
  'FTUE_BANNER.VERIFY.BODY': 'C’est nécessaire pour déposer de l’argent et acheter.',
  'FTUE_BANNER.VERIFY.TITLE': 'Confirmons votre identité',
  'ONBOARDING.COOL_OFF.BODY':
    'Les règles britanniques donnent aux nouveaux clients 24 heures de réflexion. Vous pouvez déposer de l’argent en attendant.',
  'ONBOARDING.COOL_OFF.DEPOSIT': 'Déposer de l’argent',
  'ONBOARDING.COOL_OFF.ENDING_TITLE': 'Vous pourrez investir après votre délai de réflexion',
  'ONBOARDING.COOL_OFF.LATER': 'Pas maintenant',
  'ONBOARDING.COOL_OFF.OVER_BODY': 'Vos 24 heures de réflexion sont écoulées.',
  'ONBOARDING.COOL_OFF.OVER_TITLE': 'Vous pouvez investir maintenant',
  'ONBOARDING.COOL_OFF.TITLE': 'Vous pourrez investir dans {{remainingTime}}',
  'ONBOARDING.COOL_OFF.VERIFIED_BODY':
    'Votre identité est vérifiée. Les règles britanniques donnent aux nouveaux clients 24 heures de réflexion avant une première transaction.',
  'OnboardingGuide.RevampedVerificationPending.body':
    'Vous n’avez rien d’autre à faire pour le moment.',
  'OnboardingGuide.RevampedVerificationPending.button': 'Voir le statut',
  'OnboardingGuide.RevampedVerificationPending.title': 'Vérification en cours',
  'OnboardingGuide.StartVerification.body':
    'Cela prend quelques minutes, et c’est nécessaire pour déposer de l’argent et acheter.',
  'OnboardingGuide.StartVerification.body.optional':
    'Cela prend quelques minutes. En attendant, rien ne change pour vous.',
  'OnboardingGuide.StartVerification.button': 'Commencer la vérification',
  'OnboardingGuide.StartVerification.title': 'Vérifier votre identité',
};
