/*
 * Draws a code as the membership card shows it, for development: no gate knows it. Builds for members take
 * the club's own pages in place of these. The page has to work without a connection and
 * without the app's scripts, so it makes the QR code (version 3, error correction M) itself.
 */
const SIZE = 29;
const DATA_BYTES = 44;
const CORRECTION_BYTES = 26;
const QUIET_ZONE = 4;

/** An image source for the member's code, good for the minute in which it was drawn. */
window.jsGenerateQR = (membershipNumber, sequenceNumber) => {
  const minute = Math.floor(Date.now() / 60000);
  return imageOf(matrixOf(`${membershipNumber}_${sequenceNumber}_${minute}`));
};

function imageOf(matrix) {
  const side = SIZE + 2 * QUIET_ZONE;
  const dark = matrix.flatMap((row, y) =>
    row.flatMap((isDark, x) => (isDark ? `M${x + QUIET_ZONE} ${y + QUIET_ZONE}h1v1h-1z` : [])),
  );
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" shape-rendering="crispEdges"><path fill="#fff" d="M0 0h${side}v${side}H0z"/><path d="${dark.join('')}"/></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`;
}

function matrixOf(text) {
  const matrix = Array.from({ length: SIZE }, () => Array(SIZE));
  drawPatterns(matrix);
  const data = dataOf(new TextEncoder().encode(text));
  drawBits(matrix, bitsOf([...data, ...correctionOf(data)]));
  return matrix;
}

function dataOf(bytes) {
  if (bytes.length > DATA_BYTES - 2) throw new Error('The text is too long for the code');
  // Byte mode, the length in eight bits, the text, four bits of end, then the standard's padding.
  const bits = [0, 1, 0, 0, ...bitsOf([bytes.length, ...bytes]), 0, 0, 0, 0];
  const data = [];
  for (let at = 0; at < bits.length; at += 8)
    data.push(parseInt(bits.slice(at, at + 8).join(''), 2));
  for (let odd = true; data.length < DATA_BYTES; odd = !odd) data.push(odd ? 0xec : 0x11);
  return data;
}

const bitsOf = bytes =>
  bytes.flatMap(byte => Array.from({ length: 8 }, (_bit, index) => (byte >> (7 - index)) & 1));

/** Product in the field of 256 elements on which the error correction counts. */
function multiply(a, b) {
  let product = 0;
  for (let bit = 7; bit >= 0; bit -= 1) {
    product = (product << 1) ^ ((product >> 7) * 0x11d);
    product ^= ((b >> bit) & 1) * a;
  }
  return product;
}

function correctionOf(data) {
  let divisor = [1];
  for (let root = 1, count = 0; count < CORRECTION_BYTES; count += 1, root = multiply(root, 2)) {
    const shifted = [...divisor, 0];
    divisor = shifted.map((term, at) => term ^ (at ? multiply(divisor[at - 1], root) : 0));
  }
  const rest = [...data, ...Array(CORRECTION_BYTES).fill(0)];
  for (let at = 0; at < data.length; at += 1) {
    const factor = rest[at];
    divisor.forEach((term, offset) => (rest[at + offset] ^= multiply(term, factor)));
  }
  return rest.slice(data.length);
}

/** What every code of this size has: the corners, the rulers between them, and the format. */
function drawPatterns(matrix) {
  const square = (top, left, radius, isDark) => {
    for (let y = -radius; y <= radius; y += 1) {
      for (let x = -radius; x <= radius; x += 1) {
        const row = matrix[top + y];
        if (row && left + x >= 0 && left + x < SIZE) {
          row[left + x] = isDark(Math.max(Math.abs(x), Math.abs(y)));
        }
      }
    }
  };
  for (let at = 0; at < SIZE; at += 1) matrix[6][at] = matrix[at][6] = at % 2 === 0;
  for (const [top, left] of [
    [3, 3],
    [3, SIZE - 4],
    [SIZE - 4, 3],
  ]) {
    square(top, left, 4, distance => distance !== 2 && distance !== 4);
  }
  square(SIZE - 7, SIZE - 7, 2, distance => distance !== 1);

  // Error correction M and the chequered mask, around the top-left corner and along the two others.
  const format = [1, 0, 1, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 1, 0];
  format.forEach((bit, at) => {
    const isDark = bit === 1;
    if (at < 8) matrix[8][at < 6 ? at : at + 1] = isDark;
    if (at >= 7) matrix[8][SIZE - 15 + at] = isDark;
    if (at < 7) matrix[SIZE - 1 - at][8] = isDark;
    else matrix[at < 9 ? 15 - at : 14 - at][8] = isDark;
  });
  matrix[SIZE - 8][8] = true;
}

/** Fills what is left in pairs of columns, from the right, up and down in turns. */
function drawBits(matrix, bits) {
  let next = 0;
  let isUpward = true;
  for (let right = SIZE - 1; right > 0; right -= 2) {
    if (right === 6) right -= 1;
    for (let step = 0; step < SIZE; step += 1) {
      const y = isUpward ? SIZE - 1 - step : step;
      for (const x of [right, right - 1]) {
        if (matrix[y][x] !== undefined) continue;
        matrix[y][x] = (bits[next] ?? 0) === 1 ? (x + y) % 2 !== 0 : (x + y) % 2 === 0;
        next += 1;
      }
    }
    isUpward = !isUpward;
  }
}
