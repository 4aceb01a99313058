/** One request with its answer, or one connection of a socket: the unit that is stored and replayed. */
export interface NetworkRecord {
  request: {
    method: string;
    url: string;
    /** Always empty: what the app sends in them is never needed. */
    headers: Record<string, string>;
    body: string;
    timestamp: string;
  };
  response: {
    status: number;
    statusText: string;
    headers: Record<string, string>;
    body: string;
    timestamp: string;
    /** Which piece of a split body this is, from 1. */
    chunk?: number;
    totalChunks?: number;
  };
}

/** Where a run's records are kept. */
export interface RunIdentity {
  projectId: string;
  applicationName: string;
  sessionId: string;
  recordingName: string;
}

/** "WS" stands for the method of a socket's connection. */
export const SOCKET_METHOD = 'WS';

/** One connection, as it stands in the answer's body. */
export interface SocketRecording {
  events: RecordedEvent[];
  /** In milliseconds; 0 where the other side sent no heartbeats. */
  heartbeatInterval: number;
}

export interface RecordedEvent {
  type: 'open' | 'message' | 'error' | 'close';
  /** In milliseconds from the start of the connection. */
  time: number;
  data?: string;
  code?: number;
  reason?: string;
  /** The request that most likely caused it. */
  after?: { method: string; url: string };
}
