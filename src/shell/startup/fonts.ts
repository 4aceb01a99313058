/*
 * Starts loading the design system's fonts when it is imported.
 */
import { preloadDesignSystemFonts } from '@frontend/design-system-core';

preloadDesignSystemFonts();
