export interface ChatCompletionsArguments {
  _messages: unknown;
  _verbosity?: unknown;
  _signal?: AbortSignal;
}

/** The entry to the first completion service, which is retired: `requestAnswer` has its place. */
export async function fetchChatCompletions(_arguments: ChatCompletionsArguments): Promise<never> {
  throw new Error(
    'orvaxChatCompletions has been deprecated. Please implement new chat completion service.',
  );
}
