/*
 * Joins the update service and the app store into one feature, whose controls change what their
 * routes answer.
 */
import { defineFeature } from '../../core/feature';
import { addAppStore, setAppStore } from './appStore';
import { addUpdateService, releaseUpdate } from './releases';

export const updates = defineFeature({
  routes: (server, world) => {
    addUpdateService(server, world);
    addAppStore(server, world);
  },
  controls: { releaseUpdate, setAppStore },
});
