/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

/** The bundler finds the files, so that a new section is one new file and nothing else. */
const files = require.context('./sections', false, /\.tsx$/);

export const sections = files
  .keys()
  .sort()
  .map((path) => ({
    name: path.replace(/^\.\/|\.tsx$/g, ''),
    Section: files<{ default: ComponentType }>(path).default,
  }));
