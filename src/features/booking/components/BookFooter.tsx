import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { PageFooter } from '@/ui/layout/PageFooter';
import { SpokenText } from '@/ui/text/SpokenText';
import { swishNumber } from '../brp/swishNumber';
import { SwishDialog } from './SwishDialog';

interface Props {
  disabled: boolean;
  busy: boolean;
  /** Paid, as far as the payment page knows. */
  confirming: boolean;
  /** It is not known whether the last payment has worked, so all that can be done is to ask again. */
  unsure: boolean;
  onAsk: () => void;
  /** Swish needs the telephone number that pays. */
  needsPhone: boolean;
  onBook: (phone: string) => void;
}

export function BookFooter({ disabled, busy, confirming, unsure, onAsk, needsPhone, onBook }: Props) {
  const [askingPhone, setAskingPhone] = useState(false);
  const [phone, setPhone] = useState('');
  // A number may be left over from a dialog that was closed.
  const book = () => onBook(needsPhone ? swishNumber(phone) : '');
  return (
    <PageFooter>
      {unsure ? (
        <View style={styles.told}>
          <SpokenText role="alert" align="center" color={brand.colors.error}>
            {strings('booking.payment_unknown')}
          </SpokenText>
          <GradientButton size="large" text={strings('retry')} onPress={onAsk} />
        </View>
      ) : (
        <View style={styles.told}>
          {confirming ? (
            <SpokenText role="status" align="center">
              {strings('booking.payment_checking')}
            </SpokenText>
          ) : null}
          <GradientButton
            size="large"
            text={strings('vdl.booking.book')}
            loading={busy || confirming}
            disabled={disabled && !confirming}
            onPress={() => (needsPhone ? setAskingPhone(true) : book())}
          />
        </View>
      )}
      <SwishDialog
        visible={askingPhone}
        phone={phone}
        onType={setPhone}
        onClose={() => setAskingPhone(false)}
        onPay={() => {
          setAskingPhone(false);
          book();
        }}
      />
    </PageFooter>
  );
}

const styles = StyleSheet.create({ told: { gap: 12 } });
