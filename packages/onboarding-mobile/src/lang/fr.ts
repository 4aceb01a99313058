/**
 * Maps flat message keys to the French text shown in account verification, terms-of-service,
 * trading-test and investor-assessment banners, modals and forms. Dots in a key are part of one
 * string, not nesting, so a key must match its lookup exactly, including letter case and the
 * UUID-style ones. Names in double braces, such as {{product}}, and tags such as <Link
 * href="privacy"> or <cash> are markers inside the text, so translate around them and leave their
 * spelling intact. Product names like 'les futures' are lowercase and carry their article to fit
 * mid-sentence: 'Réussissez-le pour débloquer {{product}}.' reads 'Réussissez-le pour débloquer
 * les futures.'
 */
export default {
  'OnboardingGuide.DocumentRefused.body': 'Nous n’avons pas pu accepter le dernier.',
  'OnboardingGuide.DocumentRefused.title': 'Il nous faut un autre document',
  'kycFlows.acknowledge_incident.Banner.Button': 'Lire l’avis',
  'kycFlows.acknowledge_incident.Banner.Paragraph':
    'Un événement concerne votre compte. Veuillez lire ce qu’il signifie pour vous.',
  'kycFlows.acknowledge_incident.Banner.Title': 'Un avis important sur votre compte',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Button': 'Ajouter le numéro',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Paragraph':
    'Les règles locales nous obligent à conserver votre numéro d’identification fiscale.',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Title': 'Ajoutez votre numéro fiscal',
  'ndv_get_higher_limits_remediation.Modal.buttonText': 'Ajouter un document',
  'ndv_get_higher_limits_remediation.Modal.paragraph':
    'Vous avez atteint les plafonds d’un compte sans documents. Une pièce d’identité avec photo les relève.',
  'ndv_get_higher_limits_remediation.Modal.title':
    'Ajoutez une pièce d’identité pour relever vos plafonds',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.BODY':
    'Confirmez vos informations pour continuer d’utiliser votre compte.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.DOCUMENTS_BODY':
    'Envoyez-nous vos documents pour continuer d’utiliser votre compte.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.REVAMPED_TITLE': 'Nous devons confirmer que c’est vous',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.CTA': 'Lire les conditions',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.PARAGRAPH':
    'Lisez-les et acceptez-les pour continuer d’utiliser votre compte.',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.TITLE': 'Nos conditions ont changé',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.PARAGRAPH':
    'Pour l’instant, vous pouvez continuer comme d’habitude.',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.TITLE':
    'Votre compte passe à notre société locale',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.BUTTON': 'Voir le changement',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.SUBTITLE':
    'Acceptez ses conditions pour continuer d’utiliser votre compte.',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.TITLE': 'Une nouvelle société sert les clients en France',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.SUBTITLE':
    'Voyez ce que cela signifie pour vos actifs.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.TITLE': 'Impossible de transférer votre compte',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.SUBTITLE':
    'Terminez le transfert vers notre partenaire pour le rouvrir.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.TITLE': 'Votre compte est verrouillé',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.SUBTITLE':
    'Confirmez vos informations et acceptez les nouvelles conditions pour garder un accès complet.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.TITLE': 'Votre compte passe à notre partenaire',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.SUBTITLE':
    'Terminez le transfert vers notre partenaire pour lever la restriction.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.TITLE': 'Votre compte est restreint',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.BUTTON': 'Confirmer le SSN',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.SUBTITLE':
    'Les règles fiscales américaines nous obligent à le conserver. Cela prend une minute.',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.TITLE': 'Confirmez votre numéro de sécurité sociale',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.BUTTON': 'Commencer',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.SUBTITLE':
    'Confirmez vos informations pour continuer à passer des ordres.',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.TITLE': 'Terminez le transfert de votre compte Vintor',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.BUTTON': 'En savoir plus',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.SUBTITLE':
    'Nous ne pouvons plus gérer ce compte. Vous pouvez toujours retirer tout ce qu’il contient.',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.TITLE': 'Retirez vos actifs',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_BUTTON': 'Continuer',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_TEXT':
    '{{country}} : les règles locales exigent quelques informations de plus de votre part',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.GLOBAL_T3_REMEDIATION_BANNER_TEXT':
    'Vérifiez votre identité avec vos documents pour garder un accès complet',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.ITALY_VASP_REMEDIATION_BANNER_TEXT':
    'Les règles italiennes exigent quelques informations de plus de votre part',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.SPAIN_VASP_REMEDIATION_BANNER_TEXT':
    'Les règles espagnoles exigent quelques informations de plus de votre part',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.YOUR_COUNTRY': 'Votre pays',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownDays':
    'Vous pourrez repasser le test dans {{retryUnlockDays}} jours.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownHours':
    'Vous pourrez repasser le test dans moins de 24 heures.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownTitle':
    'Les paniers ne vous sont pas encore ouverts',
  'CryptoBundlesBanner.canRetakeTestNow':
    'Réussissez le court test sur le fonctionnement des paniers, et vous pourrez en acheter.',
  'CryptoBundlesBanner.canRetakeTestNowTitle': 'Repasser le test sur les paniers',
  'CryptoBundlesBanner.LearnMore': 'En savoir plus',
  'CryptoBundlesBanner.retakeNow': 'Repasser',
  'MifidTradingBanner.afterGracePeriod24hBlock.text':
    'Vous n’avez pas réussi cette fois. Vous pourrez réessayer après une courte attente.',
  'MifidTradingBanner.afterGracePeriod24hBlock.title':
    'Impossible de débloquer {{product}} pour l’instant',
  'MifidTradingBanner.afterGracePeriodRetakeNow.text': 'Réussissez-le pour débloquer {{product}}.',
  'MifidTradingBanner.afterGracePeriodRetakeNow.title': 'Vous pouvez repasser le test',
  'MifidTradingBanner.documentsPending.text':
    'Le résultat détermine si vous pouvez utiliser {{product}}.',
  'MifidTradingBanner.documentsPending.title': 'Nous vérifions vos informations',
  'MifidTradingBanner.failedProVerification.text':
    'Nous n’avons pas pu débloquer {{product}} pour vous.',
  'MifidTradingBanner.failedProVerification.title': 'Votre demande n’a pas été approuvée',
  'MifidTradingBanner.Futures': 'les futures',
  'MifidTradingBanner.gracePeriodAfter24hBlock.text':
    'Réussissez-le pour continuer à utiliser {{product}}.',
  'MifidTradingBanner.gracePeriodAfter24hBlock.title': 'Vous pouvez repasser le test',
  'MifidTradingBanner.hasNotTraded.text':
    'Les règles de l’UE nous demandent de vérifier que vous connaissez les risques.',
  'MifidTradingBanner.hasNotTraded.title': 'Un court test pour débloquer {{product}}',
  'MifidTradingBanner.Holdex': 'les actions tokenisées',
  'MifidTradingBanner.LearnMore': 'En savoir plus',
  'MifidTradingBanner.Margin': 'le trading sur marge',
  'MifidTradingBanner.OptInRewards': 'les récompenses optionnelles',
  'MifidTradingBanner.postLiquidation.text':
    'Réussissez le test pour débloquer à nouveau {{product}}.',
  'MifidTradingBanner.postLiquidation.title': 'Vos positions ont été clôturées',
  'MifidTradingBanner.reduceOnlyPeriod.text':
    'Réussissez le test pour utiliser à nouveau {{product}} sans restriction.',
  'MifidTradingBanner.reduceOnlyPeriod.title': 'Vous pouvez seulement réduire vos positions',
  'MifidTradingBanner.Retake': 'Repasser',
  'MifidTradingBanner.reuploadDocuments.text': 'Renvoyez-le pour débloquer {{product}}.',
  'MifidTradingBanner.reuploadDocuments.title': 'Impossible d’accepter votre document',
  'MifidTradingBanner.Start': 'Passer le test',
  'MifidTradingBanner.subAccountExistingUser.text':
    'Passez le test depuis votre compte principal pour continuer à utiliser {{product}}.',
  'MifidTradingBanner.subAccountExistingUser.title': 'Votre compte principal a un test à passer',
  'MifidTradingBanner.subAccountNewUser.text':
    'Passez le test depuis votre compte principal pour débloquer {{product}}.',
  'MifidTradingBanner.subAccountNewUser.title': 'Votre compte principal a un test à passer',
  'MifidTradingBanner.tradedAfterGracePeriod.text':
    'Réussissez un court test pour retrouver l’accès.',
  'MifidTradingBanner.tradedAfterGracePeriod.title': 'Vous ne pouvez plus utiliser {{product}}',
  'MifidTradingBanner.tradedDuringGracePeriod.text':
    'Les règles de l’UE nous demandent de vérifier que vous connaissez les risques.',
  'MifidTradingBanner.tradedDuringGracePeriod.title': 'Un court test pour garder {{product}}',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.text':
    'Vous pouvez encore utiliser {{product}} pour l’instant. Vous pourrez repasser le test après une courte attente.',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.title': 'Vous n’avez pas réussi cette fois',
  'MifidTradingBanner.Upload': 'Renvoyer',
  'PdslHomeBanner.ExistingUser.buttonText': 'Continuer',
  'PdslHomeBanner.ExistingUser.text':
    'Confirmez vos informations pour continuer à négocier des futures.',
  'PdslHomeBanner.ExistingUser.title_tarsel': 'Votre compte futures doit être mis à jour',
  'PdslHomeBanner.Pending.text': 'Vous n’avez rien à faire pour le moment.',
  'PdslHomeBanner.Pending.title': 'Nous examinons votre compte futures',
  'ONBOARDING.KYC_FLOW.AVAILABLE_IN_REMAINING_TIME': 'Disponible dans {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.AVAILABLE_SOON': 'Disponible après votre délai de réflexion',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_SUBTITLE':
    'Les règles britanniques demandent quel type d’investisseur vous êtes, si vous connaissez les risques et si vous voulez continuer.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_TITLE': 'Terminez votre évaluation pour investir',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_ENDING_TITLE':
    'Vous pourrez investir après votre délai de réflexion',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE':
    'Les règles britanniques donnent aux nouveaux clients 24 heures de réflexion.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE_WITH_ACTIONS':
    'Les règles britanniques donnent aux nouveaux clients 24 heures de réflexion. En attendant, vous pouvez <cash>déposer de l’argent</cash> ou <crypto>déposer des cryptos</crypto>.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_TITLE':
    'Vous pourrez investir dans {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.GET_STUDY_HELP': 'Aide à la révision',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_SUBTITLE':
    'Vous n’avez pas réussi cette fois. Renseignez-vous sur les risques, et réessayez à la réouverture.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_TITLE':
    'Votre évaluation est verrouillée pour l’instant',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.START': 'Commencer',
  'kycFlows.Form.bermuda_futures_traders.Banner.body':
    'Nous devons vous parler avant que vous puissiez continuer à négocier des futures.',
  'kycFlows.Form.bermuda_futures_traders.Banner.button': 'Contacter l’assistance',
  'ONBOARDING.FCM_FUTURES_BANNER.failed': 'Impossible d’ouvrir votre compte futures.',
  'ONBOARDING.FCM_FUTURES_BANNER.open': 'Ouvrez un compte futures pour passer cet ordre.',
  'ONBOARDING.FCM_FUTURES_BANNER.START': 'Commencer',
  'ONBOARDING.FCM_FUTURES_BANNER.waiting': 'Nous examinons votre demande de compte futures.',
  'ONBOARDING.GET_HIGHER_LIMIT.ACTION': 'Relever les plafonds',
  'ONBOARDING.GET_HIGHER_LIMIT.NOTIFICATION': 'Vérifiez votre identité pour relever vos plafonds.',
  'ONBOARDING.KYC_FLOW.DONE': 'Terminé',
  'ONBOARDING.KYC_FLOW.SUCCESS_TITLE': 'Tout est prêt',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE': 'Merci. Nous avons tout ce qu’il nous faut.',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_PENDING':
    'Vous n’avez rien d’autre à faire pour le moment.',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_VERIFIED':
    'Votre identité est vérifiée. Merci de votre patience.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_SUCCESS_TITLE': 'Évaluation terminée',
  'ONBOARDING.KYC_FLOW.ERROR_TITLE': 'Impossible de vérifier vos informations',
  'ONBOARDING.KYC_FLOW.ERROR_SUBTITLE': 'Contactez l’assistance, et nous vous aiderons à terminer.',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.TITLE': 'Votre évaluation est verrouillée pour l’instant',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.SUBTITLE':
    'Les règles britanniques nous demandent de vérifier que vous comprenez les risques des cryptos. Vous ne pourrez pas investir avant d’avoir réussi l’évaluation.',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.BUTTON': 'Continuer',
  'contact_support.title': 'Nous devons vous parler',
  'contact_support.subtitle':
    'Cette étape ne peut pas être terminée dans l’app. Contactez l’assistance, et nous vous aiderons.',
  'contact_support.buttonText': 'Contacter l’assistance',
  'enable_tfa.title': 'Activez la double authentification',
  'enable_tfa.subtitle':
    'Elle ajoute une étape à votre connexion. Revenez ensuite ici pour continuer.',
  'enable_tfa.buttonText': 'Configurer',
  'general.Logout': 'Se déconnecter',
  'global_settings_lock.title': 'Vos réglages sont verrouillés',
  'global_settings_lock.subtitle':
    'Le verrouillage global des réglages empêche de modifier vos informations. <Link>Désactivez-le</Link> pour continuer.',
  'global_settings_lock.buttonText': 'Comment le désactiver',
  'kycFlows.LogOut.Header': 'Déconnectez-vous pour continuer',
  'kycFlows.LogOut.Paragraph':
    'Votre compte est en cours de mise à jour. Reconnectez-vous pour reprendre où vous en étiez.',
  'kycFlows.Form.bermuda_futures_traders.success.title':
    'Vos informations pour les futures sont à jour',
  'kycFlows.Form.bermuda_futures_traders.success.CTA': 'Terminé',
  'kycFlows.Form.latam_individual_tax_id_remediation.success.title':
    'Votre numéro fiscal est enregistré',
  'kycFlows.Form.mifid_retail_success.title': 'Vous pouvez passer des ordres',
  'kycFlows.Form.mifid_retail_success.CTA': 'Terminé',
  'kycFlows.Form.remediation_policy_us_tax_acknowledgement.success.title':
    'Vos informations sont à jour',
  'kycFlows.bvi_refresh.success.title': 'Votre compte est à jour',
  'kycFlows.bvi_refresh.success.button': 'Terminé',
  'kycFlows.crypto_bundles_onboarding.success.title': 'Les paniers sont débloqués',
  'kycFlows.crypto_bundles_onboarding.success.cta': 'Continuer',
  'kycFlows.dynamic_liveness.success.title': 'Nous avons confirmé que c’est vous',
  'kycFlows.dynamic_liveness.success.done': 'Terminé',
  'kycFlows.equities_onboarding.success.title': 'Votre compte-titres est accepté',
  'kycFlows.valmere_mifid_derivatives.consumer.success.title': 'Les futures sont débloqués',
  'kycFlows.valmere_mifid_derivatives.consumer.success.button': 'Continuer',
  'quillmark_success.Form.title': 'Votre demande est terminée',
  'quillmark_success.Form.button': 'Continuer',
  'tarsel_remediation.Success.title': 'Votre compte est à jour',
  'tarsel_remediation.Success.note':
    'Il peut falloir quelques minutes avant que toutes les fonctions soient de nouveau ouvertes.',
  'trade_tokenized_equities.success.title': 'Les actions tokenisées sont débloquées',
  'trade_tokenized_equities.success.button': 'Continuer',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Header': 'Vos données et BCM',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Description':
    'BCM sert désormais nos clients aux Pays-Bas et en Belgique. Elle peut réutiliser les informations que vous avez déjà vérifiées avec nous.',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.MoreInfo':
    'La <Link href="privacy">politique de confidentialité</Link> explique comment vos données sont utilisées.',
  'kycFlows.Form.bcm_privacy_consent.title': 'Pouvons-nous les partager avec BCM ?',
  'kycFlows.nl_be_bcm_migration_remediation.terms_of_service.Form.Header':
    'Votre compte passe à BCM',
  'kycFlows.nl_be_bcm_migration_remediation.disclosure':
    'Les conditions de BCM s’appliquent dès le jour du transfert de votre compte. Vos soldes et votre historique restent inchangés, et vous vous connectez comme avant.',
  'kycFlows.Form.nl_be_bcm_migration_remediation.label':
    'En continuant, vous acceptez les <Link href="eeaTerms">conditions d’utilisation</Link> de BCM.',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_TITLE.GLOBAL_T3_REMEDIATION':
    'Il nous faut quelques documents',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_SUBTITLE.GLOBAL_T3_REMEDIATION':
    'Les règles de votre pays exigent une pièce d’identité avec photo, une photo de votre visage, un justificatif de domicile et un justificatif de l’origine de vos fonds.',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_BUTTON.GET_STARTED': 'Commencer',
  'vintor_offboard_withdrawal.Modal.title': 'Veuillez retirer vos fonds',
  'vintor_offboard_withdrawal.Modal.paragraph':
    'Vintor ne propose plus de comptes là où vous vivez : vous ne pouvez donc plus ni déposer, ni acheter, ni vendre.',
  'vintor_offboard_withdrawal.Modal.paragraph2':
    'Vos fonds sont toujours à vous. <Link href="vintorOffBoardingLearnMore">Découvrez comment les retirer</Link>.',
  'vintor_offboard_withdrawal.Modal.buttonText': 'J’ai compris',
  '60a4bbe2-f633-4560-8f2f-15be20734fb6': 'Transférer votre compte à MUVT ?',
  '7ac0be15-e0ad-4751-8413-4d9279f8a530':
    'MUVT remplace Nesvar comme prestataire de votre compte. Cochez la case pour passer chez elle avec vos soldes, ou laissez-la vide pour refuser.',
  'b00ffa73-4b7f-4d10-afc0-fc76dae4e227': 'Je veux que mon compte soit transféré à MUVT.',
  '457dc496-5464-4356-bad0-0ea13f252263': 'Décider plus tard',
  'c7eb8118-ce8f-4dc4-b60c-2bd51680cd78': 'Envoyer ma réponse',
  'e10fd963-5839-4617-b933-b76dadb67d30': 'Confirmez votre transfert',
  '656a9f7d-ff93-4f90-b978-eeb9cb8b8bee':
    'Vos soldes et votre historique vous suivent, sans frais.',
  'ce3d1955-5002-49cd-b10a-53e6e02f77f2':
    'Je demande à Nesvar de transférer mes actifs et mes données personnelles à MUVT.',
  '65b617f9-9642-4a47-bc77-0077464bee8a':
    'J’ai lu et j’accepte les <Link>conditions d’utilisation</Link> de MUVT.',
  'cec793c8-87d3-4c16-b367-b31eaf9d3953':
    'Des questions ? <Link href="support">Contactez l’assistance</Link>.',
  'e8ec1f95-fbac-487b-8a81-83b23e13d65e': 'Transférer mon compte',
  'kycFlows.Form.equities_affiliations.Header': 'L’un de ces cas s’applique-t-il ?',
  'kycFlows.Form.equities_affiliations.Paragraph':
    'Les règles américaines nous obligent à poser la question avant tout ordre sur des actions. La plupart des gens ne sont pas concernés.',
  'kycFlows.Form.equities_affiliations.DoesNotApply': 'Aucun ne s’applique',
  'kycFlows.Form.equities_affiliations.cta.Continue': 'Continuer',
  'kycFlows.Form.finra_categories.title': 'Moi-même ou un proche parent…',
  'kycFlows.Form.equities_politician.Header': 'Fonction publique',
  'kycFlows.Form.equities_politician.Paragraph':
    'Dites-nous qui occupe, ou a occupé, une haute fonction en politique, dans la justice ou dans l’armée.',
  'kycFlows.Form.self_reported_pep.title': 'Avez-vous vous-même occupé une telle fonction ?',
  'kycFlows.Form.self_reported_family_pep.title': 'Membres de la famille concernés',
  'kycFlows.Form.equities_finra_docs.Header': 'Une lettre de la société',
  'kycFlows.Form.equities_finra_docs.Paragraph':
    'En raison de votre lien avec un courtier ou une Bourse, son équipe de conformité doit approuver ce compte par écrit.',
  'kycFlows.Form.equities_finra_docs.NotificationParagraph':
    'La lettre doit être signée, vous nommer et porter l’en-tête de la société.',
  'kycFlows.Form.equities_confirm_docs.Header': 'Confirmez votre identité',
  'kycFlows.Form.equities_confirm_docs.Paragraph':
    'Notre courtier a besoin d’une pièce d’identité valide avec photo pour ouvrir votre compte-titres.',
  'kycFlows.Form.equities_tos.Header': 'Lisez les contrats',
  'kycFlows.Form.equities_tos.Paragraph':
    'Alpaca, notre courtier, détient vos actions et exécute vos ordres.',
  'kycFlows.Form.equities_tos.alpaca_agreement':
    'Son <Link href="equities">contrat client</Link> contient une clause qui soumet les litiges à l’arbitrage.',
  'kycFlows.Form.equities_tos.disclosures':
    'Les <Link href="equities">informations légales</Link> expliquent les frais, l’acheminement des ordres et les risques.',
  'kycFlows.Form.equities_tos.vorlan_equities':
    'Les <Link href="equities">conditions {{APP_TITLE}} pour les actions</Link> régissent vos ordres dans cette app.',
  'kycFlows.Form.equities_tos.fpsl_opt_in':
    'Vous participez aussi au <Link href="equities">prêt de titres entièrement payés</Link>. Les actions prêtées peuvent ne pas être protégées par la SIPC. Vous pouvez vous en retirer à tout moment.',
  'kycFlows.Form.equities_tos.Agree': 'Accepter et ouvrir le compte',
  'kycFlows.Form.alpaca_terms_approval.label': 'J’ai lu et j’accepte ces contrats.',
  'kycFlows.Form.alpaca_electronic_signature_consent.label':
    'Je signe électroniquement, avec le même effet qu’à la main.',
  'kycFlows.Form.equities_ineligible.Header': 'Nous ne pouvons pas vous proposer d’actions',
  'kycFlows.Form.equities_ineligible.Paragraph':
    'Notre courtier ne peut pas vous ouvrir de compte pour le moment. Le reste de votre compte n’est pas concerné.',
  'kycFlows.Form.equities_ineligible.CTA': 'Terminé',
  'kycFlows.Form.equities_pending.Header': 'Votre demande est en cours d’examen',
  'kycFlows.Form.equities_pending.Paragraph':
    'Vous pourrez acheter et vendre des actions une fois qu’elle sera acceptée.',
  'kycFlows.Form.equities_pending.CTA': 'Terminé',
  'kycFlows.Form.pii_with_plaid_intro.title': 'Votre identité vérifiée en une minute',
  'kycFlows.Form.pii_with_plaid_intro.label':
    'Plaid peut remplir vos informations pour vous : vous aurez moins à saisir.',
  'kycFlows.Form.pii_with_plaid_intro.disclaimer':
    'En continuant, vous acceptez que Plaid partage vos informations avec nous, comme le décrit notre <Link href="privacy">politique de confidentialité</Link>.',
  'kycFlows.Form.pii_with_plaid_intro.continue': 'Continuer avec Plaid',
  'kycFlows.Form.ssn_or_itin.title': 'Votre SSN ou ITIN',
  'kycFlows.Form.ssn_or_itin.subtitle':
    'La loi américaine exige votre numéro de sécurité sociale (SSN) ou votre numéro individuel de contribuable (ITIN).',
  'kycFlows.Form.ssn_or_itin.subtext': 'Le donner n’a aucun effet sur votre score de crédit.',
  'kycFlows.Form.ssn.pattern': 'Saisissez les neuf chiffres.',
  'kycFlows.Form.occupation.subtitle': 'Choisissez ce qui se rapproche le plus de votre travail.',
  'kycFlows.Form.industry.title': 'Secteur',
  'kycFlows.Form.assert_country_section_valid.label': 'Vivez-vous toujours aux États-Unis ?',
  'kycFlows.Form.assert_country_section_valid.const':
    'Si vous vivez maintenant à l’étranger, contactez l’assistance, et nous mettrons votre compte à jour.',
  'kycFlows.usa_gather_verified_ssn.Form.Header': 'Confirmez votre numéro fiscal',
  'kycFlows.usa_gather_verified_ssn.Form.Paragraph':
    'Saisissez-le exactement comme il figure sur votre carte ou votre lettre de l’IRS.',
  'kycFlows.usa_gather_verified_ssn.Form.Notification':
    'Vous avez changé de nom, ou n’avez pas encore de numéro ? Nous pouvons vous aider.',
  'kycFlows.ndv_acknowledgement.Modal.title': 'Votre identité est vérifiée',
  'kycFlows.ndv_acknowledgement.Modal.paragraph':
    'Votre compte a pour l’instant des plafonds de départ. Ajoutez une pièce d’identité avec photo quand vous voudrez les relever.',
  'kycFlows.ndv_acknowledgement.Modal.title_ca': 'Votre compte est prêt',
  'kycFlows.ndv_acknowledgement.Modal.paragraph_ca':
    'Nous avons confirmé votre identité, sans aucun document. Déposez de l’argent pour passer votre premier ordre.',
  'kycFlows.ndv_acknowledgement.Modal.button': 'Déposer de l’argent',
  'kycFlows.ndv_acknowledgement.Modal.button2': 'Relever les plafonds',
  'kycFlows.gps_location.Modal.paragraph':
    'Si vous êtes chez vous, partagez votre position pour confirmer votre adresse sans document.',
  'kycFlows.gps_location.Modal.paragraph2':
    'Nous la lisons une fois, et ne vous suivons pas ensuite.',
  'kycFlows.Form.mica_client_identifier.header': 'Votre identifiant national',
  'kycFlows.Form.mica_client_identifier.description':
    'Les règles de l’UE nous obligent à le conserver avec l’historique de vos ordres. Celui qu’il nous faut dépend de votre nationalité.',
  'kycFlows.Form.mica_client_identifier.country': 'Pays',
  'kycFlows.Form.mica_client_identifier.passport_number': 'Numéro de passeport',
  'kycFlows.Form.mica_client_identifier.no_passport_number': 'Je n’ai pas de passeport',
  'kycFlows.Form.client_identifier.national_id.title': 'Numéro',
  'kycFlows.Form.client_identifier.passport.title': 'Numéro',
  'kycFlows.Form.national_id.ES': 'Votre NIF : huit chiffres et une lettre',
  'kycFlows.Form.national_id.IT': 'Votre codice fiscale : 16 lettres et chiffres',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.header':
    'À propos de votre résidence fiscale',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.description':
    'Vous ne payez pas d’impôts dans le pays où vous vivez. Nous devons noter pourquoi.',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.title': 'Quelle en est la raison ?',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.other_reason.placeholder':
    'Expliquez en quelques mots',
  'kycFlows.Form.mifid_tax_residency_ids.header': 'Votre numéro fiscal',
  'kycFlows.Form.mifid_tax_residency_ids.country': 'Pays',
  'kycFlows.Form.mifid_tax_residency_ids.notification.title': 'Vous ne savez pas quel numéro ?',
  'kycFlows.Form.mifid_tax_residency_ids.notification.text':
    'L’OCDE recense les numéros fiscaux de chaque pays, et où trouver le vôtre.',
  'kycFlows.Form.mifid_tax_residency_ids.notification.buttonText': 'Voir la liste',
  'kycFlows.Form.mifid_ssn.country_united_states': 'États-Unis',
  'kycFlows.Form.mifid_ssn.ssn_title': 'SSN ou ITIN',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.header':
    'Certifiez vos informations fiscales',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.printed_date_title': 'Date',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.acknowledged':
    'Je certifie que mes informations fiscales sont exactes et complètes, et signalerai tout changement sous 30 jours. Je comprends qu’elles peuvent être communiquées aux autorités fiscales.',
  'kycFlows.Form.classification.title': 'Catégorie souhaitée',
  'kycFlows.Form.mifid_classification.header': 'Votre catégorie de client',
  'kycFlows.Form.mifid_classification.description':
    'Votre catégorie détermine dans quelle mesure les règles de l’UE vous protègent. La plupart des gens sont des clients non professionnels.',
  'kycFlows.Form.mifid_retail_only_classification.header':
    'Votre catégorie : client non professionnel',
  'kycFlows.Form.mifid_retail_only_classification.description':
    'Nous proposons ce produit uniquement aux clients non professionnels, qui bénéficient du plus haut niveau de protection selon les règles de l’UE.',
  'kycFlows.Form.mifid_terms_of_service.header': 'Conditions pour les clients non professionnels',
  'kycFlows.Form.mifid_terms_of_service.description':
    'Ces produits sont complexes, et vous pouvez perdre de l’argent rapidement. Les conditions expliquent les risques, les coûts et la façon dont nous exécutons vos ordres.',
  'kycFlows.Form.mifid_terms_of_service.acknowledged':
    'J’ai lu et j’accepte les <Link href="eeaTerms">conditions et avertissements sur les risques</Link>.',
  'kycFlows.Form.mifid_professional_in_review.pending.title': 'Nous examinons votre demande',
  'kycFlows.Form.mifid_professional_in_review.pending.description':
    'Nous vérifions que vous remplissez les conditions d’un client professionnel. Revenez plus tard pour voir le résultat.',
  'kycFlows.Form.mifid_professional_in_review.pending.buttonText': 'Terminé',
  'kycFlows.Form.mifid_retail_pending.title':
    'Vous pourrez repasser le test dans moins de 24 heures',
  'kycFlows.Form.mifid_retail_pending.description':
    'Vos réponses suggèrent que ce produit ne vous convient peut-être pas encore. Renseignez-vous sur son fonctionnement, puis repassez le test.',
  'kycFlows.Form.mifid_retail_pending.learnMore': 'En savoir plus',
  'kycFlows.Form.mifid_retail_pending.contact': 'Contacter l’assistance',
  'tarsel_remediation.Modal.title': 'Vérifiez votre identité auprès de Tarsel',
  'tarsel_remediation.Modal.paragraph':
    'Tarsel fournit désormais votre compte, et la loi l’oblige à vérifier qui vous êtes.',
  'tarsel_remediation.Modal.paragraph2':
    'Préparez votre pièce d’identité. Cela prend quelques minutes.',
  'tarsel_terms_of_service.Modal.title': 'Votre compte passe à Tarsel',
  'tarsel_terms_of_service.Modal.paragraph':
    'Tarsel fournira désormais les services de {{APP_TITLE}} dans votre pays.',
  'tarsel_terms_of_service.Modal.paragraph2': 'Vos soldes et votre historique restent inchangés.',
  'tarsel_terms_of_service.Modal.buttonText': 'Lire les conditions',
  'post_t2.Modal.title': 'Encore quelques questions',
  'post_t2.Modal.paragraph': 'Vos réponses complètent votre profil, comme la loi nous l’impose.',
  'generic.Modal.title': 'Mettez à jour vos informations',
  'generic.Modal.paragraph':
    'Les règles de votre pays ont changé, et il nous faut quelques informations de plus.',
  'bcm_terms_of_service.Modal.title': 'Nouvelles conditions pour la France',
  'bcm_terms_of_service.Modal.paragraph':
    'BCM reprend nos services en France. Lisez et acceptez ses conditions pour continuer d’utiliser votre compte.',
  'bcm_terms_of_service.Modal.buttonText': 'Lire les conditions',
  'bcm_terms_of_service.Modal.button2Text': 'Se déconnecter',
  'france_pl_bcm_remediation.Modal.title': 'Gardez votre compte en France',
  'france_pl_bcm_remediation.Modal.paragraph':
    'Les règles françaises exigent qu’un prestataire enregistré détienne votre compte : nous le transférons donc à BCM.',
  'finish_verifying.Modal.title': 'Terminez la vérification de votre compte',
  'finish_verifying.Modal.paragraph': 'Il nous manque certains de vos documents.',
  'finish_verifying.Modal.paragraph2':
    'Préparez une pièce d’identité avec photo et un justificatif de domicile récent.',
  'finish_verifying.Modal.buttonText': 'Terminer la vérification',
  'kycFlows.usa_gather_verified_ssn.Modal.Title': 'Il nous faut votre numéro fiscal',
  'kycFlows.usa_gather_verified_ssn.Modal.Paragraph':
    'Celui de votre dossier ne correspond pas aux données de l’IRS, et nous en avons besoin pour vos formulaires fiscaux.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Title':
    'Nouvelles conditions pour les Pays-Bas et la Belgique',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Paragraph':
    'Lisez et acceptez les conditions de BCM pour continuer d’utiliser votre compte.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA': 'Lire les conditions',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA2': 'Se déconnecter',
  'fallback_remediation.Modal.title': 'Il nous faut plus d’informations',
  'fallback_remediation.Modal.paragraph':
    'Pour garder votre compte ouvert, veuillez nous donner quelques informations de plus.',
  'fallback_remediation.Modal.buttonText': 'Commencer',
  'tarsel_terms_of_service.Form.title': 'Acceptez les conditions de Tarsel',
  'tarsel_terms_of_service.Form.intro':
    'Il nous faut votre accord sur les deux points avant de pouvoir transférer votre compte.',
  'kycFlows.Form.tarsel_terms_of_service.BottomText':
    'Si vous ne voulez pas de ce transfert, <Link href="support">contactez l’assistance</Link>, et nous vous aiderons à retirer vos fonds.',
  'kycFlows.Form.tarsel_migration_user_declaration.label':
    'J’accepte que mon compte soit transféré à Tarsel, et j’accepte ses <Link href="termsTarsel">conditions d’utilisation</Link>.',
  'kycFlows.Form.tarsel_gdpr_user_declaration.label':
    'J’accepte que mes données personnelles soient transmises à Tarsel, comme le décrit sa <Link href="privacyTarsel">politique de confidentialité</Link>.',
  'kycFlows.tarsel_terminal_failure.Modal.title': 'Impossible de vérifier votre identité',
  'kycFlows.tarsel_terminal_failure.Modal.subtitle':
    'Tarsel ne peut pas vous proposer de compte : vous ne pouvez donc plus ni déposer, ni acheter, ni vendre. Vos fonds sont toujours à vous. <Link href="support">Contactez l’assistance</Link>, et nous vous aiderons à les retirer.',
  'tarsel_terminal_failure.Modal.buttonText': 'J’ai compris',
  'kycFlows.Form.tarsel_verification_expired.title': 'Vérifiez à nouveau votre identité',
  'kycFlows.Form.tarsel_verification_expired.NotificationTitle': 'Votre vérification a expiré',
  'kycFlows.Form.tarsel_verification_expired.NotificationBody':
    'Elle n’a pas été terminée à temps. Préparez votre pièce d’identité et recommencez.',
  'kycFlows.Form.tarsel_verification_expired.Button': 'Recommencer',
  'kycFlows.Form.tarsel_verification_terms.title': 'Votre vérification d’identité',
  'kycFlows.Form.tarsel_verification_terms.Intro':
    'Un partenaire vérifie votre identité pour le compte de Tarsel. Nous ne transmettons que les informations dont il a besoin pour cela.',
  'kycFlows.Form.web_id_terms_user_declaration.label':
    'J’accepte les <Link href="termsTarsel">conditions de la vérification d’identité</Link>, et que mes informations soient partagées à cette fin.',
  'kycFlows.Form.tarsel_verification.ProcessingParagraph':
    'Nous vérifions vos informations. Vous pouvez attendre ici ou revenir plus tard.',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.title':
    'Les produits dérivés ne vous sont pas encore accessibles',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.paragraph':
    'Tarsel propose des produits dérivés uniquement aux clients professionnels, et vos réponses ne remplissent pas les critères. Dites-nous si votre situation change.',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.contact':
    'Contacter l’assistance',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.learnMore':
    'En savoir plus sur les produits dérivés',
  'kycFlows.Form.tarsel_derivatives_remediation.title': 'Continuez à négocier des produits dérivés',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph':
    'Tarsel doit confirmer que vous remplissez les conditions d’un client professionnel avant que vous ouvriez de nouvelles positions.',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph2': 'Vous terminerez sur notre site Web.',
  'kycFlows.Form.tarsel_derivatives_remediation.buttonText': 'Commencer la vérification',
  'kycFlows.Form.tarsel_new_tos_bixo_consumer.title': 'Bienvenue de la part de Bixo',
  'kycFlows.Form.tarsel_new_tos_bixo_consumer.description':
    'Votre compte Bixo passe chez {{APP_TITLE}}, où il est fourni par Tarsel. Acceptez les nouvelles conditions pour continuer.',
  'kycFlows.ndv_acknowledgement_us.Form.ContinueButton': 'Continuer',
  'acknowledge_staking_risk.Modal.title': 'Avant de staker',
  'acknowledge_staking_risk.Modal.paragraph':
    'Les actifs en staking peuvent être bloqués un certain temps, et vous ne pouvez pas les vendre pendant que leur cours bouge. Les récompenses ne sont pas garanties, et une pénalité du réseau peut vous coûter une partie des actifs mis en staking.',
  'acknowledge_staking_risk.Modal.ToS':
    'En acceptant, vous approuvez la section sur le staking de nos <Link>conditions d’utilisation</Link>.',
  'acknowledge_staking_risk.accepted.options.true': 'J’accepte les risques',
  'acknowledge_staking_risk.accepted.options.false': 'Refuser',
  'acknowledge_staking_risk_us.Modal.title': 'Le staking aux États-Unis',
  'acknowledge_staking_risk_us.Modal.paragraph':
    'Les actifs en staking ne sont ni assurés par la FDIC ni protégés par la SIPC. Ils peuvent être bloqués un certain temps, les récompenses ne sont pas garanties et peuvent être imposables, et une pénalité du réseau peut vous coûter une partie des actifs mis en staking.',
  'acknowledge_staking_risk_us.Modal.ToS':
    'En acceptant, vous approuvez la section sur le staking aux États-Unis de nos <Link>conditions d’utilisation</Link>.',
  'acknowledge_staking_risk_us.accepted.options.true': 'J’accepte les risques',
  'acknowledge_staking_risk_us.accepted.options.false': 'Refuser',
  'kycFlows.Form.bermuda_terms_of_service.Header': 'Conditions de notre société des Bermudes',
  'kycFlows.Form.bermuda_terms_of_service.Paragraph':
    'Notre société aux Bermudes vous fournit ces services. Veuillez lire ses conditions avant de continuer.',
  'kycFlows.Form.bermuda_terms_of_service.label':
    'J’accepte que mon compte soit transféré à la société des Bermudes, et j’accepte ses <Link>conditions d’utilisation</Link>.',
  'kycFlows.Form.bermuda_terms_of_service_new_user.label':
    'J’ai lu et j’accepte les <Link>conditions d’utilisation</Link> de la société des Bermudes.',
  'ONBOARDING.KYC_FLOW.FLOW.TERMS_OF_SERVICE.MODAL.TITLE':
    'Nos conditions pour le Canada ont changé',
  'kycFlows.Form.platform_risk_statement_canada.label':
    'J’ai lu l’<Link href="canadaOnboardingToS">avertissement sur les risques</Link>, et je comprends que je pourrais perdre tout l’argent que je place en cryptos.',
  'kycFlows.Form.terms_of_service.label':
    'J’ai lu et j’accepte les <Link>conditions d’utilisation</Link>.',
  'kycFlows.Form.terms_of_service_europe.title': 'Nouvelles conditions pour l’Europe',
  'kycFlows.Form.terms_of_service_europe.subtitle':
    'Nous avons adapté nos conditions aux règles de l’UE sur les cryptoactifs. Elles expliquent désormais :',
  'kycFlows.Form.terms_of_service_europe.body':
    '• comment nous protégeons vos actifs\n• comment nous exécutons vos ordres\n• comment déposer une réclamation',
  'kycFlows.Form.terms_of_service_europe.footer':
    'En continuant, vous acceptez les <Link href="eeaTerms">conditions d’utilisation</Link> et confirmez avoir lu la <Link href="privacy">politique de confidentialité</Link>.',
  'kycFlows.Form.terms_of_service_global.title': 'Nos conditions ont changé',
  'kycFlows.Form.terms_of_service_global.subtitle':
    'Veuillez prendre un moment pour les lire. Vous devez les accepter pour continuer d’utiliser {{APP_TITLE}}.',
  'kycFlows.Form.terms_of_service_global.footer':
    'En continuant, vous acceptez les <Link>conditions d’utilisation</Link> et confirmez avoir lu la <Link href="privacy">politique de confidentialité</Link>.',
  'kycFlows.Form.terms_of_service_us.title': 'Nouvelles conditions pour les États-Unis',
  'kycFlows.Form.terms_of_service_us.subtitle':
    'Veuillez lire les <Link>conditions d’utilisation</Link> mises à jour, y compris la façon dont les litiges sont réglés. Vous devez les accepter pour continuer d’utiliser {{APP_TITLE}}.',
  'bcm_terms_of_service.Form.title': 'Acceptez les conditions de BCM',
  'bcm_terms_of_service.Form.intro':
    'Dès que vous acceptez, BCM fournit votre compte en France. Vos soldes et votre historique restent inchangés.',
  'kycFlows.Form.france_bcm_tos.label':
    'En continuant, vous acceptez les <Link href="eeaTerms">conditions d’utilisation</Link> de BCM et confirmez avoir lu sa <Link href="privacy">politique de confidentialité</Link>.',
  'kycFlows.Form.uk_derivatives_terms_of_service.title': 'Devenir client professionnel',
  'kycFlows.Form.uk_derivatives_terms_of_service.paragraph1':
    'Les clients professionnels sont moins protégés que les clients non professionnels. Veuillez lire chaque point avant de le confirmer.',
  'kycFlows.Form.uk_derivatives_terms_of_service.professional_categorisation':
    'Je demande le statut de client professionnel sur option.',
  'kycFlows.Form.uk_derivatives_terms_of_service.accuracy_confirmation':
    'Ce que je vous ai dit est exact, et je signalerai tout changement.',
  'kycFlows.Form.uk_derivatives_terms_of_service.lose_protection':
    'Je comprends que je renonce à la protection des clients non professionnels, y compris aux limites de levier, et que je peux perdre plus que ce que je dépose.',
  'kycFlows.Form.uk_derivatives_terms_of_service.terms_of_service':
    'J’ai lu et j’accepte les <Link>conditions des produits dérivés</Link>.',
  'kycFlows.Form.uk_derivatives.professional_elective.tooltip.restriction':
    'Au Royaume-Uni, les produits dérivés sur cryptos ne peuvent être proposés qu’aux clients professionnels.',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.title':
    'Vous ne remplissez pas encore les conditions',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.paragraph':
    'Vos réponses ne remplissent pas les critères d’un client professionnel. Vous pourrez répondre à nouveau dans moins de 24 heures.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.title': 'Documents reçus',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.paragraph':
    'Nous les examinons. Revenez plus tard pour voir le résultat.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.done': 'Terminé',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.title':
    'Impossible de confirmer que vous remplissez les conditions',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.paragraph':
    'Vos documents ne montrent pas que vous remplissez les critères. Vous pourrez en envoyer d’autres dans moins de 24 heures.',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.cta': 'J’ai compris',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.Title':
    'Vous ne remplissez pas les conditions pour les produits dérivés pour le moment.',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.CTA': 'Voir les critères',
  'kycFlows.uk_derivatives.Widget.onboarding.open.Title':
    'Pour négocier des produits dérivés au Royaume-Uni, vous devez remplir les conditions d’un client professionnel.',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA': 'Vérifier mon éligibilité',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA2': 'En savoir plus',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.Title':
    'Impossible d’accepter vos documents. Veuillez les envoyer à nouveau.',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA': 'Envoyer des documents',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA2': 'Contacter l’assistance',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.Title':
    'Pour négocier des produits dérivés au Royaume-Uni, votre entreprise doit remplir les conditions d’un client professionnel.',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA': 'Faire la demande sur le Web',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA2': 'En savoir plus',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.Title':
    'Vous pouvez repasser l’évaluation sur les produits dérivés.',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA': 'Réessayer',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA2': 'En savoir plus',
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Title':
    'Vos documents sont en cours d’examen',
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Description':
    'Vous pourrez négocier des produits dérivés une fois que nous les aurons acceptés.',
  'kycFlows.Form.uk_finprom_fca_small':
    'La Financial Conduct Authority nous oblige à vous poser cette question tous les 12 mois.',
  'uk_finprom_high_net_worth_investor_details.Form.Header': 'Vos revenus ou votre patrimoine',
  'uk_finprom_high_net_worth_investor_details.Form.Body':
    'Qu’est-ce qui s’appliquait à vous au cours de la dernière année fiscale ? Ne comptez pas votre logement, votre retraite ni vos polices d’assurance.',
  'kycFlows.Form.wealth_source.title': 'Revenus ou patrimoine',
  'kycFlows.Form.wealth_source.income': 'Des revenus d’au moins 100 000 £',
  'kycFlows.Form.wealth_source.assets': 'Un patrimoine net d’au moins 250 000 £',
  'kycFlows.Form.income_or_assets_options_v2.income.other.label':
    'Quels étaient vos revenus, à 10 000 £ près ?',
  'kycFlows.Form.income_or_assets_options_v2.net_assets.other.label':
    'Quel était votre patrimoine net, à 100 000 £ près ?',
  'uk_finprom_everyday_investor_details.Form.Header': 'Vos investissements à haut risque',
  'uk_finprom_everyday_investor_details.Form.Paragraph':
    'Ils comprennent les cryptos, les prêts entre particuliers et les actions non cotées. Votre patrimoine net ne comprend pas votre logement, votre retraite ni vos polices d’assurance.',
  'uk_finprom_everyday_investor_details.Form.past12MonthsA':
    'Quelle part de votre patrimoine net y avez-vous placée au cours des <strong>12 derniers mois</strong> ?',
  'kycFlows.uk_finprom_everyday_investor_details.Form.past12MonthsB':
    'Quelle part comptez-vous y placer au cours des <strong>12 prochains mois</strong> ?',
  'kycFlows.Form.net_asset_investment_percentage_prev_year.title': '12 derniers mois (%)',
  'kycFlows.Form.net_asset_investment_percentage_next_year.title': '12 prochains mois (%)',
  'kycFlows.Form.net_asset_prev_year.option_label':
    'À combien s’élevait environ votre patrimoine net ?',
  'kycFlows.Form.net_asset_prev_year.title': 'Patrimoine net (£)',
  'kycFlows.Form.net_asset_next_year.option_label':
    'À combien pensez-vous qu’il s’élèvera environ ?',
  'kycFlows.Form.net_asset_next_year.title': 'Patrimoine net prévu (£)',
  'uk_finprom_investor_understand_statement.Form.Header':
    'Les cryptos sont un investissement à haut risque',
  'uk_finprom_investor_understand_statement.Form.EverydayBody1':
    '<strong>Vous pourriez perdre tout l’argent que vous investissez.</strong> La valeur des cryptos peut baisser aussi vite qu’elle monte.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody2':
    '<strong>Ne comptez sur aucune protection en cas de problème.</strong> Le Financial Services Compensation Scheme ne couvre pas les cryptos.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody3':
    '<strong>Vous ne pourrez peut-être pas vendre quand vous le voulez.</strong> Cela dépend de la demande, et des pannes peuvent vous retarder.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody4':
    '<strong>Ne mettez pas tous vos œufs dans le même panier.</strong> Une bonne règle est de garder les investissements à haut risque sous 10 % de votre argent.',
  'uk_finprom_investor_understand_statement.Form.Button': 'J’ai compris',
  'kycFlows.Form.finprom_understand_statement.accepted': 'Vous avez confirmé avoir lu ces risques.',
  'kycFlows.Form.finprom_understand_statement.label': 'J’ai lu ces risques.',
  'uk_finprom_everyday_investor_accept_statement.Form.Header':
    'Déclaration d’investisseur ordinaire',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody1':
    'Vous nous avez dit que moins de 10 % de votre patrimoine net va dans des investissements à haut risque. Veuillez confirmer :',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody2':
    'J’accepte de recevoir des promotions pour des investissements où je risque de perdre tout l’argent investi.',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody3':
    'Je sais que je peux demander conseil à un professionnel avant tout investissement à haut risque.',
  'uk_finprom_everyday_investor_accept_statement.Form.Button': 'J’accepte',
  'uk_finprom_everyday_investor_accept_statement.Form.StartOver': 'Recommencer',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Header':
    'Déclaration d’investisseur fortuné',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body1':
    'J’accepte, en tant qu’investisseur fortuné, de recevoir des promotions pour des investissements où le risque de perdre tout l’argent investi est important.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body2':
    'Je sais que je peux demander conseil à un professionnel avant tout investissement à haut risque.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Agree': 'J’accepte',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.StartOver': 'Recommencer',
  'uk_finprom_assessment_risk_acknowledgment.Form.Header': 'Évaluation terminée',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body1':
    'Vos réponses montrent que vous comprenez les principaux risques des cryptos.',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body2':
    'N’investissez que si vous acceptez de perdre tout l’argent que vous investissez.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody1':
    'Les règles britanniques vous donnent un délai de réflexion de 24 heures, pour décider si les cryptos vous conviennent.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody2':
    'Vous pourrez continuer une fois qu’il sera écoulé.',
  'uk_finprom_assessment_risk_acknowledgment.Form.GuideToRisks': 'Notre guide des risques',
  'uk_finprom_assessment_risk_acknowledgment.Form.ImproveKnowledge':
    'Prenez deux minutes pour en savoir plus avant d’investir.',
  'uk_finprom_assessment_risk_acknowledgment.Form.LearnMore': 'Lire le guide',
  'uk_finprom_cool_off_acknowledgement.Form.title': 'Voulez-vous toujours continuer ?',
  'uk_finprom_cool_off_acknowledgement.Form.paragraph':
    'Votre délai de réflexion est écoulé. Les cryptos sont un investissement à haut risque, et vous pourriez perdre tout l’argent que vous y mettez. Vous pouvez très bien vous arrêter ici.',
  'uk_finprom_cool_off_acknowledgement.Form.buttonText': 'Oui, continuer',
  'uk_finprom_cool_off_acknowledgement.Form.Signout': 'Non, se déconnecter',
  'uk_finprom_logout_high_risk_remediation.Form.Header':
    'Vous ne pouvez pas investir en tant qu’investisseur ordinaire',
  'uk_finprom_logout_high_risk_remediation.Form.Body':
    'Les investisseurs ordinaires placent moins de 10 % de leur patrimoine net dans des investissements à haut risque.',
  'uk_finprom_logout_high_risk_remediation.Form.Body2':
    'Si vous avez fait une erreur, vous pouvez recommencer.',
  'uk_finprom_logout_high_risk_remediation.Form.StartOver': 'Recommencer',
  'uk_finprom_logout_high_risk_remediation.Form.Button': 'Se déconnecter',
  'uk_finprom_logout_high_net_worth_remediation.Form.Header':
    'Vous ne pouvez pas investir en tant qu’investisseur fortuné',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body':
    'Il faut pour cela un revenu annuel d’au moins 100 000 £, ou un patrimoine net d’au moins 250 000 £.',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body2':
    'Si vous avez fait une erreur, vous pouvez recommencer.',
  'uk_finprom_logout_high_net_worth_remediation.Form.StartOver': 'Recommencer',
  'uk_finprom_logout_high_net_worth_remediation.Form.Button': 'Se déconnecter',
  'uk_finprom_logout.Form.Header': 'Nous ne pouvons pas vous proposer de cryptos',
  'uk_finprom_logout.Form.Body':
    'Les règles britanniques nous permettent de servir uniquement les investisseurs ordinaires et fortunés. Si votre situation change, connectez-vous et répondez à nouveau.',
  'uk_finprom_logout.Form.Button': 'Se déconnecter',
};
