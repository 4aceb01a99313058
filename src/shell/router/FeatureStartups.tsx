import { deferComponent } from '@frontend/app-core';
import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import { getFeatures } from '../../base/registry';

// Effects run in the order of the components, so the first one's prompt wins.
const startups = [...getFeatures()]
  .sort((one, other) => (one.promptRank ?? 0) - (other.promptRank ?? 0))
  .flatMap(({ name, startup }) =>
    startup ? { name, Startup: deferComponent(startup, (module) => module.Startup) } : [],
  );

/** The prompts and hosts of all features. */
export const FeatureStartups = () =>
  startups.map(({ name, Startup }) => (
    <ErrorBoundary key={name} fallback={null} name={`The start-up of ${name}`}>
      <Startup />
    </ErrorBoundary>
  ));
