/*
 * Lets the member turn through weeks of free times for a service, narrow them to one member of
 * staff, and pick one. The Monday of the shown week is worked out on each render and decides which
 * suggestions are asked for. Those are combined with the orders in the store by withHeldTimes, and
 * columnsOf lays them out for the week and the chosen person. A picked time goes to the checkout,
 * by way of a list of names if it is still open who will do it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ServiceResource, Timeslot } from '@/api/booking/purchaseRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { addDays, mondayOf } from '@/lib/days';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useAppSelector } from '@/store/hooks';
import { NavBar } from '@/ui/bars/NavBar';
import { TextButton } from '@/ui/buttons/TextButton';
import { ValueRow } from '@/ui/fields/ValueRow';
import { Avatar } from '@/ui/images/Avatar';
import { Screen } from '@/ui/layout/Screen';
import { ListRow } from '@/ui/lists/ListRow';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import { useNow, useToday } from '@/ui/useNow';
import { columnsOf, weekText, withHeldTimes } from '../brp/freeTimes';
import { getImageUrlForItem } from '../brp/pictures';
import { useServiceProductResourcesQuery, useServiceProductSuggestionsQuery } from '../brp/shopQueries';
import { WeekOfTimes } from '../components/WeekOfTimes';

const PICTURE = 50;

/** Finds a time for a service, with anyone or with one member of staff. */
export function BrpBookingServiceTimeFinder({ route }: ScreenProps<'brp_service_time_finder'>) {
  const { service, businessUnit } = route.params;
  const today = useToday();
  // Starts as today, which need not be a Monday; mondayOf evens that out below.
  const [turnedTo, setMonday] = useState(today);
  // The page may be left open until then.
  const isOver = turnedTo < today;
  // With today on Wednesday the 14th, the next page sets Monday the 19th, and the previous page
  // then sets Monday the 12th. That is before today, so the week is taken from today, which gives
  // the 12th again. A page left open past its week moves on to the current one in the same way.
  const monday = mondayOf(isOver ? today : turnedTo);
  const [staff, setStaff] = useState<ServiceResource>();
  const [choosing, setChoosing] = useState(false);
  const animate = useLayoutAnimation();
  const { data, ...states } = useServiceProductSuggestionsQuery(service.id, businessUnit, monday);
  const orders = useAppSelector(({ brp }) => brp.orders);
  const now = useNow();
  // Until the suggestions arrive there are no slots, and the week is drawn from the query's
  // loading or failed state.
  const slots = data ? withHeldTimes(data, orders, service.id, now) : [];
  const resources = useServiceProductResourcesQuery(service.id, businessUnit);
  // Only the first entry of the answer is read, and without one the sheet offers just the choice
  // of anyone.
  const people = (resources.data?.[0]?.resources ?? []).filter(({ type }) => type === 'STAFF');

  // Counts from the shown Monday, not from turnedTo, so that a step of 7 days lands on a Monday
  // again. The button for -7 is there only while that Monday is after today, which keeps the
  // member from turning to past weeks.
  const turn = (days: number) => {
    animate();
    setMonday(addDays(monday, days));
  };

  // Called without an argument it means anyone: staff becomes undefined, and columnsOf gets no id
  // to narrow by.
  const choose = (one?: ServiceResource) => {
    setStaff(one);
    setChoosing(false);
  };

  // Goes straight to the checkout if someone was chosen beforehand or the time has fewer than two
  // resources to choose from. With none at all, the checkout gets an undefined resource. Two or
  // more with nobody chosen opens the list of names first.
  function pick(timeslot: Timeslot) {
    const checkOut = (resource?: ServiceResource) =>
      ReactNavigationActions.brp_purchase_checkout({ service, timeslot, resource, businessUnit });
    const { selectableResources: selectable = [] } = timeslot;
    if (staff || selectable.length < 2) return checkOut(staff ?? selectable[0]);
    ReactNavigationActions.value_select({
      title: strings('vdl.booking.choose_staff'),
      labels: selectable.map(({ name }) => name),
      values: selectable,
      // Compares by identity, so the list has to hand back one of the very objects it was given as
      // values; anything else becomes undefined.
      callback: (chosen) => checkOut(selectable.find((one) => one === chosen)),
    });
  }

  // A larger text has no room between the buttons.
  const isWeekAbove = useTextScale() > 1;
  const week = (
    <Text variant="h7" align="center" style={isWeekAbove && styles.above}>
      {weekText(monday)}
    </Text>
  );
  // The button for later weeks sets showArrow after spreading these, which overrides the false.
  const pageButton = { color: brand.colors.primary, showArrow: false, textStyle: brand.fonts.h8 };
  return (
    <Screen topColor={brand.colors.container_background}>
      <View style={styles.header}>
        <NavBar hideBack={false} title={strings('vdl.booking.select_time')} />
        <View style={styles.staff}>
          <ValueRow
            chosen
            icon="workout_info_icon_trainer"
            label={strings('vdl.booking.instructors_title')}
            value={staff?.name ?? strings('vdl.booking.anyone')}
            onPress={() => setChoosing(true)}
          />
        </View>
        {isWeekAbove ? week : null}
        <View style={styles.weeks}>
          <View style={styles.side}>
            {monday > today ? (
              <TextButton
                {...pageButton}
                showLeftArrow
                text={strings('vdl.booking.previous_page')}
                onPress={() => turn(-7)}
              />
            ) : null}
          </View>
          {isWeekAbove ? null : week}
          <View style={[styles.side, styles.later]}>
            <TextButton {...pageButton} showArrow text={strings('vdl.booking.next_page')} onPress={() => turn(7)} />
          </View>
        </View>
      </View>
      <WeekOfTimes {...states} columns={columnsOf(monday, slots, staff?.id)} onPick={pick} />
      <BottomSheet visible={choosing} title={strings('vdl.booking.choose_staff')} onClose={() => setChoosing(false)}>
        <ScrollView>
          <ListRow
            title={strings('vdl.booking.anyone')}
            left={<Avatar size={PICTURE} />}
            right={null}
            divider
            onPress={() => choose()}
          />
          {people.map((one) => (
            <ListRow
              key={one.id}
              title={one.name}
              left={<Avatar name={one.name} uri={getImageUrlForItem(one, PICTURE)} size={PICTURE} />}
              right={null}
              divider
              onPress={() => choose(one)}
            />
          ))}
        </ScrollView>
      </BottomSheet>
    </Screen>
  );
}

/**
 * Both sides take an equal share of the row, so the week stays in the middle even when the left
 * side has no button.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: brand.colors.container_background },
  staff: { paddingTop: 8, paddingHorizontal: 16 },
  above: { paddingTop: 12 },
  weeks: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
  side: { flex: 1, alignItems: 'flex-start' },
  later: { alignItems: 'flex-end' },
});
