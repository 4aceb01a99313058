/** Opened by the backend, which also hears the service's verdict. */
export interface Inquiry {
  inquiryId: string;
  /** Resumes an inquiry that was left. */
  sessionToken?: string;
}

export type InquiryResult =
  | {
      /** The customer went through it. Whether it counts is still for the backend to say. */
      type: 'completed';
      inquiryId: string;
      /** What the inquiry's template collected, by the service's names ("selected-id-class"). */
      fields: Record<string, string>;
    }
  | { type: 'failed'; inquiryId: string }
  | { type: 'cancelled' }
  | { type: 'error'; error: unknown };

export type IdentityService = (inquiry: Inquiry) => Promise<InquiryResult>;
