/*
 * Puts text, photo, tutorial, loading and Markdown components on one form screen, all fed with
 * fixed samples. The pictures come from the image host in the settings, and the callbacks given
 * here do nothing, so the page keeps no state of its own. The Markdown sample gets the address of
 * its picture as an argument.
 */
import { View } from 'react-native';
import { settings } from '@/config/settings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { LoadingSpinner } from '@/ui/feedback/LoadingSpinner';
import { FormScreen } from '@/ui/layout/FormScreen';
import { Markdown } from '@/ui/markdown/Markdown';
import { ImageEditor } from '@/ui/photos/ImageEditor';
import { TextWithBold } from '@/ui/text/TextWithBold';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { StaticTutorialView } from '@/ui/tutorial/StaticTutorialView';
import { challengeRules } from './popupSamples';

const nothing = () => {};
/**
 * Ids 1 to 4 fill the editor and 5 goes into the Markdown, so photo(5) ends in
 * /photo/outdoors/5.svg.
 */
const photo = (id: number) => `${settings.imageHost}/photo/outdoors/${id}.svg`;

export function ContentPage() {
  return (
    <FormScreen title="Texts and pictures" footer={<GradientButton large text="Save" colorPreset="primary" />}>
      <TextWithBold text="<b>Anna Berg</b> boosted your run of <b>10 km</b>." />
      <TextWithLink text="See https://example.com/timetable/ or write to desk@example.com." />
      <ImageEditor images={[1, 2, 3, 4].map((id) => ({ id, medium_url: photo(id) }))} onUpdate={nothing} />
      <View style={{ marginHorizontal: -20 }}>
        <StaticTutorialView
          text="Hi >username<! This is where your friends' training shows up."
          username="Anna"
          close={nothing}
        />
      </View>
      <View style={{ height: 200, marginBottom: -50 }}>
        <LoadingSpinner show />
      </View>
      <Markdown text={challengeRules(photo(5))} />
    </FormScreen>
  );
}
