import { useStatusBarOptions } from '@/platform/StatusBar';
import { useAppSelector } from '@/store/hooks';
import { rootRows, selectSession } from '../stacks/router';
import type { Row } from '../stacks/stack';
import { StackNavigator } from './StackNavigator';
import { TabBar } from './TabBar';

/** The root stack of the running edition's router. `standIns` replace the rows of the same name. */
export function PelnoRouter({ standIns = [] }: { standIns?: Row[] }) {
  const session = useAppSelector(selectSession);
  const rows = rootRows(session, { name: 'tabs', component: TabBar }).map(
    (row) => standIns.find(({ name }) => name === row.name) ?? row,
  );
  // Signing out from a modal screen must close that screen too, though its route stays registered.
  return <StackNavigator rows={rows} resetKey={session} options={useStatusBarOptions()} />;
}
