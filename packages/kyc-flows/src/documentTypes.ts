export const DOCUMENT_TYPE_IDS: Record<string, number | undefined> = {
  Identity: 1,
  Residence: 2,
  IDVerification: 3,
};

const BACK_SUB_TYPES: Record<number, number | undefined> = { 12: 12, 13: 14, 81: 82, 83: 84 };

/** The sub-type under which the back of a document is filed; nothing where it has no back. */
export const getBackSubType = (frontSubType: number) => BACK_SUB_TYPES[frontSubType];
