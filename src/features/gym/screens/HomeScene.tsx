/*
 * Three home pages share one layout and differ in their header, their buttons and whether the
 * user's own header picture is passed on. The buttons are asked for anew at each render, so they
 * follow the configuration and the language.
 */
import { StyleSheet } from 'react-native';
import { config } from '@/config/config';
import { KOVANTA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { HomePage } from '../components/HomePage';
import { actionsOf } from '../homeActions';

const Wordmark = () => <Picture name="logotype" label={config.appName} width={180} height={48} style={styles.title} />;

/** The whole header is the way there. */
function GettingStarted() {
  // Both texts also make up the label, so the header is announced as one button with its whole
  // message.
  const [title, text] = [strings('home.title'), strings('home.welcome')];
  return (
    <Touchable label={`${title} ${text}`} onPress={() => ReactNavigationActions.gettingStarted()} style={styles.whole}>
      <Text variant="h1" onPicture>
        {title}
      </Text>
      <Text variant="large_body" onPicture>
        {text}
      </Text>
    </Touchable>
  );
}

export function Home() {
  const picture = useAppSelector((state) => selectUser(state).custom_home_header);
  // One edition has a header that can be pressed and leads to the welcome page; the others show
  // their logotype.
  return (
    <HomePage picture={picture} header={isWL(KOVANTA) ? <GettingStarted /> : <Wordmark />} actions={actionsOf.home()} />
  );
}

export const MarvoHomeScene = () => <HomePage header={<Wordmark />} actions={actionsOf.home()} />;

export const MyGymScene = () => (
  <HomePage
    header={
      <Text role="heading" variant="h1" onPicture style={styles.title}>
        {`${strings('gym.welcome_to')} ${config.appName}`}
      </Text>
    }
    actions={actionsOf.gym()}
  />
);

/**
 * The pressable header fills all the room it has and sets its texts at the foot. The plain titles
 * take no touches, so these reach what lies beneath.
 */
const styles = StyleSheet.create({
  whole: { flex: 1, justifyContent: 'flex-end' },
  title: { pointerEvents: 'none' },
});
