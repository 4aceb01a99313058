/*
 * Keeps the form's page stack in step with the schema and flow it is showing. An effect remembers
 * the schema and flow of its last run outside fetching and compares them with the present ones. A
 * changed screen sends the form back to its first page, and so does a changed flow, unless the
 * flow session has switched automatic stepping off, in which case the session's completion
 * callback runs instead. The page index lives both in the navigator and in the machine's progress,
 * so a reset writes both. The reset is also returned, for callers that want to trigger it
 * themselves.
 */
import { useLatestCallback } from '@frontend/hooks';
import { flowEquality, isUiLayoutScreen, type KycFlow, type UiSchema } from '@frontend/kyc-flows';
import { flowSessionManager, useKycFlowsMachine } from '@frontend/kyc-flows-ui-mobile';
import { replaceEqualDeep } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

/** The screen at a page's index, or the whole schema where there is none. */
export function getScreen(uiSchema: UiSchema | undefined, index: number) {
  const layout = uiSchema?.['ui:layout'];
  // The index counts screen nodes only, so other nodes in the layout don't shift it. With two
  // screens, index 1 gives the second, while index 2 finds nothing and falls back to the whole
  // schema, as does a layout that is not an array.
  return (Array.isArray(layout) && layout.filter(isUiLayoutScreen)[index]) || uiSchema;
}

/** Goes back to the first page when the flow, or the page on show, is no longer the same. */
export function useResetFormNavStack(uiSchema: UiSchema | undefined, flow: KycFlow | undefined) {
  const { state, currentProgress, setCurrentProgress, formNavigatorRef, flowExecutionDataId } =
    useKycFlowsMachine();
  const isFetching = state.matches('Fetching');
  // A ref rather than state, since writing it must not cause a render. It starts empty, so the
  // first run outside fetching has nothing to compare with and resets nothing.
  const remembered = useRef<{ uiSchema?: UiSchema; flow?: KycFlow }>({});

  // Replaces the navigator's whole history with one route, so no page of the earlier flow is left
  // to go back to. Without a mounted navigator only the progress is set to 0.
  const resetFormNavStack = useLatestCallback(() => {
    formNavigatorRef?.current?.reset({
      index: 0,
      routes: [{ name: 'KycFlowForm', params: { screenIndex: 0 } }],
    });
    // Must agree with the screenIndex given to the navigator above, because the effect below uses
    // this progress to pick the screen it compares.
    setCurrentProgress(0);
  });

  useEffect(() => {
    // Nothing is remembered during a fetch, so the comparison afterwards is between what was shown
    // before the fetch and what came out of it.
    if (isFetching) return;
    const before = remembered.current;
    // Both screens are looked up at the current index, so turning a page is not a change by
    // itself: going from 0 to 1 under the same schema compares screen 1 with screen 1.
    const oldScreen = getScreen(before.uiSchema, currentProgress);
    // replaceEqualDeep hands back its first argument when the two are deeply equal, so a different
    // reference means different content. A refetched schema that is a new object with the same
    // content therefore resets nothing.
    const hasScreenChanged =
      before.uiSchema &&
      replaceEqualDeep(oldScreen, getScreen(uiSchema, currentProgress)) !== oldScreen;
    // With no flow remembered yet this is falsy, so the arrival of the first flow is not taken for
    // a change.
    const hasFlowChanged = before.flow && !flowEquality(before.flow, flow);
    // Written after the old values are read and before any reset. The reset changes
    // currentProgress, which runs this effect again, and that run then finds nothing changed and
    // stops.
    remembered.current = { uiSchema, flow };

    const session = flowSessionManager.getFlowSession(flowExecutionDataId);
    // Only an explicit false counts. A missing session, or one that leaves autoStepChange unset,
    // gets the ordinary reset.
    const endsRun = hasFlowChanged && session?.autoStepChange === false;
    if (endsRun) session.onComplete?.();
    // A changed screen resets even when the run has ended. A changed flow on its own resets only
    // when onComplete was not given the turn.
    if (hasScreenChanged || (hasFlowChanged && !endsRun)) resetFormNavStack();
  }, [isFetching, uiSchema, flow, currentProgress, flowExecutionDataId, resetFormNavStack]);

  return { resetFormNavStack };
}
