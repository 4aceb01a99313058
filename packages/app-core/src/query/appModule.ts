import { QueryClient } from '@tanstack/react-query';
import { moduleManager } from '../store/moduleManager';
import { lazyService } from './lazyService';

export const appModuleConfig = moduleManager.defineModule(
  'app',
  ({ queryClient }: { queryClient: QueryClient }) => ({ queryClient }),
);

/** The app's one query client, for packages that load before the app has configured it. */
export const queryClient = lazyService(() => appModuleConfig('queryClient'), QueryClient);
