/*
 * Declares a single route, whose parameters may be left out.
 */
import { route, type TabStart, type WithTopTabs } from '../route';

export const calendarRoutes = {
  trainingStart: route<(TabStart & WithTopTabs & { initialRouteName?: string }) | undefined>(),
};
