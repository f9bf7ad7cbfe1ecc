import { LinearGradient } from 'expo-linear-gradient';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Journey, Milestone } from '@/api/challenges/statsRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { decodePath } from '@/lib/places';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import { hasOwnPosition, MARKER_SIZE, type MapHandle, MapView } from '@/platform/MapView';
import { showMessage } from '@/store/dialogs';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Picture } from '@/ui/Picture';

/** How much of the world lies around the chosen stop, in degrees. */
const SPAN = 70;

/** The way and its stops, around the chosen one. */
export function JourneyMap({ journey, selected }: { journey: Journey; selected: Milestone }) {
  const map = useRef<MapHandle>(null);
  const reducedMotion = useReducedMotion();
  const { milestones, current_leg, map_path } = journey;

  function pictureOf(id: number, index: number) {
    if (index === 0) return 'start_marker';
    if (index === milestones.length - 1) return 'red_end_marker';
    return id === current_leg.start_milestone.id ? 'current_marker' : 'round_marker';
  }

  const locate = useSubmit(async () => {
    const { isOnTop } = pageOnTop();
    const isFound = await map.current?.showOwnPosition();
    if (isFound === false && isOnTop())
      showMessage(strings('challenges.my_position'), strings('challenges.no_position'));
  });

  return (
    <View>
      <MapView
        ref={map}
        label={strings('challenges.our_journey')}
        center={selected}
        span={SPAN}
        markers={milestones.map(({ id, name, latitude, longitude }, index) => {
          const picture = pictureOf(id, index);
          const isPin = picture !== 'round_marker';
          const marker = (
            // Phones measure the marker's own view, which they would leave out as one that draws nothing.
            <View collapsable={false} style={styles.marker}>
              <Picture name={picture} size={isPin ? MARKER_SIZE : 20} />
            </View>
          );
          return { id, title: name, latitude, longitude, isPin, picture: marker };
        })}
        way={decodePath(map_path)}
        look={look}
        animated={!reducedMotion}
        style={styles.map}
      />
      <LinearGradient colors={[withOpacity(page_background, 0), page_background]} style={styles.fade} />
      {hasOwnPosition ? (
        <RoundButton
          icon={LocateFixed}
          label={strings('challenges.my_position')}
          loading={locate.busy}
          onPress={locate.run}
          style={styles.locate}
        />
      ) : null}
    </View>
  );
}

const { highlight, container_background, grey_background, page_background, border } = brand.colors;

const look = { way: highlight, land: container_background, water: grey_background, border };

const styles = StyleSheet.create({
  // It begins above the page, so that its middle is that of what the cards leave in view.
  map: { height: 800, marginTop: -200 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 80, pointerEvents: 'none' },
  marker: { width: MARKER_SIZE, height: MARKER_SIZE, alignItems: 'center', justifyContent: 'center' },
  // Above the first card, which covers the foot of the map.
  locate: { position: 'absolute', right: 16, top: 344 },
});
