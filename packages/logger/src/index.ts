export type LogLevel = 'debug' | 'info' | 'warn' | 'error' | 'fatal';

export interface LogEntry {
  level: LogLevel;
  logger: string;
  message: string;
  error?: unknown;
  /** For finding the error reports that belong together. */
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
  /** Asks the sinks to keep the entry beyond this run. */
  persist?: boolean;
}

export interface LogDetails {
  error?: unknown;
  /** For finding the error reports that belong together. */
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
  persist?: boolean;
}

export type Logger = Record<LogLevel, (message: string, details?: LogDetails) => void>;

export type LogSink = (entry: LogEntry) => void;

const sinks = new Set<LogSink>();

/** Entries go nowhere until the app adds a sink; the returned function removes it. */
export function addLogSink(sink: LogSink): () => void {
  sinks.add(sink);
  return () => {
    sinks.delete(sink);
  };
}

export function getLogger(logger: string): Logger {
  const write = (level: LogLevel) => (message: string, details?: LogDetails) => {
    for (const sink of sinks) sink({ level, logger, message, ...details });
  };
  return {
    debug: write('debug'),
    info: write('info'),
    warn: write('warn'),
    error: write('error'),
    fatal: write('fatal'),
  };
}
