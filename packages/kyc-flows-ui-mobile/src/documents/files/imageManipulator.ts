/*
 * Scales a picture to the given measures, rounded to whole pixels, saves it as JPEG, and returns
 * the address and measures of the saved result.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

const QUALITY = 0.9;

export async function resizeImage(source: string, size: { width: number; height: number }) {
  const whole = { width: Math.round(size.width), height: Math.round(size.height) };
  const image = await ImageManipulator.manipulate(source).resize(whole).renderAsync();
  const { uri, width, height } = await image.saveAsync({
    format: SaveFormat.JPEG,
    compress: QUALITY,
  });
  return { uri, width, height };
}
