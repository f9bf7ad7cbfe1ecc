import type { CampaignChallengeRecord } from '@/api/challenges/records';
import { openLink } from '@/platform/links';
import { PictureBanner } from '../cards/PictureBanner';

/** What the campaign advertises, as a link to its page. */
export const BannerCard = ({
  banner: { url, ...shown },
}: {
  banner: NonNullable<CampaignChallengeRecord['banner']>;
}) => <PictureBanner {...shown} role="link" onPress={() => void openLink(url)} />;
