/*
 * Shows top bars, nav bars, a menu and a sheet with sample contents. The actions of the bars and
 * the menu are made by `say`, which adds a word to the list that `KitPage` gets as its report, so
 * presses can be followed in order. The menu and the sheet share the `open` state, so they are not
 * displayed together.
 */
import { useState } from 'react';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { NavBar } from '@/ui/bars/NavBar';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Avatar } from '@/ui/images/Avatar';
import { BottomMenu } from '@/ui/sheets/BottomMenu';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';
import { edgeToEdge, Group, KitPage } from './KitPage';

export function BarsPage() {
  // Grows for as long as the page is mounted: Back and then Share reads "Back, Share".
  const [reports, setReports] = useState<string[]>([]);
  // Undefined means that neither is open, which is also how the page starts.
  const [open, setOpen] = useState<'menu' | 'sheet'>();
  // Returns a handler and reports nothing until that handler is called. The updater form matters
  // when a menu choice and "closed" are reported in the same event: copying `reports` from the
  // render would lose the first of the two.
  const say = (text: string) => () => setReports((earlier) => [...earlier, text]);
  const { colors } = brand;
  // Used by the first top bar and by the bottom menu, so a choice leaves the same word from either
  // place.
  const menu = [
    { title: 'Edit', action: say('Edit') },
    { title: 'Make a copy', action: say('Copy') },
    { title: 'Delete', action: say('Delete'), color: colors.error },
  ];
  // `as const` keeps the icon name as the literal 'share'. Without it the type would widen to
  // string, which a prop that takes only known icon names refuses.
  const share = { icon: 'share', label: 'Share', action: say('Share') } as const;
  const white = { backgroundColor: colors.container_background };

  return (
    <KitPage title="Bars and sheets" report={reports.join(', ')}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Group title="Top bars" style={edgeToEdge}>
        <TopBar title="Workout" backAction={say('Back')} buttons={[share]} menu={menu} />
        <TopBar
          title="A title that is far too long for the room it has"
          buttons={[{ text: 'Save', action: say('Save') }]}
        />
        <TopBar title="No way back" height={64} hideBack shadow />
        <TopBar title="At the start" alignment="flex-start" />
      </Group>
      <Group title="Over a picture" dark style={{ padding: 4 }}>
        <TopBar title="Transparent" transparent displayBackPlate buttons={[share]} />
      </Group>
      <Group title="Nav bars" style={edgeToEdge}>
        <NavBar
          containerStyle={white}
          items={[
            {
              alignment: 'left',
              label: 'Profile',
              component: () => <Avatar name="Alex Berg" size={36} />,
              action: say('Profile'),
            },
            { alignment: 'left', label: 'Notifications', icon: 'bell', action: say('Notifications') },
            {
              alignment: 'right',
              label: 'Add',
              icon: 'plus',
              iconColor: colors.primary,
              action: say('Add'),
              useBackground: { width: 36, borderRadius: 18, backgroundColor: colors.tint },
            },
            { alignment: 'right', label: 'Search', icon: 'search', action: say('Search') },
          ]}
        />
        <NavBar containerStyle={white} title="Bookings" hideBack={false} />
        <NavBar
          containerStyle={white}
          items={[
            { alignment: 'left', text: 'Letters' },
            { alignment: 'right', label: 'My page', icon: 'my_profile', action: say('My page') },
          ]}
        />
      </Group>
      <Group title="Sheets" row>
        <GradientButton text="Open menu" colorPreset="primary" onPress={() => setOpen('menu')} />
        <GradientButton text="Open sheet" colorPreset="secondary" onPress={() => setOpen('sheet')} />
      </Group>
      <BottomMenu
        title="Morning run"
        menu={menu}
        display={open === 'menu'}
        onCloseCB={() => {
          // The page owns the open state, so the menu stays displayed until this clears it.
          setOpen(undefined);
          // `say` only makes the handler, and the second pair of parentheses runs it. Without them
          // nothing would be added to the report.
          say('closed')();
        }}
      />
      <BottomSheet title="About this class" visible={open === 'sheet'} onClose={() => setOpen(undefined)}>
        <Text style={{ paddingHorizontal: 16 }}>Forty-five minutes on the bike, with music and hills.</Text>
        <GradientButton
          text="Got it"
          size="large"
          colorPreset="primary"
          style={{ margin: 16 }}
          onPress={() => setOpen(undefined)}
        />
      </BottomSheet>
    </KitPage>
  );
}
