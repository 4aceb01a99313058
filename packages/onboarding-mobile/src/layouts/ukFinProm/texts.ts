/*
 * Supplies the wording for the UK financial-promotions questionnaire, from the investor questions
 * through the risk statements and the cooling-off notices to the screens that end in signing out.
 * It is one flat table handed to defineTexts, so a screen finds a sentence by its complete key and
 * nothing here depends on the order of entries. The limits are written into the sentences as plain
 * words and are not computed or checked here. A customer meets the same limit on several screens,
 * first in a question and later in the explanation of a refusal, so those sentences have to change
 * together.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys are lookup ids: renaming one breaks whatever asks for it, while its text can change freely.
 * The 10% limit stands in three sentences: the understand statement's EverydayBody4, the everyday
 * accept statement's EverydayBody1 and the high-risk remediation's Body. The £100,000 income and
 * £250,000 asset limits stand in the wealth_source options and again in the high-net-worth
 * remediation, but the £100,000 in the net-assets question is only a rounding step. Six texts
 * carry strong tags, so their renderer must interpret markup. Apostrophes are typographic because
 * a straight one would end the single-quoted string.
 */
export const ukFinPromTexts = defineTexts({
  'kycFlows.Form.uk_finprom_fca_small':
    'The Financial Conduct Authority requires us to ask this every 12 months.',

  'uk_finprom_high_net_worth_investor_details.Form.Header': 'Your income or assets',
  'uk_finprom_high_net_worth_investor_details.Form.Body':
    'Which applied to you in the last financial year? Leave out your home, your pension and any insurance policies.',
  'kycFlows.Form.wealth_source.title': 'Income or assets',
  'kycFlows.Form.wealth_source.income': 'An income of £100,000 or more',
  'kycFlows.Form.wealth_source.assets': 'Net assets of £250,000 or more',
  'kycFlows.Form.income_or_assets_options_v2.income.other.label':
    'What was your income, to the nearest £10,000?',
  'kycFlows.Form.income_or_assets_options_v2.net_assets.other.label':
    'What were your net assets, to the nearest £100,000?',

  'uk_finprom_everyday_investor_details.Form.Header': 'Your high-risk investments',
  'uk_finprom_everyday_investor_details.Form.Paragraph':
    'These include crypto, peer-to-peer loans and unlisted shares. Your net assets don’t include your home, your pension or any insurance policies.',
  'uk_finprom_everyday_investor_details.Form.past12MonthsA':
    'How much of your net assets did you put into them in the <strong>past 12 months</strong>?',
  'kycFlows.uk_finprom_everyday_investor_details.Form.past12MonthsB':
    'How much do you intend to put into them in the <strong>next 12 months</strong>?',
  'kycFlows.Form.net_asset_investment_percentage_prev_year.title': 'Past 12 months (%)',
  'kycFlows.Form.net_asset_investment_percentage_next_year.title': 'Next 12 months (%)',
  'kycFlows.Form.net_asset_prev_year.option_label': 'Roughly what were your net assets?',
  'kycFlows.Form.net_asset_prev_year.title': 'Net assets (£)',
  'kycFlows.Form.net_asset_next_year.option_label': 'Roughly what do you expect them to be?',
  'kycFlows.Form.net_asset_next_year.title': 'Expected net assets (£)',

  'uk_finprom_investor_understand_statement.Form.Header': 'Crypto is a high-risk investment',
  'uk_finprom_investor_understand_statement.Form.EverydayBody1':
    '<strong>You could lose all the money you invest.</strong> The value of crypto can fall as quickly as it rises.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody2':
    '<strong>Don’t expect to be protected if something goes wrong.</strong> The Financial Services Compensation Scheme doesn’t cover crypto.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody3':
    '<strong>You may not be able to sell when you want to.</strong> That depends on demand, and outages can delay you.',
  'uk_finprom_investor_understand_statement.Form.EverydayBody4':
    '<strong>Don’t put all your eggs in one basket.</strong> A good rule is to keep high-risk investments under 10% of your money.',
  'uk_finprom_investor_understand_statement.Form.Button': 'I understand',
  'kycFlows.Form.finprom_understand_statement.accepted':
    'You’ve confirmed that you have read these risks.',
  'kycFlows.Form.finprom_understand_statement.label': 'I have read these risks.',

  'uk_finprom_everyday_investor_accept_statement.Form.Header': 'Everyday investor statement',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody1':
    'You’ve told us that less than 10% of your net assets goes into high-risk investments. Please confirm:',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody2':
    'I accept that I will receive promotions for investments where there is a risk of losing all the money I invest.',
  'uk_finprom_everyday_investor_accept_statement.Form.EverydayBody3':
    'I know that I can seek professional advice before making any high-risk investment.',
  'uk_finprom_everyday_investor_accept_statement.Form.Button': 'I accept',
  'uk_finprom_everyday_investor_accept_statement.Form.StartOver': 'Start over',

  'uk_finprom_high_net_worth_investor_accept_statement.Form.Header':
    'High-net-worth investor statement',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body1':
    'I accept that, as a high-net-worth investor, I will receive promotions for investments where there is a significant risk of losing all the money I invest.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Body2':
    'I know that I can seek professional advice before making any high-risk investment.',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.Agree': 'I accept',
  'uk_finprom_high_net_worth_investor_accept_statement.Form.StartOver': 'Start over',

  'uk_finprom_assessment_risk_acknowledgment.Form.Header': 'Assessment done',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body1':
    'Your answers show that you understand the main risks of crypto.',
  'uk_finprom_assessment_risk_acknowledgment.Form.Body2':
    'Don’t invest unless you’re prepared to lose all the money you invest.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody1':
    'UK rules give you a 24-hour cooling-off period, to think about whether crypto is right for you.',
  'uk_finprom_assessment_risk_acknowledgment.Form.PendingCoolOffBody2':
    'You can carry on once it’s over.',
  'uk_finprom_assessment_risk_acknowledgment.Form.GuideToRisks': 'Our guide to the risks',
  'uk_finprom_assessment_risk_acknowledgment.Form.ImproveKnowledge':
    'Take two minutes to learn more before you invest.',
  'uk_finprom_assessment_risk_acknowledgment.Form.LearnMore': 'Read the guide',

  'uk_finprom_cool_off_acknowledgement.Form.title': 'Do you still want to continue?',
  'uk_finprom_cool_off_acknowledgement.Form.paragraph':
    'Your cooling-off period is over. Crypto is a high-risk investment, and you could lose all the money you put in. It’s fine to stop here.',
  'uk_finprom_cool_off_acknowledgement.Form.buttonText': 'Yes, continue',
  'uk_finprom_cool_off_acknowledgement.Form.Signout': 'No, sign out',

  'uk_finprom_logout_high_risk_remediation.Form.Header': 'You can’t trade as an everyday investor',
  'uk_finprom_logout_high_risk_remediation.Form.Body':
    'Everyday investors put less than 10% of their net assets into high-risk investments.',
  'uk_finprom_logout_high_risk_remediation.Form.Body2':
    'If you made a mistake, you can start over.',
  'uk_finprom_logout_high_risk_remediation.Form.StartOver': 'Start over',
  'uk_finprom_logout_high_risk_remediation.Form.Button': 'Sign out',
  'uk_finprom_logout_high_net_worth_remediation.Form.Header':
    'You can’t trade as a high-net-worth investor',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body':
    'That takes a yearly income of at least £100,000, or net assets of at least £250,000.',
  'uk_finprom_logout_high_net_worth_remediation.Form.Body2':
    'If you made a mistake, you can start over.',
  'uk_finprom_logout_high_net_worth_remediation.Form.StartOver': 'Start over',
  'uk_finprom_logout_high_net_worth_remediation.Form.Button': 'Sign out',
  'uk_finprom_logout.Form.Header': 'We can’t offer you crypto',
  'uk_finprom_logout.Form.Body':
    'UK rules let us serve only everyday and high-net-worth investors. If your situation changes, sign in and answer again.',
  'uk_finprom_logout.Form.Button': 'Sign out',
});
