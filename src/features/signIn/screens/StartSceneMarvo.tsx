/*
 * Lets someone pick an association and passes the whole record on to the Marvo login screen. The
 * rows come from useAssociations, whose loading states are spread into the list. One fixed row in
 * the list's header stands for those without a membership, and it takes the same path as the
 * loaded rows.
 */
import { StyleSheet } from 'react-native';
import { type AssociationRecord, DIGITAL_ASSOCIATION_ID } from '@/api/signIn/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useAssociations } from '../useAssociations';

export function StartSceneMarvo() {
  // The states are whatever useLoad returns besides its result. They are spread after data,
  // keyExtractor and renderItem, so a state with one of those names would replace it.
  const { associations, ...states } = useAssociations();

  // Draws the loaded rows and the header's fixed one alike. The title is a parameter of its own
  // because the fixed row's record holds nothing but DIGITAL_ASSOCIATION_ID, and its text comes
  // from the translations. A loaded record without a title gets '' and can still be pressed.
  const row = (title: string, association: AssociationRecord) => (
    <ListRow
      divider
      title={title}
      onPress={() => ReactNavigationActions.loginMarvo({ association })}
      style={styles.row}
    />
  );

  return (
    <Screen background={brand.colors.container_background}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <TopBar />
      <List
        data={associations}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => row(item.title ?? '', item)}
        {...states}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            <Picture name="logotype_red" size={120} style={styles.logo} />
            <Text role="heading" variant="h1" align="center" style={styles.heading}>
              {strings('start.choose_association')}
            </Text>
            <SectionHeader title={strings('start.no_member_title')} />
            {row(strings('start.no_member'), { id: DIGITAL_ASSOCIATION_ID })}
            <SectionHeader title={strings('start.member_title')} />
          </>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  // The line ends where the contents do.
  row: { marginRight: 16, paddingRight: 0 },
  logo: { alignSelf: 'center', marginTop: 16 },
  heading: { marginTop: 20, marginBottom: 8, marginHorizontal: 16 },
});
