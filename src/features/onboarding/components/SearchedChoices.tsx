/*
 * Lets the user pick from a long list by searching it. The caller owns the chosen options and gets
 * a whole new list on each change; only the search text is kept here. An option moves between the
 * panel above and the offers below as it is chosen or taken back.
 */
import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { Chip } from '@/ui/buttons/Chip';
import { SearchField } from '@/ui/fields/SearchField';
import { LongRows } from '@/ui/lists/LongRows';
import { useChipAnimation } from '../useChipAnimation';
import { ChipRows, ChosenPanel } from './chipParts';

interface Props<Option> {
  topic: 'interests' | 'equipment';
  options: readonly Option[];
  chosen: Option[];
  onChange: (chosen: Option[]) => void;
  /** The text that the search looks in. */
  textOf: (option: Option) => string;
  labelOf?: (option: Option) => string;
  /** The most options to offer at a time. */
  limit?: number;
}

/** Any number of choices out of a long list, in the order of choosing. */
export function SearchedChoices<Option extends { id: number | string }>(props: Props<Option>) {
  // `labelOf` falls back on `textOf`, which therefore has to come before it in this pattern.
  const { topic, options, chosen, onChange, textOf, labelOf = textOf, limit } = props;
  const animate = useChipAnimation();
  const [search, setSearch] = useState('');
  // The limit applies after filtering, so choosing one lets the next move up: with a limit of 3
  // over A, B, C and D, choosing B leaves A, C and D. Without a limit, `slice` keeps them all.
  const offered = options
    .filter((option) => !chosen.some(({ id }) => id === option.id) && textOf(option).includes(search))
    .slice(0, limit);

  const choose = (list: Option[]) => {
    animate();
    onChange(list);
  };
  const searchFor = (text: string) => {
    animate();
    setSearch(text);
  };

  // The panel gets null instead of empty rows, since any element would count as content and keep
  // `emptyText` away.
  return (
    <>
      <ChosenPanel
        heading={strings(`onboarding.${topic}.chosen.header`)}
        emptyText={strings(`onboarding.${topic}.chosen.selection_empty`)}
      >
        {chosen.length > 0 ? (
          <ChipRows>
            {chosen.map((option) => (
              <Chip
                key={option.id}
                removable
                text={labelOf(option)}
                onPress={() => choose(chosen.filter(({ id }) => id !== option.id))}
              />
            ))}
          </ChipRows>
        ) : null}
      </ChosenPanel>
      <SearchField text={search} placeholder={strings(`onboarding.${topic}.search`)} onChangeText={searchFor} />
      <ChipRows>
        <LongRows
          items={offered}
          renderRow={(option) => (
            <Chip key={option.id} text={labelOf(option)} onPress={() => choose([...chosen, option])} />
          )}
        />
      </ChipRows>
    </>
  );
}
