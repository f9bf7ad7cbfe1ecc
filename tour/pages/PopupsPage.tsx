/*
 * Offers a button for each popup and prints the answers as JSON in the footer, in the order they
 * came. The popups open through navigation and answer by calling back into this page. Those that
 * merely confirm something share one action, which adds the word 'action' to the list.
 */
import { useState } from 'react';
import { ReactNavigationActions as open } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { FormScreen } from '@/ui/layout/FormScreen';
import { Text } from '@/ui/text/Text';
import { effortLabels } from './popupSamples';

/** Opens each popup that answers, and lists the answers. */
export function PopupsPage() {
  const [answers, setAnswers] = useState<unknown[]>([]);
  // Appending to the earlier list keeps both answers when two arrive before the next render.
  const callback = (answer: unknown) => setAnswers((earlier) => [...earlier, answer]);
  const action = () => callback('action');
  // Each render starts a new count, but an open composer holds the onPost it was given and so
  // keeps its own. Its first attempt makes posts 1 and returns false, the second makes it 2 and
  // returns true.
  let posts = 0;

  const openers = {
    Distance: () => open.value_input({ title: 'Distance', unit: 'km', startValue: '5', callback }),
    // Values and labels pair up by position, so 7 stands for Anna and 9 for Jonas.
    Trainer: () => open.value_select({ title: 'Trainer', values: [7, 9], labels: ['Anna', 'Jonas'], callback }),
    Effort: () =>
      open.value_slide_select({
        title: 'Effort',
        minValue: 1,
        maxValue: 5,
        startValue: 2,
        labels: effortLabels,
        callback,
      }),
    Duration: () =>
      open.duration_picker({ header: 'Duration', minutes: 59, setSeconds: true, callback, deleteFunction: action }),
    Information: () => open.info_lightbox({ data: { header: 'Information', text: 'Your test was sent.', action } }),
    Delivery: () => open.retry_lightbox({ headerText: 'Delivery', bodyText: 'It did not arrive.', action }),
    Portrait: () =>
      open.pick_image({
        crop: true,
        width: 40,
        height: 40,
        // Four characters of the image data are enough to show that some came, and keep the footer
        // short.
        callback: ({ data, error, ...size }) => callback(error ? 'error' : { data: data?.slice(0, 4), ...size }),
      }),
    // The first attempt fails, as on a bad connection.
    Composer: () =>
      open.postInput({
        onPost: async (text, images) => {
          callback([text, images.length]);
          posts += 1;
          return posts > 1;
        },
      }),
  };

  return (
    <FormScreen title="Popups" footer={<Text testID="answers">{JSON.stringify(answers)}</Text>}>
      {Object.entries(openers).map(([text, onPress]) => (
        <GradientButton key={text} text={text} size="medium" colorPreset="secondary" onPress={onPress} />
      ))}
    </FormScreen>
  );
}
