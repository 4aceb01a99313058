/*
 * Builds what a page of a step needs: its rendered contents, its validity and the `collection` of
 * actions its components call. Answers live in the step, shared by all pages, while the tried mark
 * and button config are local to this page. Most actions go through `submit`, which checks this
 * page, then moves to the next page, sends the step or leaves. Since several pages can be mounted
 * in the stack at once, actions that navigate check for focus first.
 */
import { useLatestCallback } from '@frontend/hooks';
import {
  type Answers,
  cleanAnswers,
  getDueDocuments,
  type SchemaErrors,
  type ScreenContents,
  useFlowContext,
  useLogicValuesWithFlow,
  useSchemaUI,
  validateAnswers,
} from '@frontend/kyc-flows';
import { getLogger } from '@frontend/logger';
import { useMemo, useState } from 'react';
import { useKycNavigateToFieldRequest } from '../channels';
import { useFlags } from '../FlagProvider';
import { useKycFlowsMachine } from '../machine/machineContext';
import { useKycNavigation } from '../navigation';
import { createPlaidKycAutofillTracking } from '../plaid/autofillTracking';
import { ComponentRegistry } from '../schema-components/ComponentRegistry';
import {
  type CtaButtonConfig,
  collectionDefaults,
  type KycFlowCollection,
} from '../schema-components/collectionContext';
import { translationDelegator } from '../schema-components/texts/translationDelegator';
import { useVendorComponentsWithProps } from '../schema-components/vendorComponents';
import { isFlowClosable } from './FlowCollection';
import { type SendOptions, useFlowStep } from './FlowStep';

const logger = getLogger('onboarding-kyc-flows');

/**
 * Compares the first part of a path, so an error at `client_identifier.national_id` belongs to the
 * page that has `client_identifier`. A page without contents asks for nothing.
 */
const asksFor = (contents: ScreenContents | undefined, path: string) =>
  Object.hasOwn(contents?.properties ?? {}, path.split('.')[0] ?? '');

