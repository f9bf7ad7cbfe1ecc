import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Text } from '@/ui/text/Text';
import { LinkButton } from './LinkButton';

interface Props {
  question: string;
  text?: string;
  button: string;
  onPress: () => void;
}

/** Under a form: the way to sign up instead of in, or the other way round. */
export function OtherWay({ question, text, button, onPress }: Props) {
  return (
    <View style={styles.block}>
      <Text variant="title" align="center">
        {question}
      </Text>
      {text ? (
        <Text size={16} align="center" style={styles.text}>
          {text}
        </Text>
      ) : null}
      <LinkButton text={button} color={brand.colors.primary} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { marginTop: 36 }, text: { marginTop: 6 } });
