import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '../buttons/GradientButton';
import { Picture } from '../Picture';
import { Text } from '../text/Text';

interface Props {
  title?: string;
  /** Each ">username<" in it becomes the member's name, and goes with the space before it where there is none. */
  text: string;
  username?: string;
  /** The button's title: "OK" unless given. */
  button?: string;
  close: () => void;
}

/** The edition's guide, explaining a section in a speech bubble. */
export function StaticTutorialView({ title, text, username, button = strings('ok'), close }: Props) {
  return (
    <View style={styles.row}>
      <Picture name="tutorial_icon" size={110} style={styles.figure} />
      <ScrollView alwaysBounceVertical={false} style={styles.bubble} contentContainerStyle={styles.speech}>
        {title ? (
          <Text role="heading" variant="header">
            {title}
          </Text>
        ) : null}
        <Text style={styles.text}>
          {username ? text.replaceAll('>username<', () => username) : text.replace(/,? ?>username</g, '')}
        </Text>
        <GradientButton text={button} colorPreset="primary" onPress={close} style={styles.button} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, padding: 20 },
  figure: { zIndex: 1, marginTop: -10, marginLeft: -10, marginRight: -20 },
  bubble: {
    ...brand.styles.shadow,
    flex: 1,
    marginLeft: 10,
    marginTop: 40,
    borderRadius: 10,
    borderTopLeftRadius: 0,
    backgroundColor: brand.colors.white,
  },
  speech: { gap: 20, padding: 15 },
  text: { lineHeight: 21 },
  button: { alignSelf: 'center' },
});
