import { isAppReadySelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { hasAppDataLoadedSelector } from '../appLoading/appLoadingSlice';

/** Draws nothing. A test tool that watches for redraws sees the app getting ready. */
export function E2EAppReadyIndicator() {
  useSelector(isAuthenticatedSelector);
  useSelector(isAppReadySelector);
  useSelector(hasAppDataLoadedSelector);
  return null;
}
