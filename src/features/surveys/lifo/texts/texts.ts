import type { Language } from '@/config/languages';
import { getUserLanguage } from '@/config/locale';

/** The explanations around the charts, as Markdown. A single line break stays one. */
export interface ReportTexts {
  aims: string;
  /** Above the chart of the favourable conditions. */
  introduction: string;
  /** Above that of the unfavourable ones. */
  pressure: string;
  styles: string;
}

const english = () => import('./en').then((m) => m.en);

const translations: Partial<Record<Language, typeof english>> = {
  sv: () => import('./sv').then((m) => m.sv),
  hr: () => import('./hr').then((m) => m.hr),
};

/** They are long, and come apart from the edition's other texts. Nothing when they could not be fetched. */
export const loadReportTexts = (): Promise<ReportTexts | undefined> =>
  (translations[getUserLanguage()] ?? english)().catch(() => undefined);
