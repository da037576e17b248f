import { crc32, deflateSync } from 'node:zlib';

import { toQR } from 'toqr';

/** Pixels for each module of the code. */
const SCALE = 8;

/** A text as the picture of its QR code. */
export function qrCodePng(text: string): Buffer {
  const modules = toQR(text);
  const side = Math.sqrt(modules.length);
  const size = side * SCALE;
  const rows = Array.from({ length: size }, (_, y) => {
    const line = modules.subarray(Math.floor(y / SCALE) * side).subarray(0, side);
    // Each line says first that it isn't filtered.
    return Buffer.from([0, ...[...line].flatMap(dark => Array(SCALE).fill(dark ? 0 : 255))]);
  });

  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  header[8] = 8; // Bits for each pixel, in shades of grey.
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const ends = Buffer.alloc(8);
  ends.writeUInt32BE(data.length, 0);
  ends.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([ends.subarray(0, 4), body, ends.subarray(4)]);
}
