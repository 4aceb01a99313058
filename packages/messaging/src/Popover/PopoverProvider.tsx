import { deferComponent } from '@frontend/app-core';
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useState } from 'react';
import type { PopoverParams } from './PopoverRoute';

// On demand, since a sheet brings the gesture library.
const PopoverRoute = deferComponent(
  () => import('./PopoverRoute'),
  (module) => module.PopoverRoute,
);

type OpenPopover = (params: PopoverParams) => void;

const PopoverContext = createContext<OpenPopover | undefined>(undefined);

/** Parameters hold elements and functions, so they stay in memory here, where no link reaches. */
export function PopoverProvider({ children }: { children?: ReactNode }) {
  const [{ id, params }, setPopover] = useState<{ id: number; params?: PopoverParams }>({ id: 0 });
  const open: OpenPopover = (next) => setPopover((last) => ({ id: last.id + 1, params: next }));
  // One that is still sliding away must not take its successor with it.
  const close = () => setPopover((last) => (last.id === id ? { id } : last));
  return (
    <PopoverContext value={open}>
      {children}
      {params && <PopoverRoute key={id} route={{ params }} onDismiss={close} />}
    </PopoverContext>
  );
}

export function usePopover(): OpenPopover {
  return useRequiredContext(PopoverContext, 'usePopover needs a PopoverProvider above it');
}
