import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { clamp } from '@/lib/numbers';
import type { ScreenProps } from '@/navigation/types';
import { loadZezoMission, triggerTutorialStep } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Card } from '@/ui/layout/Card';
import { FailedState } from '@/ui/lists/LoadStates';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { TutorialOverlay } from '@/ui/tutorial/TutorialOverlay';
import { MapObjective } from '../components/map/MapObjective';
import { MapTile } from '../components/map/MapTile';

/** No path is this long, but a service may say anything. */
const MOST_MISSIONS = 999;
/** How many missions the map shows ahead of the current one. */
const AHEAD = 9;
/** The ground below the first mission, into which the objectives fade. */
const GROUND = 64;
const TILE_SHAPE = 0.30935;

/** The member's way through the missions, over what the current one asks for. */
export function MissionScene({ route }: ScreenProps<'missionStart'>) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const mission = useAppSelector((state) => state.home.mission);
  const { missionNumber: current = 1, objectives } = { ...mission, ...route.params };
  const missionNumber = clamp(Math.round(current), 1, MOST_MISSIONS);
  const user = useAppSelector(selectUser);
  const { failed, onRefresh } = useLoad(() => dispatch(loadZezoMission()));
  useReturn(onRefresh);
  useEffect(() => dispatch(triggerTutorialStep('mission')), [dispatch]);

  const height = Math.round(width * TILE_SHAPE);
  const rows = Array.from({ length: missionNumber + AHEAD }, (_, row) => row);
  const standingOf = (row: number) => {
    if (row === missionNumber - 1) return 'current';
    return row < missionNumber ? 'past' : 'ahead';
  };
  const { start, end, underlay } = brand.colors.gradients.missions;

  return (
    <TutorialOverlay name="mission" text={strings('tutorial.mission_text')}>
      <View style={styles.page}>
        <FlatList
          // The place to open at is only asked for once, and the mission may come later.
          key={missionNumber}
          inverted
          tabIndex={0}
          data={rows}
          keyExtractor={String}
          // Without the ground, which the list therefore leaves in view below the current mission.
          getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
          initialScrollIndex={missionNumber - 1}
          showsVerticalScrollIndicator={false}
          style={styles.map}
          ListHeaderComponent={<LinearGradient colors={[start, end]} style={styles.ground} />}
          renderItem={({ item }) => (
            <MapTile
              row={item}
              width={width}
              height={height}
              standing={standingOf(item)}
              user={{ image: user.image, name: displayName(user) }}
            />
          )}
        />
        <LinearGradient
          colors={[underlay.start, underlay.end, underlay.end]}
          locations={[0, 0.15, 1]}
          style={styles.mission}
        >
          <View style={styles.banner}>
            <Picture name="mission_banner" fill />
            <Text role="heading" variant="header" color={brand.colors.white}>
              {`${strings('mission.mission')} ${missionNumber}`}
            </Text>
          </View>
          <RefreshableScrollView tabIndex={0} onRefresh={onRefresh} contentContainerStyle={styles.objectives}>
            {failed && objectives.length === 0 ? (
              <Card padded={false}>
                <FailedState compact onRetry={onRefresh} />
              </Card>
            ) : null}
            {objectives.map((objective, index) => (
              <MapObjective key={index} objective={objective} />
            ))}
          </RefreshableScrollView>
        </LinearGradient>
      </View>
    </TutorialOverlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.gradients.missions.end },
  // Shows in the seams between tiles.
  map: { backgroundColor: brand.colors.gradients.missions.start },
  ground: { height: GROUND },
  // The map ends behind the banner's board, which so hides the mission below the current one.
  mission: { maxHeight: '60%', marginTop: 8 - GROUND, paddingTop: 8 },
  banner: { alignSelf: 'center', width: 240, height: 56, alignItems: 'center', justifyContent: 'center' },
  objectives: { gap: 10, paddingHorizontal: 16, paddingVertical: 10 },
});
