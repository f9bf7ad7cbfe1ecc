/*
 * Gives the English texts of the `ostavo` section, which holds strings for subscriber-only
 * functions, recipes and messages; the rest of the wording is left alone.
 */
import type { Override } from '@/i18n/types';

export const override = {
  ostavo: {
    not_subscriber_title: 'Not available',
    not_subscriber_text: 'This functionality is only available to subscribers of a product.',
    recipes: 'Recipes',
    no_messages: "You have no messages yet.\nStart a conversation from another user's profile page.",
  },
} satisfies Override;
