import type { JsonObject } from '../tools/types';

/** The text by which the customer's answer to a paused tool call goes back to the agent. */
const PREFIX = '__TOOL_APPROVAL__:';
const APPROVED = `${PREFIX}APPROVED`;
const REJECTED = `${PREFIX}REJECTED`;

const MARKERS = new Map<unknown, string>([
  ['approved', APPROVED],
  ['confirm', APPROVED],
  ['declined', REJECTED],
  ['cancel', REJECTED],
]);

const RESULTS = new Map<string, JsonObject>([
  [APPROVED, { outcome: 'approved' }],
  [REJECTED, { outcome: 'declined' }],
]);

export const getApprovalMarker = ({ outcome }: JsonObject): string | undefined =>
  MARKERS.get(outcome);

export const readApprovalMarker = (content: string): JsonObject | undefined => RESULTS.get(content);

export const isApprovalMarker = (content: string | undefined): boolean =>
  content?.startsWith(PREFIX) ?? false;
