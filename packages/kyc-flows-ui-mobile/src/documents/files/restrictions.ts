/*
 * Checks a captured file against the server's limits and names each broken rule by a remark, which
 * is also the key to its text in remarkLangKeyMap. The other functions measure pictures and put
 * sizes, types and extensions into words. A detail that is not known breaks no rule, so a file
 * without measures can still pass.
 */
import type { FileRestrictions } from '@frontend/zweb-internal-handlers';
import { Image } from 'react-native';
import { fileSystem } from './fileSystem';

export interface CapturedFile {
  uri: string;
  name?: string;
  type?: string;
  size?: number;
  width?: number;
  height?: number;
}

export const PDF = 'application/pdf';

export const remarkLangKeyMap = {
  FileExtensionWrong: 'Docs.Error.InvalidFileExtensionWithDetails',
  FileMimeTypeWrong: 'Docs.Error.InvalidFileTypeWithDetails',
  FileSizeTooBig: 'Docs.Error.InvalidFileSizeMaxWithDetails',
  FileSizeTooSmall: 'Docs.Error.InvalidFileSizeMinWithDetails',
  FileHeightTooBig: 'Docs.Error.InvalidImageHeightMaxWithDetails',
  FileHeightTooSmall: 'Docs.Error.InvalidImageHeightMinWithDetails',
  FileWidthTooBig: 'Docs.Error.InvalidImageWidthMaxWithDetails',
  FileWidthTooSmall: 'Docs.Error.InvalidImageWidthMinWithDetails',
  GeneralError: 'Docs.ErrorUploadingDocuments',
} as const;

export type Remark = keyof typeof remarkLangKeyMap;

/**
 * Looks at own keys only, so that an inherited name such as 'toString' is no remark.
 */
export const isRemark = (code: string): code is Remark => Object.hasOwn(remarkLangKeyMap, code);

/**
 * Keeps the remarks whose value is truthy, in the order they are written.
 */
const broken = (rules: Partial<Record<Remark, unknown>>) =>
  (Object.keys(rules) as Remark[]).filter((remark) => rules[remark]);

export function applyFileRestrictions({
  file: { name, type, size, width, height },
  fileRestrictions: limits,
}: {
  file: Partial<CapturedFile>;
  fileRestrictions?: FileRestrictions;
}): Remark[] {
  if (!limits) return [];
  // Only the name is lowercased, so the extensions in the limits must be lowercase to match:
  // 'Scan.PDF' ends in 'pdf'.
  const ofKind = broken({
    FileExtensionWrong: name && !limits.extensions.some((end) => name.toLowerCase().endsWith(end)),
    FileMimeTypeWrong: type && !limits.mime_types.includes(type),
  });
  // A file of the wrong kind is reported for that alone, without remarks on its size or measures.
  if (ofKind.length > 0) return ofKind;
  return broken({
    FileSizeTooBig: size && size > limits.file_size_max,
    FileSizeTooSmall: size && size < limits.file_size_min,
    FileWidthTooSmall: width && width < limits.width_min,
    FileWidthTooBig: width && width > limits.width_max,
    FileHeightTooSmall: height && height < limits.height_min,
    FileHeightTooBig: height && height > limits.height_max,
  });
}

export const getImageWidthHeight = (uri: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

/**
 * Image.getSize is asked only about types the limits allow, and never about a PDF.
 */
export const getWidthHeightIfImage = async (
  uri: string,
  type: string | undefined,
  limits: FileRestrictions | undefined,
) =>
  type && type !== PDF && limits?.mime_types.includes(type) ? getImageWidthHeight(uri) : undefined;

/**
 * Megabytes are rounded down, so 2,900,000 gives 2MB, while exactly 1,000,000 is still 1000KB.
 * From 1000 bytes down it rounds up to a tenth: 340 gives 0.4KB.
 */
export function readableSize(bytes: number): string {
  if (bytes > 1_000_000) return `${Math.floor(bytes / 1_000_000)}MB`;
  return `${bytes > 1000 ? Math.round(bytes / 1000) : Math.ceil(bytes / 100) / 10}KB`;
}

/**
 * Three entries read 'PDF, JPEG or PNG', one stands alone, and none gives an empty string.
 */
export const readableList = (list: readonly string[], or = 'or'): string =>
  list.length < 2 ? list.join(', ') : `${list.slice(0, -1).join(', ')} ${or} ${list.at(-1)}`;

type Lookup = (key: string) => string | undefined;

const OR = 'ONBOARDING.Docs.DocumentTips.Or';

export const createExtensionsList = (t: Lookup, extensions: readonly string[]) =>
  readableList(extensions, t(OR));

export const createMediaTypeList = (t: Lookup, { mime_types }: FileRestrictions) =>
  readableList(
    mime_types.map(
      (type) => t(`ONBOARDING.Docs.DocumentTips.Mimes.${type.replace('/', '_')}`) || type,
    ),
    t(OR),
  );

/**
 * Without a dot lastIndexOf gives -1, so the whole name comes back.
 */
export const getFileExtension = (name = '') => name.slice(name.lastIndexOf('.') + 1);

export const isExistingFileinFS = async (path: string) => path !== '' && fileSystem.exists(path);
