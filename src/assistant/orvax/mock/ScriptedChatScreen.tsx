import { useCallback } from 'react';
import { Platform } from 'react-native';
import { useOrvaxActions } from '../controller/useOrvaxActions';
import { createOrvaxChatRuntime } from '../runtime/OrvaxChatRuntimeImpl';
import { OrvaxChat } from '../screen/OrvaxAgenticChatScreen';
import { OrvaxAgenticChatThemeProvider } from '../screen/OrvaxAgenticChatThemeProvider';
import { buildCapabilityManifest } from '../tools/capabilities';
import { createScriptedMockRuntime } from './createScriptedMockRuntime';

/** The chat without a backend. "Trade", "approve", "question" and "open" bring out its tools. */
export function ScriptedChatScreen() {
  const actionExecutor = useOrvaxActions();
  const createRuntime = useCallback(() => {
    const { transport, commandClient } = createScriptedMockRuntime();
    return createOrvaxChatRuntime({
      transport,
      commandClient,
      actionExecutor,
      getCapabilityManifest: () =>
        buildCapabilityManifest({
          supportedActionTools: actionExecutor.listSupportedTools(),
          platform: Platform.OS,
        }),
    });
  }, [actionExecutor]);
  return (
    <OrvaxAgenticChatThemeProvider>
      <OrvaxChat createRuntime={createRuntime} />
    </OrvaxAgenticChatThemeProvider>
  );
}
