import { assertEvent, fromCallback, fromPromise, setup } from 'xstate';
import { getFundingSDKListItemForSingleMethod } from '../../../core/utils';
import type { OneFundingMachineEvent } from '../../context/events';
import type { MachineArguments, OneFundingMachineContext } from '../../context/machine';
import { stateActions } from './actions';
import { journeyGuards, methodGuards, travelRuleGuards } from './flowGuards';
import { assetGuards, isAutoEarnNoticeDue, listItemGuards } from './selectionGuards';
import { getCurrentMethod } from './selections';
import { hasLoadedMethods, setSDKStateForEntrypoint } from './setSDKStateForEntrypoint';

const NOTICE_WAIT_MS = 2000;

export const guards = {
  ...assetGuards,
  ...listItemGuards,
  ...methodGuards,
  ...travelRuleGuards,
  ...journeyGuards,
};

/** What the machine sends to itself is handled once the running transition is over. */
type SendingArguments = MachineArguments & {
  self: { send: (event: OneFundingMachineEvent) => void };
};

export const actions = {
  ...stateActions,

  /** Goes on as though the customer had picked the selected method, or the only one, from a list. */
  selectPreselectedMethod({ context, self }: SendingArguments) {
    const { selectedSDKMethod, sdkMethods } = context.sdkPrivateStoreRef.current;
    const onlyMethod = sdkMethods?.length === 1 ? sdkMethods[0] : undefined;
    const sdkListItem = getFundingSDKListItemForSingleMethod(
      selectedSDKMethod ?? getCurrentMethod(context) ?? onlyMethod,
    );
    self.send(
      sdkListItem ? { type: 'SELECT_SDK_LIST_ITEM', sdkListItem } : { type: 'LIST_ASSETS' },
    );
  },

  sendError({ event, self }: SendingArguments) {
    self.send({
      type: 'ERROR',
      routeParams: { error: 'error' in event ? event.error : undefined },
    });
  },

  autoProceedingStateAutoBackOrSettle(
    { context, event, self }: SendingArguments,
    { key }: { key: string },
  ) {
    const isComingBack = event.type === '_PROXY_EVENT_' && event.srcEvent.type === 'BACK';
    const wasNeverSeen = context.machineInternalRefs.current.autoProceeding[key]?.isLastExitAuto;
    self.send({ type: isComingBack && wasNeverSeen ? 'BACK' : '_SETTLE_' });
  },
};

export const actors = {
  applyEntrypoint: fromCallback<OneFundingMachineEvent, MachineArguments>(({ input, sendBack }) => {
    const { context, event } = input;
    assertEvent(event, 'START');
    let isCurrent = true;
    const { sdkStateSetter } = context;
    // A start that was overtaken must not write into the flow that took its place.
    const setState: typeof sdkStateSetter = (...patch) =>
      isCurrent ? sdkStateSetter(...patch) : new Promise(() => {});
    setSDKStateForEntrypoint(event.entrypointDescriptor, setState).then(
      () => sendBack({ ...event, type: 'STARTED' }),
      (error) => sendBack({ type: 'ERROR', routeParams: { error } }),
    );
    return () => {
      isCurrent = false;
    };
  }),

  /** The newer API tells an asset's methods and networks only once it is selected. */
  loadMethods: fromPromise<void, MachineArguments>(async ({ input }) => {
    const { sdkStateSetter } = input.context;
    const { sdkQueries } = await sdkStateSetter({}, { resolveWhen: hasLoadedMethods });
    if (sdkQueries.isError.methods) throw sdkQueries.error.methods;
    const isNoticeDecided = () => isAutoEarnNoticeDue(input) !== undefined;
    if (isNoticeDecided()) return;
    // Nobody is kept from a deposit by what only a notice depends on.
    await Promise.race([
      sdkStateSetter({}, { resolveWhen: isNoticeDecided }),
      new Promise((resolve) => setTimeout(resolve, NOTICE_WAIT_MS)),
    ]);
  }),
};

export const oneFundingStateMachineSetup = setup({
  types: {} as {
    context: OneFundingMachineContext;
    input: OneFundingMachineContext;
    events: OneFundingMachineEvent;
  },
  guards,
  actions,
  actors,
});
