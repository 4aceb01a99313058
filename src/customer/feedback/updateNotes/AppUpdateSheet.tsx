/*
 * Picks the notes by the version in the route's params and shows them in a dark bottom sheet.
 */
import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { DarkTheme } from '../../../base/theme';

import { type UpdateNotesProps, updateMap } from './updateMap';

/** Shows what is new in one version. It closes at once for a version without notes. */
export function AppUpdateSheet({ route }: Pick<UpdateNotesProps, 'route'>) {
  const navigation = useRootNavigation();
  const version = route.params?.updateNotesElement ?? '';
  // The own-property check keeps a param such as 'constructor' from matching something inherited
  // from Object.prototype.
  const Content = Object.hasOwn(updateMap, version) ? updateMap[version]?.component : undefined;
  // Navigating is a side effect, so it waits until after the render, which meanwhile returns null.
  useEffect(() => {
    if (!Content) navigation.goBack();
  }, [Content, navigation]);
  if (!Content) return null;
  return (
    <DarkTheme>
      <BottomSheet isScreensPanel>
        <Content navigation={navigation} route={route} />
      </BottomSheet>
    </DarkTheme>
  );
}
