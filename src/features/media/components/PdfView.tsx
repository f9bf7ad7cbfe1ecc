/*
 * Turns a file attachment into a document card, with an empty title when it has none.
 */
import { StyleSheet } from 'react-native';
import type { FileAttachment } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import { DocumentCard } from './DocumentCard';

/** The card of an attached document. */
export const PdfView = ({ file: { title = '', data } }: { file: FileAttachment }) => (
  <DocumentCard title={title} kind={`${strings('home.active_program.other')} PDF`} url={data.url} style={styles.card} />
);

/**
 * Applied after the card's own style, so this padding of 15 replaces its 12.
 */
const styles = StyleSheet.create({ card: { marginVertical: 10, marginHorizontal: 16, padding: 15, borderRadius: 20 } });
