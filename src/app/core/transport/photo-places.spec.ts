import { hidePlace } from './photo-places';

/** A photo that lies on its side, with a latitude of 51° 3' 15". */
function photo(isLittle: boolean): Uint8Array {
  const details = new DataView(new ArrayBuffer(92));
  const write = (place: number, ...values: (readonly [size: 2 | 4, value: number])[]) => {
    for (const [size, value] of values) {
      if (size === 2) details.setUint16(place, value, isLittle);
      else details.setUint32(place, value, isLittle);
      place += size;
    }
  };
  write(0, [2, isLittle ? 0x4949 : 0x4d4d], [2, 42], [4, 8]);
  write(8, [2, 2], [2, 0x0112], [2, 3], [4, 1], [2, 6], [2, 0], [2, 0x8825], [2, 4], [4, 1], [4, 38], [4, 0]);
  write(38, [2, 1], [2, 2], [2, 5], [4, 3], [4, 56], [4, 0]);
  write(56, [4, 51], [4, 1], [4, 3], [4, 1], [4, 15], [4, 1]);
  const segment = (content: readonly number[]) => [0xff, 0xe1, 0, content.length + 2, ...content];
  const text = (words: string) => Array.from(words, (letter) => letter.charCodeAt(0));
  return Uint8Array.from([
    ...[0xff, 0xd8],
    ...segment([...text('Exif\0\0'), ...new Uint8Array(details.buffer)]),
    ...segment(text('http://ns.adobe.com/xap/1.0/\0 exif:GPSLatitude="51,3.25N"')),
    ...[0xff, 0xda, 0, 2, 51, 3, 15, 0xff, 0xd9],
  ]);
}

it.each([true, false])('a photo goes out without its place, and still knows which way is up', (isLittle) => {
  const given = photo(isLittle);
  const sent = given.slice();
  hidePlace(sent);
  expect(sent).toHaveLength(given.length);
  expect(new TextDecoder('latin1').decode(sent)).not.toContain('GPS');
  // The orientation, up to the pointer to the place.
  expect(sent.slice(0, 32)).toEqual(given.slice(0, 32));
  expect(sent.slice(12 + 38, 12 + 92).every((byte) => byte === 0)).toBe(true);
  expect(sent.slice(-9), 'the picture itself').toEqual(given.slice(-9));
});

it.each([[[]], [[0xff, 0xd8]], [[0x89, 0x50, 0x4e, 0x47, 1, 2]], [[0xff, 0xd8, 0xff, 0xe1, 0xff, 0xff, 1, 2, 3]]])(
  'what is no whole photo does no harm: %j',
  (bytes) => expect(() => hidePlace(Uint8Array.from(bytes))).not.toThrow(),
);
