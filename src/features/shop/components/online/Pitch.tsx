import { Markdown } from '@/ui/markdown/Markdown';
import { LongText } from '@/ui/text/LongText';
import { plainText } from '../../productFacts';

/** The first lines of a Markdown text without its marks, and then all of it with them. */
export const Pitch = ({ text }: { text: string }) => (
  <LongText text={plainText(text)} whole={<Markdown text={text} />} />
);
