/*
 * Shows the member's programs from the store: several as a strip of cards that loads more at its
 * end, a single one as a card across the screen. The variant picks the sizes and the title from
 * `looks`, and both layouts draw their cards through `draw`. With no program the section vanishes,
 * unless a failed first load has to be told.
 */
import { useWindowDimensions, View } from 'react-native';
import type { HubProgramItem } from '@/api/workouts/hubRecords';
import { HubProgramCard } from '@/features/coaching/parts';
import { strings } from '@/i18n/strings';
import { hasFailed, isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { hubPageLoading, loadPrograms } from '@/store/workouts/hub/actions';
import { Later } from '@/ui/layout/Later';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useTextScale } from '@/ui/text/useTextScale';
import { loadMorePrograms } from '../../overviewLoads';
import { CardStrip } from './CardStrip';
import { SectionTitle } from './SectionTitle';
import { CARD_HEIGHTS, ROOM } from './sizes';

const MARGIN = 16;

const large = { height: 200, stripWidth: (screen: number) => screen * 0.8 };

const looks = {
  // A narrow phone, too, shows that there is another card.
  generic: {
    height: CARD_HEIGHTS.program,
    // A screen of 360 gives a card of 318 and leaves 42 for the gap and the next card; from 390 on
    // the card stays at 348.
    stripWidth: (screen: number) => Math.min(348, screen - 42),
    titleKey: 'home.active_programs',
    titlesOne: true,
  },
  marvo: { ...large, titleKey: 'home.active_programs', titlesOne: true },
  fendra: { ...large, titleKey: 'home.active_programs_title', titlesOne: false },
} as const;

interface Props {
  variant: keyof typeof looks;
  /** After a sign-in no program is known yet, and one that could not be loaded must not go unsaid. */
  unknown?: boolean;
}

export function ProgramSection({ variant, unknown }: Props) {
  const dispatch = useAppDispatch();
  const programs = useAppSelector((state) => state.home.programs);
  const failed = useAppSelector((state) => hasFailed(state, hubPageLoading.programs));
  const busy = useAppSelector((state) => isBusy(state, hubPageLoading.programs));
  const { width } = useWindowDimensions();
  const { stripWidth, titleKey, titlesOne } = looks[variant];
  // Grows with the member's text size, so that the text still fits: at a scale of 1.5 a height of
  // 200 becomes 300.
  const height = looks[variant].height * useTextScale();
  const [first] = programs;
  // An empty list alone draws nothing. Only with `unknown` set does a failure bring the title with
  // a retry, which asks for the programs from 0 again.
  if (!first) {
    return unknown && failed ? (
      <>
        <SectionTitle text={strings(titleKey)} />
        {busy ? <LoadingState compact /> : <FailedState compact onRetry={() => dispatch(loadPrograms(0))} />}
      </>
    ) : null;
  }

  // The card fills a place that is there before its code has come.
  const draw = (program: HubProgramItem, cardWidth: number) => (
    <View style={{ width: cardWidth, height }}>
      <HubProgramCard program={program} isLarge={variant !== 'generic'} />
    </View>
  );

  // A lone card without a title gets the margin above it instead. Its width is the screen less
  // both margins, so 328 of 360.
  return (
    <>
      {programs.length > 1 || titlesOne ? <SectionTitle text={strings(titleKey)} /> : null}
      {programs.length > 1 ? (
        // The cards can only show once their code has come.
        <Later height={height + ROOM}>
          <CardStrip
            items={programs}
            keyOf={({ id }) => `${id}`}
            renderCard={(program) => draw(program, stripWidth(width))}
            onEndReached={() => dispatch(loadMorePrograms())}
          />
        </Later>
      ) : (
        <View style={{ alignItems: 'center', paddingTop: titlesOne ? 0 : MARGIN, paddingBottom: ROOM }}>
          {draw(first, width - 2 * MARGIN)}
        </View>
      )}
    </>
  );
}
