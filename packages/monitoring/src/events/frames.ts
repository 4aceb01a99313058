import type { ErrorEvent } from '../types';

type Frame = NonNullable<
  NonNullable<NonNullable<ErrorEvent['exception']>['values']>[number]['stacktrace']
>['frames'];

const ANONYMOUS = ['<anonymous>', '?', ''];

const framesOf = (event: ErrorEvent): NonNullable<Frame> =>
  event.exception?.values?.flatMap(({ stacktrace }) => stacktrace?.frames ?? []) ?? [];

const isExtensionFile = (file = '') => /^[a-z-]+-extension:\/\//.test(file);

/** No frame names the file that it comes from, as with code typed into a console. */
export const hasAnonymousFrames = (event: ErrorEvent): boolean => {
  const frames = framesOf(event);
  return frames.length > 0 && frames.every(({ filename = '' }) => ANONYMOUS.includes(filename));
};

export const hasNoAppFrames = (event: ErrorEvent): boolean => {
  const frames = framesOf(event);
  return frames.length > 0 && frames.every(({ in_app }) => in_app === false);
};

export const hasExtensionFrames = (event: ErrorEvent): boolean =>
  framesOf(event).some(({ filename }) => isExtensionFile(filename));
