import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { isRecord } from '@/lib/records';

/** Tells where in the sources an error came about. The map is large, and read for the first error only. */
export function createTracer(bundle: string): (error: unknown) => string {
  let map: SourceMap | undefined;

  function sourceOf(frame: string): string | undefined {
    const [, line, column] = frame.match(/\.js:(\d+):(\d+)/) ?? [];
    if (!frame.includes(bundle) || !line || !column) return undefined;
    map ??= new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')));
    const origin = map.findOrigin(Number(line), Number(column));
    return 'fileName' in origin ? `${origin.fileName.replace(/^\//, '')}:${origin.lineNumber}` : undefined;
  }

  return (error) => {
    if (!isRecord(error)) return String(error);
    const [message = '', ...frames] = String(error.stack).split(/\n(?= {4}at )/);
    const sources = frames.map(sourceOf).filter((source) => source !== undefined);
    // What the libraries did in between helps nobody.
    const own = sources.filter((source) => !source.includes('node_modules'));
    return [message, ...(own.length ? own : sources).slice(0, 5)].join('\n    ');
  };
}
