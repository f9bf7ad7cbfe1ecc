/*
 * Draws the bodies of two entry kinds that share one data type: a picture entry and a coach's
 * article. Both end in attachments and images, but only the picture entry can carry boosts and
 * comments.
 */
import type { ImageData } from '@/api/diary/records';
import { QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { CardSection } from '@/ui/layout/Section';
import { ReadMoreText } from '@/ui/markdown/ReadMoreText';
import { CoachInfo } from '../CoachInfo';
import { Attachments } from '../detail/Attachments';
import type { Owner } from '../detail/CrewliftPoints';
import { Description } from '../detail/Description';
import { Images } from '../Images';
import { PerformedSocial } from './PerformedSocial';

export function Image({ data, user }: { data: ImageData; user: Owner }) {
  // Hides the coach only when both hold: the edition passes `isWL` and the coach info is of type
  // 'program'. In all other cases it is passed on as it is.
  const coachinfo = isWL(QN) && data.coachinfo?.type === 'program' ? null : data.coachinfo;
  // The social part needs an id to refer to, and is left out for an entry that has a
  // `template_id`.
  return (
    <>
      <Description
        title={strings('notations.description')}
        text={data.description}
        coachinfo={coachinfo}
        score={data.score}
        user={user}
      />
      <Attachments data={data} />
      <Images images={data.images} />
      {data.id && !data.template_id ? (
        <PerformedSocial notationId={data.id} notationType="image" data={data} user={user} />
      ) : null}
    </>
  );
}

/** A coach's article. */
export function Knowledge({ data }: { data: ImageData }) {
  return (
    <>
      {data.coachinfo || data.description ? (
        <CardSection>
          <CoachInfo info={data.coachinfo} title={data.coachinfo?.name} actionOverride={null} />
          <ReadMoreText text={data.description} readMoreString={strings('notations.read_more')} />
        </CardSection>
      ) : null}
      <Attachments data={data} />
      <Images images={data.images} />
    </>
  );
}
