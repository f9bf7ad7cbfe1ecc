import type { ComponentType } from 'react';
import type { RouteName, ScreenRoute } from '@/navigation/types';
import type { TabKey } from '@/resources/__base/config';
import { leadsTo, type ScreenName, usualScreen } from '../registry/registry';

export type StackName = TabKey | 'login' | 'navbar' | 'profileScene' | 'myPages' | 'brpBooking';

export type Presentation = 'card' | 'modal' | 'overlay' | 'fade';

/** A route of a navigator. It shows a screen of the registry, another stack, or a component of the shell's own. */
export type Row = { name: RouteName; presentation?: Presentation; params?: object } & (
  | { screen: ScreenName }
  | { stack: StackName }
  | { component: ComponentType }
);

/** A bare route name stands for the route with its usual screen. */
export type Listed = ScreenRoute | Row;

export interface StackTable {
  /** The first is the one that the stack starts at. */
  readonly rows: Row[];
  /** What a visitor without an account sees. */
  signedOut: 'loginRequired' | 'screens' | 'nothing';
}

export type StackTables = Partial<Record<StackName, StackTable>>;

const toRow = (listed: Listed): Row =>
  typeof listed === 'string' ? { name: listed, screen: usualScreen(listed) } : listed;

/** Groups of routes may overlap: of two rows with one name, the earlier holds. */
function rowsByName(listed: readonly Listed[]): Map<RouteName, Row> {
  const rows = new Map<RouteName, Row>();
  for (const row of listed.map(toRow)) if (!rows.has(row.name)) rows.set(row.name, row);
  return rows;
}

export const uniqueRows = (listed: readonly Listed[]): Row[] => [...rowsByName(listed).values()];

/** The listed routes and all that they lead to, so that no control in their stack is dead. */
function connectedRows(listed: readonly Listed[]): Row[] {
  const rows = rowsByName(listed);
  // Iterating a map also visits what is added to it on the way.
  for (const row of rows.values()) {
    for (const name of 'screen' in row ? leadsTo(row.screen) : []) {
      if (!rows.has(name)) rows.set(name, toRow(name));
    }
  }
  return [...rows.values()];
}

/** Puts its rows together when it is first opened: a start opens one or two of all the stacks. */
export function stack(listed: readonly Listed[], signedOut: StackTable['signedOut'] = 'loginRequired'): StackTable {
  let rows: Row[] | undefined;
  return {
    signedOut,
    get rows() {
      rows ??= connectedRows(listed);
      return rows;
    },
  };
}

export const presented = (presentation: Presentation, listed: readonly Listed[]): Row[] =>
  listed.map((entry) => ({ ...toRow(entry), presentation }));

/** For screens inside a stack that slides up over the tabs. */
export const inModal = (listed: readonly Listed[]): Row[] =>
  listed.map((entry) => ({ ...toRow(entry), params: { isModal: true } }));
