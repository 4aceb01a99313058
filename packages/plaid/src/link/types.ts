export interface LinkTokenConfiguration {
  token: string;
  noLoadingState: boolean;
  /** What the token was issued for; a bank link unless said. */
  product?: 'bank' | 'identity' | 'layer';
}

export interface LinkSuccess {
  publicToken: string;
  metadata: {
    /** Of an identity verification, this is also the verification's id. */
    linkSessionId: string;
    institution?: { id: string; name: string };
    accounts: { id: string; name?: string; mask?: string }[];
  };
}

/** Without an error, the customer left. */
export interface LinkExit {
  error?: { errorCode: string; errorMessage: string };
  metadata: { linkSessionId?: string };
}

export interface LinkEvent {
  eventName: string;
  metadata: { linkSessionId?: string; viewName?: string };
}

export interface LinkOpenProps {
  onSuccess: (success: LinkSuccess) => void;
  onExit: (exit: LinkExit) => void;
  iOSPresentationStyle?: 'MODAL' | 'FULL_SCREEN';
  logLevel?: 'error';
}

export interface LinkSession {
  open: (isFullScreen: boolean) => Promise<void>;
  /** Only Layer takes a phone number. */
  submit?: (data: { phoneNumber: string }) => Promise<void>;
}

export type LinkService = (
  configuration: LinkTokenConfiguration,
  listeners: Pick<LinkOpenProps, 'onSuccess' | 'onExit'> & { onEvent: (event: LinkEvent) => void },
) => Promise<LinkSession>;
