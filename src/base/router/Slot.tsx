import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import { getParts, type SlotName, type SlotProps } from '../registry';
import { ChunkGate } from './FeatureScreen';

type Props<Name extends SlotName> = { name: Name } & SlotProps<Name>;

const partsFor = (name: SlotName, props: object) =>
  getParts(name).filter(({ when }) => when?.(props) ?? true);

/** What features above have to show here. A part that throws takes only itself away. */
export const Slot = <Name extends SlotName>({ name, ...props }: Props<Name>) =>
  partsFor(name, props).map(({ feature, component: Part }) => (
    <ErrorBoundary key={feature} name={`${name} of ${feature}`}>
      <Part {...props} />
    </ErrorBoundary>
  ));

/** For a part that is the whole screen: it waits and fails as a route does. */
export const ScreenSlot = <Name extends SlotName>({ name, ...props }: Props<Name>) =>
  partsFor(name, props).map(({ feature, component: Part }) => (
    <ChunkGate key={feature} chunk={Part.chunk} kind="screen">
      {() => <Part {...props} />}
    </ChunkGate>
  ));
