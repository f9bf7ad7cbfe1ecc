import type { NotationData } from '@/api/diary/records';
import { strings } from '@/i18n/strings';
import { CardSection } from '@/ui/layout/Section';
import { ReadMoreText } from '@/ui/markdown/ReadMoreText';
import { CoachInfo } from '../CoachInfo';
import { CrewliftPoints, type Owner, showsPoints } from './CrewliftPoints';

interface Props extends Pick<NotationData, 'coachinfo' | 'score'> {
  title?: string;
  /** Markdown. */
  text?: string;
  user?: Owner;
}

/** What an entry is about, with its points and its program. Nothing when there is none of these. */
export function Description({ title, text, coachinfo, score, user = {} }: Props) {
  if (!text && !coachinfo && !showsPoints(score, user)) return null;
  return (
    <CardSection title={title}>
      <CrewliftPoints points={score} user={user} />
      <CoachInfo info={coachinfo} />
      <ReadMoreText text={text} readMoreString={strings('notations.read_more')} />
    </CardSection>
  );
}
