/*
 * Draws the training screen: a bar, a title, the tabs of the given variant and the sheet for
 * adding an activity. The focused tab reports back through a listener, and `onOverview` then
 * decides both which date the sheet gets and whether the screen should be sent back to its
 * overview. The four exported components differ only in the variant they pass.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { selectChosenDay, startDay } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TabNavigator } from '@/ui/bars/TabNavigator';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { FendraServices } from '../components/FendraServices';
import { knowsLists, NewcomerContext } from '../components/overview/NewcomerContext';
import { AddCalendarActivityModal } from '../components/sheet/AddCalendarActivityModal';
import { TrainingNavBar } from '../components/TrainingNavBar';
import { type TrainingVariant, trainingTabs } from '../components/trainingTabs';

type Props = ScreenProps<'trainingStart'>;

function MyTrainingScene({ variant, route, navigation }: Props & { variant: TrainingVariant }) {
  const dispatch = useAppDispatch();
  const fendra = variant === 'fendra';
  const [displayModal, setDisplayModal] = useState(false);
  const [onOverview, setOnOverview] = useState(true);
  // Asked once, at the first render. The answer has no setter, so a newcomer stays one for as long
  // as this screen is mounted, even when the lists arrive in the meantime.
  const [isNewcomer] = useState(() => !dispatch(knowsLists()));
  const today = useToday();
  const selectedDate = useAppSelector((state) => selectChosenDay(state, today));

  // Only the generic variant reacts to `bottomTab`, and only while another tab has the focus. Once
  // the overview is focused this turns false, which lets the effect run again the next time.
  const backToOverview = useAppSelector((state) => variant === 'generic' && !onOverview && !!state.home.bottomTab);
  useEffect(() => {
    if (backToOverview) navigation.setParams({ screen: 'Overview' });
  }, [backToOverview, navigation]);

  // Starts the day before the sheet opens, so that the sheet does not offer a stale date.
  const toggleSheet = () => {
    // The app may have been open since yesterday.
    void dispatch(startDay());
    setDisplayModal(!displayModal);
  };

  // The sheet gets the chosen day on the overview, and on every tab of the fendra variant.
  // Elsewhere it gets undefined, as no chosen day applies there.
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TrainingNavBar variant={variant} onAdd={toggleSheet} />
      <View style={brand.styles.heroTopBar}>
        <Text role="heading" variant="h1" numberOfLines={1}>
          {strings('tabbar.my_training_title')}
        </Text>
      </View>
      <NewcomerContext value={isNewcomer}>
        <TabNavigator
          screens={trainingTabs(variant)}
          initialRouteName={fendra ? route.params?.initialRouteName : undefined}
          screenOptions={{ lazy: true }}
          screenListeners={({ route: tab }) => ({ focus: () => setOnOverview(tab.name === 'Overview') })}
        />
      </NewcomerContext>
      <AddCalendarActivityModal
        displayModal={displayModal}
        date={fendra || onOverview ? selectedDate : undefined}
        onClose={() => setDisplayModal(false)}
      />
      {fendra ? <FendraServices /> : null}
    </Screen>
  );
}

/**
 * The variant stands after the spread, so a prop of the same name could not replace it.
 */
export const Training = (props: Props) => <MyTrainingScene {...props} variant="generic" />;
export const GenericWLMyTraining = (props: Props) => <MyTrainingScene {...props} variant="whiteLabel" />;
export const MarvoMyTraining = (props: Props) => <MyTrainingScene {...props} variant="marvo" />;
export const FendraMyTraining = (props: Props) => <MyTrainingScene {...props} variant="fendra" />;

// In line with the tabs and the sections below.
