/*
 * Sorts a program's templates into groups by kind and gives each a heading with its count and a
 * shelf of cards to scroll through.
 */
import { StyleSheet, View } from 'react-native';
import type { ProgramTemplate } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { Shelf } from '@/ui/lists/Shelf';
import { groupsOf } from '../../templateFacts';
import { ContentSection } from './ContentSection';
import { TemplateCard } from './TemplateCard';

/** The workouts, texts, tests and tasks that come with a program, side by side. */
export const CoachProductTemplates = ({ templates = [] }: { templates?: ProgramTemplate[] }) =>
  groupsOf(templates).map(({ kind, items }) => {
    // Workouts get larger cards than the rest. The shelf and the cards must take their width from
    // the same size, or the shelf would reckon with another width than the one drawn.
    const size = kind === 'workout' ? { width: 200, height: 250 } : { width: 150, height: 150 };
    return (
      <View key={kind} style={styles.group}>
        <ContentSection title={strings(`home.active_program.${kind}`)} count={items.length} />
        <Shelf
          data={items}
          keyExtractor={({ template }) => String(template.template_id)}
          cardWidth={size.width}
          renderCard={(item) => <TemplateCard item={item} {...size} />}
        />
      </View>
    );
  });

const styles = StyleSheet.create({ group: { gap: 4 } });
