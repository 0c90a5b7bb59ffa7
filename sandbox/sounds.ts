/*
 * Computes a tune sample by sample, two notes a second, and puts a 44-byte WAV header before the
 * 8-bit mono data.
 */
import { createRandom } from './seed/random';

const RATE = 8000;
const SCALE = [220, 261.6, 293.7, 329.6, 392, 440, 523.3];

/** A quiet tune of the given length as a WAV file, in place of a spoken episode. */
export function createSound(id: number, seconds: number) {
  const random = createRandom(id);
  const notes = Array.from({ length: seconds * 2 }, () => random.pick(SCALE));
  const samples = Buffer.alloc(seconds * RATE);
  for (let at = 0; at < samples.length; at++) {
    const inNote = (at % (RATE / 2)) / (RATE / 2);
    const tone = Math.sin((2 * Math.PI * notes[Math.floor(at / (RATE / 2))] * at) / RATE);
    // Unsigned 8-bit sound rests at 128, so samples stay within 88 and 168. The second sine is
    // zero at both ends of a note, which avoids clicks between notes.
    samples[at] = 128 + tone * 40 * Math.sin(Math.PI * inNote);
  }
  const header = Buffer.alloc(44);
  header.write('RIFF');
  // RIFF counts what follows its first 8 bytes.
  header.writeUInt32LE(36 + samples.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.length, 40);
  return Buffer.concat([header, samples]);
}
