export interface ChatSource {
  url: string;
  title?: string;
}

export interface ChatMessage {
  role: 'user' | 'assistant';
  /** Markdown in an answer, plain text in a question. */
  text: string;
  sources?: readonly ChatSource[];
  relatedQuestions?: readonly string[];
  /** The customer didn't want more of the answer, or nothing of it had come: then it's the question's. */
  isStopped?: boolean;
}

/** By id, oldest first. */
export type ChatMessages = Record<string, ChatMessage>;

export type ChatStatus = 'idle' | 'loading' | 'streaming' | 'error';
