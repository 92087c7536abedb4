/*
 * Lays ZigzagRows out as flex rows of two halves from md up.
 */
import { headingColor } from '../parts/pageLook'
import { ZigzagRows, type ZigzagSettings } from './ZigzagRows'

const half = { flex: { md: '1 1 50%' }, width: { xs: '100%', md: '50%' } }

const look = {
  titleColor: headingColor,
  eyebrowColor: 'var(--page-body-color, currentColor)',
  // The text comes first in the markup, so reversing the row puts it on the right. Narrow screens
  // ignore the side and keep the text above the picture.
  row: (isTextRight: boolean) => ({
    display: 'flex',
    flexDirection: { xs: 'column', md: isTextRight ? 'row-reverse' : 'row' },
    alignItems: 'center',
    gap: { xs: 1, md: 1.5 },
    width: '100%',
    maxWidth: { md: 980 },
    alignSelf: 'center',
  }),
  text: { ...half, px: { md: 4 }, pb: { xs: 2, md: 0 } },
  picture: () => ({
    ...half,
    position: 'relative',
    minHeight: { xs: 260, md: 360 },
    aspectRatio: { xs: '4 / 3', md: '16 / 9' },
  }),
  hasClassNames: true,
}

export const FeatureZigzagSection = (settings: ZigzagSettings) => <ZigzagRows {...settings} look={look} />
