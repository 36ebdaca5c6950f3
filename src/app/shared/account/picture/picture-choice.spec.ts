import { thresholdFileSize } from './picture-choice';

const mebibyte = 1024 * 1024;

it.each([
  [0, false],
  [1, true],
  [100.9 * mebibyte, true],
  [101 * mebibyte, false],
  [2048 * mebibyte, false],
])('a picture of %d bytes may be sent: %s', (bytes, isFine) => expect(thresholdFileSize(bytes, 100)).toBe(isFine));
