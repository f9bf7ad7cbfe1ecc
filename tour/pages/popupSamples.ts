/** A text with every kind of Markdown that the app draws, and some that it must not follow. */
export const challengeRules = (picture: string) => `### How to take part
Log **at least 30 minutes** a day. *Any* activity counts, as the [terms](https://example.com/terms) explain.

- Walks and runs
- Classes at the gym
  1. Book in the app
  2. Check in at the desk

> Rest days are part of the plan.

![A trail in the hills](${picture})

| Level | Minutes |
|---|--:|
| Bronze | 300 |
| Gold | 900 |

---
[Not a link](javascript:alert(1)) and <b>no HTML</b> &amp; no scripts.`;

export const effortLabels = ['Very light', 'Light', 'Moderate', 'Hard', 'As hard as it gets'];
