/*
 * Offers two buttons that share `pick`, one for each source. The photo goes to `onPicked`; nothing
 * is sent or kept here.
 */
import Camera from 'lucide-react-native/icons/camera';
import { inSession } from '@/api/session';
import { strings } from '@/i18n/strings';
import { type PhotoSource, pickPhoto } from '@/platform/photos';
import { showMessage } from '@/store/dialogs';
import type { ChatPhoto } from '@/store/inbox/chat';
import { IconButton } from '@/ui/buttons/IconButton';

interface Props {
  color: string;
  onPicked: (photo: ChatPhoto) => void;
}

/**
 * The size passed to `pickPhoto`, the same for both sources.
 */
const wish = { width: 1000, height: 1000 };

/** The camera and the library, for a photo to send. */
export function PhotoButtons({ color, onPicked }: Props) {
  const pick = async (source: PhotoSource) => {
    try {
      const photo = await inSession(pickPhoto(source, wish));
      // No photo is not a failure: `onPicked` is left uncalled and no message shows.
      if (photo) onPicked(photo);
    } catch (error) {
      // A thrown value need not be an `Error`; then the title stands without a detail.
      showMessage(strings('failed'), error instanceof Error ? error.message : undefined);
    }
  };
  return (
    <>
      <IconButton
        label={strings('imagepicker.option_take_photo')}
        icon={Camera}
        color={color}
        onPress={() => void pick('camera')}
      />
      <IconButton
        label={strings('imagepicker.option_select_from_library')}
        icon="add_image_icon"
        color={color}
        onPress={() => void pick('library')}
      />
    </>
  );
}
