import type { PhotoWish } from '@/lib/photoFit';
import type { WebViewProps } from '@/platform/WebView';
import { type Id, route } from '../route';

interface Duration {
  hours: number;
  minutes: number;
  seconds: number;
}

interface Message {
  headerText?: string;
  bodyText?: string;
}

interface Achievement {
  icon?: string | null;
  title?: string | null;
  description?: string | null;
  progress: number;
  /** The progress that completes it. */
  amount: number;
  rewards?: readonly { currency: string; amount: number }[] | null;
}

/** Either `data`, a JPEG as base64, or `error`. Only a picture from the library comes with its size. */
interface PickedImage {
  data?: string;
  width?: number;
  height?: number;
  error?: string;
}

export const popupsRoutes = {
  info_lightbox: route<{ data: { header?: string; text: string; image?: string; action?: () => void } }>(),
  markdown_lightbox: route<{ data: { header?: string; text: string } }>(),
  image_lightbox: route<{ imageSource?: string; width?: number; height?: number }>(),
  demo_lightbox: route(),
  achievement_info_lightbox: route<{ achievement: Achievement }>(),
  first_channel_lightbox: route(),
  /** `start` leads to where the product begins. */
  program_purchased_lightbox: route<Message & { start?: { text: string; action: () => void } }>(),
  retry_lightbox: route<Message & { action: () => void }>(),
  value_input: route<{
    title?: string;
    unit?: string;
    startValue?: string;
    callback: (result: { value: string }) => void;
  }>(),
  value_select: route<{
    title?: string;
    values: readonly unknown[];
    labels: readonly string[];
    callback(value: unknown): void;
  }>(),
  value_slide_select: route<{
    title?: string;
    minValue?: number;
    maxValue?: number;
    startValue?: number;
    labels?: readonly string[];
    callback: (result: { value: number }) => void;
  }>(),
  duration_picker: route<
    Partial<Duration> & {
      setHours?: boolean;
      setSeconds?: boolean;
      header?: string;
      callback: (duration: Duration) => void;
      deleteFunction?: () => void;
    }
  >(),
  pick_image: route<PhotoWish & { callback: (picked: PickedImage) => void }>(),
  genericWebViewScene: route<{
    url: string;
    title?: string;
    hideBack?: boolean;
    isModal?: boolean;
    ignoreFendraSafearea?: boolean;
    /** Lets the page open the apps in which members pay. */
    isPayment?: boolean;
    /** False for an address that holds a secret. */
    cacheEnabled?: boolean;
    onNavigationStateChange?: WebViewProps['onNavigationStateChange'];
    /** The page says that a card payment has gone through. */
    onPaid?: () => void;
    /** The member has used a payment page, so that it may be paid; or the page says that it isn't. */
    onUse?: (mayBePaid: boolean) => void;
  }>(),
  pdf_viewer: route<{ src?: string }>(),
  /** `onPost` tells whether the post to the group went through, and shows its own failure. */
  postInput: route<{ onPost: (text: string, images: string[]) => Promise<boolean>; group?: Id }>(),
};
