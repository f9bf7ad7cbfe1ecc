/*
 * Lets the user choose between the camera and the photo library and answers through the callback
 * in the route's parameters. Whatever else the parameters hold goes to the photo picker unchanged.
 */
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { type PhotoSource, pickPhoto } from '@/platform/photos';
import { usePopup } from '@/ui/popups/usePopup';
import { BottomMenu } from '@/ui/sheets/BottomMenu';

/** The picker answers after this route is gone. */
export function ImagePickerPopup({ route }: ScreenProps<'pick_image'>) {
  const { callback, ...wish } = route.params;
  const popup = usePopup();

  // An empty result leaves the callback uncalled, while a rejection reaches it as `error`. A
  // camera photo is cut down to its `data`; one from the library is passed on whole.
  const pick = (source: PhotoSource) =>
    pickPhoto(source, wish).then(
      (photo) => photo && callback(source === 'camera' ? { data: photo.data } : photo),
      ({ message }: Error) => callback({ error: message }),
    );

  return (
    <BottomMenu
      display
      title={strings('social.pick_image')}
      menu={[
        { title: strings('imagepicker.option_take_photo'), action: () => pick('camera') },
        { title: strings('imagepicker.option_select_from_library'), action: () => pick('library') },
      ]}
      onCloseCB={() => popup.close()}
    />
  );
}
