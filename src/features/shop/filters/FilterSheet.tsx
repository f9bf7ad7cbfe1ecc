import { strings } from '@/i18n/strings';
import { FilterFrame, FilterGroup } from '../components/FilterFrame';
import type { FilterSection } from './sections';

interface Props {
  visible: boolean;
  sections: readonly FilterSection[];
  /** The keys of the filters that are on. */
  chosen: readonly string[];
  /** How many products they find; none while no filter is on. */
  hits?: string;
  onToggle: (key: string) => void;
  onClear: () => void;
  onClose: () => void;
}

/** Every filter of a shop, with the number of products that it leaves. */
export function FilterSheet({ visible, sections, chosen, hits, onToggle, onClear, onClose }: Props) {
  const isShown = (under: string | undefined) => !under || chosen.includes(under);
  return (
    <FilterFrame
      visible={visible}
      onClose={onClose}
      clear={{ text: strings('clear_all'), onPress: onClear }}
      done={{ text: strings('done'), onPress: onClose }}
      status={
        hits === undefined
          ? strings('filters.result.no_filter')
          : strings('filters.result.nbr_of_hits', { nbrOfHits: hits })
      }
    >
      {sections.map(({ title, filters }) => (
        <FilterGroup
          key={title}
          title={title}
          choices={filters.filter(({ under }) => isShown(under)).map(({ key, name }) => ({ value: key, text: name }))}
          isChosen={(key) => chosen.includes(key)}
          onPress={onToggle}
        />
      ))}
    </FilterFrame>
  );
}
