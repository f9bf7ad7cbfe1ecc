/*
 * Holds the English prose of the report as Markdown, split into the sections that `ReportTexts`
 * asks for. The sections build on one another: step 1 stands in `introduction`, steps 2 and 3 in
 * `pressure`, and the latter speaks of "the first chart" and of sorting "in the same way as
 * before". They therefore have to be read in that order. The last heading of both sections
 * explains a chart, so these words must keep in line with how the chart is drawn.
 */
import type { ReportTexts } from './texts';

/**
 * Several statements depend on the chart code: 36 is the score at its edge, people are up and the
 * task down, acting is right and reflecting left, and the favourable dot is green. The limit of 3
 * points is inclusive: with 27, 24, 21 and 18, which add up to 90, the first two are most
 * preferred, the last two least preferred, and no back-up is left. Four styles can be ordered in 4
 * × 3 × 2 × 1 = 24 ways, and two independent orders make 24 × 24 = 576. Line breaks inside the
 * backticks are part of the text, and blank lines separate its paragraphs.
 */
export const en: ReportTexts = {
  aims: '',

  introduction: `
This report shows how you like to go about things when all is well, and what becomes of that when it isn't. It is built on your own answers, so it describes you as you see yourself. No result is better than another. Every style is a strength, and every strength can be overdone.

We all use four styles: supporting giving, controlling taking, conserving holding and adapting dealing. What sets us apart is how much we like each of them, and how soon we reach for it. That is what the numbers tell you.

# What the numbers mean

Each style has a score from 9 to 36, and together the four add up to 90. Use them to sort your styles:

- **Most preferred:** the style with the highest score, and any other that is at most 3 points below it. This is what you turn to first, often without noticing.
- **Least preferred:** the style with the lowest score, and any other that is at most 3 points above it. You can use it, but it costs you more, and you may not see when it would help.
- **Back-up:** whatever lies in between. This is what you fall back on when your first choice doesn't get you any further.

Are all your scores close together? Then you change easily from one style to another. That makes you flexible, though others may find it harder to know what to expect of you.

# How to read your result

**Step 1.** Begin with the favorable conditions. Their scores stand in the first chart, and in the upper row of sums if your report has tables. Write down which styles you prefer most and least, and which are your back-up. Then think of a day last week that went well. Where do you recognise yourself?

# When things go well

**This is you at your best.** Each quarter of the chart is a style, and the further it reaches, the more you like to use it. The upper half is about people and the lower half about the task. On the right you act, on the left you reflect. If there is a dot in the chart, it marks the spot to which your four scores pull you.
`,

  pressure: `
# The same person on a harder day

**Step 2.** Now look at the unfavorable conditions: the second chart, and the lower row of sums if there are tables. They show how you act under stress, in a conflict, or when you can't get through to someone. Sort your styles in the same way as before.

**Step 3.** Compare the two results, one style at a time.

- A style that **gains** points is one that you lean on under pressure. Ask yourself whether you then use too much of it. Determination can turn into impatience, and care into hesitation.
- A style that **loses** points is one that you drop when things get difficult. It may be just what the others miss in you at that moment.
- Did hardly anything change? Then people know where they have you, whatever happens. Do make sure that what works on a good day also works on a bad one.

Choose one thing to try out the next time you feel the pressure rise, and tell someone you trust about it. They will often see the change before you do.

# When things get difficult

This chart is read like the first one. If it has dots, the green one shows where you stand when all is well and the red one where you end up under pressure. The arrow between them is the way that you travel. A long arrow means that others meet a rather different person on a hard day.
`,

  styles: `
# The four styles

Nobody is only one style. You have all four, in a mixture of your own: they can be put in order of preference in 24 ways, and since the order may be another one under pressure, there are 576 combinations. So take the descriptions below as colours to paint with, and not as boxes to be put in.

Read about the style that you prefer most first, and then about the one you prefer least. The second often tells you more. It describes people whom you may find hard to understand, and who could add just what you lack.

### Supporting giving

You want to do what is right, and to do it well. You set high standards, for yourself most of all, and like to be of use. People trust you because you listen, keep your promises and give others the credit. Under pressure you may take on too much, find it hard to say no, and be disappointed when nobody notices. You work best with people who are honest and appreciate an effort. What helps you: ask for support before you need it, and let good be good enough.

### Controlling taking

You want to get things done, and you want to get them done now. You see openings, decide quickly and like a challenge. People follow you because you know where you are going and dare to take the first step. Under pressure you may become impatient, interrupt, and run over those who need more time. You work best where you have a free hand and are told straight out what is expected. What helps you: ask one question more before you decide, and count to ten before you take over.

### Conserving holding

You want to know what you are doing. You gather facts, weigh one thing against another and build on what has proved itself. People rely on you because you are calm, fair and well prepared, and finish what you begin. Under pressure you may withdraw, get lost in details, or hold on to a plan that no longer fits. You work best when you get information in good time, and reasons for what is to change. What helps you: say aloud what you are thinking, and set a time by which you will decide.

### Adapting dealing

You want people to get on with each other. You sense the mood in a room, find the right words and can see a matter from several sides. People like to have you around because you are open, cheerful and easy to talk to. Under pressure you may give way too soon, joke about what is serious, and leave others unsure of where you stand. You work best among friendly people and with some variety. What helps you: decide what you think before you hear the others, and say it even if somebody won't like it.
`,
};
