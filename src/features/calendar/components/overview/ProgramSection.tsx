import { useWindowDimensions } from 'react-native';
import { HubProgramCard } from '@/features/coaching/parts';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadMorePrograms } from '../../overviewLoads';
import { CardStrip } from './CardStrip';
import { SectionTitle } from './SectionTitle';

const large = { height: 200, stripWidth: (screen: number) => screen * 0.8 };

const looks = {
  generic: { height: 123, stripWidth: () => 348, titleKey: 'home.active_programs', titlesOne: true },
  marvo: { ...large, titleKey: 'home.active_programs', titlesOne: true },
  fendra: { ...large, titleKey: 'home.active_programs_title', titlesOne: false },
} as const;

export function ProgramSection({ variant }: { variant: keyof typeof looks }) {
  const dispatch = useAppDispatch();
  const programs = useAppSelector((state) => state.home.programs);
  const { width } = useWindowDimensions();
  const { height, stripWidth, titleKey, titlesOne } = looks[variant];
  const [first] = programs;
  if (!first) return null;

  return (
    <>
      {programs.length > 1 || titlesOne ? <SectionTitle text={strings(titleKey)} /> : null}
      {programs.length > 1 ? (
        <CardStrip
          items={programs}
          keyOf={({ id }) => `${id}`}
          renderCard={(program) => <HubProgramCard program={program} width={stripWidth(width)} height={height} />}
          onEndReached={() => dispatch(loadMorePrograms())}
        />
      ) : (
        <HubProgramCard program={first} width={width} height={height} />
      )}
    </>
  );
}
