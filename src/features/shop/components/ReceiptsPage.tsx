/*
 * Lists the receipts of a period that the member can change, with a button that hands the same
 * period to onSend. The page is generic: the caller loads the receipts and draws each one, while
 * `texts` picks the section for the shared wording. Chosen dates and defaults combine into
 * fromDate and toDate, and these two drive the load, the pickers and the button alike.
 */
import dayjs from 'dayjs';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { DateRow } from '@/ui/fields/DateRow';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';

interface Props<Receipt> {
  title: string;
  /** Over the list. */
  heading: string;
  description?: string;
  /** The section of the other texts. */
  texts: 'receipts' | 'vdl.receipts';
  /** Resolves to nothing after a failure. */
  load: (from: Day, to: Day) => Promise<readonly Receipt[] | undefined>;
  /**
   * The list spaces the receipts itself, with a gap of 12.
   */
  renderReceipt: (receipt: Receipt) => ReactElement;
  onSend: (period: { fromDate: Day; toDate: Day }) => void;
}

/**
 * A day the shorter month lacks becomes its last day: 31 March gives 28 February, or 29 in a leap
 * year.
 */
const aMonthBefore = (day: Day): Day => dayjs(day).subtract(1, 'month').format('YYYY-MM-DD');

/** What the member has paid in a period, by default the last month. */
export function ReceiptsPage<Receipt>(props: Props<Receipt>) {
  const { title, heading, description, texts, load, renderReceipt, onSend } = props;
  const today = useToday();
  // Holds just what was picked; an end left undefined keeps following its default. Picking an end
  // date before the start drops the start: with 1 April to 1 May shown, an end of 10 March gives
  // 10 February to 10 March. Otherwise the start on show is stored and stays put. Comparing with
  // `<=` works because days written as YYYY-MM-DD sort by time.
  const [chosen, setChosen] = useState<{ from?: Day; to?: Day }>({});
  // Has to come before fromDate, whose default is counted back from it and not from today.
  const toDate = chosen.to ?? today;
  const fromDate = chosen.from ?? aMonthBefore(toDate);
  // The second argument names the period, so it changes with either date. A failed load leaves
  // result undefined, which the list gets as no rows.
  const { result, ...states } = useLoad(() => load(fromDate, toDate), `${fromDate} ${toDate}`);
  const picker = { title: strings(`${texts}.date_picker.title`) };

  // Rows are keyed by position, since nothing is known of the Receipt type, not even an id. The
  // start picker stops at toDate, so a start after the end cannot be picked there.
  return (
    <Screen>
      <TopBar title={title} />
      <List
        {...states}
        data={result ?? []}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => renderReceipt(item)}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text role="heading" variant="h4">
              {strings(`${texts}.choose_period`)}
            </Text>
            <DateRow
              {...picker}
              label={strings(`${texts}.from`)}
              value={fromDate}
              max={toDate}
              onChange={(from) => setChosen({ ...chosen, from })}
            />
            <DateRow
              {...picker}
              label={strings(`${texts}.to`)}
              value={toDate}
              onChange={(to) => setChosen({ to, from: fromDate <= to ? fromDate : undefined })}
            />
            <Text role="heading" variant="h4" style={styles.payments}>
              {heading}
            </Text>
            {description ? (
              <Text variant="smallBody" color={brand.colors.light_text}>
                {description}
              </Text>
            ) : null}
          </View>
        }
        empty={{ icon: 'credit_card', title: strings(`${texts}.no_receipts_placeholder`) }}
        contentContainerStyle={styles.list}
      />
      <PageFooter>
        <GradientButton
          size="large"
          colorPreset="primary"
          text={strings(`${texts}.send_receipts_button`)}
          onPress={() => onSend({ fromDate, toDate })}
        />
      </PageFooter>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  head: { gap: 12 },
  payments: { marginTop: 12 },
});
