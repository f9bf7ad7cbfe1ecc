import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MARVO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { loadReceipts } from '@/store/shop/receipts';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { DateRow } from '@/ui/fields/DateRow';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { ReceiptRow } from '../components/ReceiptRow';

const aMonthAgo = () => dayjs(today()).subtract(1, 'month').format('YYYY-MM-DD');

/** The member's payments in a period, by default the last month. */
export function ReceiptsScene() {
  const dispatch = useAppDispatch();
  const [fromDate, setFromDate] = useState(aMonthAgo);
  const [toDate, setToDate] = useState(today);
  const { result, ...states } = useLoad(() => dispatch(loadReceipts(fromDate, toDate)), `${fromDate} ${toDate}`);

  return (
    <Screen edges={['top', 'bottom']}>
      <TopBar title={strings('receipts.payments')} />
      <List
        {...states}
        data={result?.receipts ?? []}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <ReceiptRow receipt={item} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text role="heading" variant="header">
              {strings('receipts.choose_period')}
            </Text>
            <DateRow label={strings('receipts.from')} value={fromDate} onChange={setFromDate} />
            <DateRow label={strings('receipts.to')} value={toDate} onChange={setToDate} />
            <Text role="heading" variant="header" style={styles.payments}>
              {strings('receipts.your_payments')}
            </Text>
            {isWL(MARVO) ? (
              <Text variant="smallBody" color={brand.colors.light_text}>
                {strings('menu.receipt_description')}
              </Text>
            ) : null}
          </View>
        }
        empty={{ icon: 'credit_card', title: strings('receipts.no_receipts_placeholder') }}
        contentContainerStyle={styles.list}
      />
      <View style={styles.foot}>
        <GradientButton
          size="large"
          colorPreset="primary"
          text={strings('receipts.send_receipts_button')}
          onPress={() => ReactNavigationActions.sendReceipts({ fromDate, toDate })}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  head: { gap: 12 },
  payments: { marginTop: 12 },
  foot: { paddingHorizontal: 16, paddingVertical: 12 },
});
