/*
 * Checks how files are picked, resized, judged against the restrictions and removed, with the file
 * system, the photo library and the resizer mocked. Most tests share one set of limits, and the
 * mocked size of 5000 bytes lies within it, so the dimensions decide the outcome for photos.
 * Removals are read from the calls of the mocked file system.
 */
import { renderHook } from '@testing-library/react';
import { ContentUriHelper } from './ContentUriHelper';
import { fileSystem } from './fileSystem';
import { resizeImage } from './imageManipulator';
import { usePickDocument } from './pickers';
import { forgetPictures, takePicture, withRealType } from './pictures';
import { applyFileRestrictions, readableList, readableSize } from './restrictions';

// Echoes the requested size, so a test can read what the caller worked out; the fixed address
// accounts for the name "a.jpg".
jest.mock('./imageManipulator', () => ({
  resizeImage: jest.fn(async (_uri, size) => ({ uri: 'cache/ImageManipulator/a.jpg', ...size })),
}));
jest.mock('./fileSystem', () => ({
  fileSystem: {
    cachesDirectory: 'cache',
    exists: async () => true,
    // Gives no original path, which makes the first strategy for content addresses fail and the
    // copy take over.
    stat: async () => ({ size: 5000 }),
    list: async () => ['content_uri_1.jpg', 'fonts'],
    copy: jest.fn(),
    remove: jest.fn(async () => {}),
  },
}));

jest.mock('expo-image-picker', () => ({
  // At 300 by 200 this photo lies below the shared minimum of 800.
  launchImageLibraryAsync: async () => ({ assets: [{ uri: 'a.jpg', width: 300, height: 200 }] }),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));

const fileRestrictions = {
  extensions: ['jpg', 'png'],
  mime_types: ['image/jpeg'],
  file_size_min: 1000,
  file_size_max: 9000,
  width_min: 800,
  width_max: 2000,
  height_min: 800,
  height_max: 2000,
};

/**
 * Waits for a timer so that pending promises finish first; removals are not awaited by the code
 * that starts them.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const removed = () => jest.mocked(fileSystem.remove).mock.calls.flat();

// Clears recorded calls but keeps the implementations given above.
beforeEach(() => jest.clearAllMocks());

// A wrong extension or type is the sole remark even if the size is off too, while size, width and
// height add up. A size of 0 draws no remark, and the extension's case does not matter.
test.each([
  [{ name: 'scan.JPG', size: 0 }, []],
  [{ name: 'scan.gif', size: 99_999 }, ['FileExtensionWrong']],
  [{ type: 'file', width: 1 }, ['FileMimeTypeWrong']],
  [{ size: 10, width: 300 }, ['FileSizeTooSmall', 'FileWidthTooSmall']],
  [
    { size: 9001, width: 2001, height: 799 },
    ['FileSizeTooBig', 'FileWidthTooBig', 'FileHeightTooSmall'],
  ],
])('the file %j has the remarks %j', (file, remarks) => {
  expect(applyFileRestrictions({ file, fileRestrictions })).toEqual(remarks);
});

test('sizes and lists are readable', () => {
  // The step is 1000, not 1024, and 999,999 bytes still count in kilobytes.
  const sizes = [450, 1500, 999_999, 1_000_001, 2_500_000].map(readableSize);
  expect(sizes).toEqual(['0.5KB', '2KB', '1000KB', '1MB', '2MB']);
  expect([['a'], ['a', 'b', 'c']].map((list) => readableList(list))).toEqual(['a', 'a, b or c']);
});

// The ratio is kept in each case: 4000 is halved to meet 2000, and 300 grows by 8/3 to reach 800.
// In the last case the upper limit wins, although the height of 200 then misses the minimum.
test.each([
  [4000, 3000, 2000, 1500],
  [400, 300, 1066.67, 800],
  [4000, 400, 2000, 200],
])('a photo of %d by %d becomes %d by %d', async (width, height, newWidth, newHeight) => {
  const camera = { takePictureAsync: async () => ({ uri: 'cache/Camera/1.jpg', width, height }) };
  const file = await takePicture(camera, fileRestrictions);
  expect(file).toMatchObject({ type: 'file', name: 'a.jpg', size: 5000 });
  expect([file?.width, file?.height]).toEqual([
    expect.closeTo(newWidth),
    expect.closeTo(newHeight),
  ]);
  await settle();
  // Only the camera's original goes; the resized copy is the result and has to stay.
  expect(removed()).toEqual(['cache/Camera/1.jpg']);
});

test('a photo within the limits is kept, and passes the check', async () => {
  const photo = { uri: 'cache/Camera/1.jpg', width: 900, height: 900 };
  expect(await takePicture({ takePictureAsync: async () => photo }, fileRestrictions)).toEqual(
    photo,
  );
  expect(resizeImage).not.toHaveBeenCalled();
  // Tries a photo without type or name, and one whose type "file" and name reveal no format.
  for (const file of [photo, { ...photo, type: 'file', name: 'blob-id' }].map(withRealType))
    expect(applyFileRestrictions({ file, fileRestrictions })).toEqual([]);
});

test('any photo can be chosen where no smallest size is set', async () => {
  // With the shared minimum of 800 the mocked photo would be too small, so both minimums are
  // lifted.
  const limits = { ...fileRestrictions, width_min: 0, height_min: 0 };
  const { result } = renderHook(() => usePickDocument(limits));
  expect(await result.current(false)).toMatchObject({ uri: 'a.jpg' });
});

test('a content address is copied when it names no file, and fails without throwing', async () => {
  const uri = 'content://downloads/scan%20one.pdf';
  expect(await ContentUriHelper.resolveContentUri(uri)).toMatchObject({
    success: true,
    filePath: expect.stringMatching(/^cache\/content_uri_\d+\.pdf$/),
  });
  // Fails the copy once, and with it the last strategy left.
  jest.mocked(fileSystem.copy).mockRejectedValueOnce(new Error('Denied'));
  expect(await ContentUriHelper.resolveContentUri(uri)).toMatchObject({
    error: 'All content URI resolution strategies failed',
  });
  expect(await ContentUriHelper.resolveContentUri('file://a')).toMatchObject({ success: false });
});

// The first row shows the two guesses differing: "image" settles the extension, while the type
// also looks for "png".
test.each([
  ['content://media/image%3Apng', '.jpg', 'image/png'],
  ['content://files/a.docx/1:2', '.docx', undefined],
  ['content://files/12', '.tmp', undefined],
])('%s is taken for %s', (uri, extension, type) => {
  const { guessExtensionFromUri, guessMimeTypeFromUri } = ContentUriHelper;
  expect([guessExtensionFromUri(uri), guessMimeTypeFromUri(uri)]).toEqual([extension, type]);
});

// The mocked cache also lists "fonts", which must survive; of its entries only the one with the
// content prefix may go.
test('every copy of a document is forgotten, and nothing else', async () => {
  forgetPictures();
  await settle();
  const names = [
    'Camera',
    'DocumentPicker',
    'ImageManipulator',
    'ImagePicker',
    'content_uri_1.jpg',
  ];
  // Sorted because the order of removal does not matter.
  expect(removed().sort()).toEqual(names.map((name) => `cache/${name}`));
});
