export {
  isZwebRequest2025Error as isZwebInternalHandler2025Error,
  isZwebRequest2025ErrorResponse as isZwebInternalHandler2025ErrorResponse,
  isZwebRequestError as isZwebInternalHandlerError,
  isZwebRequestErrorWithAtLeastOneError as isZwebInternalHandlerErrorWithAtLeastOneError,
} from '@frontend/zweb-request';
export {
  invalidateOperations,
  readAfterChange,
  showChange,
  showUnsavedChange,
} from './afterChange';
export type * from './boundTypes';
export type { OperationBuildFlavour } from './builds';
export { fillRoute } from './call';
export { checkAnswer } from './checkAnswer';
export * from './createLegacyClient';
export { fetchAnew, isLoadedIntoStore } from './fetchAnew';
export { GoneError, removeOnce, sendOnce, UnknownOutcomeError, unlessGone } from './lostAnswers';
export * from './middlewares';
export * from './operation';
export * from './operationKeyPrefix';
export * from './operations';
export {
  type OperationDeclaration,
  type OperationRow,
  operationTable,
  type PayloadOf,
  payload,
  routeParamsOf,
} from './row';
export * from './selectors';
export type { Absence, Shape, Structure, TypeOf } from './shape';
export * as shape from './shape';
// By its own name too: the whole of `shape` brings all operations with it.
export { findMisfit, isFigure } from './shape';
export * from './useParamsMiddleware';
