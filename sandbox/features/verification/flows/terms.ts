/*
 * Declares the flows that ask for new terms of service, and two that explain the risks of staking.
 * Most of the terms differ only in name, title and situation, so `terms` builds them, while Canada
 * needs a second box and is written out. The staking flows share a builder too, which adds a step
 * for customers who decline and sends them back to the question.
 */
import { FlowNames } from '@frontend/kyc-flows/table';
import { APPLICATION, BLOCKING, defineFlow, givenIn, type Step } from '../defineFlow';
import { asks, declaration, described } from '../form';

/**
 * The single step takes the flow's name as its title unless a third argument is given. The
 * situation's key is a type parameter, so it stays known as a literal.
 */
const terms = <Situation extends string>(
  name: string,
  situations: Record<Situation, string>,
  title = name,
) =>
  defineFlow({
    name,
    ...BLOCKING,
    ...givenIn(situations),
    steps: [{ title, schema: asks({ terms_of_service: declaration }) }],
  });

export const usTerms = terms(FlowNames.UsTermsOfService, {
  usTerms: 'Has to accept new terms for the United States.',
});
export const europeTerms = terms(FlowNames.EuropeTermsOfService, {
  europeTerms: 'Has to accept new terms for Europe.',
});
export const globalTerms = terms(FlowNames.GlobalTermsOfService, {
  globalTerms: 'Has to accept new terms for the rest of the world.',
});
export const bermudaTerms = terms('bermuda_terms_of_service', {
  bermudaTerms: 'Is being moved to the company in Bermuda.',
});
export const bermudaNewUserTerms = terms('bermuda_terms_of_service_new_user', {
  bermudaNewUserTerms: 'Is a new customer of the company in Bermuda.',
});
export const franceTerms = terms(FlowNames.BcmTermsOfService, {
  franceTerms: 'Has to accept BCM’s terms for France.',
});
/**
 * The title differs from the flow's name here: the step is the same one that `franceTerms` names.
 */
export const franceVasp = terms(
  FlowNames.FranceBcmRemediation,
  { franceVasp: 'Is being moved to BCM under the French rules.' },
  FlowNames.BcmTermsOfService,
);
/**
 * The step has a plain title of its own, separate from the flow's name.
 */
export const bcmTermsPolicy = terms(
  FlowNames.NlBeBcmMigrationTosPolicy,
  { bcmTermsPolicy: 'Has to accept BCM’s terms for the Netherlands and Belgium.' },
  'terms_of_service',
);

/**
 * Two boxes in one step, which `terms` can't express because its schema is fixed.
 */
export const canadaTerms = defineFlow({
  name: FlowNames.CanadaTermsOfService,
  ...BLOCKING,
  ...givenIn({ canadaTerms: 'Has to accept new terms and the risk statement for Canada.' }),
  steps: [
    {
      title: FlowNames.CanadaTermsOfService,
      schema: asks({ platform_risk_statement: declaration, terms_of_service: declaration }),
    },
  ],
});

/**
 * The text is given twice, as the node's value and among its props.
 */
const action = (text: string, operation: string, emphasis: string) => ({
  type: 'button',
  value: text,
  props: { text, operation, emphasis, size: '$button_size' },
});

/** A completed flow opens its product, so whoever declines stays here until they think again. */
const stakingDeclined = (question: string): Step => ({
  title: 'staking_risk_declined',
  // Compares with false itself, so a missing answer doesn't count as declining. With `accepted`
  // true the step is skipped and the flow completes.
  when: ({ answers }) => (answers.staking_risk as { accepted?: boolean })?.accepted === false,
  ui: described(
    { hideContinue: true },
    'Staking stays off',
    'You can only stake once you’ve accepted its risks. Nothing else about your account changes.',
    {
      type: 'group',
      props: { gap: '3', spacingTop: 6 },
      children: [action('Done', 'exit', 'high'), action('Read the risks again', 'reset', 'medium')],
    },
  ),
  next: question,
});

/**
 * The name is also the first step's title, and `stakingDeclined` needs that title to find its way
 * back.
 */
const stakingRiskFlow = <Situation extends string>(
  name: string,
  situations: Record<Situation, string>,
) =>
  defineFlow({
    name,
    ...APPLICATION,
    ...givenIn(situations),
    steps: [
      { title: name, schema: asks({ staking_risk: asks({ accepted: { type: 'boolean' } }) }) },
      stakingDeclined(name),
    ],
  });

export const stakingRisk = stakingRiskFlow(FlowNames.AcknowledgeStakingRisk, {
  stakingRisk: 'Has not been told the risks of staking yet.',
});
export const stakingRiskUs = stakingRiskFlow(FlowNames.AcknowledgeStakingRiskUs, {
  stakingRiskUs: 'Has not been told the risks of staking in the United States yet.',
});
