/*
 * Checks for each theme palette that white keeps a contrast of at least 4.5 on the primary and
 * secondary colors, once underWhite has shaded them and a card has lightened them by 0.09.
 */
import { getContrastRatio, lighten } from '@mui/material/styles'
import { expect, test } from 'vitest'
import { themePalettes } from '@/core/theme/palettes'
import { underWhite, WHITE } from './looks'

test.each(Object.entries(themePalettes))(
  'white can be read on a card of a %s band',
  (_name, [, primary, secondary]) => {
    for (const color of [primary, secondary]) {
      const underCard = lighten(underWhite(color), 0.09)
      expect(getContrastRatio(WHITE, underCard)).toBeGreaterThanOrEqual(4.5)
    }
  },
)