/** One page of a step: what it shows, and what each of its controls does. */
export function useFormPage(screenIndex: number) {
  const navigation = useKycNavigation();
  const { state, service } = useKycFlowsMachine();
  const { exit, openFlow, signOut } = useFlowContext();
  const step = useFlowStep();
  const { flow, answers, setFieldValue } = step;
  const schema = flow.next?.data_schema;
  const [ctaButtonConfig, setCtaButtonConfig] = useState<CtaButtonConfig>();
  // Answers are marked wrong from the first try to go on, and from then on as they are edited.
  const [triedStep, setTriedStep] = useState<string>();

  // Covers the whole step, not just this page; `isValid` and `submit` narrow it down with
  // `asksFor`.
  const mistakes = validateAnswers(schema, cleanAnswers(schema, answers));
  const errors: SchemaErrors = { ...step.rejections };
  // Local mistakes replace a server's rejection of the same field. Comparing titles makes the mark
  // lapse by itself when the flow moves to another step.
  if (triedStep === flow.title) for (const { field, error } of mistakes) errors[field] = error;

  const { name: flowName, title: flowTitle } = flow;
  const trackingPlans = useMemo(
    () => ({ PlaidKycAutofill: createPlaidKycAutofillTracking({ flowName, flowTitle }) }),
    [flowName, flowTitle],
  );
  const vendorComponents = useVendorComponentsWithProps({
    trackingPlans,
    context: flow.context,
    onExit: useLatestCallback(() => isFlowClosable(flow) && exit()),
    onSubmit: useLatestCallback(async (given: Answers) => {
      const isAccepted = await step.send({ ...step.getAnswers(), ...given });
      // Turns a refusal into a rejected promise, so the component that submitted learns of it.
      if (!isAccepted) throw new Error('The step was not accepted');
    }),
  });
  // `pop` returns to a page already in the stack instead of pushing a second copy of it.
  const goTo = (index: number) =>
    navigation.navigate('KycFlowForm', { screenIndex: index }, { pop: true });
  const { activeScreen, contents, screenList } = useSchemaUI({
    uiSchema: step.uiSchema,
    properties: schema?.properties,
    documents: flow.next?.document_verifications?.verifications,
    values: answers,
    logicValues: useLogicValuesWithFlow(flow, answers),
    errors,
    screenIndex,
    setScreenIndex: goTo,
    context: flow.context,
    Components: { ...ComponentRegistry, ...vendorComponents },
    translationDelegator,
    useFlags,
    setFieldValue,
    onSubmit: (given) => step.send({ ...step.getAnswers(), ...given }),
    captureException: (error) => logger.error('A component of a form failed', { error }),
    captureMessage: (message) => logger.error(message),
    parentKey: '',
  });
  // `>=` also covers an empty list, where the last index is -1, and an index left over from a
  // longer list.
  const isLastScreen = screenIndex >= screenList.length - 1;

  async function send(given: Answers, options?: SendOptions) {
    const isAccepted = await step.send(given, options);
    // Read from the service because `flow` in this closure is still the one from before the
    // submission.
    const next = service?.getSnapshot().context.flow;
    if (!isAccepted || options || next?.title !== flow.title || next.status !== 'open') return;
    // The flow stands where it stood until somebody has looked at the documents.
    const documents = next.next?.document_verifications?.verifications ?? [];
    // With no documents, or all of them completed, this is false and the page stays. One
    // unfinished document with none due from the customer means there is nothing left to do here,
    // so the flow is left.
    const isLookedAt = documents.some(({ status }) => status !== 'completed');
    if (isLookedAt && getDueDocuments(next).length === 0) exit();
  }

  // On page 1 of three (index 0) this moves to index 1; on index 2 it sends. With options it skips
  // the pages that remain and sends at once, provided this page has no mistake. A flow that isn't
  // open is left without sending.
  function submit(options?: SendOptions) {
    if (!navigation.isFocused()) return;
    const given = step.getAnswers();
    // A mistake on another page doesn't block this one.
    const mistake = validateAnswers(schema, given).find(({ field }) => asksFor(contents, field));
    if (mistake && contents?.screen.props?.validateOnContinue !== false) {
      setTriedStep(flow.title);
      step.reveal(mistake.field);
    } else if (!isLastScreen && !options) goTo(screenIndex + 1);
    else if (flow.status === 'open') void send(given, options);
    else (options?.leave ?? exit)();
  }

  // Each mounted page listens for these requests, but only the focused one acts. A field that no
  // page asks for is ignored.
  function onEditAnswer(field: string) {
    const index = screenList.findIndex((screen) => asksFor(screen, field));
    if (index < 0 || !navigation.isFocused()) return;
    if (index !== screenIndex) goTo(index);
    step.reveal(field);
  }
  useKycNavigateToFieldRequest(onEditAnswer);

  const startOver = () =>
    step.startOver(() => {
      if (screenIndex > 0 && navigation.isFocused()) goTo(0);
    });

  // The arrow drops its arguments, so a press event can't be mistaken for `options`.
  const onSubmit = useLatestCallback(() => submit());
  const collection: KycFlowCollection = {
    ...collectionDefaults,
    isSubmitting: state.matches('Submitting'),
    isLastScreen,
    screenList,
    accountCountry: step.accountCountry,
    ctaButtonConfig,
    setCtaButtonConfig,
    onSubmit,
    onContinue: onSubmit,
    onEditAnswer,
    onSetAndSubmit(values) {
      for (const [path, value] of Object.entries(values)) setFieldValue(path, value);
      // Works right after setting the values because `submit` reads `step.getAnswers()` and not
      // this render's `answers`, which doesn't have them yet.
      submit();
    },
    // Sends just what it is given, without merging in the step's other answers.
    onSubmitCustom: (given) => step.send(given),
    onSubmitAndSkip() {
      // Leaves out whatever this page asks for: with answers `a` and `b` on a page that asks for
      // `b`, only `a` is sent. Nothing is validated.
      const kept = Object.entries(step.getAnswers()).filter(([name]) => !asksFor(contents, name));
      void step.send(Object.fromEntries(kept));
    },
    onSubmitAndOpenLink: (linkName) => submit({ leave: () => step.openLink(linkName) }),
    onSubmitAndOpenFlow: (next) => submit({ leave: () => openFlow(next) }),
    onReset: startOver,
    onResetAndLogout: () => void step.startOver(signOut),
    onBack: () => (screenIndex > 0 ? goTo(screenIndex - 1) : exit()),
    onExit: exit,
  };
  // Is false as soon as this page has a mistake, even before any are marked, which is what the
  // disabled button relies on.
  const isValid = !mistakes.some(({ field }) => asksFor(contents, field));
  return { activeScreen, screen: contents?.screen, collection, isValid };
}
