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

/** In the member's language. They are long, and come apart from the edition's other texts. */
export async function loadReportTexts(): Promise<ReportTexts> {
  switch (getUserLanguage()) {
    case 'sv':
      return (await import('./sv')).sv;
    case 'hr':
      return (await import('./hr')).hr;
    default:
      return (await import('./en')).en;
  }
}
