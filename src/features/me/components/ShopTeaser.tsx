import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Picture } from '@/ui/Picture';

/** What coins are for. */
export const ShopTeaser = ({ onClose }: { onClose: () => void }) => (
  <MessageDialog
    picture={<Picture name="credit_shop_teaser" width={220} height={140} />}
    title={strings('zezo.credits_shop_title')}
    text={strings('zezo.credits_shop_teaser')}
    onClose={onClose}
  >
    <GradientButton size="large" colorPreset="primary" text={strings('ok')} onPress={onClose} />
  </MessageDialog>
);
