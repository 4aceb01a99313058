import { Foundation } from '@frontend/design-system-core';
import { Container, Layout, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { SummaryHeader } from './SummaryHeader';

const FULL_LINES = Array.from({ length: 9 }, (_, index) => index);
const line = { height: 16, borderRadius: Foundation.borderRadius[6] };

/** Stands where the answer will. */
export const SearchLoadingSkeleton = () => (
  <Container flex paddingSize="none">
    <Layout gap={3} spacingHorizontal={6} spacingVertical={5} testID="support-search-loading">
      <SummaryHeader />
      {FULL_LINES.map((index) => (
        <Skeleton key={index} style={[line, { width: '100%' }]} />
      ))}
      <Skeleton style={[line, { width: '50%' }]} />
    </Layout>
  </Container>
);
