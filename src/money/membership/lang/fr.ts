/**
 * French texts of the membership screens in one flat table, looked up by key through `t` or the
 * `i18nKey` of `Trans`. A name in double braces is filled in from the caller's values, so it keeps
 * its spelling whatever the sentence around it: `MANAGE.ENDS` gets its `{{date}}` from `Ending`.
 * Tags such as `<PlusText>`, `<Amount>` and `<0>` are matched by name to the elements that the
 * caller hands to `Trans`, and so have to stay paired and unchanged. `FEEDBACK.NAME` and
 * `FEEDBACK.TITLE` say the same, because the first goes out as a plain string and the second
 * through `Trans`.
 */
export default {
  'SUBSCRIPTIONS.BENEFITS.AIRDROPS.BODY': 'Participez à des drops réservés aux membres.',
  'SUBSCRIPTIONS.BENEFITS.AIRDROPS.TITLE': 'Drops de cryptos',
  'SUBSCRIPTIONS.BENEFITS.BOOSTED_YIELD.BODY':
    'Sur les {{asset}} de votre compte, avec Auto Earn activé.',
  'SUBSCRIPTIONS.BENEFITS.BOOSTED_YIELD.TITLE': 'Jusqu’à {{percent}} de récompenses par an',
  'SUBSCRIPTIONS.BENEFITS.FEES.BODY': 'Jusqu’à {{amount}} de transactions chaque mois.',
  'SUBSCRIPTIONS.BENEFITS.FEES.TITLE': 'Achetez et vendez sans nos frais',
  'SUBSCRIPTIONS.BENEFITS.KOINLY.BODY': 'Des rapports fiscaux jusqu’à {{count}} transactions.',
  'SUBSCRIPTIONS.BENEFITS.KOINLY.TITLE': '{{percent}} de remise chez Koinly',
  'SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.BODY':
    'Si vous résiliez, votre abonnement et ses avantages prennent fin le {{formattedDate}}.',
  'SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.BODY_undated':
    'Si vous résiliez, votre abonnement prend fin avec la période que vous avez payée.',
  'SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.HAS_SAVED_YOU':
    '{{APP_TITLE}}<PlusText>+</PlusText> vous a fait économiser <Amount>{{amount}}</Amount> de frais',
  'SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.TITLE':
    'Vous perdriez vos avantages {{APP_TITLE}}<PlusText>+</PlusText>',
  'SUBSCRIPTIONS.FEEDBACK.NAME': 'Votre avis sur {{APP_TITLE}}+',
  'SUBSCRIPTIONS.FEEDBACK.TITLE': 'Votre avis sur {{APP_TITLE}}<0>+</0>',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.CTA': 'Rejoindre {{APP_TITLE}}+',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.FAILURE.BODY': 'Rien n’a été acheté. Veuillez réessayer.',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.FAILURE.TITLE': 'Impossible d’ouvrir la boutique d’applications',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.NOT_NOW': 'Pas maintenant',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.NOT_OFFERED': 'Vous ne pouvez pas vous abonner pour le moment.',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.ANNUAL': 'Annuel',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.ANNUAL_PRICING': '{{annualAmount}} par an',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.MONTHLY': 'Mensuel',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.MONTHLY_PRICING': '<0>{{monthlyAmount}}</0><1> / mois</1>',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.SAVE_BADGE': 'Économisez {{percentage}}',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.TRIAL': 'Premier mois offert',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.NAME': 'Fréquence de paiement',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.SUBTITLE':
    'Des coûts plus bas et des récompenses plus élevées, chaque mois.',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.TERMS':
    'Facturé par votre boutique d’applications jusqu’à ce que vous y résiliiez. Vous pouvez résilier à tout moment.',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.TITLE':
    'Plus d’avantages avec {{APP_TITLE}}<PlusText>+</PlusText>',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.UNAVAILABLE.BODY':
    'Installez la dernière version de l’app sur votre téléphone, et abonnez-vous depuis celui-ci.',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.UNAVAILABLE.TITLE': 'Vous ne pouvez pas vous abonner ici',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.WAITING.BODY':
    'Votre abonnement commencera dès sa confirmation. Merci de ne pas vous abonner une seconde fois.',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.WAITING.CHECK': 'Vérifier à nouveau',
  'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.WAITING.TITLE':
    'La boutique d’applications n’a pas encore confirmé',
  'SUBSCRIPTIONS.KOINLY.BODY':
    'Koinly prépare votre rapport fiscal à partir de votre historique ici. Les membres paient {{percent}} de moins pour les rapports jusqu’à {{count}} transactions.',
  'SUBSCRIPTIONS.KOINLY.CONNECT': 'Connecter Koinly',
  'SUBSCRIPTIONS.KOINLY.CONNECTED': 'Connecté à votre compte',
  'SUBSCRIPTIONS.KOINLY.TITLE': 'Les impôts sans tableur',
  'SUBSCRIPTIONS.MANAGE.AIRDROPS_RECEIVED': 'Drops reçus',
  'SUBSCRIPTIONS.MANAGE.CANCEL': 'Résilier l’abonnement',
  'SUBSCRIPTIONS.MANAGE.EMPTY.BODY': 'Nous n’avons trouvé aucun abonnement sur ce compte.',
  'SUBSCRIPTIONS.MANAGE.EMPTY.TITLE': 'Pas d’abonnement',
  'SUBSCRIPTIONS.MANAGE.ENDED':
    'Il a pris fin le {{date}}. Réabonnez-vous pour retrouver ses avantages.',
  'SUBSCRIPTIONS.MANAGE.ENDS': 'Il reste à vous jusqu’au {{date}}, puis prend fin.',
  'SUBSCRIPTIONS.MANAGE.ENDS_TITLE': 'Vous avez résilié votre abonnement',
  'SUBSCRIPTIONS.MANAGE.FEES_SAVED_SINCE_JOINING': 'Frais économisés depuis l’abonnement',
  'SUBSCRIPTIONS.MANAGE.JOIN_AGAIN': 'Se réabonner',
  'SUBSCRIPTIONS.MANAGE.KEEP': 'Garder l’abonnement',
  'SUBSCRIPTIONS.MANAGE.MEMBER': 'Vous êtes membre de {{APP_TITLE}}<PlusText>+</PlusText>',
  'SUBSCRIPTIONS.MANAGE.MONTHLY_PRICE': '{{amount}} par mois',
  'SUBSCRIPTIONS.MANAGE.PLAN': 'Votre formule',
  'SUBSCRIPTIONS.MANAGE.PRICE': 'Prix',
  'SUBSCRIPTIONS.MANAGE.RENEWS': 'Renouvellement',
  'SUBSCRIPTIONS.MANAGE.TITLE': 'Abonnement {{APP_TITLE}}+',
  'SUBSCRIPTIONS.MANAGE.USDG_REWARDS': 'Récompenses USDG',
  'SUBSCRIPTIONS.MANAGE_ON_OTHER_PLATFORM.BODY.ANDROID':
    'Votre abonnement est facturé par la boutique d’applications d’une autre plateforme. Modifiez-le ou résiliez-le là-bas, avec le compte qui vous a servi à vous abonner.',
  'SUBSCRIPTIONS.MANAGE_ON_OTHER_PLATFORM.LEARN_MORE': 'En savoir plus',
  'SUBSCRIPTIONS.MANAGE_ON_OTHER_PLATFORM.TITLE': 'Géré dans une autre boutique',
  'SUBSCRIPTIONS.MANAGE_SUBSCRIPTION_FOOTER.CANCEL_ANYWAY': 'Résilier quand même',
  'SUBSCRIPTIONS.MANAGE_SUBSCRIPTION_FOOTER.KEEP_BENEFITS': 'Garder mes avantages',
  'SUBSCRIPTIONS.MANAGE_VORLAN_PLUS.MEMBER_SINCE': 'Membre depuis le {{memberSinceFormattedDate}}',
  'SUBSCRIPTIONS.MANAGE_VORLAN_PLUS.WELCOME': 'Bienvenue ! Votre abonnement commence aujourd’hui.',
  'SUBSCRIPTIONS.PERKS.BOOSTED.BODY':
    'Jusqu’à {{percent}} par an sur {{asset}}, avec Auto Earn activé',
  'SUBSCRIPTIONS.PERKS.BOOSTED.TITLE': 'Faites travailler vos stablecoins',
  'SUBSCRIPTIONS.PERKS.FEES.BODY': 'Encore {{amount}} sans frais ce mois-ci',
  'SUBSCRIPTIONS.PERKS.FEES.TITLE': 'Achetez sans nos frais',
  'SUBSCRIPTIONS.PERKS.TITLE': 'Profitez de vos avantages',
  'SUBSCRIPTIONS.PERKS.TITLE_expired': 'Ce que les membres reçoivent',
  'SUBSCRIPTIONS.PERKS.USDG.BODY': '{{percent}} par an pour les membres, avec Auto Earn activé',
  'SUBSCRIPTIONS.PERKS.USDG.TITLE': 'Détenez des USDG et recevez plus',
};
