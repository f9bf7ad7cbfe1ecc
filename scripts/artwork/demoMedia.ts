// Writes the sandbox's videos and its audio clip anew. It needs an ffmpeg that reads SVG.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { drawMove } from '../../sandbox/media/figure';
import { type Move, moves } from '../../sandbox/media/moves';

const FOLDER = 'sandbox/media/files';
const FPS = 24;
const FRAMES_PER_REPETITION = 2 * FPS;

/** Soft chimes on a rising and falling pentatonic scale, over a low drone. */
const CHIMES = [
  '0.25*exp(-4*mod(t,0.75))*min(1,80*mod(t,0.75))*sin(2*PI*t*262*pow(2,floor(2.4*abs(mod(floor(t/0.75)+5,10)-5))/12))',
  '0.06*sin(2*PI*131*t)',
].join('+');

/**
 * Arguments go to ffmpeg without a shell. If it fails, this throws and the script ends there.
 */
const ffmpeg = (...args: (string | string[])[]) => execFileSync('ffmpeg', ['-v', 'error', '-y', ...args.flat()]);
/**
 * The quotes are for ffmpeg's filter parser: CHIMES contains commas, which would otherwise split
 * the filter.
 */
const music = (seconds: number) => ['-f', 'lavfi', '-i', `aevalsrc='${CHIMES}':s=22050:d=${seconds}`];

function writeVideo(name: string, repetitions: Move[], withMusic = false): void {
  const frames = mkdtempSync(join(tmpdir(), 'frames-'));
  for (const [index, move] of repetitions.entries()) {
    for (let frame = 0; frame < FRAMES_PER_REPETITION; frame++) {
      // Eases from 0 to 1 and back: frame 0 gives 0, frame 24 gives 1 and frame 47 is almost 0
      // again, so repetitions join without a jump.
      const t = (1 - Math.cos((2 * Math.PI * frame) / FRAMES_PER_REPETITION)) / 2;
      // Numbers run on across repetitions, the second starting at 48, because ffmpeg reads the
      // pictures as one unbroken sequence.
      writeFileSync(join(frames, `${index * FRAMES_PER_REPETITION + frame}.svg`), drawMove(move, t));
    }
  }
  // The music lasts as long as the pictures: five repetitions of 48 frames at 24 a second make 10
  // seconds.
  ffmpeg(
    ['-framerate', String(FPS), '-i', join(frames, '%d.svg')],
    withMusic ? [...music((repetitions.length * FRAMES_PER_REPETITION) / FPS), '-b:a', '20k'] : [],
    '-c:v libx264 -preset veryslow -tune animation -crf 28 -pix_fmt yuv420p -movflags +faststart'.split(' '),
    `${FOLDER}/${name}.mp4`,
  );
  rmSync(frames, { recursive: true });
}

for (const move of Object.keys(moves) as Move[]) writeVideo(move, [move]);
writeVideo('class', ['squat', 'squat', 'lunge', 'pushup', 'swing'], true);
// The fade starts at 13 seconds and takes 2, so it ends with the clip.
ffmpeg(music(15), '-af afade=t=out:st=13:d=2 -b:a 24k'.split(' '), `${FOLDER}/breathing.mp3`);
