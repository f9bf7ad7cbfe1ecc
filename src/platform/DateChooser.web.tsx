/*
 * Shows one month as a grid of buttons with a date field below, both of which report through
 * `choose`. The month on show and the typed text are state of their own, while the chosen day
 * stays with the parent and comes back as `value`. Days are compared as text, which works because
 * they are written year first.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type CSSProperties, useState } from 'react';
import { addDays, type Day, dayToDate, mondayOf, today } from '@/lib/days';
import type * as Phone from './DateChooser';

export const dateChooserIsDialog: typeof Phone.dateChooserIsDialog = false;

/**
 * Keeps the year, the month and both dashes: 2024-05-17 gives 2024-05-01.
 */
const firstOfMonth = (day: Day): Day => `${day.slice(0, 8)}01`;

/** A month to click in, under a field for typing days that are far away. */
export const DateChooser: typeof Phone.DateChooser = ({
  value,
  min,
  max,
  sundayFirst,
  onChange,
  locale,
  look,
  labels,
}) => {
  // `value` counts only at mounting; afterwards the arrows and `choose` turn the page.
  const [month, setMonth] = useState(firstOfMonth(value));
  // A half-typed year is out of range for a moment, so the field keeps its own text.
  const [typed, setTyped] = useState(value);
  // Handed over as a function, so it is called once, at mounting.
  const [now] = useState(today);
  // Without limits a year must still have four real digits: 0002, on the way to 2025, sorts before
  // 1000 and is refused.
  const allowed = (day: Day) => day >= (min ?? '1000') && day <= (max ?? '9999');
  // The field takes the text even if the day is refused, or typing would stall. Leaving the field
  // puts `value` back.
  const choose = (day: Day) => {
    setTyped(day);
    if (!allowed(day)) return;
    setMonth(firstOfMonth(day));
    onChange(day);
  };
  const format = (day: Day, options: Intl.DateTimeFormatOptions) => dayToDate(day).toLocaleDateString(locale, options);
  // Goes back to the start of the week that holds the first. If that is a Wednesday, getDay gives
  // 3 and a Sunday grid starts three days earlier.
  const firstCell = sundayFirst ? addDays(month, -dayToDate(month).getDay()) : mondayOf(month);
  // Six weeks, as 31 days that begin in the last column need 6 + 31 = 37 cells. The fixed number
  // also keeps the height the same from month to month.
  const days = Array.from({ length: 42 }, (_, index) => addDays(firstCell, index));
  // No month is longer than 31 days, so this lands in the next one: 1 April gives 2 May, cut back
  // to 1 May.
  const nextMonth = firstOfMonth(addDays(month, 31));

  // `nearest` is the neighbouring month's day closest to this one. With `min` at 20 May, June can
  // turn back because 31 May is allowed, but May can't, because 30 April is not.
  const turn = (label: string, Arrow: typeof ChevronLeft, nearest: Day) => (
    <button
      type="button"
      aria-label={label}
      disabled={!allowed(nearest)}
      onClick={() => setMonth(firstOfMonth(nearest))}
      style={{ ...css.cell, opacity: allowed(nearest) ? 1 : 0.3 }}
    >
      <Arrow size={22} color={look.accent} />
    </button>
  );
  // The order matters: a chosen day that is also today is filled, not outlined.
  const dayLook = (day: Day): CSSProperties => {
    if (day === value) return { background: look.accent, color: '#fff' };
    if (day === now) return { boxShadow: `inset 0 0 0 1px ${look.accent}` };
    return { opacity: allowed(day) ? 1 : 0.3 };
  };

  return (
    <div style={{ padding: '0 16px', color: look.text, fontFamily: look.fontFamily, fontSize: 14 }}>
      <div style={css.grid}>
        {turn(labels.previous, ChevronLeft, addDays(month, -1))}
        <span aria-live="polite" style={{ gridColumn: 'span 5', fontSize: 16, textTransform: 'capitalize' }}>
          {format(month, { month: 'long', year: 'numeric' })}
        </span>
        {turn(labels.next, ChevronRight, nextMonth)}
        {days.slice(0, 7).map((day) => (
          <span key={day} aria-hidden style={css.weekday}>
            {format(day, { weekday: 'short' })}
          </span>
        ))}
      </div>
      <div style={{ ...css.grid, gridAutoRows: 40 }}>
        {days.map((day) =>
          firstOfMonth(day) === month ? (
            <button
              key={day}
              type="button"
              aria-label={format(day, { dateStyle: 'long' })}
              aria-pressed={day === value}
              disabled={!allowed(day)}
              onClick={() => choose(day)}
              style={{ ...css.cell, ...dayLook(day) }}
            >
              {dayToDate(day).getDate()}
            </button>
          ) : (
            <span key={day} />
          ),
        )}
      </div>
      <input
        type="date"
        aria-label={labels.field}
        value={typed}
        min={min}
        max={max ?? '9999-12-31'}
        onChange={(event) => choose(event.target.value)}
        onBlur={() => setTyped(value)}
        style={css.field}
      />
    </div>
  );
};

const inherited = { font: 'inherit', color: 'inherit', border: 0 };
const css = {
  grid: { display: 'grid', gridTemplateColumns: 'repeat(7, 1fr)', placeItems: 'center' },
  cell: {
    ...inherited,
    display: 'grid',
    placeItems: 'center',
    width: 38,
    height: 38,
    padding: 0,
    borderRadius: 19,
    background: 'none',
    cursor: 'pointer',
  },
  weekday: { padding: '6px 0', fontSize: 12, opacity: 0.75 },
  field: {
    ...inherited,
    display: 'block',
    margin: '0 auto',
    padding: '8px 14px',
    borderRadius: 10,
    background: '#0000000d',
  },
} satisfies Record<string, CSSProperties>;
