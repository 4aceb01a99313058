/**
 * Maps message keys to German texts. The object is flat: dots are part of a key, which must match
 * as a whole. Upper-case keys have the form intlPrefixForRoute builds, as "OnboardingKycFlow"
 * gives "ONBOARDING.KYC_FLOW"; others follow flow and form names or are bare ids. Translate only
 * the words: placeholders such as {{product}} and {{remainingTime}}, tags such as <Link>, <cash>
 * and <strong>, and href values are identifiers for code and must keep their spelling. Customers
 * are addressed informally with "du", also in new texts. A repeated key is a type error.
 */
export default {
  'OnboardingGuide.DocumentRefused.body': 'Das letzte konnten wir nicht annehmen.',
  'OnboardingGuide.DocumentRefused.title': 'Wir brauchen ein anderes Dokument',
  'kycFlows.acknowledge_incident.Banner.Button': 'Hinweis lesen',
  'kycFlows.acknowledge_incident.Banner.Paragraph':
    'Etwas ist passiert, das dein Konto betrifft. Bitte lies, was es für dich heißt.',
  'kycFlows.acknowledge_incident.Banner.Title': 'Ein wichtiger Hinweis zu deinem Konto',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Button': 'Steuer-ID hinzufügen',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Paragraph':
    'Örtliche Regeln verlangen, dass wir deine Steueridentifikationsnummer speichern.',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Title': 'Füge deine Steuer-ID hinzu',
  'ndv_get_higher_limits_remediation.Modal.buttonText': 'Ausweis hinzufügen',
  'ndv_get_higher_limits_remediation.Modal.paragraph':
    'Du hast die Limits eines Kontos ohne Dokumente erreicht. Mit einem Lichtbildausweis steigen sie.',
  'ndv_get_higher_limits_remediation.Modal.title':
    'Füge einen Ausweis hinzu, um deine Limits zu erhöhen',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.BODY':
    'Bestätige deine Angaben, um dein Konto weiter zu nutzen.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.DOCUMENTS_BODY':
    'Sende uns deine Dokumente, um dein Konto weiter zu nutzen.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.REVAMPED_TITLE':
    'Wir müssen bestätigen, dass du es bist',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.CTA': 'Bedingungen prüfen',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.PARAGRAPH':
    'Lies und akzeptiere sie, um dein Konto weiter zu nutzen.',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.TITLE':
    'Wir haben unsere Bedingungen geändert',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.PARAGRAPH':
    'Vorerst kannst du wie gewohnt weitermachen.',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.TITLE':
    'Dein Konto wechselt zu unserer lokalen Gesellschaft',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.BUTTON': 'Änderung prüfen',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.SUBTITLE':
    'Akzeptiere ihre Bedingungen, um dein Konto weiter zu nutzen.',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.TITLE':
    'Eine neue Gesellschaft betreut Kunden in Frankreich',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.SUBTITLE': 'Das bedeutet es für deine Assets.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.TITLE': 'Dein Konto konnte nicht übertragen werden',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.SUBTITLE':
    'Schließe den Wechsel zu unserem Partner ab, um es zu entsperren.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.TITLE': 'Dein Konto ist gesperrt',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.SUBTITLE':
    'Bestätige deine Angaben und akzeptiere die neuen Bedingungen, um vollen Zugriff zu behalten.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.TITLE': 'Dein Konto wechselt zu unserem Partner',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.SUBTITLE':
    'Schließe den Wechsel zu unserem Partner ab, um die Einschränkung aufzuheben.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.TITLE': 'Dein Konto ist eingeschränkt',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.BUTTON': 'SSN bestätigen',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.SUBTITLE':
    'US-Steuerregeln verlangen, dass wir sie speichern. Es dauert eine Minute.',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.TITLE':
    'Bestätige deine Sozialversicherungsnummer (SSN)',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.BUTTON': 'Los geht’s',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.SUBTITLE': 'Bestätige deine Angaben, um weiter zu handeln.',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.TITLE': 'Schließe die Übertragung deines Vintor-Kontos ab',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.BUTTON': 'Mehr erfahren',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.SUBTITLE':
    'Wir können dieses Konto nicht mehr führen. Du kannst dir noch alles auszahlen lassen, was darauf ist.',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.TITLE': 'Lass dir deine Assets auszahlen',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_BUTTON': 'Weiter',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_TEXT':
    '{{country}}: Örtliche Regeln verlangen ein paar weitere Angaben von dir',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.GLOBAL_T3_REMEDIATION_BANNER_TEXT':
    'Verifiziere deine Identität mit deinen Dokumenten, um vollen Zugriff zu behalten',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.ITALY_VASP_REMEDIATION_BANNER_TEXT':
    'Regeln in Italien verlangen ein paar weitere Angaben von dir',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.SPAIN_VASP_REMEDIATION_BANNER_TEXT':
    'Regeln in Spanien verlangen ein paar weitere Angaben von dir',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.YOUR_COUNTRY': 'Dein Land',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownDays':
    'Du kannst den Test in {{retryUnlockDays}} Tagen wiederholen.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownHours':
    'Du kannst den Test in weniger als 24 Stunden wiederholen.',
  'CryptoBundlesBanner.canRetakeTestAfterCooldownTitle':
    'Bundles sind für dich noch nicht freigeschaltet',
  'CryptoBundlesBanner.canRetakeTestNow':
    'Bestehe den kurzen Test dazu, wie Bundles funktionieren, dann kannst du sie kaufen.',
  'CryptoBundlesBanner.canRetakeTestNowTitle': 'Versuche den Bundle-Test noch einmal',
  'CryptoBundlesBanner.LearnMore': 'Mehr erfahren',
  'CryptoBundlesBanner.retakeNow': 'Jetzt wiederholen',
  'MifidTradingBanner.afterGracePeriod24hBlock.text':
    'Diesmal hast du nicht bestanden. Nach einer kurzen Wartezeit kannst du es noch einmal versuchen.',
  'MifidTradingBanner.afterGracePeriod24hBlock.title': 'Noch nicht für {{product}} freigeschaltet',
  'MifidTradingBanner.afterGracePeriodRetakeNow.text':
    'Bestehe ihn, um {{product}} freizuschalten.',
  'MifidTradingBanner.afterGracePeriodRetakeNow.title': 'Du kannst den Test wiederholen',
  'MifidTradingBanner.documentsPending.text':
    'Davon hängt ab, ob du für {{product}} freigeschaltet wirst.',
  'MifidTradingBanner.documentsPending.title': 'Wir prüfen deine Angaben',
  'MifidTradingBanner.failedProVerification.text':
    'Wir konnten dich für {{product}} nicht verifizieren.',
  'MifidTradingBanner.failedProVerification.title': 'Dein Antrag wurde nicht genehmigt',
  'MifidTradingBanner.Futures': 'Futures',
  'MifidTradingBanner.gracePeriodAfter24hBlock.text':
    'Bestehe ihn, um {{product}} weiter zu nutzen.',
  'MifidTradingBanner.gracePeriodAfter24hBlock.title': 'Du kannst den Test wiederholen',
  'MifidTradingBanner.hasNotTraded.text':
    'EU-Regeln verlangen, dass wir prüfen, ob du die Risiken kennst.',
  'MifidTradingBanner.hasNotTraded.title': 'Mach einen kurzen Test, um {{product}} freizuschalten',
  'MifidTradingBanner.Holdex': 'tokenisierte Aktien',
  'MifidTradingBanner.LearnMore': 'Mehr erfahren',
  'MifidTradingBanner.Margin': 'Margin-Handel',
  'MifidTradingBanner.OptInRewards': 'Opt-in-Erträge',
  'MifidTradingBanner.postLiquidation.text':
    'Bestehe den Test, um {{product}} wieder freizuschalten.',
  'MifidTradingBanner.postLiquidation.title': 'Deine Positionen wurden geschlossen',
  'MifidTradingBanner.reduceOnlyPeriod.text':
    'Bestehe den Test, um {{product}} wieder uneingeschränkt zu nutzen.',
  'MifidTradingBanner.reduceOnlyPeriod.title': 'Du kannst deine Positionen nur verkleinern',
  'MifidTradingBanner.Retake': 'Jetzt wiederholen',
  'MifidTradingBanner.reuploadDocuments.text':
    'Sende es noch einmal, um {{product}} freizuschalten.',
  'MifidTradingBanner.reuploadDocuments.title': 'Dein Dokument konnte nicht angenommen werden',
  'MifidTradingBanner.Start': 'Test machen',
  'MifidTradingBanner.subAccountExistingUser.text':
    'Mach den Test in deinem Hauptkonto, um {{product}} weiter zu nutzen.',
  'MifidTradingBanner.subAccountExistingUser.title': 'In deinem Hauptkonto steht ein Test an',
  'MifidTradingBanner.subAccountNewUser.text':
    'Mach den Test in deinem Hauptkonto, um {{product}} freizuschalten.',
  'MifidTradingBanner.subAccountNewUser.title': 'In deinem Hauptkonto steht ein Test an',
  'MifidTradingBanner.tradedAfterGracePeriod.text':
    'Bestehe einen kurzen Test, um ihn zurückzubekommen.',
  'MifidTradingBanner.tradedAfterGracePeriod.title': 'Dein Zugang für {{product}} ist pausiert',
  'MifidTradingBanner.tradedDuringGracePeriod.text':
    'EU-Regeln verlangen, dass wir prüfen, ob du die Risiken kennst.',
  'MifidTradingBanner.tradedDuringGracePeriod.title':
    'Mach einen kurzen Test, um {{product}} zu behalten',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.text':
    'Du kannst {{product}} vorerst weiter nutzen und den Test nach einer kurzen Wartezeit wiederholen.',
  'MifidTradingBanner.tradedDuringGracePeriod24hBlock.title': 'Diesmal hast du nicht bestanden',
  'MifidTradingBanner.Upload': 'Noch einmal senden',
  'PdslHomeBanner.ExistingUser.buttonText': 'Weiter',
  'PdslHomeBanner.ExistingUser.text': 'Bestätige deine Angaben, um weiter Futures zu handeln.',
  'PdslHomeBanner.ExistingUser.title_tarsel': 'Dein Futures-Konto muss aktualisiert werden',
  'PdslHomeBanner.Pending.text': 'Du musst im Moment nichts tun.',
  'PdslHomeBanner.Pending.title': 'Wir prüfen dein Futures-Konto',
  'ONBOARDING.KYC_FLOW.AVAILABLE_IN_REMAINING_TIME': 'Verfügbar in {{remainingTime}}',
  'ONBOARDING.KYC_FLOW.AVAILABLE_SOON': 'Verfügbar nach deiner Bedenkzeit',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_SUBTITLE':
    'Nach britischen Regeln müssen wir fragen, was für ein Anleger du bist, ob du die Risiken kennst und ob du weitermachen willst.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.ACTIVE_TITLE':
    'Schließe deinen Eignungstest ab, um zu handeln',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_ENDING_TITLE':
    'Nach deiner Bedenkzeit kannst du handeln',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE':
    'Britische Regeln geben neuen Kunden 24 Stunden Bedenkzeit.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_SUBTITLE_WITH_ACTIONS':
    'Britische Regeln geben neuen Kunden 24 Stunden Bedenkzeit. Inzwischen kannst du <cash>Geld einzahlen</cash> oder <crypto>Krypto einzahlen</crypto>.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.COOL_OFF_TITLE': 'Du kannst in {{remainingTime}} handeln',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.GET_STUDY_HELP': 'Lernhilfe',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_SUBTITLE':
    'Diesmal hast du nicht bestanden. Lies mehr über die Risiken und versuche es noch einmal, sobald der Test wieder offen ist.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.LOCKED_TITLE': 'Dein Eignungstest ist vorerst gesperrt',
  'ONBOARDING.KYC_FLOW.UKFINPROM_BANNER.START': 'Starten',
  'kycFlows.Form.bermuda_futures_traders.Banner.body':
    'Wir müssen mit dir sprechen, bevor du weiter Futures handeln kannst.',
  'kycFlows.Form.bermuda_futures_traders.Banner.button': 'Support kontaktieren',
  'ONBOARDING.FCM_FUTURES_BANNER.failed': 'Dein Futures-Konto konnte nicht eröffnet werden.',
  'ONBOARDING.FCM_FUTURES_BANNER.open': 'Eröffne ein Futures-Konto, um diese Order aufzugeben.',
  'ONBOARDING.FCM_FUTURES_BANNER.START': 'Los geht’s',
  'ONBOARDING.FCM_FUTURES_BANNER.waiting': 'Wir prüfen deinen Futures-Antrag.',
  'ONBOARDING.GET_HIGHER_LIMIT.ACTION': 'Limits erhöhen',
  'ONBOARDING.GET_HIGHER_LIMIT.NOTIFICATION':
    'Verifiziere deine Identität, um deine Limits zu erhöhen.',
  'ONBOARDING.KYC_FLOW.DONE': 'Fertig',
  'ONBOARDING.KYC_FLOW.SUCCESS_TITLE': 'Alles bereit',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE': 'Danke. Wir haben alles, was wir brauchen.',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_PENDING': 'Du musst im Moment nichts weiter tun.',
  'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_VERIFIED':
    'Deine Identität ist verifiziert. Danke für deine Geduld.',
  'ONBOARDING.KYC_FLOW.UKFINPROM_SUCCESS_TITLE': 'Eignungstest abgeschlossen',
  'ONBOARDING.KYC_FLOW.ERROR_TITLE': 'Deine Angaben konnten nicht verifiziert werden',
  'ONBOARDING.KYC_FLOW.ERROR_SUBTITLE':
    'Kontaktiere den Support, und wir helfen dir, es abzuschließen.',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.TITLE': 'Dein Eignungstest ist vorerst gesperrt',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.SUBTITLE':
    'Britische Regeln verlangen, dass wir prüfen, ob du die Risiken von Krypto verstehst. Bis du bestanden hast, kannst du nicht handeln.',
  'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.BUTTON': 'Weiter',
  'contact_support.title': 'Wir müssen mit dir sprechen',
  'contact_support.subtitle':
    'Dieser Schritt lässt sich in der App nicht abschließen. Kontaktiere den Support, und wir helfen dir.',
  'contact_support.buttonText': 'Support kontaktieren',
  'enable_tfa.title': 'Schalte die Zwei-Faktor-Authentifizierung ein',
  'enable_tfa.subtitle':
    'Füge deiner Anmeldung einen zweiten Faktor hinzu und komm dann hierher zurück, um weiterzumachen.',
  'enable_tfa.buttonText': 'Einrichten',
  'general.Logout': 'Abmelden',
  'global_settings_lock.title': 'Deine Einstellungen sind gesperrt',
  'global_settings_lock.subtitle':
    'Die globale Einstellungssperre verhindert, dass deine Angaben geändert werden. <Link>Schalte sie aus</Link>, um weiterzumachen.',
  'global_settings_lock.buttonText': 'So schaltest du sie aus',
  'kycFlows.LogOut.Header': 'Melde dich ab, um weiterzumachen',
  'kycFlows.LogOut.Paragraph':
    'Dein Konto wird aktualisiert. Melde dich wieder an, um da weiterzumachen, wo du warst.',
  'kycFlows.Form.bermuda_futures_traders.success.title':
    'Deine Futures-Angaben sind auf dem neuesten Stand',
  'kycFlows.Form.bermuda_futures_traders.success.CTA': 'Fertig',
  'kycFlows.Form.latam_individual_tax_id_remediation.success.title':
    'Deine Steuernummer ist gespeichert',
  'kycFlows.Form.mifid_retail_success.title': 'Du kannst jetzt handeln',
  'kycFlows.Form.mifid_retail_success.CTA': 'Fertig',
  'kycFlows.Form.remediation_policy_us_tax_acknowledgement.success.title':
    'Deine Angaben sind auf dem neuesten Stand',
  'kycFlows.bvi_refresh.success.title': 'Dein Konto ist auf dem neuesten Stand',
  'kycFlows.bvi_refresh.success.button': 'Fertig',
  'kycFlows.crypto_bundles_onboarding.success.title': 'Bundles sind freigeschaltet',
  'kycFlows.crypto_bundles_onboarding.success.cta': 'Weiter',
  'kycFlows.dynamic_liveness.success.title': 'Wir haben bestätigt, dass du es bist',
  'kycFlows.dynamic_liveness.success.done': 'Fertig',
  'kycFlows.equities_onboarding.success.title': 'Dein Aktiendepot ist genehmigt',
  'kycFlows.valmere_mifid_derivatives.consumer.success.title': 'Futures sind freigeschaltet',
  'kycFlows.valmere_mifid_derivatives.consumer.success.button': 'Weiter',
  'quillmark_success.Form.title': 'Dein Antrag ist vollständig',
  'quillmark_success.Form.button': 'Weiter',
  'tarsel_remediation.Success.title': 'Dein Konto ist auf dem neuesten Stand',
  'tarsel_remediation.Success.note':
    'Es kann ein paar Minuten dauern, bis alle Funktionen wieder verfügbar sind.',
  'trade_tokenized_equities.success.title': 'Tokenisierte Aktien sind freigeschaltet',
  'trade_tokenized_equities.success.button': 'Weiter',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Header': 'Deine Daten und BCM',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Description':
    'BCM betreut jetzt unsere Kunden in den Niederlanden und in Belgien. Die Angaben, die bei uns schon verifiziert sind, kann BCM weiterverwenden.',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.MoreInfo':
    'Die <Link href="privacy">Datenschutzhinweise</Link> erklären, wie deine Daten verwendet werden.',
  'kycFlows.Form.bcm_privacy_consent.title': 'Dürfen wir sie mit BCM teilen?',
  'kycFlows.nl_be_bcm_migration_remediation.terms_of_service.Form.Header':
    'Dein Konto wechselt zu BCM',
  'kycFlows.nl_be_bcm_migration_remediation.disclosure':
    'Die Bedingungen von BCM gelten ab dem Tag, an dem dein Konto wechselt. Deine Guthaben und dein Verlauf bleiben, wie sie sind, und du meldest dich wie bisher an.',
  'kycFlows.Form.nl_be_bcm_migration_remediation.label':
    'Wenn du fortfährst, akzeptierst du die <Link href="eeaTerms">Nutzungsbedingungen</Link> von BCM.',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_TITLE.GLOBAL_T3_REMEDIATION':
    'Wir brauchen ein paar Dokumente',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_SUBTITLE.GLOBAL_T3_REMEDIATION':
    'Regeln in deinem Land verlangen einen Lichtbildausweis, ein Foto deines Gesichts, einen Adressnachweis und einen Nachweis, woher dein Geld kommt.',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_BUTTON.GET_STARTED': 'Los geht’s',
  'vintor_offboard_withdrawal.Modal.title': 'Bitte lass dir dein Geld auszahlen',
  'vintor_offboard_withdrawal.Modal.paragraph':
    'Vintor führt an deinem Wohnort keine Konten mehr, deshalb kannst du nicht mehr handeln oder einzahlen.',
  'vintor_offboard_withdrawal.Modal.paragraph2':
    'Dein Geld gehört weiterhin dir. <Link href="vintorOffBoardingLearnMore">So lässt du es dir auszahlen</Link>.',
  'vintor_offboard_withdrawal.Modal.buttonText': 'Ich habe verstanden',
  '60a4bbe2-f633-4560-8f2f-15be20734fb6': 'Konto auf MUVT übertragen?',
  '7ac0be15-e0ad-4751-8413-4d9279f8a530':
    'MUVT übernimmt dein Konto von Nesvar. Setze das Häkchen, um es mit deinen Guthaben zu übertragen, oder lass es leer, um abzulehnen.',
  'b00ffa73-4b7f-4d10-afc0-fc76dae4e227': 'Ich möchte, dass mein Konto auf MUVT übertragen wird.',
  '457dc496-5464-4356-bad0-0ea13f252263': 'Später entscheiden',
  'c7eb8118-ce8f-4dc4-b60c-2bd51680cd78': 'Antwort senden',
  'e10fd963-5839-4617-b933-b76dadb67d30': 'Bestätige die Übertragung',
  '656a9f7d-ff93-4f90-b978-eeb9cb8b8bee':
    'Deine Guthaben und dein Verlauf werden kostenlos mit übertragen.',
  'ce3d1955-5002-49cd-b10a-53e6e02f77f2':
    'Ich beauftrage Nesvar, meine Assets und personenbezogenen Daten an MUVT zu übertragen.',
  '65b617f9-9642-4a47-bc77-0077464bee8a':
    'Ich habe die <Link>Nutzungsbedingungen</Link> von MUVT gelesen und akzeptiere sie.',
  'cec793c8-87d3-4c16-b367-b31eaf9d3953':
    'Fragen? <Link href="support">Kontaktiere den Support</Link>.',
  'e8ec1f95-fbac-487b-8a81-83b23e13d65e': 'Mein Konto übertragen',
  'kycFlows.Form.equities_affiliations.Header': 'Trifft etwas davon zu?',
  'kycFlows.Form.equities_affiliations.Paragraph':
    'US-Regeln verlangen, dass wir fragen, bevor du Aktien handelst. Auf die meisten Menschen trifft nichts zu.',
  'kycFlows.Form.equities_affiliations.DoesNotApply': 'Nichts davon trifft zu',
  'kycFlows.Form.equities_affiliations.cta.Continue': 'Weiter',
  'kycFlows.Form.finra_categories.title': 'Ich oder ein nahes Familienmitglied …',
  'kycFlows.Form.equities_politician.Header': 'Öffentliches Amt',
  'kycFlows.Form.equities_politician.Paragraph':
    'Sag uns, wer eine hohe Funktion in Politik, Justiz oder Militär hat oder hatte.',
  'kycFlows.Form.self_reported_pep.title': 'Hattest du selbst eine solche Funktion?',
  'kycFlows.Form.self_reported_family_pep.title': 'Familienmitglieder mit einer solchen Funktion',
  'kycFlows.Form.equities_finra_docs.Header': 'Ein Schreiben der Firma',
  'kycFlows.Form.equities_finra_docs.Paragraph':
    'Weil du mit einem Broker oder einer Börse verbunden bist, muss die dortige Compliance-Abteilung dieses Konto schriftlich genehmigen.',
  'kycFlows.Form.equities_finra_docs.NotificationParagraph':
    'Das Schreiben muss unterschrieben sein, dich nennen und auf dem Briefpapier der Firma stehen.',
  'kycFlows.Form.equities_confirm_docs.Header': 'Bestätige deine Identität',
  'kycFlows.Form.equities_confirm_docs.Paragraph':
    'Unser Broker braucht einen gültigen Lichtbildausweis, um dein Aktiendepot zu eröffnen.',
  'kycFlows.Form.equities_tos.Header': 'Prüfe die Vereinbarungen',
  'kycFlows.Form.equities_tos.Paragraph':
    'Alpaca, unser Broker, verwahrt deine Aktien und führt deine Orders aus.',
  'kycFlows.Form.equities_tos.alpaca_agreement':
    'Die <Link href="equities">Kundenvereinbarung</Link> enthält eine Klausel, nach der Streitfälle vor ein Schiedsgericht gehen.',
  'kycFlows.Form.equities_tos.disclosures':
    'Die <Link href="equities">Offenlegungen</Link> erklären Gebühren, Orderweiterleitung und Risiken.',
  'kycFlows.Form.equities_tos.vorlan_equities':
    'Die <Link href="equities">{{APP_TITLE}}-Aktienbedingungen</Link> gelten für den Handel in dieser App.',
  'kycFlows.Form.equities_tos.fpsl_opt_in':
    'Du nimmst auch an der <Link href="equities">Leihe voll bezahlter Wertpapiere</Link> teil. Verliehene Aktien sind vielleicht nicht durch SIPC geschützt. Du kannst jederzeit aussteigen.',
  'kycFlows.Form.equities_tos.Agree': 'Zustimmen und Depot eröffnen',
  'kycFlows.Form.alpaca_terms_approval.label':
    'Ich habe diese Vereinbarungen gelesen und akzeptiere sie.',
  'kycFlows.Form.alpaca_electronic_signature_consent.label':
    'Ich unterschreibe elektronisch, mit derselben Wirkung wie von Hand.',
  'kycFlows.Form.equities_ineligible.Header': 'Wir können dir keine Aktien anbieten',
  'kycFlows.Form.equities_ineligible.Paragraph':
    'Unser Broker kann derzeit kein Depot für dich eröffnen. Der Rest deines Kontos ist davon nicht betroffen.',
  'kycFlows.Form.equities_ineligible.CTA': 'Fertig',
  'kycFlows.Form.equities_pending.Header': 'Dein Antrag wird geprüft',
  'kycFlows.Form.equities_pending.Paragraph': 'Sobald er genehmigt ist, kannst du Aktien handeln.',
  'kycFlows.Form.equities_pending.CTA': 'Fertig',
  'kycFlows.Form.pii_with_plaid_intro.title': 'In einer Minute verifiziert',
  'kycFlows.Form.pii_with_plaid_intro.label':
    'Plaid kann deine Angaben für dich ausfüllen, dann musst du weniger tippen.',
  'kycFlows.Form.pii_with_plaid_intro.disclaimer':
    'Wenn du fortfährst, stimmst du zu, dass Plaid deine Angaben mit uns teilt, wie es unsere <Link href="privacy">Datenschutzhinweise</Link> beschreiben.',
  'kycFlows.Form.pii_with_plaid_intro.continue': 'Weiter mit Plaid',
  'kycFlows.Form.ssn_or_itin.title': 'Deine SSN oder ITIN',
  'kycFlows.Form.ssn_or_itin.subtitle':
    'US-Recht verlangt deine Social Security Number (SSN) oder Individual Taxpayer Identification Number (ITIN).',
  'kycFlows.Form.ssn_or_itin.subtext': 'Deine Kreditwürdigkeit ändert sich dadurch nicht.',
  'kycFlows.Form.ssn.pattern': 'Gib alle neun Ziffern ein.',
  'kycFlows.Form.occupation.subtitle': 'Wähle, was deiner Arbeit am nächsten kommt.',
  'kycFlows.Form.industry.title': 'Branche',
  'kycFlows.Form.assert_country_section_valid.label': 'Wohnst du noch in den USA?',
  'kycFlows.Form.assert_country_section_valid.const':
    'Wenn du ins Ausland gezogen bist, kontaktiere den Support, und wir aktualisieren dein Konto.',
  'kycFlows.usa_gather_verified_ssn.Form.Header': 'Bestätige deine Steuernummer',
  'kycFlows.usa_gather_verified_ssn.Form.Paragraph':
    'Gib sie genau so ein, wie sie auf deiner Karte oder deinem IRS-Schreiben steht.',
  'kycFlows.usa_gather_verified_ssn.Form.Notification':
    'Neuer Name oder noch keine Nummer? Wir helfen dir.',
  'kycFlows.ndv_acknowledgement.Modal.title': 'Du bist verifiziert',
  'kycFlows.ndv_acknowledgement.Modal.paragraph':
    'Dein Konto hat vorerst Startlimits. Füge einen Lichtbildausweis hinzu, wenn du sie erhöhen willst.',
  'kycFlows.ndv_acknowledgement.Modal.title_ca': 'Dein Konto ist bereit',
  'kycFlows.ndv_acknowledgement.Modal.paragraph_ca':
    'Wir haben deine Identität bestätigt, ganz ohne Dokumente. Zahle Geld ein, um zum ersten Mal zu handeln.',
  'kycFlows.ndv_acknowledgement.Modal.button': 'Geld einzahlen',
  'kycFlows.ndv_acknowledgement.Modal.button2': 'Limits erhöhen',
  'kycFlows.gps_location.Modal.paragraph':
    'Wenn du zu Hause bist, teile deinen Standort, um deine Adresse ohne Dokument zu bestätigen.',
  'kycFlows.gps_location.Modal.paragraph2':
    'Wir lesen ihn einmal aus und verfolgen dich danach nicht.',
  'kycFlows.Form.mica_client_identifier.header': 'Deine nationale Kennung',
  'kycFlows.Form.mica_client_identifier.description':
    'EU-Regeln verlangen, dass wir sie mit den Aufzeichnungen deiner Orders aufbewahren. Welche wir brauchen, hängt von deiner Staatsangehörigkeit ab.',
  'kycFlows.Form.mica_client_identifier.country': 'Land',
  'kycFlows.Form.mica_client_identifier.passport_number': 'Reisepassnummer',
  'kycFlows.Form.mica_client_identifier.no_passport_number': 'Ich habe keinen Reisepass',
  'kycFlows.Form.client_identifier.national_id.title': 'Nummer',
  'kycFlows.Form.client_identifier.passport.title': 'Nummer',
  'kycFlows.Form.national_id.ES': 'Deine NIF: acht Ziffern und ein Buchstabe',
  'kycFlows.Form.national_id.IT': 'Dein Codice fiscale: 16 Buchstaben und Ziffern',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.header': 'Über deinen Steuerwohnsitz',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.description':
    'Du zahlst nicht in dem Land Steuern, in dem du wohnst. Wir müssen festhalten, warum.',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.title': 'Was ist der Grund?',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.other_reason.placeholder':
    'Erkläre es in wenigen Worten',
  'kycFlows.Form.mifid_tax_residency_ids.header': 'Deine Steuernummer',
  'kycFlows.Form.mifid_tax_residency_ids.country': 'Land',
  'kycFlows.Form.mifid_tax_residency_ids.notification.title': 'Nicht sicher, welche Nummer?',
  'kycFlows.Form.mifid_tax_residency_ids.notification.text':
    'Die OECD listet die Steuernummern jedes Landes auf und wo du deine findest.',
  'kycFlows.Form.mifid_tax_residency_ids.notification.buttonText': 'Liste ansehen',
  'kycFlows.Form.mifid_ssn.country_united_states': 'USA',
  'kycFlows.Form.mifid_ssn.ssn_title': 'SSN oder ITIN',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.header': 'Bestätige deine Steuerangaben',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.printed_date_title': 'Datum',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.acknowledged':
    'Ich bestätige, dass meine Steuerangaben wahr und vollständig sind, und melde jede Änderung innerhalb von 30 Tagen. Ich verstehe, dass sie an Steuerbehörden weitergegeben werden können.',
  'kycFlows.Form.classification.title': 'Gewünschte Einstufung',
  'kycFlows.Form.mifid_classification.header': 'Deine Kundenkategorie',
  'kycFlows.Form.mifid_classification.description':
    'Deine Kategorie entscheidet, wie weit dich EU-Regeln schützen. Die meisten Menschen sind Privatkunden.',
  'kycFlows.Form.mifid_retail_only_classification.header': 'Du wirst Privatkunde',
  'kycFlows.Form.mifid_retail_only_classification.description':
    'Dieses Produkt bieten wir nur Privatkunden an, die nach EU-Regeln den höchsten Schutz haben.',
  'kycFlows.Form.mifid_terms_of_service.header': 'Bedingungen für Privatkunden',
  'kycFlows.Form.mifid_terms_of_service.description':
    'Diese Produkte sind komplex, und du kannst schnell Geld verlieren. Die Bedingungen erklären die Risiken, die Kosten und wie wir deine Orders ausführen.',
  'kycFlows.Form.mifid_terms_of_service.acknowledged':
    'Ich habe die <Link href="eeaTerms">Bedingungen und Risikohinweise</Link> gelesen und akzeptiere sie.',
  'kycFlows.Form.mifid_professional_in_review.pending.title': 'Wir prüfen deinen Antrag',
  'kycFlows.Form.mifid_professional_in_review.pending.description':
    'Wir prüfen, ob du als professioneller Kunde giltst. Komm später wieder, um das Ergebnis zu sehen.',
  'kycFlows.Form.mifid_professional_in_review.pending.buttonText': 'Fertig',
  'kycFlows.Form.mifid_retail_pending.title':
    'Du kannst den Test in weniger als 24 Stunden wiederholen',
  'kycFlows.Form.mifid_retail_pending.description':
    'Deine Antworten deuten darauf hin, dass dieses Produkt noch nicht das richtige für dich ist. Lies, wie es funktioniert, und mach den Test dann noch einmal.',
  'kycFlows.Form.mifid_retail_pending.learnMore': 'Mehr erfahren',
  'kycFlows.Form.mifid_retail_pending.contact': 'Support kontaktieren',
  'tarsel_remediation.Modal.title': 'Verifiziere deine Identität bei Tarsel',
  'tarsel_remediation.Modal.paragraph':
    'Tarsel führt jetzt dein Konto und muss laut Gesetz prüfen, wer du bist.',
  'tarsel_remediation.Modal.paragraph2': 'Halte deinen Ausweis bereit. Es dauert ein paar Minuten.',
  'tarsel_terms_of_service.Modal.title': 'Dein Konto wechselt zu Tarsel',
  'tarsel_terms_of_service.Modal.paragraph':
    'Tarsel erbringt ab jetzt die Dienste von {{APP_TITLE}} in deinem Land.',
  'tarsel_terms_of_service.Modal.paragraph2':
    'Deine Guthaben und dein Verlauf bleiben, wie sie sind.',
  'tarsel_terms_of_service.Modal.buttonText': 'Bedingungen prüfen',
  'post_t2.Modal.title': 'Noch ein paar Fragen',
  'post_t2.Modal.paragraph':
    'Deine Antworten vervollständigen dein Profil, wie es das Gesetz von uns verlangt.',
  'generic.Modal.title': 'Aktualisiere deine Angaben',
  'generic.Modal.paragraph':
    'Die Regeln in deinem Land haben sich geändert, und wir brauchen noch etwas mehr von dir.',
  'bcm_terms_of_service.Modal.title': 'Neue Bedingungen für Frankreich',
  'bcm_terms_of_service.Modal.paragraph':
    'BCM übernimmt unsere Dienste in Frankreich. Prüfe und akzeptiere die Bedingungen, um dein Konto weiter zu nutzen.',
  'bcm_terms_of_service.Modal.buttonText': 'Bedingungen prüfen',
  'bcm_terms_of_service.Modal.button2Text': 'Abmelden',
  'france_pl_bcm_remediation.Modal.title': 'Behalte dein Konto in Frankreich',
  'france_pl_bcm_remediation.Modal.paragraph':
    'Französische Regeln verlangen, dass ein registrierter Anbieter dein Konto führt, deshalb wechselt es zu BCM.',
  'finish_verifying.Modal.title': 'Schließe die Verifizierung deines Kontos ab',
  'finish_verifying.Modal.paragraph': 'Uns fehlen noch Dokumente von dir.',
  'finish_verifying.Modal.paragraph2':
    'Halte einen Lichtbildausweis und einen aktuellen Adressnachweis bereit.',
  'finish_verifying.Modal.buttonText': 'Verifizierung abschließen',
  'kycFlows.usa_gather_verified_ssn.Modal.Title': 'Wir brauchen deine Steuernummer',
  'kycFlows.usa_gather_verified_ssn.Modal.Paragraph':
    'Die gespeicherte passt nicht zu den Daten des IRS, und wir brauchen sie für deine Steuerformulare.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Title':
    'Neue Bedingungen für die Niederlande und Belgien',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Paragraph':
    'Prüfe und akzeptiere die Bedingungen von BCM, um dein Konto weiter zu nutzen.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA': 'Bedingungen prüfen',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA2': 'Abmelden',
  'fallback_remediation.Modal.title': 'Wir brauchen mehr Angaben',
  'fallback_remediation.Modal.paragraph':
    'Damit dein Konto offen bleibt, gib uns bitte noch ein paar Angaben.',
  'fallback_remediation.Modal.buttonText': 'Los geht’s',
  'tarsel_terms_of_service.Form.title': 'Akzeptiere die Bedingungen von Tarsel',
  'tarsel_terms_of_service.Form.intro':
    'Wir brauchen deine Zustimmung zu beiden Punkten, bevor dein Konto wechseln kann.',
  'kycFlows.Form.tarsel_terms_of_service.BottomText':
    'Wenn du lieber nicht wechseln möchtest, <Link href="support">kontaktiere den Support</Link>, und wir helfen dir bei der Auszahlung.',
  'kycFlows.Form.tarsel_migration_user_declaration.label':
    'Ich stimme zu, dass mein Konto zu Tarsel wechselt, und akzeptiere die <Link href="termsTarsel">Nutzungsbedingungen</Link> von Tarsel.',
  'kycFlows.Form.tarsel_gdpr_user_declaration.label':
    'Ich stimme zu, dass meine personenbezogenen Daten an Tarsel weitergegeben werden, wie es die <Link href="privacyTarsel">Datenschutzhinweise</Link> beschreiben.',
  'kycFlows.tarsel_terminal_failure.Modal.title': 'Wir konnten dich nicht verifizieren',
  'kycFlows.tarsel_terminal_failure.Modal.subtitle':
    'Tarsel kann dir kein Konto anbieten, deshalb kannst du nicht mehr handeln oder einzahlen. Dein Geld gehört weiterhin dir. <Link href="support">Kontaktiere den Support</Link>, und wir helfen dir bei der Auszahlung.',
  'tarsel_terminal_failure.Modal.buttonText': 'Ich habe verstanden',
  'kycFlows.Form.tarsel_verification_expired.title': 'Verifiziere deine Identität noch einmal',
  'kycFlows.Form.tarsel_verification_expired.NotificationTitle':
    'Deine Verifizierung ist abgelaufen',
  'kycFlows.Form.tarsel_verification_expired.NotificationBody':
    'Sie wurde nicht rechtzeitig abgeschlossen. Halte deinen Ausweis bereit und fang noch einmal an.',
  'kycFlows.Form.tarsel_verification_expired.Button': 'Neu beginnen',
  'kycFlows.Form.tarsel_verification_terms.title': 'Deine Identitätsprüfung',
  'kycFlows.Form.tarsel_verification_terms.Intro':
    'Ein Partner prüft deine Identität im Auftrag von Tarsel. Wir geben nur die Angaben weiter, die dafür nötig sind.',
  'kycFlows.Form.web_id_terms_user_declaration.label':
    'Ich akzeptiere die <Link href="termsTarsel">Bedingungen der Identitätsprüfung</Link> und stimme zu, dass meine Angaben dafür weitergegeben werden.',
  'kycFlows.Form.tarsel_verification.ProcessingParagraph':
    'Wir prüfen deine Angaben. Du kannst hier warten oder später wiederkommen.',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.title':
    'Derivate sind für dich noch nicht verfügbar',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.paragraph':
    'Tarsel bietet Derivate nur professionellen Kunden an, und deine Antworten erfüllen die Kriterien nicht. Sag uns, wenn sich deine Situation ändert.',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.contact':
    'Support kontaktieren',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.learnMore':
    'Mehr über Derivate',
  'kycFlows.Form.tarsel_derivatives_remediation.title': 'Weiter Derivate handeln',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph':
    'Tarsel muss bestätigen, dass du als professioneller Kunde giltst, bevor du neue Positionen eröffnest.',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph2':
    'Du schließt das auf unserer Website ab.',
  'kycFlows.Form.tarsel_derivatives_remediation.buttonText': 'Verifizierung starten',
  'kycFlows.Form.tarsel_new_tos_bixo_consumer.title': 'Dein Wechsel von Bixo',
  'kycFlows.Form.tarsel_new_tos_bixo_consumer.description':
    'Dein Bixo-Konto wechselt zu {{APP_TITLE}}, wo Tarsel es führt. Akzeptiere die neuen Bedingungen, um weiterzumachen.',
  'kycFlows.ndv_acknowledgement_us.Form.ContinueButton': 'Weiter',
  'acknowledge_staking_risk.Modal.title': 'Vor dem Staking',
  'acknowledge_staking_risk.Modal.paragraph':
    'Assets im Staking können eine Zeit lang gesperrt sein, und du kannst sie nicht verkaufen, während sich ihr Kurs bewegt. Erträge sind nicht garantiert, und eine Strafe des Netzwerks kann dich einen Teil deiner Assets kosten.',
  'acknowledge_staking_risk.Modal.ToS':
    'Mit dem Akzeptieren stimmst du dem Abschnitt zum Staking in unseren <Link>Nutzungsbedingungen</Link> zu.',
  'acknowledge_staking_risk.accepted.options.true': 'Ich akzeptiere die Risiken',
  'acknowledge_staking_risk.accepted.options.false': 'Ablehnen',
  'acknowledge_staking_risk_us.Modal.title': 'Staking in den USA',
  'acknowledge_staking_risk_us.Modal.paragraph':
    'Assets im Staking sind nicht durch die FDIC versichert und nicht durch SIPC geschützt. Sie können eine Zeit lang gesperrt sein, Erträge sind nicht garantiert und können steuerpflichtig sein, und eine Strafe des Netzwerks kann dich einen Teil deiner Assets kosten.',
  'acknowledge_staking_risk_us.Modal.ToS':
    'Mit dem Akzeptieren stimmst du dem Abschnitt zum Staking in den USA in unseren <Link>Nutzungsbedingungen</Link> zu.',
  'acknowledge_staking_risk_us.accepted.options.true': 'Ich akzeptiere die Risiken',
  'acknowledge_staking_risk_us.accepted.options.false': 'Ablehnen',
  'kycFlows.Form.bermuda_terms_of_service.Header': 'Bedingungen unserer Gesellschaft auf Bermuda',
  'kycFlows.Form.bermuda_terms_of_service.Paragraph':
    'Unsere Gesellschaft auf Bermuda erbringt diese Dienste für dich. Bitte lies ihre Bedingungen, bevor du weitermachst.',
  'kycFlows.Form.bermuda_terms_of_service.label':
    'Ich stimme zu, dass mein Konto zur Gesellschaft auf Bermuda wechselt, und akzeptiere ihre <Link>Nutzungsbedingungen</Link>.',
  'kycFlows.Form.bermuda_terms_of_service_new_user.label':
    'Ich habe die <Link>Nutzungsbedingungen</Link> der Gesellschaft auf Bermuda gelesen und akzeptiere sie.',
  'ONBOARDING.KYC_FLOW.FLOW.TERMS_OF_SERVICE.MODAL.TITLE':
    'Unsere Bedingungen für Kanada haben sich geändert',
  'kycFlows.Form.platform_risk_statement_canada.label':
    'Ich habe die <Link href="canadaOnboardingToS">Risikoerklärung</Link> gelesen und verstehe, dass ich alles Geld verlieren könnte, das ich in Krypto investiere.',
  'kycFlows.Form.terms_of_service.label':
    'Ich habe die <Link>Nutzungsbedingungen</Link> gelesen und akzeptiere sie.',
  'kycFlows.Form.terms_of_service_europe.title': 'Neue Bedingungen für Europa',
  'kycFlows.Form.terms_of_service_europe.subtitle':
    'Wir haben unsere Bedingungen an die EU-Regeln für Kryptowerte angepasst. Sie erklären jetzt:',
  'kycFlows.Form.terms_of_service_europe.body':
    '• wie wir deine Assets sichern\n• wie wir deine Orders ausführen\n• wie du dich beschweren kannst',
  'kycFlows.Form.terms_of_service_europe.footer':
    'Wenn du fortfährst, akzeptierst du die <Link href="eeaTerms">Nutzungsbedingungen</Link> und bestätigst, dass du die <Link href="privacy">Datenschutzhinweise</Link> gelesen hast.',
  'kycFlows.Form.terms_of_service_global.title': 'Wir haben unsere Bedingungen geändert',
  'kycFlows.Form.terms_of_service_global.subtitle':
    'Bitte nimm dir einen Moment, sie zu lesen. Du musst sie akzeptieren, um {{APP_TITLE}} weiter zu nutzen.',
  'kycFlows.Form.terms_of_service_global.footer':
    'Wenn du fortfährst, akzeptierst du die <Link>Nutzungsbedingungen</Link> und bestätigst, dass du die <Link href="privacy">Datenschutzhinweise</Link> gelesen hast.',
  'kycFlows.Form.terms_of_service_us.title': 'Neue Bedingungen für die USA',
  'kycFlows.Form.terms_of_service_us.subtitle':
    'Bitte lies die geänderten <Link>Nutzungsbedingungen</Link>, auch dazu, wie Streitfälle gelöst werden. Du musst sie akzeptieren, um {{APP_TITLE}} weiter zu nutzen.',
  'bcm_terms_of_service.Form.title': 'Akzeptiere die Bedingungen von BCM',
  'bcm_terms_of_service.Form.intro':
    'Sobald du akzeptierst, führt BCM dein Konto in Frankreich. Deine Guthaben und dein Verlauf bleiben, wie sie sind.',
  'kycFlows.Form.france_bcm_tos.label':
    'Wenn du fortfährst, akzeptierst du die <Link href="eeaTerms">Nutzungsbedingungen</Link> von BCM und bestätigst, dass du die <Link href="privacy">Datenschutzhinweise</Link> gelesen hast.',
  'kycFlows.Form.uk_derivatives_terms_of_service.title': 'Professioneller Kunde werden',
  'kycFlows.Form.uk_derivatives_terms_of_service.paragraph1':
    'Professionelle Kunden haben weniger Schutz als Privatkunden. Bitte lies jeden Punkt, bevor du ihn bestätigst.',
  'kycFlows.Form.uk_derivatives_terms_of_service.professional_categorisation':
    'Ich beantrage, auf eigenen Wunsch als professioneller Kunde behandelt zu werden.',
  'kycFlows.Form.uk_derivatives_terms_of_service.accuracy_confirmation':
    'Meine Angaben sind wahr, und ich melde jede Änderung.',
  'kycFlows.Form.uk_derivatives_terms_of_service.lose_protection':
    'Ich verstehe, dass ich den Schutz für Privatkunden aufgebe, auch die Grenzen für den Hebel, und mehr verlieren kann, als ich einzahle.',
  'kycFlows.Form.uk_derivatives_terms_of_service.terms_of_service':
    'Ich habe die <Link>Derivate-Bedingungen</Link> gelesen und akzeptiere sie.',
  'kycFlows.Form.uk_derivatives.professional_elective.tooltip.restriction':
    'In Großbritannien dürfen Krypto-Derivate nur professionellen Kunden angeboten werden.',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.title':
    'Du erfüllst die Kriterien noch nicht',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.paragraph':
    'Deine Antworten erfüllen die Kriterien für professionelle Kunden nicht. Du kannst in weniger als 24 Stunden noch einmal antworten.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.title': 'Dokumente erhalten',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.paragraph':
    'Wir prüfen sie. Komm später wieder, um das Ergebnis zu sehen.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.done': 'Fertig',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.title':
    'Wir konnten nicht bestätigen, dass du die Kriterien erfüllst',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.paragraph':
    'Deine Dokumente zeigen nicht, dass du die Kriterien erfüllst. Du kannst in weniger als 24 Stunden andere senden.',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.cta': 'Ich habe verstanden',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.Title':
    'Du erfüllst die Kriterien für Derivate im Moment nicht.',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.CTA': 'Kriterien ansehen',
  'kycFlows.uk_derivatives.Widget.onboarding.open.Title':
    'Um in Großbritannien Derivate zu handeln, musst du als professioneller Kunde gelten.',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA': 'Kriterien prüfen',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA2': 'Mehr erfahren',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.Title':
    'Deine Dokumente konnten nicht angenommen werden. Bitte sende sie noch einmal.',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA': 'Dokumente senden',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA2': 'Support kontaktieren',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.Title':
    'Um in Großbritannien Derivate zu handeln, muss dein Unternehmen als professioneller Kunde gelten.',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA': 'Im Web beantragen',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA2': 'Mehr erfahren',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.Title':
    'Du kannst den Eignungstest für Derivate wiederholen.',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA': 'Erneut versuchen',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA2': 'Mehr erfahren',
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Title': 'Deine Dokumente werden geprüft',
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Description':
    'Sobald wir sie akzeptiert haben, kannst du Derivate handeln.',
  'kycFlows.Form.uk_finprom_fca_small':
    'Die Financial Conduct Authority verlangt, dass wir dich das alle 12 Monate fragen.',
  'uk_finprom_high_net_worth_investor_details.Form.Header': 'Dein Einkommen oder Vermögen',
  'uk_finprom_high_net_worth_investor_details.Form.Body':
    'Was traf im letzten Steuerjahr auf dich zu? Lass dein Eigenheim, deine Altersvorsorge und Versicherungen außen vor.',
  'kycFlows.Form.wealth_source.title': 'Einkommen oder Vermögen',
  'kycFlows.Form.wealth_source.income': 'Ein Einkommen von mindestens 100.000 £',
  'kycFlows.Form.wealth_source.assets': 'Ein Nettovermögen von mindestens 250.000 £',
  'kycFlows.Form.income_or_assets_options_v2.income.other.label':
    'Wie hoch war dein Einkommen, auf 10.000 £ gerundet?',
  'kycFlows.Form.income_or_assets_options_v2.net_assets.other.label':
    'Wie hoch war dein Nettovermögen, auf 100.000 £ gerundet?',
  'uk_finprom_everyday_investor_details.Form.Header': 'Deine hochriskanten Anlagen',
  'uk_finprom_everyday_investor_details.Form.Paragraph':
    'Dazu gehören Krypto, Privatkredite (Peer-to-Peer) und nicht notierte Aktien. Dein Eigenheim, deine Altersvorsorge und Versicherungen zählen nicht zu deinem Nettovermögen.',
  'uk_finprom_everyday_investor_details.Form.past12MonthsA':
    'Welchen Teil deines Nettovermögens hast du in den <strong>letzten 12 Monaten</strong> darin angelegt?',
  'kycFlows.uk_finprom_everyday_investor_details.Form.past12MonthsB':
    'Welchen Teil willst du in den <strong>nächsten 12 Monaten</strong> darin anlegen?',
  'kycFlows.Form.net_asset_investment_percentage_prev_year.title': 'Letzte 12 Monate (%)',
  'kycFlows.Form.net_asset_investment_percentage_next_year.title': 'Nächste 12 Monate (%)',
  'kycFlows.Form.net_asset_prev_year.option_label': 'Wie hoch war dein Nettovermögen ungefähr?',
  'kycFlows.Form.net_asset_prev_year.title': 'Nettovermögen (£)',
  'kycFlows.Form.net_asset_next_year.option_label': 'Wie hoch wird es ungefähr sein?',
  'kycFlows.Form.net_asset_next_year.title': 'Erwartetes Nettovermögen (£)',
  'uk_finprom_investor_understand_statement.Form.Header': 'Krypto ist eine hochriskante Anlage',
  'uk_finprom_investor_understand_statement.Form.EverydayBody1':
    '<strong>Du könntest alles Geld verlieren, das du investierst.</strong> Der Wert von Krypto kann so schnell fallen, wie er steigt.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody2':
    '<strong>Rechne nicht mit Schutz, wenn etwas schiefgeht.</strong> Das Financial Services Compensation Scheme deckt Krypto nicht.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody3':
    '<strong>Du kannst vielleicht nicht verkaufen, wann du willst.</strong> Das hängt von der Nachfrage ab, und Ausfälle können dich aufhalten.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody4':
    '<strong>Setze nicht alles auf eine Karte.</strong> Eine gute Regel: Halte hochriskante Anlagen unter 10 % deines Geldes.',
  'uk_finprom_investor_understand_statement.Form.Button': 'Ich habe verstanden',
  'kycFlows.Form.finprom_understand_statement.accepted':
    'Du hast bestätigt, dass du diese Risiken gelesen hast.',
  'kycFlows.Form.finprom_understand_statement.label': 'Ich habe diese Risiken gelesen.',
  'uk_finprom_everyday_investor_accept_statement.Form.Header': 'Erklärung für Kleinanleger',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody1':
    'Du hast uns gesagt, dass weniger als 10 % deines Nettovermögens in hochriskante Anlagen gehen. Bitte bestätige:',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody2':
    'Ich akzeptiere, dass ich Werbung für Anlagen bekomme, bei denen das Risiko besteht, alles Geld zu verlieren, das ich investiere.',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody3':
    'Ich weiß, dass ich mich vor jeder hochriskanten Anlage professionell beraten lassen kann.',
  'uk_finprom_everyday_investor_accept_statement.Form.Button': 'Ich akzeptiere',
  'uk_finprom_everyday_investor_accept_statement.Form.StartOver': 'Neu beginnen',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Header':
    'Erklärung für vermögende Anleger',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body1':
    'Ich akzeptiere, dass ich als vermögender Anleger Werbung für Anlagen bekomme, bei denen ein erhebliches Risiko besteht, alles Geld zu verlieren, das ich investiere.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body2':
    'Ich weiß, dass ich mich vor jeder hochriskanten Anlage professionell beraten lassen kann.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Agree': 'Ich akzeptiere',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.StartOver': 'Neu beginnen',
  'uk_finprom_assessment_risk_acknowledgment.Form.Header': 'Eignungstest abgeschlossen',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body1':
    'Deine Antworten zeigen, dass du die Hauptrisiken von Krypto verstehst.',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body2':
    'Investiere nur, wenn du es verkraften kannst, alles Geld zu verlieren, das du investierst.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody1':
    'Britische Regeln geben dir 24 Stunden Bedenkzeit, um zu überlegen, ob Krypto das Richtige für dich ist.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody2':
    'Danach kannst du weitermachen.',
  'uk_finprom_assessment_risk_acknowledgment.Form.GuideToRisks': 'Unser Leitfaden zu den Risiken',
  'uk_finprom_assessment_risk_acknowledgment.Form.ImproveKnowledge':
    'Nimm dir zwei Minuten, um mehr zu erfahren, bevor du investierst.',
  'uk_finprom_assessment_risk_acknowledgment.Form.LearnMore': 'Leitfaden lesen',
  'uk_finprom_cool_off_acknowledgement.Form.title': 'Möchtest du noch weitermachen?',
  'uk_finprom_cool_off_acknowledgement.Form.paragraph':
    'Deine Bedenkzeit ist vorbei. Krypto ist eine hochriskante Anlage, und du könntest alles Geld verlieren, das du einsetzt. Du kannst hier ruhig aufhören.',
  'uk_finprom_cool_off_acknowledgement.Form.buttonText': 'Ja, weiter',
  'uk_finprom_cool_off_acknowledgement.Form.Signout': 'Nein, abmelden',
  'uk_finprom_logout_high_risk_remediation.Form.Header': 'Du kannst nicht als Kleinanleger handeln',
  'uk_finprom_logout_high_risk_remediation.Form.Body':
    'Kleinanleger legen weniger als 10 % ihres Nettovermögens in hochriskanten Anlagen an.',
  'uk_finprom_logout_high_risk_remediation.Form.Body2':
    'Wenn du dich vertan hast, kannst du neu beginnen.',
  'uk_finprom_logout_high_risk_remediation.Form.StartOver': 'Neu beginnen',
  'uk_finprom_logout_high_risk_remediation.Form.Button': 'Abmelden',
  'uk_finprom_logout_high_net_worth_remediation.Form.Header':
    'Du kannst nicht als vermögender Anleger handeln',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body':
    'Voraussetzung ist ein Jahreseinkommen von mindestens 100.000 £ oder ein Nettovermögen von mindestens 250.000 £.',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body2':
    'Wenn du dich vertan hast, kannst du neu beginnen.',
  'uk_finprom_logout_high_net_worth_remediation.Form.StartOver': 'Neu beginnen',
  'uk_finprom_logout_high_net_worth_remediation.Form.Button': 'Abmelden',
  'uk_finprom_logout.Form.Header': 'Wir können dir keine Kryptowerte anbieten',
  'uk_finprom_logout.Form.Body':
    'Britische Regeln erlauben uns nur Kleinanleger und vermögende Anleger. Wenn sich deine Situation ändert, melde dich an und antworte noch einmal.',
  'uk_finprom_logout.Form.Button': 'Abmelden',
};
