/*
 * Shows one attachment of a news item as a row with picture, title and kind, and opens the
 * matching page on a tap. The attachment's type is looked up in a map of navigation functions, and
 * the result decides both whether the row can be pressed and whether its kind is named.
 */
import Paperclip from 'lucide-react-native/icons/paperclip';
import { StyleSheet } from 'react-native';
import type { NewsAttachment } from '@/api/news/records';
import { brand } from '@/config/style';
import { findString } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Icon } from '@/ui/images/Icon';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { ListRow } from '@/ui/lists/ListRow';

const openProduct = ({ id }: NewsAttachment) => ReactNavigationActions.product({ id });

/**
 * The key also completes the name of a text, so a new kind needs an entry here and a `news.type.`
 * string. Products and subscriptions open the same page, by id alone.
 */
const pages = new Map<string, (attachment: NewsAttachment) => void>([
  ['challenge', ({ id }) => ReactNavigationActions.challengeDetails({ challengeId: id })],
  ['group', ({ id, title }) => ReactNavigationActions.group({ group: { id, name: title } })],
  ['product', openProduct],
  ['subscription', openProduct],
]);

/** What a news item is about, as the way there. A kind that is newer than the app leads nowhere. */
export function AttachmentRow({ attachment }: { attachment: NewsAttachment }) {
  const open = pages.get(attachment.type);
  return (
    <ListRow
      left={
        <RemotePicture uri={attachment.image} style={styles.picture}>
          <Icon icon={Paperclip} color={brand.colors.muted_primary} />
        </RemotePicture>
      }
      title={attachment.title}
      subtitle={open && findString(`news.type.${attachment.type}`)}
      onPress={open && (() => open(attachment))}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 56, height: 56, borderRadius: brand.pictureRadius, backgroundColor: brand.colors.tint },
});
