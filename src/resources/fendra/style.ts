/*
 * Gives fendra its palette, Barlow faces and shapes, and turns boosts into hands, also in the
 * picture after a workout.
 */
import regular from '@expo-google-fonts/barlow/400Regular/Barlow_400Regular.ttf';
import italic from '@expo-google-fonts/barlow/400Regular_Italic/Barlow_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/barlow/600SemiBold/Barlow_600SemiBold.ttf';
import bold from '@expo-google-fonts/barlow/700Bold/Barlow_700Bold.ttf';
import type { Look } from '../__base/style';

/**
 * `controlRadius` replaces three defaults at once: 8 for buttons, 16 for chips and 25 for sign-in
 * fields all become 6. Small pictures would follow it too, but `squarePictures` sets them to 0.
 */
export const fendra: Look = {
  palette: {
    primary: '#C4360F',
    highlight: '#1F4E8C',
    deep: '#0D1B2E',
    accent: '#FF7A4D',
    page: '#F5F6F8',
    onboarding: { start: '#FFFFFF', end: '#FBFBFB', text: '#141921' },
    notice: '#1F4E8C',
    chosen: '#1F4E8C',
  },
  typeface: { regular, medium, bold, italic },
  radius: 6,
  controlRadius: 6,
  outlinedFields: true,
  buttonCase: 'uppercase',
  squarePictures: true,
  signIn: { atFoot: true, solidFields: true },
  dayStrip: { title: 'h3' },
  plainCharts: true,
  workoutDone: { picture: 'boost_icon', height: 100 },
  squareExerciseVideos: true,
  groupsOnTab: true,
  productPage: { largeText: true },
  productCards: { shelfWidth: 250, shelfHeight: 300, listHeight: 300 },
  motif: 'slashes',
  highFives: true,
};
