import type { ComponentType } from 'react';
import type { useRootNavigation } from '../../../base/navigation';
import { UpdateContent } from './UpdateContent';

export interface UpdateNotesProps {
  route: { params: { updateNotesElement?: string } | undefined };
  navigation: Pick<ReturnType<typeof useRootNavigation>, 'goBack'>;
}

/** By the version of the app whose news they are. */
export const updateMap: Record<string, { component: ComponentType<UpdateNotesProps> }> = {
  '3.0.0': { component: UpdateContent },
};
