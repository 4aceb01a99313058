/**
 * Gives pictures their addresses under one folder, which the routes rewrite.
 */
export const IMAGE_FOLDER = 'https://assets.vorlan.example/content/';

export const imageAddress = (name: string) => `${IMAGE_FOLDER}${name}.jpg`;
