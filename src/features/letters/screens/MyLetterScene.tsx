import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { LetterPage } from '../components/LetterPage';
import { UnwrittenPart } from '../components/UnwrittenPart';
import { WrittenPart } from '../components/WrittenPart';
import { partsOf } from '../letterParts';
import { useProgramName } from '../useProgramName';

/** A letter to read, under the name of its program. */
export function MyLetterScene({ route }: ScreenProps<'qn_my_letter'>) {
  const { orderId } = route.params;
  const program = useProgramName(orderId);
  return (
    <LetterPage title={program || strings('home.my_letters')} orderId={orderId}>
      {(letter) =>
        partsOf(letter).map((text, index) =>
          text ? (
            <WrittenPart key={index} number={index + 1} text={text} />
          ) : (
            <UnwrittenPart key={index} number={index + 1} />
          ),
        )
      }
    </LetterPage>
  );
}
