/*
 * Holds the German introductions to the shop, social, challenge and mission areas, each with a
 * blank line after its opening.
 */
import type { Section } from '@/i18n/types';

/**
 * >username< is a marker for a name and has to stay as written when the greeting is reworded.
 */
export const tutorial: Section<'tutorial'> = {
  shop_text:
    'Hallo >username<!\n\nHier findest du Pläne und Workouts. Schau dich um und such dir aus, was zu dir passt.',
  social_text:
    'Gemeinsam macht Training mehr Spaß!\n\nSieh, was deine Freunde machen, feuere sie an und gründe eigene Gruppen.',
  challenges_text: 'Bereit für eine Challenge?\n\nMach hier mit oder erstelle deine eigene und lade deine Freunde ein.',
  mission_text: 'Willkommen bei deinen Missionen!\n\nWähle eine Mission und erreiche ihre Ziele Schritt für Schritt.',
};
