/*
 * Holds the app's source to a rule by static analysis, then tests the analysis itself on small
 * made-up components. Nothing under `src` is run: its files are only read and parsed.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { clockReaders } from './readers';

const SRC = join(__dirname, '../../src');

// The compiler keeps the result of a call for as long as its arguments stay the same, and the clock is none of them.
test('what is drawn takes the time from useToday or useNow', () => {
  const files = readdirSync(SRC, { recursive: true, encoding: 'utf8' }).filter((path) => /\.tsx?$/.test(path));
  const known = new Set(files);
  // An unknown path must give undefined and not throw, because an import is tried as `.ts` first
  // and then as `.tsx`.
  const read = (path: string) => (known.has(path) ? readFileSync(join(SRC, path), 'utf8') : undefined);
  expect(clockReaders(files, read)).toEqual([]);
});

const LIB = `
  export const today = () => toDay(Date.now());
  export const isOver = (end, now = Date.now()) => end < now;
  const texts = { open: () => '', over: (end) => dayjs(end).fromNow() };
  export const textOf = (name) => texts[name]();`;

// `isOver(end)` leaves `now` to its default and so reads the clock, while `isOver(end, now)` does
// not. For `texts[name]` any function in the table counts. Functions kept for a press, an effect
// or a first state are passed over.
test.each([
  ['const day = today();', 'today > Date.now'],
  ['const now = new Date();', 'new Date'],
  ['return ends.filter((end) => isOver(end));', 'ends.filter > isOver > Date.now'],
  ['return textOf(name);', 'textOf > texts[name] > dayjs(end).fromNow'],
  ['return <List renderItem={({ item }) => <Row isOver={isOver(item)} />} />;', 'renderItem > isOver > Date.now'],
  ['const day = useAppSelector((state) => state.days[today()]);', 'useAppSelector > today > Date.now'],
  ['const now = useNow(); return isOver(end, now);', ''],
  ['const [openedOn] = useState(today);', ''],
  ['const press = () => save(today()); return <Button onPress={press} />;', ''],
  ['useEffect(() => void load(today()));', ''],
])('the check says of "%s": "%s"', (line, way) => {
  const files: Record<string, string> = {
    'lib/days.ts': LIB,
    'Card.tsx': `import { isOver, textOf, today } from '@/lib/days';\nexport function Card({ end, ends, name }) { ${line} }`,
  };
  expect(clockReaders(['Card.tsx'], (path) => files[path])).toEqual(way ? [`Card.tsx: Card > ${way}`] : []);
});
