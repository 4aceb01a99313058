import {
  ColorThemeProvider,
  ShapeThemeProvider,
  TextThemeProvider,
  useShapeThemeRaw,
  useTextThemeRaw,
  useTheme,
} from '@frontend/design-system-core';
import { type ReactNode, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { OverlayWindow } from './OverlayWindow';
import {
  getOverlays,
  type OverlayHandle,
  type OverlayLayer,
  showOverlay,
  subscribeToOverlays,
} from './overlayStore';

/** Draws all overlays. The `DesignSystemProvider` mounts it once, above the screens. */
export function OverlayHost() {
  const overlays = useSyncExternalStore(subscribeToOverlays, getOverlays, getOverlays);
  return overlays.map(({ id, layer, content }) => (
    <OverlayWindow key={id} layer={layer}>
      {content}
    </OverlayWindow>
  ));
}

/**
 * Shows its children above all screens while it is mounted, in the themes of its own place.
 * Other contexts of that place don't reach them: hand over what they need as properties.
 */
export function Overlay({ layer, children }: { layer: OverlayLayer; children: ReactNode }) {
  const colorTheme = useTheme();
  const textTheme = useTextThemeRaw();
  const shapeTheme = useShapeThemeRaw();
  const handle = useRef<OverlayHandle>(null);

  useLayoutEffect(() => {
    const content = (
      <ColorThemeProvider theme={colorTheme}>
        <TextThemeProvider theme={textTheme}>
          <ShapeThemeProvider theme={shapeTheme}>{children}</ShapeThemeProvider>
        </TextThemeProvider>
      </ColorThemeProvider>
    );
    if (handle.current) handle.current.update(content);
    else handle.current = showOverlay(layer, content);
  }, [children, colorTheme, layer, shapeTheme, textTheme]);

  useLayoutEffect(
    () => () => {
      handle.current?.remove();
      handle.current = null;
    },
    [],
  );
  return null;
}
