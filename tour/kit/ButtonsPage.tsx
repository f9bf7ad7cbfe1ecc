/*
 * Shows the buttons, chips and selectors in their sizes, colours and states. Most of the captioned
 * ones take their props from `says`, which makes the caption double as the text reported on a
 * press. The week selector is the one control here whose presses change what it shows, through
 * `week` and `steps`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { brand } from '@/config/style';
import { Chip } from '@/ui/buttons/Chip';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { HorizontalSelector } from '@/ui/buttons/HorizontalSelector';
import { IconButton } from '@/ui/buttons/IconButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { StepButton } from '@/ui/buttons/StepButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { edgeToEdge, Group, KitPage } from './KitPage';

/**
 * `as const` keeps each name as a literal, so the type checker can compare it with what
 * `colorPreset` accepts. The names also serve as React keys, so each may stand here only once. The
 * caption is the name with its underscores replaced: 'light_with_border' is shown as "light with
 * border".
 */
const presets = [
  'primary',
  'secondary',
  'tertiary',
  'remove',
  'text',
  'primary_text',
  'unselected',
  'light',
  'light_with_border',
  'ultra_light_with_border',
] as const;

/**
 * Buttons that are disabled or loading get a handler too where they are built with `says`. If one
 * of them reacted to a press, its caption would turn up in the report.
 */
export function ButtonsPage() {
  // Holds the last press only, as each new text replaces the one before.
  const [report, setReport] = useState('');
  const [week, setWeek] = useState(1);
  // Given to the outline and text buttons on the light ground. Those in the dark group get no
  // colour, so they show what the components choose by themselves.
  const { primary } = brand.colors;
  // Spread first in the tags, so props written after it add to it or override it. `says('Thin')`
  // gives the caption "Thin" and a press that reports "Thin".
  const says = (text: string) => ({ text, onPress: () => setReport(text) });
  // Sets no bounds of its own. The first selector passes `prevDisable` while the week is 1; one
  // step to the right makes it 2, and the next render lifts that. The other two selectors share
  // these handlers but show fixed values, so a step there moves the week of the first one.
  const steps = { onLeft: () => setWeek(week - 1), onRight: () => setWeek(week + 1) };

  return (
    <KitPage title="Buttons" report={report}>
      <Group title="Sizes and states" row>
        <GradientButton {...says('Thin')} size="thin" />
        <GradientButton {...says('Small')} />
        <GradientButton {...says('Add')} icon="plus" colorPreset="primary" />
        <GradientButton {...says('Medium')} size="medium" colorPreset="primary" />
        <GradientButton {...says('Disabled')} colorPreset="primary" disabled />
        <GradientButton {...says('Start workout')} size="large" subtitle="45 min" colorPreset="primary" />
        <View style={{ width: '100%', flexDirection: 'row', gap: 10 }}>
          <GradientButton {...says('Book class')} size="large_flex" colorPreset="primary" />
          <GradientButton {...says('Saving')} size="large_flex" colorPreset="primary" loading />
        </View>
      </Group>
      <Group title="Colour presets" row>
        {presets.map((preset) => (
          <GradientButton key={preset} {...says(preset.replaceAll('_', ' '))} colorPreset={preset} />
        ))}
      </Group>
      <Group title="Chips" row>
        <Chip {...says('8 x 60 kg')} />
        <Chip {...says('Chest')} role="checkbox" />
        <Chip {...says('Back')} role="checkbox" chosen />
        <Chip {...says('Get stronger')} removable />
      </Group>
      <Group title="Round buttons" row>
        <RoundButton label="Send" onPress={() => setReport('Send')} />
        <RoundButton label="Play" icon="play_button_no_shadow" colorPreset="primary" large />
        <RoundButton label="Repeat" icon="repeat" colorPreset="secondary" />
        <RoundButton label="Go on" outlined />
        <RoundButton label="Buffering" colorPreset="primary" loading />
        <RoundButton label="Locked" colorPreset="primary" disabled />
      </Group>
      <Group title="Icon buttons" row>
        <StepButton name="Laps" step={1} onStep={() => setReport('One more')} />
        <IconButton
          label="Share"
          icon="share"
          onPress={() => setReport('Share')}
          onLongPress={() => setReport('Held')}
        />
        <IconButton label="Delete" icon="bin" disabled />
      </Group>
      <Group title="Outline and text buttons" row>
        <OutlineButton {...says('Follow')} color={primary} />
        <OutlineButton {...says('Requested')} color={primary} cancelButton />
        <OutlineButton {...says('Waiting')} color={primary} loading />
        <OutlineButton {...says('Fitted')} color={primary} size="tiny" />
        <TextButton {...says('Show all')} color={primary} />
        <TextButton {...says('Earlier')} color={primary} showArrow={false} showLeftArrow />
        <TextButton {...says('Calendar')} color={primary} showArrow={false} icon="calendar" />
        <TextButton {...says('Unavailable')} color={primary} disabled />
      </Group>
      <Group title="On a dark ground" row dark>
        <OutlineButton {...says('Create account')} large />
        <OutlineButton {...says('Log in')} size="medium" />
        <TextButton {...says('Forgot password')} />
      </Group>
      <Group title="Selectors" style={edgeToEdge}>
        <HorizontalSelector {...steps} value={`week ${week}`} prevDisable={week === 1} />
        <HorizontalSelector {...steps} value="Day 4" subTitle="Upper body" />
        <HorizontalSelector {...steps} value="Day 5" subTitle="Rest" refreshing nextDisable />
      </Group>
    </KitPage>
  );
}
