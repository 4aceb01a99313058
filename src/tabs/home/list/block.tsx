import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import type { HomeListSection } from './HomeListSection';

interface BlockOptions {
  /** Its failure is told, where any other block just goes. */
  isEssential?: boolean;
}

/** A section of one piece, which brings its own margins so that it takes no room while empty. */
export const block = (
  id: string,
  content: ReactNode,
  { isEssential }: BlockOptions = {},
): HomeListSection => ({
  id,
  items: [{ section: id, type: 'block' }],
  renderItem: () => (
    <ErrorBoundary fallback={isEssential ? undefined : null} name={`Home: ${id}`}>
      {content}
    </ErrorBoundary>
  ),
  keyExtractor: ({ type }) => type,
});
