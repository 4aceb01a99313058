/**
 * Supplies the Spanish wording for onboarding, identity checks, terms changes and trading
 * eligibility as one flat map from message key to text. The dots in a key are part of its name,
 * not nesting, so a lookup needs the whole string, and renaming a key breaks whatever asks for it.
 * Names in double braces, such as {{product}} or {{remainingTime}}, are slots for runtime values
 * and must stay untranslated. Paired tags such as Link, cash, crypto and strong mark the words to
 * wrap, so translate only the text between them and keep href values like privacy or eeaTerms
 * exactly as written.
 */
export default {
  'OnboardingGuide.DocumentRefused.body': 'No hemos podido aceptar el último.',
  'OnboardingGuide.DocumentRefused.title': 'Necesitamos otro documento',
  'kycFlows.acknowledge_incident.Banner.Button': 'Leer el aviso',
  'kycFlows.acknowledge_incident.Banner.Paragraph':
    'Ha ocurrido algo que afecta a tu cuenta. Lee qué significa para ti.',
  'kycFlows.acknowledge_incident.Banner.Title': 'Un aviso importante sobre tu cuenta',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Button': 'Añadir número fiscal',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Paragraph':
    'Las normas locales nos exigen tener tu número de identificación fiscal.',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Title': 'Añade tu número fiscal',
  'ndv_get_higher_limits_remediation.Modal.buttonText': 'Añadir mi documento',
  'ndv_get_higher_limits_remediation.Modal.paragraph':
    'Has llegado a los límites de una cuenta sin documentos. Un documento con foto los amplía.',
  'ndv_get_higher_limits_remediation.Modal.title': 'Añade un documento para aumentar tus límites',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.BODY':
    'Confirma tus datos para seguir usando tu cuenta.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.DOCUMENTS_BODY':
    'Envíanos tus documentos para seguir usando tu cuenta.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.REVAMPED_TITLE': 'Tenemos que confirmar que eres tú',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.CTA': 'Revisar las condiciones',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.PARAGRAPH':
    'Léelas y acéptalas para seguir usando tu cuenta.',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.TITLE':
    'Hemos actualizado nuestras condiciones',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.PARAGRAPH':
    'Por ahora puedes seguir como siempre.',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.TITLE':
    'Tu cuenta pasa a nuestra empresa local',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.BUTTON': 'Revisar el cambio',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.SUBTITLE':
    'Acepta sus condiciones para seguir usando tu cuenta.',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.TITLE':
    'Una nueva empresa atiende a los clientes de Francia',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.SUBTITLE': 'Mira qué significa para tus activos.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.TITLE': 'No hemos podido trasladar tu cuenta',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.SUBTITLE':
    'Termina el traslado a nuestro socio para volver a abrirla.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.TITLE': 'Tu cuenta está bloqueada',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.SUBTITLE':
    'Confirma tus datos y acepta las nuevas condiciones para conservar el acceso completo.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.TITLE': 'Tu cuenta pasa a nuestro socio',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.SUBTITLE':
    'Termina el traslado a nuestro socio para quitar la restricción.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.TITLE': 'Tu cuenta tiene restricciones',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.BUTTON': 'Confirmar SSN',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.SUBTITLE':
    'Las normas fiscales de EE. UU. nos exigen tenerlo. Lleva un minuto.',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.TITLE': 'Confirma tu número de la Seguridad Social',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.BUTTON': 'Empezar',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.SUBTITLE': 'Confirma tus datos para seguir operando.',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.TITLE': 'Termina de trasladar tu cuenta de Vintor',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.BUTTON': 'Más información',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.SUBTITLE':
    'Ya no podemos prestar servicio a esta cuenta. Aún puedes retirar todo lo que tiene.',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.TITLE': 'Retira tus activos',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_BUTTON': 'Continuar',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_TEXT':
    '{{country}}: las normas locales nos exigen algunos datos más de ti',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.GLOBAL_T3_REMEDIATION_BANNER_TEXT':
    'Verifica tu identidad con tus documentos para conservar el acceso completo',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.ITALY_VASP_REMEDIATION_BANNER_TEXT':
    'Las normas de Italia nos exigen algunos datos más de ti',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.SPAIN_VASP_REMEDIATION_BANNER_TEXT':
    'Las normas de España nos exigen algunos datos más de ti',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.YOUR_COUNTRY': 'Tu país',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownDays':
    'Podrás volver a hacer el test dentro de {{retryUnlockDays}} días.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownHours':
    'Podrás volver a hacer el test en menos de 24 horas.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownTitle':
    'Las cestas aún no están disponibles para ti',
  'CryptoBundlesBanner.canRetakeTestNow':
    'Supera el breve test sobre cómo funcionan las cestas y podrás comprarlas.',
  'CryptoBundlesBanner.canRetakeTestNowTitle': 'Repite el test de las cestas',
  'CryptoBundlesBanner.LearnMore': 'Más información',
  'CryptoBundlesBanner.retakeNow': 'Repetir ahora',
  'MifidTradingBanner.afterGracePeriod24hBlock.text':
    'No lo has superado esta vez. Puedes intentarlo de nuevo tras una breve espera.',
  'MifidTradingBanner.afterGracePeriod24hBlock.title': 'Aún sin acceso a {{product}}',
  'MifidTradingBanner.afterGracePeriodRetakeNow.text': 'Supéralo para acceder a {{product}}.',
  'MifidTradingBanner.afterGracePeriodRetakeNow.title': 'Puedes volver a hacer el test',
  'MifidTradingBanner.documentsPending.text': 'De ello depende tu acceso a {{product}}.',
  'MifidTradingBanner.documentsPending.title': 'Estamos revisando tus datos',
  'MifidTradingBanner.failedProVerification.text': 'No hemos podido verificarte para {{product}}.',
  'MifidTradingBanner.failedProVerification.title': 'Tu solicitud no se ha aprobado',
  'MifidTradingBanner.Futures': 'futuros',
  'MifidTradingBanner.gracePeriodAfter24hBlock.text':
    'Supéralo para conservar tu acceso a {{product}}.',
  'MifidTradingBanner.gracePeriodAfter24hBlock.title': 'Puedes volver a hacer el test',
  'MifidTradingBanner.hasNotTraded.text':
    'Las normas de la UE nos piden comprobar que conoces los riesgos.',
  'MifidTradingBanner.hasNotTraded.title': 'Haz un breve test para desbloquear {{product}}',
  'MifidTradingBanner.Holdex': 'acciones tokenizadas',
  'MifidTradingBanner.LearnMore': 'Más información',
  'MifidTradingBanner.Margin': 'operaciones con margen',
  'MifidTradingBanner.OptInRewards': 'recompensas opcionales',
  'MifidTradingBanner.postLiquidation.text': 'Supera el test para volver a acceder a {{product}}.',
  'MifidTradingBanner.postLiquidation.title': 'Tus posiciones se han cerrado',
  'MifidTradingBanner.reduceOnlyPeriod.text':
    'Supera el test para recuperar el acceso completo a {{product}}.',
  'MifidTradingBanner.reduceOnlyPeriod.title': 'Solo puedes reducir tus posiciones',
  'MifidTradingBanner.Retake': 'Repetir ahora',
  'MifidTradingBanner.reuploadDocuments.text': 'Envíala de nuevo para acceder a {{product}}.',
  'MifidTradingBanner.reuploadDocuments.title': 'No hemos podido aceptar tu documento',
  'MifidTradingBanner.Start': 'Hacer el test',
  'MifidTradingBanner.subAccountExistingUser.text':
    'Haz el test desde tu cuenta principal para conservar tu acceso a {{product}}.',
  'MifidTradingBanner.subAccountExistingUser.title': 'Tu cuenta principal tiene un test pendiente',
  'MifidTradingBanner.subAccountNewUser.text':
    'Haz el test desde tu cuenta principal para desbloquear {{product}}.',
  'MifidTradingBanner.subAccountNewUser.title': 'Tu cuenta principal tiene un test pendiente',
  'MifidTradingBanner.tradedAfterGracePeriod.text': 'Supera un breve test para recuperarlo.',
  'MifidTradingBanner.tradedAfterGracePeriod.title': 'Tu acceso a {{product}} está en pausa',
  'MifidTradingBanner.tradedDuringGracePeriod.text':
    'Las normas de la UE nos piden comprobar que conoces los riesgos.',
  'MifidTradingBanner.tradedDuringGracePeriod.title':
    'Haz un breve test para conservar {{product}}',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.text':
    'De momento conservas tu acceso a {{product}}, y puedes intentarlo de nuevo tras una breve espera.',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.title': 'No lo has superado esta vez',
  'MifidTradingBanner.Upload': 'Enviar de nuevo',
  'PdslHomeBanner.ExistingUser.buttonText': 'Continuar',
  'PdslHomeBanner.ExistingUser.text': 'Confirma tus datos para seguir operando con futuros.',
  'PdslHomeBanner.ExistingUser.title_tarsel': 'Tienes que actualizar tu cuenta de futuros',
  'PdslHomeBanner.Pending.text': 'Por ahora no tienes que hacer nada.',
  'PdslHomeBanner.Pending.title': 'Estamos revisando tu cuenta de futuros',
  'ONBOARDING.KYC_FLOW.AVAILABLE_IN_REMAINING_TIME': 'Disponible dentro de {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.AVAILABLE_SOON': 'Disponible cuando termine tu periodo de reflexión',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_SUBTITLE':
    'Las normas del Reino Unido preguntan qué tipo de inversor eres, si conoces los riesgos y si quieres seguir.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_TITLE': 'Termina tu evaluación para operar',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_ENDING_TITLE':
    'Podrás operar cuando termine tu periodo de reflexión',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE':
    'Las normas del Reino Unido dan a los clientes nuevos 24 horas para pensárselo.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE_WITH_ACTIONS':
    'Las normas del Reino Unido dan a los clientes nuevos 24 horas para pensárselo. Mientras tanto puedes <cash>depositar dinero</cash> o <crypto>depositar criptomonedas</crypto>.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_TITLE':
    'Podrás operar dentro de {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.GET_STUDY_HELP': 'Ver material de estudio',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_SUBTITLE':
    'No la has superado esta vez. Infórmate sobre los riesgos e inténtalo de nuevo cuando se abra.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_TITLE': 'Tu evaluación está bloqueada por ahora',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.START': 'Empezar',
  'kycFlows.Form.bermuda_futures_traders.Banner.body':
    'Tenemos que hablar contigo antes de que puedas seguir operando con futuros.',
  'kycFlows.Form.bermuda_futures_traders.Banner.button': 'Contactar con soporte',
  'ONBOARDING.FCM_FUTURES_BANNER.failed': 'No hemos podido abrir tu cuenta de futuros.',
  'ONBOARDING.FCM_FUTURES_BANNER.open': 'Abre una cuenta de futuros para crear esta orden.',
  'ONBOARDING.FCM_FUTURES_BANNER.START': 'Empezar',
  'ONBOARDING.FCM_FUTURES_BANNER.waiting': 'Estamos revisando tu solicitud de futuros.',
  'ONBOARDING.GET_HIGHER_LIMIT.ACTION': 'Aumentar mis límites',
  'ONBOARDING.GET_HIGHER_LIMIT.NOTIFICATION': 'Verifica tu identidad para aumentar tus límites.',
  'ONBOARDING.KYC_FLOW.DONE': 'Listo',
  'ONBOARDING.KYC_FLOW.SUCCESS_TITLE': 'Todo listo',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE': 'Gracias. Tenemos todo lo que necesitamos.',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_PENDING': 'Por ahora no tienes que hacer nada más.',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_VERIFIED':
    'Tu identidad está verificada. Gracias por tu paciencia.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_SUCCESS_TITLE': 'Evaluación completada',
  'ONBOARDING.KYC_FLOW.ERROR_TITLE': 'No hemos podido verificar tus datos',
  'ONBOARDING.KYC_FLOW.ERROR_SUBTITLE': 'Contacta con soporte y te ayudaremos a terminar.',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.TITLE': 'Tu evaluación está bloqueada por ahora',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.SUBTITLE':
    'Las normas del Reino Unido nos piden comprobar que entiendes los riesgos de las criptomonedas. No podrás operar hasta que superes la evaluación.',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.BUTTON': 'Continuar',
  'contact_support.title': 'Tenemos que hablar contigo',
  'contact_support.subtitle':
    'No podemos terminar este paso en la app. Contacta con soporte y te ayudaremos.',
  'contact_support.buttonText': 'Contactar con soporte',
  'enable_tfa.title': 'Activa un segundo factor',
  'enable_tfa.subtitle': 'Añádelo a tu inicio de sesión y vuelve aquí para continuar.',
  'enable_tfa.buttonText': 'Configurarlo',
  'general.Logout': 'Cerrar sesión',
  'global_settings_lock.title': 'Tus ajustes están bloqueados',
  'global_settings_lock.subtitle':
    'El bloqueo global de ajustes impide cambiar tus datos. <Link>Desactívalo</Link> para continuar.',
  'global_settings_lock.buttonText': 'Cómo desactivarlo',
  'kycFlows.LogOut.Header': 'Cierra sesión para continuar',
  'kycFlows.LogOut.Paragraph':
    'Tu cuenta se está actualizando. Inicia sesión de nuevo para seguir donde lo dejaste.',
  'kycFlows.Form.bermuda_futures_traders.success.title': 'Tus datos de futuros están al día',
  'kycFlows.Form.bermuda_futures_traders.success.CTA': 'Listo',
  'kycFlows.Form.latam_individual_tax_id_remediation.success.title':
    'Tu número fiscal está guardado',
  'kycFlows.Form.mifid_retail_success.title': 'Ya puedes operar',
  'kycFlows.Form.mifid_retail_success.CTA': 'Listo',
  'kycFlows.Form.remediation_policy_us_tax_acknowledgement.success.title': 'Tus datos están al día',
  'kycFlows.bvi_refresh.success.title': 'Tu cuenta está al día',
  'kycFlows.bvi_refresh.success.button': 'Listo',
  'kycFlows.crypto_bundles_onboarding.success.title': 'Las cestas están desbloqueadas',
  'kycFlows.crypto_bundles_onboarding.success.cta': 'Continuar',
  'kycFlows.dynamic_liveness.success.title': 'Hemos confirmado que eres tú',
  'kycFlows.dynamic_liveness.success.done': 'Listo',
  'kycFlows.equities_onboarding.success.title': 'Tu cuenta de acciones está aprobada',
  'kycFlows.valmere_mifid_derivatives.consumer.success.title': 'Los futuros están desbloqueados',
  'kycFlows.valmere_mifid_derivatives.consumer.success.button': 'Continuar',
  'quillmark_success.Form.title': 'Tu solicitud está completa',
  'quillmark_success.Form.button': 'Continuar',
  'tarsel_remediation.Success.title': 'Tu cuenta está al día',
  'tarsel_remediation.Success.note':
    'Puede tardar unos minutos hasta que todas las funciones estén abiertas de nuevo.',
  'trade_tokenized_equities.success.title': 'Las acciones tokenizadas están desbloqueadas',
  'trade_tokenized_equities.success.button': 'Continuar',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Header': 'Tus datos y BCM',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Description':
    'BCM atiende ahora a nuestros clientes de los Países Bajos y Bélgica. Puede reutilizar los datos que ya has verificado con nosotros.',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.MoreInfo':
    'El <Link href="privacy">aviso de privacidad</Link> explica cómo se usan tus datos.',
  'kycFlows.Form.bcm_privacy_consent.title': '¿Podemos compartirlos con BCM?',
  'kycFlows.nl_be_bcm_migration_remediation.terms_of_service.Form.Header': 'Tu cuenta pasa a BCM',
  'kycFlows.nl_be_bcm_migration_remediation.disclosure':
    'Las condiciones de BCM se aplican desde el día en que se traslada tu cuenta. Tus saldos y tu historial siguen igual, e inicias sesión como antes.',
  'kycFlows.Form.nl_be_bcm_migration_remediation.label':
    'Al continuar, aceptas las <Link href="eeaTerms">condiciones del servicio</Link> de BCM.',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_TITLE.GLOBAL_T3_REMEDIATION':
    'Necesitamos algunos documentos',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_SUBTITLE.GLOBAL_T3_REMEDIATION':
    'Las normas de tu país exigen un documento con foto, una foto de tu cara, un comprobante de domicilio y un justificante del origen de tus fondos.',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_BUTTON.GET_STARTED': 'Empezar',
  'vintor_offboard_withdrawal.Modal.title': 'Retira tus fondos',
  'vintor_offboard_withdrawal.Modal.paragraph':
    'Vintor ya no ofrece cuentas donde vives, así que ya no puedes operar ni depositar.',
  'vintor_offboard_withdrawal.Modal.paragraph2':
    'Tus fondos siguen siendo tuyos. <Link href="vintorOffBoardingLearnMore">Mira cómo retirarlos</Link>.',
  'vintor_offboard_withdrawal.Modal.buttonText': 'Lo entiendo',
  '60a4bbe2-f633-4560-8f2f-15be20734fb6': '¿Trasladar tu cuenta a MUVT?',
  '7ac0be15-e0ad-4751-8413-4d9279f8a530':
    'MUVT sustituye a Nesvar como proveedor de tu cuenta. Marca la casilla para trasladarte con tus saldos, o déjala vacía para rechazarlo.',
  'b00ffa73-4b7f-4d10-afc0-fc76dae4e227': 'Quiero que mi cuenta pase a MUVT.',
  '457dc496-5464-4356-bad0-0ea13f252263': 'Decidir más tarde',
  'c7eb8118-ce8f-4dc4-b60c-2bd51680cd78': 'Enviar mi respuesta',
  'e10fd963-5839-4617-b933-b76dadb67d30': 'Confirma tu traslado',
  '656a9f7d-ff93-4f90-b978-eeb9cb8b8bee':
    'Tus saldos y tu historial se trasladan contigo, sin coste.',
  'ce3d1955-5002-49cd-b10a-53e6e02f77f2':
    'Ordeno a Nesvar que transfiera mis activos y datos personales a MUVT.',
  '65b617f9-9642-4a47-bc77-0077464bee8a':
    'He leído y acepto las <Link>condiciones del servicio</Link> de MUVT.',
  'cec793c8-87d3-4c16-b367-b31eaf9d3953':
    '¿Dudas? <Link href="support">Contacta con soporte</Link>.',
  'e8ec1f95-fbac-487b-8a81-83b23e13d65e': 'Trasladar mi cuenta',
  'kycFlows.Form.equities_affiliations.Header': '¿Se te aplica algo de esto?',
  'kycFlows.Form.equities_affiliations.Paragraph':
    'Las normas de EE. UU. nos exigen preguntarlo antes de que operes con acciones. A la mayoría no se le aplica nada.',
  'kycFlows.Form.equities_affiliations.DoesNotApply': 'No se me aplica nada',
  'kycFlows.Form.equities_affiliations.cta.Continue': 'Continuar',
  'kycFlows.Form.finra_categories.title': 'Yo o un familiar cercano…',
  'kycFlows.Form.equities_politician.Header': 'Cargo público',
  'kycFlows.Form.equities_politician.Paragraph':
    'Dinos quién ocupa, o ha ocupado, un cargo importante en la política, la justicia o el ejército.',
  'kycFlows.Form.self_reported_pep.title': '¿Has ocupado tú un cargo así?',
  'kycFlows.Form.self_reported_family_pep.title': 'Familiares que lo han ocupado',
  'kycFlows.Form.equities_finra_docs.Header': 'Una carta de la empresa',
  'kycFlows.Form.equities_finra_docs.Paragraph':
    'Por tu vínculo con un bróker o una bolsa, su equipo de cumplimiento tiene que aprobar esta cuenta por escrito.',
  'kycFlows.Form.equities_finra_docs.NotificationParagraph':
    'La carta debe estar firmada, indicar tu nombre y llevar el membrete de la empresa.',
  'kycFlows.Form.equities_confirm_docs.Header': 'Confirma tu identidad',
  'kycFlows.Form.equities_confirm_docs.Paragraph':
    'Nuestro bróker necesita un documento con foto vigente para abrir tu cuenta de acciones.',
  'kycFlows.Form.equities_tos.Header': 'Revisa los contratos',
  'kycFlows.Form.equities_tos.Paragraph':
    'Alpaca, nuestro bróker, guarda tus acciones y ejecuta tus órdenes.',
  'kycFlows.Form.equities_tos.alpaca_agreement':
    'Su <Link href="equities">contrato de cliente</Link> incluye una cláusula que lleva los conflictos a arbitraje.',
  'kycFlows.Form.equities_tos.disclosures':
    'La <Link href="equities">información legal</Link> explica las comisiones, el envío de órdenes y los riesgos.',
  'kycFlows.Form.equities_tos.vorlan_equities':
    'Las <Link href="equities">condiciones de acciones de {{APP_TITLE}}</Link> cubren las operaciones en esta app.',
  'kycFlows.Form.equities_tos.fpsl_opt_in':
    'También participas en el <Link href="equities">préstamo de valores totalmente pagados</Link>. Las acciones prestadas pueden no tener la protección de SIPC. Puedes darte de baja cuando quieras.',
  'kycFlows.Form.equities_tos.Agree': 'Aceptar y abrir cuenta',
  'kycFlows.Form.alpaca_terms_approval.label': 'He leído y acepto estos contratos.',
  'kycFlows.Form.alpaca_electronic_signature_consent.label':
    'Firmo electrónicamente, con el mismo efecto que una firma a mano.',
  'kycFlows.Form.equities_ineligible.Header': 'No podemos ofrecerte acciones',
  'kycFlows.Form.equities_ineligible.Paragraph':
    'Nuestro bróker no puede abrirte una cuenta en este momento. El resto de tu cuenta no se ve afectado.',
  'kycFlows.Form.equities_ineligible.CTA': 'Listo',
  'kycFlows.Form.equities_pending.Header': 'Tu solicitud está en revisión',
  'kycFlows.Form.equities_pending.Paragraph': 'Podrás operar con acciones cuando se apruebe.',
  'kycFlows.Form.equities_pending.CTA': 'Listo',
  'kycFlows.Form.pii_with_plaid_intro.title': 'Verifícate en un minuto',
  'kycFlows.Form.pii_with_plaid_intro.label':
    'Plaid puede rellenar tus datos por ti, así tienes menos que escribir.',
  'kycFlows.Form.pii_with_plaid_intro.disclaimer':
    'Al continuar, aceptas que Plaid comparta tus datos con nosotros, como describe nuestro <Link href="privacy">aviso de privacidad</Link>.',
  'kycFlows.Form.pii_with_plaid_intro.continue': 'Seguir con Plaid',
  'kycFlows.Form.ssn_or_itin.title': 'Tu SSN o ITIN',
  'kycFlows.Form.ssn_or_itin.subtitle':
    'La ley de EE. UU. exige tu número de la Seguridad Social (SSN) o tu número de identificación personal del contribuyente (ITIN).',
  'kycFlows.Form.ssn_or_itin.subtext': 'Darlo no afecta a tu puntuación crediticia.',
  'kycFlows.Form.ssn.pattern': 'Escribe las nueve cifras.',
  'kycFlows.Form.occupation.subtitle': 'Elige lo que más se acerque a tu trabajo.',
  'kycFlows.Form.industry.title': 'Sector',
  'kycFlows.Form.assert_country_section_valid.label': '¿Sigues viviendo en Estados Unidos?',
  'kycFlows.Form.assert_country_section_valid.const':
    'Si te has mudado a otro país, contacta con soporte y actualizaremos tu cuenta.',
  'kycFlows.usa_gather_verified_ssn.Form.Header': 'Confirma tu número fiscal',
  'kycFlows.usa_gather_verified_ssn.Form.Paragraph':
    'Escríbelo exactamente como aparece en tu tarjeta o en la carta del IRS.',
  'kycFlows.usa_gather_verified_ssn.Form.Notification':
    '¿Has cambiado de nombre o aún no tienes número? Podemos ayudarte.',
  'kycFlows.ndv_acknowledgement.Modal.title': 'Identidad verificada',
  'kycFlows.ndv_acknowledgement.Modal.paragraph':
    'Por ahora, tu cuenta tiene límites iniciales. Añade un documento con foto cuando quieras aumentarlos.',
  'kycFlows.ndv_acknowledgement.Modal.title_ca': 'Tu cuenta está lista',
  'kycFlows.ndv_acknowledgement.Modal.paragraph_ca':
    'Hemos confirmado tu identidad, sin necesidad de documentos. Haz un depósito para empezar a operar.',
  'kycFlows.ndv_acknowledgement.Modal.button': 'Depositar',
  'kycFlows.ndv_acknowledgement.Modal.button2': 'Aumentar mis límites',
  'kycFlows.gps_location.Modal.paragraph':
    'Si estás en casa, comparte tu ubicación para confirmar tu dirección sin un documento.',
  'kycFlows.gps_location.Modal.paragraph2': 'La consultamos una sola vez y después no te seguimos.',
  'kycFlows.Form.mica_client_identifier.header': 'Tu identificador nacional',
  'kycFlows.Form.mica_client_identifier.description':
    'Las normas de la UE nos exigen guardarlo con los registros de tus órdenes. Cuál necesitamos depende de tu nacionalidad.',
  'kycFlows.Form.mica_client_identifier.country': 'País',
  'kycFlows.Form.mica_client_identifier.passport_number': 'Número de pasaporte',
  'kycFlows.Form.mica_client_identifier.no_passport_number': 'No tengo pasaporte',
  'kycFlows.Form.client_identifier.national_id.title': 'Número',
  'kycFlows.Form.client_identifier.passport.title': 'Número',
  'kycFlows.Form.national_id.ES': 'Tu NIF: ocho cifras y una letra',
  'kycFlows.Form.national_id.IT': 'Tu codice fiscale: 16 letras y cifras',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.header': 'Sobre tu residencia fiscal',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.description':
    'No pagas impuestos en el país donde vives. Tenemos que registrar por qué.',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.title': '¿Cuál es el motivo?',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.other_reason.placeholder':
    'Explícalo en pocas palabras',
  'kycFlows.Form.mifid_tax_residency_ids.header': 'Tu número fiscal',
  'kycFlows.Form.mifid_tax_residency_ids.country': 'País',
  'kycFlows.Form.mifid_tax_residency_ids.notification.title': '¿No sabes qué número es?',
  'kycFlows.Form.mifid_tax_residency_ids.notification.text':
    'La OCDE muestra los números fiscales de cada país y dónde encontrar el tuyo.',
  'kycFlows.Form.mifid_tax_residency_ids.notification.buttonText': 'Ver la lista',
  'kycFlows.Form.mifid_ssn.country_united_states': 'Estados Unidos',
  'kycFlows.Form.mifid_ssn.ssn_title': 'SSN o ITIN',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.header': 'Certifica tus datos fiscales',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.printed_date_title': 'Fecha',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.acknowledged':
    'Certifico que mis datos fiscales son ciertos y completos, y comunicaré cualquier cambio en un plazo de 30 días. Entiendo que se pueden compartir con las autoridades fiscales.',
  'kycFlows.Form.classification.title': 'Categoría solicitada',
  'kycFlows.Form.mifid_classification.header': 'Tu categoría de cliente',
  'kycFlows.Form.mifid_classification.description':
    'Tu categoría decide hasta qué punto te protegen las normas de la UE. La mayoría de la gente es cliente minorista.',
  'kycFlows.Form.mifid_retail_only_classification.header': 'Serás cliente minorista',
  'kycFlows.Form.mifid_retail_only_classification.description':
    'Solo ofrecemos este producto a clientes minoristas, que tienen el nivel más alto de protección según las normas de la UE.',
  'kycFlows.Form.mifid_terms_of_service.header': 'Condiciones para clientes minoristas',
  'kycFlows.Form.mifid_terms_of_service.description':
    'Estos productos son complejos y puedes perder dinero rápido. Las condiciones explican los riesgos, los costes y cómo ejecutamos tus órdenes.',
  'kycFlows.Form.mifid_terms_of_service.acknowledged':
    'He leído y acepto las <Link href="eeaTerms">condiciones y la información sobre riesgos</Link>.',
  'kycFlows.Form.mifid_professional_in_review.pending.title': 'Estamos revisando tu solicitud',
  'kycFlows.Form.mifid_professional_in_review.pending.description':
    'Estamos comprobando que cumples los requisitos de cliente profesional. Vuelve más tarde para ver el resultado.',
  'kycFlows.Form.mifid_professional_in_review.pending.buttonText': 'Listo',
  'kycFlows.Form.mifid_retail_pending.title': 'Podrás volver a hacer el test en menos de 24 horas',
  'kycFlows.Form.mifid_retail_pending.description':
    'Tus respuestas indican que este producto quizá no sea aún para ti. Infórmate sobre cómo funciona y repite el test.',
  'kycFlows.Form.mifid_retail_pending.learnMore': 'Más información',
  'kycFlows.Form.mifid_retail_pending.contact': 'Contactar con soporte',
  'tarsel_remediation.Modal.title': 'Verifica tu identidad con Tarsel',
  'tarsel_remediation.Modal.paragraph':
    'Tarsel presta ahora los servicios de tu cuenta, y la ley le exige comprobar quién eres.',
  'tarsel_remediation.Modal.paragraph2':
    'Ten preparado tu documento de identidad. Lleva unos minutos.',
  'tarsel_terms_of_service.Modal.title': 'Tu cuenta pasa a Tarsel',
  'tarsel_terms_of_service.Modal.paragraph':
    'A partir de ahora, Tarsel prestará los servicios de {{APP_TITLE}} en tu país.',
  'tarsel_terms_of_service.Modal.paragraph2': 'Tus saldos y tu historial siguen igual.',
  'tarsel_terms_of_service.Modal.buttonText': 'Revisar las condiciones',
  'post_t2.Modal.title': 'Unas preguntas más',
  'post_t2.Modal.paragraph': 'Tus respuestas completan tu perfil, como nos exige la ley.',
  'generic.Modal.title': 'Actualiza tus datos',
  'generic.Modal.paragraph': 'Las normas de tu país han cambiado y necesitamos algo más de ti.',
  'bcm_terms_of_service.Modal.title': 'Nuevas condiciones para Francia',
  'bcm_terms_of_service.Modal.paragraph':
    'BCM se hace cargo de nuestros servicios en Francia. Revisa y acepta sus condiciones para seguir usando tu cuenta.',
  'bcm_terms_of_service.Modal.buttonText': 'Revisar las condiciones',
  'bcm_terms_of_service.Modal.button2Text': 'Cerrar sesión',
  'france_pl_bcm_remediation.Modal.title': 'Conserva tu cuenta en Francia',
  'france_pl_bcm_remediation.Modal.paragraph':
    'Las normas francesas exigen que un proveedor registrado tenga tu cuenta, así que la trasladamos a BCM.',
  'finish_verifying.Modal.title': 'Termina de verificar tu cuenta',
  'finish_verifying.Modal.paragraph': 'Nos faltan algunos de tus documentos.',
  'finish_verifying.Modal.paragraph2':
    'Ten preparados un documento con foto y un comprobante de domicilio reciente.',
  'finish_verifying.Modal.buttonText': 'Terminar verificación',
  'kycFlows.usa_gather_verified_ssn.Modal.Title': 'Necesitamos tu número fiscal',
  'kycFlows.usa_gather_verified_ssn.Modal.Paragraph':
    'El que tenemos no coincide con los registros del IRS, y lo necesitamos para tus formularios fiscales.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Title':
    'Nuevas condiciones para los Países Bajos y Bélgica',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Paragraph':
    'Revisa y acepta las condiciones de BCM para seguir usando tu cuenta.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA': 'Revisar las condiciones',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA2': 'Cerrar sesión',
  'fallback_remediation.Modal.title': 'Necesitamos más información',
  'fallback_remediation.Modal.paragraph':
    'Para mantener tu cuenta abierta, danos algunos datos más.',
  'fallback_remediation.Modal.buttonText': 'Empezar',
  'tarsel_terms_of_service.Form.title': 'Acepta las condiciones de Tarsel',
  'tarsel_terms_of_service.Form.intro':
    'Necesitamos que aceptes los dos puntos antes de trasladar tu cuenta.',
  'kycFlows.Form.tarsel_terms_of_service.BottomText':
    'Si prefieres no trasladarte, <Link href="support">contacta con soporte</Link> y te ayudaremos a retirar tus fondos.',
  'kycFlows.Form.tarsel_migration_user_declaration.label':
    'Acepto que mi cuenta pase a Tarsel, y acepto sus <Link href="termsTarsel">condiciones del servicio</Link>.',
  'kycFlows.Form.tarsel_gdpr_user_declaration.label':
    'Acepto que mis datos personales se transmitan a Tarsel, como describe su <Link href="privacyTarsel">aviso de privacidad</Link>.',
  'kycFlows.tarsel_terminal_failure.Modal.title': 'No hemos podido verificarte',
  'kycFlows.tarsel_terminal_failure.Modal.subtitle':
    'Tarsel no puede ofrecerte una cuenta, así que ya no puedes operar ni depositar. Tus fondos siguen siendo tuyos. <Link href="support">Contacta con soporte</Link> y te ayudaremos a retirarlos.',
  'tarsel_terminal_failure.Modal.buttonText': 'Lo entiendo',
  'kycFlows.Form.tarsel_verification_expired.title': 'Verifica de nuevo tu identidad',
  'kycFlows.Form.tarsel_verification_expired.NotificationTitle': 'Tu verificación ha caducado',
  'kycFlows.Form.tarsel_verification_expired.NotificationBody':
    'No se terminó a tiempo. Ten preparado tu documento de identidad y empieza de nuevo.',
  'kycFlows.Form.tarsel_verification_expired.Button': 'Empezar de nuevo',
  'kycFlows.Form.tarsel_verification_terms.title': 'Tu comprobación de identidad',
  'kycFlows.Form.tarsel_verification_terms.Intro':
    'Un socio de verificación comprueba tu identidad en nombre de Tarsel. Solo le pasamos los datos que necesita para hacerlo.',
  'kycFlows.Form.web_id_terms_user_declaration.label':
    'Acepto las <Link href="termsTarsel">condiciones de la comprobación de identidad</Link> y que mis datos se compartan para ella.',
  'kycFlows.Form.tarsel_verification.ProcessingParagraph':
    'Estamos comprobando tus datos. Puedes esperar aquí o volver más tarde.',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.title':
    'Los derivados aún no están disponibles para ti',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.paragraph':
    'Tarsel solo ofrece derivados a clientes profesionales, y tus respuestas no cumplen los criterios. Dinos si cambia tu situación.',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.contact':
    'Contactar con soporte',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.learnMore':
    'Más sobre los derivados',
  'kycFlows.Form.tarsel_derivatives_remediation.title': 'Sigue operando con derivados',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph':
    'Tarsel tiene que confirmar que cumples los requisitos de cliente profesional antes de que abras posiciones nuevas.',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph2': 'Terminarás esto en nuestra web.',
  'kycFlows.Form.tarsel_derivatives_remediation.buttonText': 'Empezar verificación',
  'kycFlows.Form.tarsel_new_tos_bixo_consumer.title': 'Te damos la bienvenida',
  'kycFlows.Form.tarsel_new_tos_bixo_consumer.description':
    'Tu cuenta de Bixo pasa a {{APP_TITLE}}, donde la ofrece Tarsel. Acepta las nuevas condiciones para seguir.',
  'kycFlows.ndv_acknowledgement_us.Form.ContinueButton': 'Continuar',
  'acknowledge_staking_risk.Modal.title': 'Antes de hacer staking',
  'acknowledge_staking_risk.Modal.paragraph':
    'Los activos en staking pueden quedar bloqueados un tiempo, y no puedes venderlos mientras se mueve su precio. Las recompensas no están garantizadas, y una penalización de la red puede costarte parte de lo que pusiste en staking.',
  'acknowledge_staking_risk.Modal.ToS':
    'Al aceptar, das tu conformidad a la sección de staking de nuestras <Link>condiciones del servicio</Link>.',
  'acknowledge_staking_risk.accepted.options.true': 'Acepto los riesgos',
  'acknowledge_staking_risk.accepted.options.false': 'Rechazar',
  'acknowledge_staking_risk_us.Modal.title': 'El staking en Estados Unidos',
  'acknowledge_staking_risk_us.Modal.paragraph':
    'Los activos en staking no están asegurados por la FDIC ni protegidos por SIPC. Pueden quedar bloqueados un tiempo, las recompensas no están garantizadas y pueden pagar impuestos, y una penalización de la red puede costarte parte de lo que pusiste en staking.',
  'acknowledge_staking_risk_us.Modal.ToS':
    'Al aceptar, das tu conformidad a la sección de staking en EE. UU. de nuestras <Link>condiciones del servicio</Link>.',
  'acknowledge_staking_risk_us.accepted.options.true': 'Acepto los riesgos',
  'acknowledge_staking_risk_us.accepted.options.false': 'Rechazar',
  'kycFlows.Form.bermuda_terms_of_service.Header': 'Condiciones de nuestra empresa de Bermudas',
  'kycFlows.Form.bermuda_terms_of_service.Paragraph':
    'Nuestra empresa de Bermudas te presta estos servicios. Lee sus condiciones antes de continuar.',
  'kycFlows.Form.bermuda_terms_of_service.label':
    'Acepto que mi cuenta pase a la empresa de Bermudas, y acepto sus <Link>condiciones del servicio</Link>.',
  'kycFlows.Form.bermuda_terms_of_service_new_user.label':
    'He leído y acepto las <Link>condiciones del servicio</Link> de la empresa de Bermudas.',
  'ONBOARDING.KYC_FLOW.FLOW.TERMS_OF_SERVICE.MODAL.TITLE':
    'Nuestras condiciones para Canadá han cambiado',
  'kycFlows.Form.platform_risk_statement_canada.label':
    'He leído la <Link href="canadaOnboardingToS">declaración de riesgos</Link> y entiendo que podría perder todo el dinero que ponga en criptomonedas.',
  'kycFlows.Form.terms_of_service.label':
    'He leído y acepto las <Link>condiciones del servicio</Link>.',
  'kycFlows.Form.terms_of_service_europe.title': 'Nuevas condiciones para Europa',
  'kycFlows.Form.terms_of_service_europe.subtitle':
    'Hemos actualizado nuestras condiciones para seguir las normas de la UE sobre criptoactivos. Ahora explican:',
  'kycFlows.Form.terms_of_service_europe.body':
    '• cómo protegemos tus activos\n• cómo ejecutamos tus órdenes\n• cómo presentar una reclamación',
  'kycFlows.Form.terms_of_service_europe.footer':
    'Al continuar, aceptas las <Link href="eeaTerms">condiciones del servicio</Link> y confirmas que has leído el <Link href="privacy">aviso de privacidad</Link>.',
  'kycFlows.Form.terms_of_service_global.title': 'Hemos actualizado nuestras condiciones',
  'kycFlows.Form.terms_of_service_global.subtitle':
    'Tómate un momento para leerlas. Tienes que aceptarlas para seguir usando {{APP_TITLE}}.',
  'kycFlows.Form.terms_of_service_global.footer':
    'Al continuar, aceptas las <Link>condiciones del servicio</Link> y confirmas que has leído el <Link href="privacy">aviso de privacidad</Link>.',
  'kycFlows.Form.terms_of_service_us.title': 'Nuevas condiciones para EE. UU.',
  'kycFlows.Form.terms_of_service_us.subtitle':
    'Lee las <Link>condiciones del servicio</Link> actualizadas, también cómo se resuelven los conflictos. Tienes que aceptarlas para seguir usando {{APP_TITLE}}.',
  'bcm_terms_of_service.Form.title': 'Acepta las condiciones de BCM',
  'bcm_terms_of_service.Form.intro':
    'Cuando aceptes, BCM prestará los servicios de tu cuenta en Francia. Tus saldos y tu historial siguen igual.',
  'kycFlows.Form.france_bcm_tos.label':
    'Al continuar, aceptas las <Link href="eeaTerms">condiciones del servicio</Link> de BCM y confirmas que has leído su <Link href="privacy">aviso de privacidad</Link>.',
  'kycFlows.Form.uk_derivatives_terms_of_service.title': 'Hazte cliente profesional',
  'kycFlows.Form.uk_derivatives_terms_of_service.paragraph1':
    'Los clientes profesionales tienen menos protección que los minoristas. Lee cada punto antes de confirmarlo.',
  'kycFlows.Form.uk_derivatives_terms_of_service.professional_categorisation':
    'Pido que se me trate como cliente profesional a petición propia.',
  'kycFlows.Form.uk_derivatives_terms_of_service.accuracy_confirmation':
    'Lo que he declarado es verdad, y comunicaré cualquier cambio.',
  'kycFlows.Form.uk_derivatives_terms_of_service.lose_protection':
    'Entiendo que renuncio a protecciones de cliente minorista, como los límites al apalancamiento, y que puedo perder más de lo que deposito.',
  'kycFlows.Form.uk_derivatives_terms_of_service.terms_of_service':
    'He leído y acepto las <Link>condiciones de derivados</Link>.',
  'kycFlows.Form.uk_derivatives.professional_elective.tooltip.restriction':
    'En el Reino Unido, los derivados de criptomonedas solo se pueden ofrecer a clientes profesionales.',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.title': 'Aún no cumples los requisitos',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.paragraph':
    'Tus respuestas no cumplen los criterios de cliente profesional. Podrás responder de nuevo en menos de 24 horas.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.title': 'Documentos recibidos',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.paragraph':
    'Los estamos revisando. Vuelve más tarde para ver el resultado.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.done': 'Listo',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.title':
    'No hemos podido confirmar que cumples los requisitos',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.paragraph':
    'Tus documentos no demuestran que cumples los criterios. Podrás enviar otros en menos de 24 horas.',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.cta': 'Lo entiendo',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.Title':
    'En este momento no cumples los requisitos para operar con derivados.',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.CTA': 'Ver los criterios',
  'kycFlows.uk_derivatives.Widget.onboarding.open.Title':
    'Para operar con derivados en el Reino Unido, tienes que cumplir los requisitos de cliente profesional.',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA': 'Comprobar si los cumplo',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA2': 'Más información',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.Title':
    'No hemos podido aceptar tus documentos. Envíalos de nuevo.',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA': 'Enviar documentos',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA2': 'Contactar con soporte',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.Title':
    'Para operar con derivados en el Reino Unido, tu empresa tiene que cumplir los requisitos de cliente profesional.',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA': 'Solicitar en la web',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA2': 'Más información',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.Title':
    'Puedes repetir la evaluación de derivados.',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA': 'Reintentar',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA2': 'Más información',
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Title':
    'Tus documentos están en revisión',
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Description':
    'Podrás operar con derivados cuando los hayamos aceptado.',
  'kycFlows.Form.uk_finprom_fca_small':
    'La Financial Conduct Authority nos exige preguntártelo cada 12 meses.',
  'uk_finprom_high_net_worth_investor_details.Form.Header': 'Tus ingresos o tu patrimonio',
  'uk_finprom_high_net_worth_investor_details.Form.Body':
    '¿Qué se te aplicó en el último año fiscal? No cuentes tu vivienda, tu pensión ni tus seguros.',
  'kycFlows.Form.wealth_source.title': 'Ingresos o patrimonio',
  'kycFlows.Form.wealth_source.income': 'Ingresos de 100 000 £ o más',
  'kycFlows.Form.wealth_source.assets': 'Un patrimonio neto de 250 000 £ o más',
  'kycFlows.Form.income_or_assets_options_v2.income.other.label':
    '¿Cuáles fueron tus ingresos, redondeados a las 10 000 £ más cercanas?',
  'kycFlows.Form.income_or_assets_options_v2.net_assets.other.label':
    '¿Cuál era tu patrimonio neto, redondeado a las 100 000 £ más cercanas?',
  'uk_finprom_everyday_investor_details.Form.Header': 'Tus inversiones de alto riesgo',
  'uk_finprom_everyday_investor_details.Form.Paragraph':
    'Incluyen criptomonedas, préstamos entre particulares y acciones no cotizadas. Tu patrimonio neto no incluye tu vivienda, tu pensión ni tus seguros.',
  'uk_finprom_everyday_investor_details.Form.past12MonthsA':
    '¿Qué parte de tu patrimonio neto pusiste en ellas en los <strong>últimos 12 meses</strong>?',
  'kycFlows.uk_finprom_everyday_investor_details.Form.past12MonthsB':
    '¿Qué parte piensas poner en ellas en los <strong>próximos 12 meses</strong>?',
  'kycFlows.Form.net_asset_investment_percentage_prev_year.title': 'Últimos 12 meses (%)',
  'kycFlows.Form.net_asset_investment_percentage_next_year.title': 'Próximos 12 meses (%)',
  'kycFlows.Form.net_asset_prev_year.option_label': '¿Cuál era, más o menos, tu patrimonio neto?',
  'kycFlows.Form.net_asset_prev_year.title': 'Patrimonio neto (£)',
  'kycFlows.Form.net_asset_next_year.option_label': '¿Cuál esperas, más o menos, que sea?',
  'kycFlows.Form.net_asset_next_year.title': 'Patrimonio neto previsto (£)',
  'uk_finprom_investor_understand_statement.Form.Header':
    'Las criptomonedas son una inversión de alto riesgo',
  'uk_finprom_investor_understand_statement.Form.EverydayBody1':
    '<strong>Podrías perder todo el dinero que inviertas.</strong> El valor de las criptomonedas puede bajar tan rápido como sube.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody2':
    '<strong>No esperes protección si algo va mal.</strong> El Financial Services Compensation Scheme no cubre las criptomonedas.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody3':
    '<strong>Puede que no puedas vender cuando quieras.</strong> Depende de la demanda, y las interrupciones del servicio pueden retrasarte.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody4':
    '<strong>No pongas todos los huevos en la misma cesta.</strong> Una buena regla es mantener las inversiones de alto riesgo por debajo del 10 % de tu dinero.',
  'uk_finprom_investor_understand_statement.Form.Button': 'Lo entiendo',
  'kycFlows.Form.finprom_understand_statement.accepted':
    'Has confirmado que has leído estos riesgos.',
  'kycFlows.Form.finprom_understand_statement.label': 'He leído estos riesgos.',
  'uk_finprom_everyday_investor_accept_statement.Form.Header': 'Declaración de inversor común',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody1':
    'Nos has dicho que menos del 10 % de tu patrimonio neto va a inversiones de alto riesgo. Confírmalo:',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody2':
    'Acepto que recibiré promociones de inversiones en las que existe el riesgo de perder todo el dinero que invierta.',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody3':
    'Sé que puedo buscar asesoramiento profesional antes de hacer cualquier inversión de alto riesgo.',
  'uk_finprom_everyday_investor_accept_statement.Form.Button': 'Acepto',
  'uk_finprom_everyday_investor_accept_statement.Form.StartOver': 'Volver a empezar',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Header':
    'Declaración de inversor con gran patrimonio',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body1':
    'Acepto que, como inversor con gran patrimonio, recibiré promociones de inversiones en las que existe un riesgo considerable de perder todo el dinero que invierta.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body2':
    'Sé que puedo buscar asesoramiento profesional antes de hacer cualquier inversión de alto riesgo.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Agree': 'Acepto',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.StartOver': 'Volver a empezar',
  'uk_finprom_assessment_risk_acknowledgment.Form.Header': 'Evaluación terminada',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body1':
    'Tus respuestas muestran que entiendes los principales riesgos de las criptomonedas.',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body2':
    'No inviertas si no puedes asumir la pérdida de todo el dinero que inviertas.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody1':
    'Las normas del Reino Unido te dan un periodo de reflexión de 24 horas, para que pienses si las criptomonedas son para ti.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody2':
    'Podrás continuar cuando termine.',
  'uk_finprom_assessment_risk_acknowledgment.Form.GuideToRisks': 'Nuestra guía de riesgos',
  'uk_finprom_assessment_risk_acknowledgment.Form.ImproveKnowledge':
    'Dedica dos minutos a informarte antes de invertir.',
  'uk_finprom_assessment_risk_acknowledgment.Form.LearnMore': 'Leer la guía',
  'uk_finprom_cool_off_acknowledgement.Form.title': '¿Aún quieres continuar?',
  'uk_finprom_cool_off_acknowledgement.Form.paragraph':
    'Tu periodo de reflexión ha terminado. Las criptomonedas son una inversión de alto riesgo, y podrías perder todo el dinero que pongas. No pasa nada si lo dejas aquí.',
  'uk_finprom_cool_off_acknowledgement.Form.buttonText': 'Sí, continuar',
  'uk_finprom_cool_off_acknowledgement.Form.Signout': 'No, cerrar sesión',
  'uk_finprom_logout_high_risk_remediation.Form.Header': 'No puedes operar como inversor común',
  'uk_finprom_logout_high_risk_remediation.Form.Body':
    'Los inversores comunes ponen menos del 10 % de su patrimonio neto en inversiones de alto riesgo.',
  'uk_finprom_logout_high_risk_remediation.Form.Body2':
    'Si te has equivocado, puedes volver a empezar.',
  'uk_finprom_logout_high_risk_remediation.Form.StartOver': 'Volver a empezar',
  'uk_finprom_logout_high_risk_remediation.Form.Button': 'Cerrar sesión',
  'uk_finprom_logout_high_net_worth_remediation.Form.Header':
    'No puedes operar como inversor con gran patrimonio',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body':
    'Para eso hacen falta unos ingresos anuales de al menos 100 000 £ o un patrimonio neto de al menos 250 000 £.',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body2':
    'Si te has equivocado, puedes volver a empezar.',
  'uk_finprom_logout_high_net_worth_remediation.Form.StartOver': 'Volver a empezar',
  'uk_finprom_logout_high_net_worth_remediation.Form.Button': 'Cerrar sesión',
  'uk_finprom_logout.Form.Header': 'No podemos ofrecerte criptomonedas',
  'uk_finprom_logout.Form.Body':
    'Las normas del Reino Unido solo nos permiten atender a inversores comunes y a inversores con gran patrimonio. Si cambia tu situación, inicia sesión y responde de nuevo.',
  'uk_finprom_logout.Form.Button': 'Cerrar sesión',
};
