/*
 * Measures turning the pages of a large team's calendar connections, on a settings tab that the
 * path opens directly.
 */
import type { BenchCase } from '../scripts/benchCase'

export const cases: BenchCase[] = [
  {
    name: 'the calendar connections of a large team',
    as: 'chain@demo.test',
    path: '/manager/settings?tab=google-calendar',
    shows: (page) => page.locator('table[aria-label="Staff connection status"] tbody tr'),
    interactions: {
      'next page': (page) => page.locator('[aria-label="Go to next page"]').click(),
    },
  },
]
