/*
 * Opens a form template of 100 fields in its editor, then measures typing in its name and moving a
 * field.
 */
import type { BenchCase } from '../scripts/benchCase'

const FIELDS = 'ol[aria-label=Fields] > li'

export const cases: BenchCase[] = [
  {
    name: 'editing an intake form of 100 fields',
    path: '/employee/invitations?section=forms',
    open: (page) => page.locator('[aria-label^="Edit template Everything"]').click(),
    // Index 99 is the hundredth field, so a partly drawn list doesn't count.
    shows: (page) => page.locator(FIELDS).nth(99),
    interactions: {
      'type its name': (page) => page.getByLabel('Template Name').pressSequentially(' 2'),
      'move a field': async (page) => {
        await page.locator('[aria-label^="Move down 1. "]').click()
        // Once field 1 has moved down, field 2 must head the list.
        await page.locator(`${FIELDS}:first-child [aria-label^="Move down 2. "]`).waitFor()
      },
    },
  },
]
