import { crc32 } from 'node:zlib';
import type { Upload } from '../world/uploads';

/** Packs files into an archive, uncompressed. */
export function zip(fileName: string, files: readonly Upload[]): Upload {
  const parts: Buffer[] = [];
  const directory: Buffer[] = [];
  let place = 0;
  for (const { fileName: name, content } of files) {
    const title = Buffer.from(name);
    // Version, flags, method, time and day, then what the reader checks the content by.
    const facts = Buffer.alloc(26);
    facts.writeUInt16LE(20, 0);
    facts.writeUInt16LE(0x21, 8);
    facts.writeUInt32LE(crc32(content), 10);
    facts.writeUInt32LE(content.length, 14);
    facts.writeUInt32LE(content.length, 18);
    facts.writeUInt16LE(title.length, 22);
    parts.push(Buffer.from('PK\x03\x04'), facts, title, content);
    const rest = Buffer.alloc(14);
    rest.writeUInt32LE(place, 10);
    directory.push(Buffer.from('PK\x01\x02\x14\x00', 'latin1'), facts, rest, title);
    place += 30 + title.length + content.length;
  }
  const end = Buffer.alloc(18);
  end.writeUInt16LE(files.length, 4);
  end.writeUInt16LE(files.length, 6);
  end.writeUInt32LE(Buffer.concat(directory).length, 8);
  end.writeUInt32LE(place, 12);
  const content = Buffer.concat([...parts, ...directory, Buffer.from('PK\x05\x06'), end]);
  return { fileName, type: 'application/zip', content };
}
