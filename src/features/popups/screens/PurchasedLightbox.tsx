import type { ScreenProps } from '@/navigation/types';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

export function PurchasedLightbox({ route }: ScreenProps<'program_purchased_lightbox'>) {
  return <MessageLightbox header={route.params.headerText} text={route.params.bodyText} />;
}
