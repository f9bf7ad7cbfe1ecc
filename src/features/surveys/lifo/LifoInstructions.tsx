/*
 * Shows one of two pages in the same frame: a country picker, or the instructions for the
 * questionnaire. Which one is held in `isPlaced`, which starts from the stored user and turns true
 * once a country is saved. The button in the footer follows the same flag, so it first saves the
 * country and then, on the next page, calls `hide` to go on. A user with a known country starts at
 * the instructions.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { countryChoices } from '@/config/countries';
import { brand } from '@/config/style';
import { currentLocale, strings } from '@/i18n/strings';
import { singleTap } from '@/platform/singleTap';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserPreferences } from '@/store/user/account';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { FormInput } from '@/ui/fields/FormInput';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Screen } from '@/ui/layout/Screen';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  title?: string;
  /** Goes on to the questions. */
  hide: () => void;
}

/** How to answer. Whoever has not said where they are is asked that first. */
export function LifoInstructions({ title, hide }: Props) {
  const dispatch = useAppDispatch();
  const { country } = useAppSelector(selectUser);
  // A country of '0' counts as not given, just like a missing or empty one. The store is read for
  // the first render only; after that the flag changes through `saveCountry` alone.
  const [isPlaced, setIsPlaced] = useState(!!country && country !== '0');
  // The picker opens with this choice, so pressing save without touching it stores 'SE'.
  const [chosen, setChosen] = useState('SE');

  function saveCountry() {
    // The update isn't awaited, so the instructions appear at once, while it may still be under
    // way.
    void dispatch(updateUserPreferences({ country: chosen }));
    // Needed even though the store is updated, because the initial state isn't worked out again
    // when `country` changes.
    setIsPlaced(true);
  }

  // A plain function and not a component: defined inside the render, a component would be a new
  // type each time and be mounted anew.
  const paragraph = (text: string) => (
    <Text variant="large_body" style={styles.text}>
      {text}
    </Text>
  );
  // Label and handler of the button must switch on the same flag; otherwise "save" could skip the
  // country, or "start" could store it again.
  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={title} />
      <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {isPlaced ? (
          <>
            <Picture name="lifo" width={120} height={64} style={styles.logo} />
            {paragraph(strings('lifo.instructions_intro'))}
            {paragraph(strings('lifo.instructions_tutorial_1'))}
            {paragraph(strings('lifo.instructions_tutorial_2'))}
          </>
        ) : (
          <>
            <Text role="heading" variant="h3">
              {strings('lifo.choose_country_header')}
            </Text>
            {paragraph(strings('lifo.choose_country_text'))}
            <FormInput
              mode="picker"
              icon="globe"
              placeholder={strings('home.account.placeholders.country')}
              pickerValues={countryChoices(currentLocale())}
              value={chosen}
              onChangeText={setChosen}
            />
          </>
        )}
      </ScrollView>
      <PageFooter>
        <GradientButton
          size="large"
          colorPreset="primary"
          text={strings(isPlaced ? 'lifo.instructions_start_button' : 'home.account.save_button.save')}
          onPress={singleTap(isPlaced ? hide : saveCountry)}
        />
      </PageFooter>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingTop: 20 },
  logo: { alignSelf: 'center' },
  text: { lineHeight: 24 },
});
