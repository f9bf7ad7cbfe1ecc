/** What the demo member has written, part by part. */
export const demoTexts = {
  running: [
    "Dear Alex,\n\nIt is Sunday evening, the dishes can wait, and I promised to write to you before I talk myself out of it.\n\nYou have been tired for a long time. Not the kind that goes away with a good night's sleep. You say yes to everything, and then you lie awake and count what is left to do. I want you to know that I have seen it, and that it is not because you are weak.\n\nSo this is where we start: ten quiet minutes a day, and nobody else gets them.",
    'Two weeks in. I walked home along the canal on Thursday without my phone, and noticed that the bakery on the corner has painted its door green. It has probably been green since summer.\n\nWhat I want to keep from these weeks: I am kinder when I have slept, I am funnier when I have eaten, and most of what I worry about at night has sorted itself out by lunch.',
  ],
  autumn: [
    'Dear you,\n\nI am writing this at the kitchen table, with the window open although it is far too cold for that. You always liked the smell of leaves.',
    'I have forgiven you for the spring. You did what you could with what you knew, and nobody had told you that you may ask for help.',
    'Three things that I am proud of: you called your sister. You said no to the extra shift. You learnt to swim properly, at forty-one, among seven-year-olds.',
    'Read this again when the days get short. It got light the last time, too.',
  ],
  spring: [
    'Hello again. Half a year has passed, and I hardly recognise your calendar: there are white spots in it!',
    'The hardest part was to sit still. The second hardest was to tell the others that I meant it.',
    'If I could give you one thing for the summer, it would be an afternoon without a plan. Take the red bicycle.',
    'And if it rains, so much the better. You never minded getting wet.',
  ],
};
