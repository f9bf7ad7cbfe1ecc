import { getWL } from '@/config/isWL';
import { Notice } from './Notice';

/** For whoever made the build, hence in English only. */
export const UnknownEdition = () => (
  <Notice
    icon="info"
    title="Unknown edition"
    text={`The bundle identifier "${getWL()}" belongs to no edition of this app.`}
  />
);
