/*
 * Defines the English texts of the lessons and the margin sheet, and derives from them the tools
 * with which components read them. The keys, tags and placeholders are shared with de.ts, es.ts
 * and fr.ts, so renaming one means changing all four files together. The education test looks up
 * some of the words literally: “Who may trade on margin”, “Good to know” with its three points,
 * and the sentence in which minAmount becomes $10, €10 or ¥2,000. Rewording those means adapting
 * the test as well.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** The pages of the carousel mark their parts with the names of the components that draw them. */
export const educationTexts = defineTexts({
  'LEARN_THE_BASICS.DONE': 'Done',
  'LEARN_THE_BASICS.LEARN_MORE': 'Read about strategies',
  'LEARN_THE_BASICS.NEXT': 'Next',
  'LEARN_THE_BASICS.PAGES.AMOUNT.TITLE': 'Start small',
  'LEARN_THE_BASICS.PAGES.AMOUNT.BODY':
    '<Text>You don’t have to buy a whole coin. {{minAmount}} is enough to begin.</Text><BulletPoint><BulletPointTitle>Only what you can spare</BulletPointTitle><BulletPointText>Prices can fall a lot, and fast. Keep the money that you need for bills and emergencies out of it.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>Add as you learn</BulletPointTitle><BulletPointText>You can buy more at any time, and sell whenever you like.</BulletPointText></BulletPoint>',
  'LEARN_THE_BASICS.PAGES.CRYPTO.TITLE': 'What you buy',
  'LEARN_THE_BASICS.PAGES.CRYPTO.BODY':
    '<Text>A coin is digital money or a share in a network that people build on. No bank issues it, and its price is what others pay for it.</Text><BulletPointWithTitle><BulletPointTitle>Good to know</BulletPointTitle><BulletPointText>Crypto trades day and night.</BulletPointText><BulletPointText>No deposit guarantee covers it.</BulletPointText><BulletPointText>Large coins tend to move less than small ones.</BulletPointText></BulletPointWithTitle>',
  'LEARN_THE_BASICS.PAGES.REGULARLY.TITLE': 'Buy regularly',
  'LEARN_THE_BASICS.PAGES.REGULARLY.BODY':
    '<Text>Nobody knows the best day to buy. The same amount every week or month gets you more when prices are low and less when they are high.</Text><Notification>A recurring buy does this for you. You can stop it at any time.</Notification>',
  'LEARN_THE_BASICS.PAGES.SPREAD.TITLE': 'Spread the risk',
  'LEARN_THE_BASICS.PAGES.SPREAD.BODY':
    '<BulletPoint><BulletPointTitle>Several coins</BulletPointTitle><BulletPointText>What one loses, another may gain. A bundle holds many at once.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>A plan for both ways</BulletPointTitle><BulletPointText>Decide before you buy when you would sell, at a gain and at a loss.</BulletPointText></BulletPoint><LearnMoreButton/>',
  'LEARN_THE_BASICS.TITLE': 'Learn the basics',
  'MARGIN_SHEET.BODY':
    'On margin, you trade with more than you own. Gains and losses grow alike, and you can lose all that you put in. You find it in {{APP_TITLE}} Pro, with this same account.',
  'MARGIN_SHEET.ELIGIBILITY': 'Who may trade on margin',
  'MARGIN_SHEET.GET_PRO': 'Get {{APP_TITLE}} Pro',
  'MARGIN_SHEET.LEARN_MORE': 'Learn more',
  'MARGIN_SHEET.OPEN_PRO': 'Open {{APP_TITLE}} Pro',
  'MARGIN_SHEET.TITLE': 'Margin trading',
});

/**
 * Both come from the definition above, so importing them from here is what ties a component to the
 * education keys. The explore screens have a texts module of their own.
 */
export const { Trans, useTranslation } = educationTexts;
