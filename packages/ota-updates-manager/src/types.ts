export type OtaUpdateType = 'forced' | 'suggested';

export interface OtaUpdateState {
  status:
    | 'idle'
    | 'checking'
    | 'available'
    | 'downloading'
    /** Downloaded, and waiting to be applied. */
    | 'pending'
    | 'error'
    /** Being applied. */
    | 'restarting';
  /** Of the update in hand. */
  type: OtaUpdateType;
}

/** Describes a build or an update. Only its id and its critical index are read. */
export type Manifest = unknown;

/** Finds, verifies and applies updates. Each call rejects when it fails. */
export interface OtaUpdateService {
  /** False in builds that only the store updates. */
  isEnabled: boolean;
  /** Of what is running. */
  manifest: Manifest;
  /** Gives nothing while the newest update is running. */
  check: () => Promise<{ manifest: Manifest } | undefined>;
  /** False when there was nothing new after all. */
  download: () => Promise<boolean>;
  /** Starts the app again, with what was downloaded. */
  restart: () => Promise<void>;
}
