/*
 * Describes the application for a stock account as steps that branch on the answers. The first two
 * steps ask about affiliations and political exposure, and two predicates over those answers
 * decide both which documents are asked for and whether the terms end the flow or lead to a
 * review.
 */
import { FlowNames, KycTags } from '@frontend/kyc-flows/table';
import { APPLICATION, COMPLETED, defineFlow, givenIn, type Run, review } from '../defineFlow';
import { asks, choiceOf, declaration } from '../form';

const INELIGIBLE = 'equities_ineligible';

const name = { type: 'string', maxLength: 80 } as const;

const affiliations = choiceOf({
  broker: 'Work for a broker, an exchange or FINRA',
  officer: 'Am a director or officer of a listed company',
  shareholder: 'Own 10% or more of a listed company',
});

/**
 * The answer may be missing, one string or a list; wrapping and flattening makes each searchable.
 * A missing one becomes `[undefined]`, hence false.
 */
const worksForBroker = ({ answers }: Run) => [answers.finra_categories].flat().includes('broker');

/**
 * Relatives count as soon as their list is sent, since that property may be left out.
 */
const isExposed = ({ answers }: Run) =>
  answers.self_reported_pep === true || answers.self_reported_family_pep !== undefined;

/** The broker's application. Only those who have had to send a document wait for a review. */
export const equitiesApplication = defineFlow({
  name: FlowNames.EquitiesOnboarding,
  ...APPLICATION,
  ...givenIn({ noStockAccount: 'Has not applied for a stock account yet.' }),
  grants: { tags: [KycTags.Equities, KycTags.EquitiesBroker, KycTags.EquitiesLending] },
  steps: [
    {
      title: 'equities_affiliations',
      schema: asks({ finra_categories: { type: 'array', items: affiliations } }, [
        'finra_categories',
      ]),
    },
    {
      title: 'equities_politician',
      schema: asks(
        {
          self_reported_pep: { type: 'boolean' },
          self_reported_family_pep: {
            type: 'array',
            items: asks({ first_name: name, last_name: name }),
          },
        },
        ['self_reported_family_pep'],
      ),
    },
    { title: 'equities_finra_docs', when: worksForBroker, documents: ['Business'] },
    { title: 'equities_confirm_docs', when: isExposed, documents: ['Identity'] },
    {
      title: 'equities_tos',
      schema: asks({
        alpaca_terms_approval: declaration,
        alpaca_electronic_signature_consent: declaration,
      }),
      // `undefined` falls through to the review, next in the list. An officer without political
      // ties sent no document and is done here.
      next: (run) => (worksForBroker(run) || isExposed(run) ? undefined : COMPLETED),
    },
    { ...review('equities_pending'), next: COMPLETED, rejected: INELIGIBLE },
    { title: INELIGIBLE, status: 'blocked' },
  ],
});
