/** A column of the state; also the unit in which keys are counted and stretched. */
const WORD = 4;
const BLOCK = 16;

const double = (byte: number) => (byte << 1) ^ (byte & 0x80 ? 0x11b : 0);

/** Multiplies in the field in which the cipher calculates. */
function multiply(a: number, b: number): number {
  let product = 0;
  for (let [factor, rest] = [a, b]; rest > 0; [factor, rest] = [double(factor), rest >> 1]) {
    if (rest & 1) product ^= factor;
  }
  return product;
}

/** The substitution of bytes and its inverse. */
function createSubstitution() {
  const forward = new Uint8Array(256);
  const inverse = new Uint8Array(256);
  const set = (byte: number, reciprocal: number) => {
    // The reciprocal and its four rotations to the left, in one number of two bytes.
    const spread = [0, 1, 2, 3, 4].reduce((sum, places) => sum ^ (reciprocal << places), 0);
    const substitute = ((spread ^ (spread >> 8)) & 0xff) ^ 0x63;
    forward[byte] = substitute;
    inverse[substitute] = byte;
  };
  set(0, 0);
  // The powers of 3 meet every other byte, those of its reciprocal 0xf6 their reciprocals.
  for (let [byte, reciprocal, left] = [1, 1, 255]; left > 0; left--) {
    set(byte, reciprocal);
    [byte, reciprocal] = [multiply(byte, 3), multiply(reciprocal, 0xf6)];
  }
  return { forward, inverse };
}

const substitution = /*#__PURE__*/ createSubstitution();
const at = (bytes: Uint8Array, place: number) => bytes[place] ?? 0;

/** Stretches a key of 16 to 32 bytes to one block for each round and one more. */
function createRoundKeys(key: Uint8Array): Uint8Array[] {
  if (key.length < 16 || key.length > 32 || key.length % WORD > 0) {
    throw new Error('The cipher has no keys of this length');
  }
  const rounds = key.length / WORD + 6;
  const stretched = new Uint8Array(BLOCK * (rounds + 1));
  stretched.set(key);

  let roundConstant = 1;
  for (let place = key.length; place < stretched.length; place += WORD) {
    let word = stretched.slice(place - WORD, place);
    if (place % key.length === 0) {
      word = Uint8Array.from(word, (_, row) => at(substitution.forward, at(word, (row + 1) % WORD)));
      word[0] = at(word, 0) ^ roundConstant;
      roundConstant = double(roundConstant);
    } else if (key.length > 24 && place % key.length === BLOCK) {
      word = word.map((byte) => at(substitution.forward, byte));
    }
    for (const [row, byte] of word.entries()) {
      stretched[place + row] = at(stretched, place + row - key.length) ^ byte;
    }
  }
  return Array.from({ length: rounds + 1 }, (_, round) =>
    stretched.subarray(BLOCK * round, BLOCK * (round + 1)),
  );
}

const xor = (a: Uint8Array, b: Uint8Array) => a.map((byte, place) => byte ^ at(b, place));

/** Undoes the shift of the rows and the substitution. */
const unshift = (state: Uint8Array) =>
  state.map((_, place) => at(substitution.inverse, at(state, (place + 12 * (place % WORD)) % BLOCK)));

const UNMIX = [0x0e, 0x0b, 0x0d, 0x09];

/** Undoes the mixing of each column. */
const unmix = (state: Uint8Array) =>
  state.map((_, place) => {
    const row = place % WORD;
    return UNMIX.reduce(
      (sum, factor, step) => sum ^ multiply(at(state, place - row + ((row + step) % WORD)), factor),
      0,
    );
  });

function decryptBlock(block: Uint8Array, roundKeys: readonly Uint8Array[]): Uint8Array {
  const [first, ...others] = roundKeys;
  const last = others.pop();
  if (!first || !last) throw new Error('The key has no rounds');
  const state = others.reduceRight(
    (mixed, roundKey) => unmix(xor(unshift(mixed), roundKey)),
    xor(block, last),
  );
  return xor(unshift(state), first);
}

/**
 * Decrypts chained blocks (CBC) of the cipher whose key sizes of 128, 192 and 256 bits are known as AES. The earlier app
 * used one of 160 bits, which no maintained library offers. The padding stays on.
 */
export function decryptRijndael(cipherText: Uint8Array, key: Uint8Array, iv: Uint8Array): Uint8Array {
  if (iv.length !== BLOCK || cipherText.length % BLOCK > 0) {
    throw new Error('The cipher text does not consist of whole blocks');
  }
  const roundKeys = createRoundKeys(key);
  const plain = new Uint8Array(cipherText.length);
  let previous = iv;
  for (let place = 0; place < cipherText.length; place += BLOCK) {
    const block = cipherText.subarray(place, place + BLOCK);
    plain.set(xor(decryptBlock(block, roundKeys), previous), place);
    previous = block;
  }
  return plain;
}
