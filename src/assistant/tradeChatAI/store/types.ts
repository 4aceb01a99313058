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
  /** Of a question: the customer no longer wants its answer, of which nothing had come. */
  isStopped?: boolean;
}

/** By id, oldest first. */
export type ChatMessages = Record<string, ChatMessage>;

export type ChatStatus = 'idle' | 'loading' | 'streaming' | 'error';
