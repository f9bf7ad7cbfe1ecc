/*
 * Computes two cue sounds sample by sample and writes them as WAV files: beep makes samples
 * between -1 and 1, and wav puts a 44-byte header before them.
 */
import { writeFileSync } from 'node:fs';

const RATE = 22_050;

/** A soft beep with one overtone. It fades in and out, or the speaker would click. */
function beep(hertz: number, seconds: number): number[] {
  return Array.from({ length: Math.round(RATE * seconds) }, (_, index) => {
    const time = index / RATE;
    const phase = 2 * Math.PI * hertz * time;
    // Rises over the first 5 milliseconds, about 110 samples, and falls to 0 towards the end.
    const envelope = Math.min(1, time / 0.005) * (1 - time / seconds) ** 0.7;
    // The two parts add up to at most 0.85, so the scaling in wav stays within 16 bits;
    // writeInt16LE throws on a value out of range.
    return envelope * (0.7 * Math.sin(phase) + 0.15 * Math.sin(2 * phase));
  });
}

/** 16-bit mono PCM. */
function wav(samples: number[]): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  for (const [index, sample] of samples.entries()) file.writeInt16LE(Math.round(sample * 32_767), 44 + index * 2);
  return file;
}

export function writeSounds(): void {
  writeFileSync('src/resources/__base/sounds/last_three.wav', wav(beep(880, 0.16)));
  writeFileSync('src/resources/__base/sounds/start_stop.wav', wav(beep(1320, 0.55)));
}
