/*
 * Shows a letter for reading. It either gets an order id, and loads the letter and the program's
 * name, or gets the letter itself and draws it at once.
 */
import type { LetterParts } from '@/api/letters/records';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { LetterBody, LetterPage } from '../components/LetterPage';
import { UnwrittenPart } from '../components/UnwrittenPart';
import { WrittenPart } from '../components/WrittenPart';
import { partsOf } from '../letterParts';
import { useProgramName } from '../useProgramName';

/**
 * Neither kind of part gets a handler here, so nothing can be edited. Numbers start at 1, as in
 * the writing screen.
 */
const renderParts = (letter: LetterParts) =>
  partsOf(letter).map((text, index) =>
    text ? (
      <WrittenPart key={index} number={index + 1} text={text} />
    ) : (
      <UnwrittenPart key={index} number={index + 1} />
    ),
  );

/**
 * A component of its own, because its hook may not be called conditionally in the scene below.
 */
function LetterOfProgram({ orderId }: { orderId: number }) {
  const program = useProgramName(orderId);
  return (
    <LetterPage title={program || strings('home.my_letters')} orderId={orderId}>
      {renderParts}
    </LetterPage>
  );
}

/** A letter to read, under the name of its program where that is known. */
export function MyLetterScene({ route: { params } }: ScreenProps<'qn_my_letter'>) {
  if ('orderId' in params) return <LetterOfProgram orderId={params.orderId} />;
  return (
    <Screen edges={['top']}>
      <TopBar title={strings('home.my_letters')} />
      <LetterBody>{renderParts(params.letter)}</LetterBody>
    </Screen>
  );
}
