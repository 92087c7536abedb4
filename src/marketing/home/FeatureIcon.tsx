/*
 * Draws a named line icon as inline SVG. The icon is hidden from assistive technology, so its
 * meaning has to be given by the text next to it.
 */
import type { FeatureIconName } from './homeLandingData'

/**
 * The Record type demands a drawing for each name, so a new name without one fails the type check.
 * A drawing is a single path in a 24 by 24 box; in the calendar, "M3 11h18" is the line across
 * from x 3 to x 21.
 */
const drawings: Record<FeatureIconName, string> = {
  calendar: 'M6 5h12a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3zM8 3v4M16 3v4M3 11h18',
  cash: 'M4 6h16a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM14.2 10.2c-.5-.6-1.3-.9-2.2-.9-1.2 0-2.2.5-2.2 1.4 0 1.9 4.5.8 4.5 2.7 0 .8-1 1.4-2.3 1.4-1 0-1.9-.4-2.4-1M12 8.2v7.6',
  rocket: 'M12 2.5c3.5 2.5 5 6 5 9.5l-2 4H9l-2-4c0-3.5 1.5-7 5-9.5zM10 19v2.5M14 19v2.5',
  chart: 'M4 3v17h17M8 15l4-5 3 3 5-7',
  users:
    'M3 20a6 6 0 0 1 12 0M9 11a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7M15.5 4.3a3.5 3.5 0 0 1 0 6.4M17.5 14.6A6 6 0 0 1 21 20',
  shield: 'M12 3l8 3v6c0 4.5-3.2 7.7-8 9-4.8-1.3-8-4.5-8-9V6zM8.5 12l2.5 2.5 4.5-5',
}

export const FeatureIcon = ({ name }: { name: FeatureIconName }) => (
  <svg
    viewBox="0 0 24 24"
    width="24"
    height="24"
    fill="none"
    stroke="currentColor"
    strokeWidth="2"
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden="true"
  >
    <path d={drawings[name]} />
  </svg>
)
