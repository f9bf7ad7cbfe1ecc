import { type SwitchProps, SwitchTrack } from '../fields/Switch';
import { ListRow, type ListRowProps } from './ListRow';

type Props = SwitchProps & Pick<ListRowProps, 'title' | 'subtitle' | 'icon' | 'left' | 'divider' | 'style'>;

/** A setting that is on or off. The whole row is the switch. */
export function SwitchRow({ value, onValueChange, ...row }: Props) {
  return (
    <ListRow
      {...row}
      role="switch"
      aria-checked={value}
      onPress={() => onValueChange(!value)}
      right={<SwitchTrack value={value} />}
    />
  );
}
