/*
 * Adds the content service's routes to the sandbox as a feature.
 */
import { addContentService } from '../../content/routes';
import { defineFeature } from '../../core/feature';

export const content = defineFeature({ routes: addContentService });
