/*
 * Sends changes to the account's settings and two-factor methods, and brings what the screens show
 * up to date. The add, remove and describe functions all pass through `change`, which turns a
 * rejection into a returned `SecurityProblem`, then refreshes the cached queries and the Redux
 * account settings. Each brings its own check of whether the change took effect, made by reading
 * the methods again. After a successful removal or description the cached list is also edited
 * directly.
 */
import { loadAccountSettings } from '@frontend/monorepo-user-account-legacy';
import {
  invalidateOperations,
  readAfterChange,
  removeOnce,
  sendOnce,
  showChange,
  type TwoFactorConfiguration,
  type TwoFactorConfigurationList,
  unlessGone,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import { requestOptions } from '../initiator';
import { readSettings, readSettingsCacheKeys } from '../operations';
import { listTwoFactorConfigurations } from '../operations/fixed';
import { readSecurityProblem, type SecurityProblem } from '../problems';

type Send = () => Promise<unknown>;

export const readCurrentSettings = async () =>
  (await readSettings({ options: requestOptions })).data.result;

/**
 * Joins the slots into one list, so a method is found by id wherever it is. `main` is expected in
 * the answer; the other slots may be missing.
 */
async function readMethods() {
  const { data } = await listTwoFactorConfigurations({ options: requestOptions });
  const { main, secret = [], funds = [], trade = [] } = data.result;
  return [...main, ...secret, ...funds, ...trade];
}

const readMethodIds = async () => (await readMethods()).map(({ id }) => id);
/**
 * Returns a function, so the backend is asked when the check runs and not when it is set up.
 */
const isGone = (id: string) => async () => !(await readMethodIds()).includes(id);

/**
 * Each sends a change, and gives what kept it from being made. Where the answer is lost, the backend
 * is asked how things stand; and whatever happens, the screens read the settings anew.
 */
export function useSettingsChange() {
  const queryClient = useQueryClient();
  const dispatch = useDispatch();

  async function change(
    send: Send,
    isMade?: () => Promise<boolean>,
  ): Promise<SecurityProblem | undefined> {
    // Without `isMade` the send runs as it is; `removeMethod` relies on this because `removeOnce`
    // already carries its check. Callers must look at the returned problem, as a failed send
    // doesn't reject.
    const problem = await (isMade ? sendOnce(send, isMade) : send()).then(
      () => undefined,
      readSecurityProblem,
    );
    // The keys of the two-factor methods begin with that of the settings.
    void invalidateOperations(queryClient, [readSettingsCacheKeys()]);
    void readAfterChange(() => dispatch(loadAccountSettings()));
    return problem;
  }

  function addMethod(send: Send) {
    // Filled just before sending. If the ids were ['a'] and are now ['a', 'b'], 'b' proves the
    // addition. If the first read failed it stays undefined, the comparison with false fails for
    // every id, and nothing is taken for an addition.
    let before: string[] | undefined;
    return change(
      async () => {
        before = await readMethodIds();
        await send();
      },
      async () => (await readMethodIds()).some((id) => before?.includes(id) === false),
    );
  }

  /** In whichever slot it is. */
  const showMethod = (
    id: string,
    changeMethod: (method: TwoFactorConfiguration) => TwoFactorConfiguration[],
  ) =>
    showChange(queryClient, listTwoFactorConfigurations, (slots) => {
      // A backend may tell more than the slots.
      const changed = Object.entries(slots).map(([slot, methods]) => [
        slot,
        Array.isArray(methods)
          ? methods.flatMap((method) => (method.id === id ? changeMethod(method) : method))
          : methods,
      ]);
      return Object.fromEntries(changed) as TwoFactorConfigurationList;
    });

  async function removeMethod(id: string, send: Send) {
    const problem = await change(() => removeOnce(send, isGone(id)));
    // Returning an empty list makes `flatMap` drop the method from its slot.
    if (!problem) await showMethod(id, () => []);
    return problem;
  }

  async function describeMethod(id: string, description: string, send: Send) {
    // A missing description equals an empty one, so clearing a description is recognised even if
    // the backend then leaves the field out.
    const isDescribed = (method: TwoFactorConfiguration) =>
      (method.description ?? '') === description;
    const problem = await change(
      () => unlessGone(send, isGone(id)),
      async () => (await readMethods()).some((method) => method.id === id && isDescribed(method)),
    );
    // A cached method that already has the description is kept as the same object; otherwise a
    // copy is made, leaving the cached one unmutated.
    if (!problem)
      await showMethod(id, (method) => [isDescribed(method) ? method : { ...method, description }]);
    return problem;
  }

  return { change, addMethod, removeMethod, describeMethod };
}
