import { strings } from '@/i18n/strings';
import type { PhotoWish } from '@/lib/photoFit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showAlert } from '@/platform/alert';

/** Asks the member for a photo and hands it over as a data address. A failure is shown; a cancel calls nothing. */
export function pickJpeg(onPicked: (dataUri: string) => void, wish: PhotoWish = {}): void {
  ReactNavigationActions.pick_image({
    ...wish,
    callback: ({ data, error }) => {
      if (data) onPicked(`data:image/jpeg;base64,${data}`);
      else showAlert(strings('failed'), error, [{ text: strings('ok') }]);
    },
  });
}
