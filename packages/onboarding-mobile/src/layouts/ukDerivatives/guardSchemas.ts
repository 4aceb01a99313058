/*
 * Chooses the notice that tells a customer where they stand in a UK derivatives flow, and what
 * they can do next. The schemas are built once at load, as pairs of a general and a mobile
 * version, from small helpers for the notification and its buttons. On a call, the flow is tested
 * against an ordered table, the first row that applies wins, and the platform picks one of its two
 * schemas.
 */
import {
  FEATURE_FLOWS,
  FlowNames,
  type KycFlow,
  type ScreenOptions,
  type UiNode,
  type UiSchema,
} from '@frontend/kyc-flows';
import { canRetakeTest, hasFailedDocument } from '../../kycGuard/guardData';
import {
  externalLink,
  group,
  keysUnder,
  layout,
  NO_CONTINUE,
  notification,
  screen,
} from '../uiSchema';
import './texts';

const key = keysUnder('kycFlows.uk_derivatives.Widget.onboarding.');

/**
 * Options given here replace NO_CONTINUE and aren't merged with it: passing {} leaves hideContinue
 * unset.
 */
const guard = (props: UiNode['props'], options: ScreenOptions = NO_CONTINUE) =>
  layout([screen(options, group({}, notification({ direction: 'stacked', ...props })))]);

const offer = (state: string, tone: string, ...buttonPropsList: object[]) => ({
  text: key(`${state}.Title`),
  tone,
  buttonPropsList,
});

const operation = { name: 'open-flow', flowName: FlowNames.UkDerivativesIndividual };

const toPath = (name: string) => ({
  text: key(name),
  href: '$ctaPath',
  as: 'a',
  target: '',
  emphasis: 'high',
});
const toFlow = (name: string) => ({ text: key(name), emphasis: 'high', operation });
/**
 * The address is a text as well, under the button's key plus 'Link': 'blocked.CTA' goes with
 * 'blocked.CTALink'. This version puts that key in braces, while mobileLink passes it bare.
 */
const link = (name: string) => externalLink(key(name), `{${key(`${name}Link`)}}`);
const mobileLink = (name: string) => ({
  ...externalLink(key(name), key(`${name}Link`)),
  emphasis: 'medium',
});

export const ukDerivativesOnboardingBlockedSchema = guard(
  offer('blocked', 'warning', link('blocked.CTA')),
);
export const ukDerivativesOnboardingBlockedSchemaMobile = guard(
  offer('blocked', 'warning', mobileLink('blocked.CTA')),
);

export const ukDerivativesOnboardingOpenSchema = guard(
  offer('open', 'primary', { ...toPath('open.CTA'), operation }, link('open.CTA2')),
);
export const ukDerivativesOnboardingOpenSchemaMobile = guard(
  offer('open', 'primary', toFlow('open.CTA'), mobileLink('open.CTA2')),
);

export const ukDerivativesOnboardingDocumentsFailedSchema = guard(
  offer('resubmit_docs', 'warning', toPath('resubmit_docs.CTA'), link('resubmit_docs.CTA2')),
);
/**
 * The href and target come after the spread, so they replace those from mobileLink, and
 * 'resubmit_docs.CTA2Link' serves the general version only.
 */
export const ukDerivativesOnboardingDocumentsFailedSchemaMobile = guard(
  offer('resubmit_docs', 'warning', toFlow('resubmit_docs.CTA'), {
    ...mobileLink('resubmit_docs.CTA2'),
    href: 'openZendesk',
    target: 'in-app',
  }),
);

export const ukDerivativesOnboardingOpenCorpSchema = guard(
  offer('opencorp', 'primary', toPath('opencorp.CTA'), link('opencorp.CTA2')),
);
export const ukDerivativesOnboardingOpenCorpSchemaMobile = guard(
  offer('opencorp', 'primary', toPath('opencorp.CTA'), mobileLink('opencorp.CTA2')),
  {},
);

export const ukDerivativesOnboardingRetakeTestSchema = guard(
  offer('retake', 'primary', toPath('retake.CTA'), link('retake.CTA2')),
);
export const ukDerivativesOnboardingRetakeTestSchemaMobile = guard(
  offer('retake', 'warning', toFlow('retake.CTA'), mobileLink('retake.CTA2')),
);

export const ukDerivativesOnboardingPendingDocsSchema = guard({
  text: key('docs_pending.Title'),
  tone: 'primary',
});
export const ukDerivativesOnboardingPendingDocsSchemaMobile = guard({
  title: key('docs_pending.Title'),
  text: key('docs_pending.Description'),
  tone: 'info',
});

/**
 * The predicates take an object holding the flow, so that hasFailedDocument and canRetakeTest can
 * stand in the table as they are.
 */
type Row = [applies: (standing: { flow: KycFlow }) => boolean, general: UiSchema, mobile: UiSchema];

/**
 * Order matters, as several rows can apply at once. A blocked flow is also not 'open', so its row
 * must come before the pending one. The corporate row stands before the document and test rows, so
 * an open corporate flow gets its own notice even with a failed document. The last row applies to
 * whatever is left and must stay last.
 */
const GUARDS: Row[] = [
  [
    ({ flow }) => flow.status === 'blocked',
    ukDerivativesOnboardingBlockedSchema,
    ukDerivativesOnboardingBlockedSchemaMobile,
  ],
  [
    ({ flow }) => flow.status !== 'open',
    ukDerivativesOnboardingPendingDocsSchema,
    ukDerivativesOnboardingPendingDocsSchemaMobile,
  ],
  [
    ({ flow }) => flow.name === FlowNames.UkDerivativesCorporate,
    ukDerivativesOnboardingOpenCorpSchema,
    ukDerivativesOnboardingOpenCorpSchemaMobile,
  ],
  [
    hasFailedDocument,
    ukDerivativesOnboardingDocumentsFailedSchema,
    ukDerivativesOnboardingDocumentsFailedSchemaMobile,
  ],
  [
    canRetakeTest,
    ukDerivativesOnboardingRetakeTestSchema,
    ukDerivativesOnboardingRetakeTestSchemaMobile,
  ],
  [() => true, ukDerivativesOnboardingOpenSchema, ukDerivativesOnboardingOpenSchemaMobile],
];

/** Where a customer stands in a UK derivatives flow that is still due; nothing for other flows. */
export function getUkDerivativesGuardSchema(flow: KycFlow | undefined, platform?: string) {
  if (!flow || !FEATURE_FLOWS.uk_derivatives?.includes(flow.name)) return undefined;
  // The last row matches any flow, so the empty array only satisfies the type of find.
  const [, general, mobile] = GUARDS.find(([applies]) => applies({ flow })) ?? [];
  // Anything but 'mobile', an absent platform included, gets the general version.
  return platform === 'mobile' ? mobile : general;
}
