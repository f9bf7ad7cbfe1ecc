/*
 * Lists the ways to reach support, with the app's version below the scrolling part. The edition
 * decides which contacts appear: Marvo gets separate groups for the centre, content and technical
 * questions, while the others get one group with a mail row and, in Pelno, a messenger row. Each
 * row leaves the app through openLink.
 */
import Link from 'lucide-react-native/icons/link';
import { ScrollView, StyleSheet } from 'react-native';
import { config } from '@/config/config';
import { MARVO, PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { getAppsupportEmail } from '@/config/locale';
import { strings } from '@/i18n/strings';
import { openLink } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { type Row, RowGroup } from '@/ui/lists/RowGroup';
import { Picture } from '@/ui/Picture';
import { Version } from '../components/MenuPage';

const mailRow = (title: string, address: string): Row => ({
  title,
  icon: 'mail',
  onPress: () => openLink(`mailto:${address}`),
});

function MarvoContacts() {
  const association = useAppSelector((state) => selectUser(state).external_connections?.marvo?.association);
  // With || an empty support_url falls back to the general address too, as does a member without
  // an association.
  const supportUrl = association?.support_url || strings('support.center_support_url');
  // This text is both the row's title and the address written to. The technical row differs: its
  // title is a translated text and its address comes from getAppsupportEmail.
  const contentMail = strings('support.content_mail');
  return (
    <>
      <RowGroup
        title={strings('support.center')}
        rows={[{ title: strings('support.contact'), icon: Link, onPress: () => openLink(supportUrl) }]}
      />
      <RowGroup title={strings('support.content')} rows={[mailRow(contentMail, contentMail)]} />
      <RowGroup title={strings('support.technical')} rows={[mailRow(strings('support.mail'), getAppsupportEmail())]} />
    </>
  );
}

function Contacts() {
  // Outside Pelno this is false and is still placed in the rows array, which the type Row | false
  // allows for.
  const messenger: Row | false = isWL(PELNO) && {
    title: strings('home.help_center.facebook'),
    icon: 'comments',
    onPress: () => openLink(config.supportMessengerUrl),
  };
  return <RowGroup rows={[mailRow(strings('home.help_center.mail'), getAppsupportEmail()), messenger]} />;
}

export function HelpCenterScene() {
  return (
    <Screen style={styles.page}>
      <TopBar title={strings('home.help_center.title')} />
      <ScrollView contentContainerStyle={styles.content}>
        <Picture name="pt_online_2" width="100%" height={170} />
        {isWL(MARVO) ? <MarvoContacts /> : <Contacts />}
      </ScrollView>
      <Version />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 20 }, content: { gap: 18, padding: 16 } });
