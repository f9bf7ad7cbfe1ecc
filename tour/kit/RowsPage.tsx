/*
 * Shows rows, cards, choices and pictures on one page, with their working and disabled forms side
 * by side. Many of the pressable parts write their title to one report string, which KitPage
 * prints at the bottom, so a press can be seen to have arrived. Two booleans drive the switches
 * and most of the checkboxes, and some controls share one of them and move together. The pictures
 * come from one inline SVG drawing and a named image, so none has to be downloaded.
 */
import { useState } from 'react';
import { brand } from '@/config/style';
import { Checkbox } from '@/ui/fields/Checkbox';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { Switch } from '@/ui/fields/Switch';
import { Avatar } from '@/ui/images/Avatar';
import { MultiTypeImage } from '@/ui/images/MultiTypeImage';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { ListRow } from '@/ui/lists/ListRow';
import { ResultRow } from '@/ui/lists/ResultRow';
import { RowsCard } from '@/ui/lists/RowsCard';
import { Shelf } from '@/ui/lists/Shelf';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';
import { Group, KitPage } from './KitPage';

/**
 * The label is also the id, which is why `activeButtonId` can name an option by its text and
 * `onChange` can report the id as it is.
 */
const optionsOf = (...labels: string[]) => labels.map((label) => ({ id: label, label }));
/**
 * Used both as raw markup, for the `xml` prop, and inside the data URI below. Its size comes from
 * the 40 by 20 viewBox, so a width of 60 corresponds to a height of 30 in proportion.
 */
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 20"><rect width="40" height="20" fill="${brand.colors.accent}"/><path d="M6 15l9-7 8 5 11-8" fill="none" stroke="${brand.colors.dark_background}" stroke-width="2"/></svg>`;

export function RowsPage() {
  // Starts empty, so no status line is drawn before the first press. A second press on the same
  // part leaves the text unchanged.
  const [report, setReport] = useState('');
  // Shared by the Reminders row and the checkbox about friends, so changing one changes the other.
  const [reminders, setReminders] = useState(true);
  // Shared by the terms checkbox and the Sounds switch. The disabled checkbox is held at false and
  // does not follow it.
  const [agreed, setAgreed] = useState(false);
  // Gives a row its title and a press handler that reports that same title, to be spread into the
  // props. The Version row is written out without it and so has no press handler.
  const says = (title: string) => ({ title, onPress: () => setReport(title) });
  // The markup has to be escaped to be a valid URI: it holds spaces, quotes and angle brackets,
  // and a raw `#` in a colour would start a fragment and cut the picture short.
  const picture = `data:image/svg+xml,${encodeURIComponent(drawing)}`;

  // The shelf is told a card width of 200 and its cards also set 200 in their own style, so the
  // two numbers must change together. The avatars cover three cases: a picture with a name, a name
  // alone, and neither. MultiTypeImage is likewise given markup, a URI and a named source in turn.
  return (
    <KitPage title="Rows and choices" report={report}>
      <Group title="Cards and rows" style={{ paddingVertical: 0, backgroundColor: 'transparent' }}>
        <Card padded={false}>
          <ListRow {...says('Alex Berg')} subtitle="Member since 2021" left={<Avatar name="Alex Berg" />} divider />
          <ListRow {...says('Language')} icon="globe" value="English" divider />
          <SwitchRow
            title="Reminders"
            subtitle="An hour before class"
            icon="bell"
            value={reminders}
            onValueChange={setReminders}
            divider
          />
          <ListRow {...says('Membership')} icon="membership" disabled divider />
          <ListRow title="Version" value="1.0.0" divider />
          <ListRow {...says('Delete account')} icon="bin" destructive />
        </Card>
        <RowsCard>
          <ResultRow name="Waist" value="76 cm" change={{ text: '-1 cm', color: brand.colors.light_text }} />
          <ResultRow name="Push-ups in one minute" value="24" onPress={() => setReport('Push-ups')} />
        </RowsCard>
        <Card label="Morning mobility" onPress={() => setReport('Morning mobility')} style={{ gap: 8 }}>
          <Text variant="title">Morning mobility</Text>
          <Hairline />
          <ScalingText color={brand.colors.light_text}>20 min, no equipment</ScalingText>
        </Card>
        <Shelf
          title="Classes nearby"
          more="Show all (12)"
          onOpen={() => setReport('Classes nearby')}
          data={['Yoga', 'Spinning', 'Boxing']}
          keyExtractor={(name) => name}
          cardWidth={200}
          renderCard={(name) => (
            <Card label={name} onPress={() => setReport(name)} style={{ width: 200 }}>
              <Text variant="title">{name}</Text>
            </Card>
          )}
        />
      </Group>
      <Group title="Choices" style={{ gap: 0 }}>
        <RadioGroup
          label="Goal"
          options={optionsOf('Get stronger', 'Feel better')}
          activeButtonId="Get stronger"
          onChange={({ id }) => setReport(id)}
        />
        <RadioGroup label="Days a week" options={optionsOf('1–2', '3–4', '5–7')} horizontal />
        <Checkbox label="I accept the terms" checked={agreed} onChange={setAgreed} />
        <Checkbox label="Show my workouts to friends" checked={reminders} onChange={setReminders} />
        <Checkbox label="Not available" checked={false} onChange={setAgreed} disabled />
        <ListRow
          title="Sounds"
          style={{ paddingHorizontal: 0 }}
          right={<Switch label="Sounds" value={agreed} onValueChange={setAgreed} />}
        />
      </Group>
      <Group title="Pictures" row>
        <Avatar uri={picture} name="Robin" size={56} />
        <Avatar name="Åsa van der Meer" size={56} />
        <Avatar size={40} />
        <MultiTypeImage xml={drawing} width={60} />
        <MultiTypeImage uri={picture} width={40} height={40} />
        <MultiTypeImage source="star" width={28} />
      </Group>
    </KitPage>
  );
}
