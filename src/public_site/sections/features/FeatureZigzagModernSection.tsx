/*
 * Lays ZigzagRows out as a grid of two equal columns from md up, moving only the picture to swap
 * sides.
 */
import { ZigzagRows, type ZigzagSettings } from './ZigzagRows'

const look = {
  row: () => ({
    display: 'grid',
    gridTemplateColumns: { xs: '1fr', md: '1fr 1fr' },
    alignItems: 'center',
    gap: { xs: 2.5, md: 8 },
  }),
  text: { maxWidth: { md: 640 }, p: { xs: 2.5, md: 3.5 } },
  picture: (isTextRight: boolean) => ({
    position: 'relative',
    // First on narrow screens, whichever side the text takes on wide ones.
    order: { xs: -1, md: isTextRight ? -1 : 1 },
    width: '100%',
    maxWidth: { md: 700 },
    aspectRatio: { xs: '4 / 3', md: '5 / 4' },
  }),
}

/**
 * `look` comes after the spread, so nothing among the settings can replace it.
 */
export const FeatureZigzagModernSection = (settings: ZigzagSettings) => <ZigzagRows {...settings} look={look} />
