import { getAccountMark } from '@frontend/monorepo-auth-native-legacy';
import { loginZendeskUser, registerPushTokenWithZendesk } from './deskSession';
import { messagingState$ } from './messagingState';
import { ensureInitialized, type Outcome } from './sdkInstance';
import { getMessagingModule, logger } from './supportDesk';
import type { ZendeskMessagingModule } from './types';

/** Signs in anew each time, so that the desk never shows what belongs to a former customer. */
async function makeReady(tag: string): Promise<boolean> {
  const customer = getAccountMark();
  if (!(await ensureInitialized())) {
    logger.warn(`[${tag}] failed to initialize SDK`);
    return false;
  }
  const { success } = await loginZendeskUser({ isRetry: false });
  if (success) await registerPushTokenWithZendesk();
  else logger.warn(`[${tag}] failed to refresh auth token before opening chat`);
  return success && customer === getAccountMark();
}

const createOpener =
  <Values extends string[]>(
    tag: string,
    subject: string,
    show: (desk: ZendeskMessagingModule, ...values: Values) => void,
  ) =>
  async (...values: Values): Promise<Outcome> => {
    messagingState$.loading.set(true);
    try {
      const isReady = await makeReady(tag);
      const desk = getMessagingModule();
      if (!isReady || !desk) return { success: false };
      show(desk, ...values);
      return { success: true };
    } catch (error) {
      logger.error(`[${tag}] failed to open ${subject}`, { error });
      return { success: false };
    } finally {
      messagingState$.loading.set(false);
    }
  };

export const openZendeskMessaging = createOpener(
  'openZendeskMessaging',
  'zendesk messaging',
  (desk) => desk.openLastActiveConversation(),
);

export const openLastActiveZendeskConversation = createOpener(
  'openLastActiveZendeskConversation',
  'last active conversation',
  (desk) => desk.openLastActiveConversation(),
);

export const openZendeskConversation = createOpener(
  'openZendeskConversation',
  'conversation',
  (desk, conversationId: string) => desk.openConversation(conversationId),
);

export const openNewZendeskConversation = createOpener(
  'openNewZendeskConversation',
  'new conversation',
  (desk) => desk.openNewConversation(),
);
