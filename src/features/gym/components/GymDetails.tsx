/*
 * Shows a gym's contact rows, its weekly timetables and its exceptional days in one scrolling
 * page. Parts without data are left out. The button to the gym's web page stands in a footer
 * outside the scroll view, so it stays in reach.
 */
import { StyleSheet } from 'react-native';
import type { CenterDetails } from '@/api/gym/centerQuery';
import { openWebPage } from '@/features/settings/actions';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { openLink } from '@/platform/links';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { PageFooter } from '@/ui/layout/PageFooter';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { RowGroup } from '@/ui/lists/RowGroup';
import { Text } from '@/ui/text/Text';

/**
 * The order has to match the days of a timetable, which are read by the same index: days[0]
 * belongs to Mondays, days[6] to Sundays. The words are also the ends of translation keys.
 */
const weekdays = ['mondays', 'tuesdays', 'wednesdays', 'thursdays', 'fridays', 'saturdays', 'sundays'] as const;

/**
 * One shape for weekdays and exceptions alike. The styles are declared further down, which works
 * because this runs only during a render, after the module has loaded.
 */
const hoursRow = (title: string, value: string | undefined) => ({ title, value, style: styles.hours });

/** How to reach a gym, and when it is open. */
export function GymDetails({ gym, onRefresh }: { gym: CenterDetails; onRefresh: () => Promise<void> }) {
  const { webName, email, phone, url, timetables, exceptions } = gym;
  return (
    <>
      <RefreshableScrollView tabIndex={0} onRefresh={onRefresh} contentContainerStyle={styles.page}>
        <Text role="heading" variant="h1">
          {webName}
        </Text>
        <RowGroup
          rows={[
            !!email && {
              title: `${strings('home.settings.email')}: ${email}`,
              icon: 'mail',
              onPress: () => openLink(`mailto:${email}`),
            },
            !!phone && {
              title: `${strings('home.settings.phone')}: ${phone}`,
              icon: 'phone',
              // The white space is taken out of the link but kept in the title: "012 34 56" is
              // shown as written and dialled as tel:0123456.
              onPress: () => openLink(`tel:${phone.replace(/\s/g, '')}`),
            },
          ]}
        />
        {timetables.map(({ name, days }) => (
          <RowGroup
            key={name}
            title={`${strings('opening_hours')}: ${name}`}
            rows={weekdays.map((weekday, index) => hoursRow(strings(`weekdays.${weekday}`), days[index]))}
          />
        ))}
        {exceptions.length > 0 ? (
          <RowGroup
            title={strings('home.settings.mygym_exceptions')}
            rows={exceptions.map(({ date, hours }) => hoursRow(dateText(date, 'dddd D MMMM'), hours))}
          />
        ) : null}
      </RefreshableScrollView>
      {url ? (
        <PageFooter>
          <GradientButton
            size="large"
            colorPreset="primary"
            text={strings('home.settings.myGymLink')}
            onPress={() => openWebPage(webName, url)}
          />
        </PageFooter>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 16 },
  hours: { minHeight: 40, paddingVertical: 6 },
});
