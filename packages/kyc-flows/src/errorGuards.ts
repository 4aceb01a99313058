export {
  isZwebRequestError as isRavazOvavireInternalHandlerError,
  isZwebRequestErrorWithAtLeastOneError as isRavazOvavireInternalHandlerErrorWithAtLeastOneError,
} from '@frontend/zweb-request';
