import { use } from 'react';
import { RootRouter } from '../router';
import { sandboxOverridesLoaded } from '../startup/sandboxOverrides';

export function App() {
  if (sandboxOverridesLoaded) use(sandboxOverridesLoaded);
  return <RootRouter />;
}
