import type { TestNotation } from '@/api/diary/records';
import { Shelf } from '@/ui/lists/Shelf';
import { TEST_CARD_WIDTH, TestCard } from './TestCard';

/** Tests that the member has done, side by side. */
export const TestShelf = ({ title, tests }: { title?: string; tests: readonly TestNotation[] }) => (
  <Shelf
    title={title}
    data={tests}
    keyExtractor={({ data }, index) => `${data.id} ${index}`}
    cardWidth={TEST_CARD_WIDTH}
    renderCard={(test) => <TestCard test={test} />}
  />
);
