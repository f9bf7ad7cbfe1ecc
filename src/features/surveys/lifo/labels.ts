import { strings } from '@/i18n/strings';

/** The names in the chart, of the styles and of what lies between them. */
export const lifoLabels = () => ({
  sgLabel: strings('lifo.sg'),
  adLabel: strings('lifo.ad'),
  chLabel: strings('lifo.ch'),
  ctLabel: strings('lifo.ct'),
  topLabel: strings('lifo.graph_top'),
  rightLabel: strings('lifo.graph_right'),
  bottomLabel: strings('lifo.graph_bottom'),
  leftLabel: strings('lifo.graph_left'),
});
