/*
 * Describes the training club's template, the dark one among these designs. The look sets
 * `isDark`, so the shared helpers swap the colors of cards, button text and footer, and `pages`
 * only has to supply texts and pictures. Home comes first, followed by the shared catalog, the
 * coaches and the shared contact page.
 */
import { section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, SERVICES, type TemplateDesign } from './design'

/**
 * Kept in a constant because the look and the pillars on the home page must have the same band
 * color.
 */
const BAND = '#201f26'
const joining = { ctaText: 'Join a class', ctaLink: SERVICES }

const pillars = [
  { label: 'Lift', heading: 'Strength', summary: 'Few lifts, done well, a little heavier each time.' },
  { label: 'Run', heading: 'Conditioning', summary: 'Short, quick and out of breath.' },
  { label: 'Stretch', heading: 'Mobility', summary: 'Low light and long holds.' },
  { label: 'Begin', heading: 'Foundations', summary: 'Every movement from the start.' },
]

const coaches = [
  ['Strength', 'portrait-man-beard-night-kai'],
  ['Conditioning', 'portrait-woman-curly-night-rosa'],
  ['Mobility', 'portrait-woman-bob-fair-night-mina'],
] as const

/**
 * Here `ink` is the light color and `ground` the dark one. With `isDark`, cards and footer take
 * `BAND`, and button text takes `ground`, which reads well on the bright accent.
 */
export const trainingClub: TemplateDesign = {
  key: 'training-club',
  name: 'Training Club',
  versions: ['1.0.0'],
  theme_key: 'starter',
  theme_id: 1,
  thumbnail: 'treatment-movement-night',
  tagline: 'Strength, conditioning and mobility.',
  look: {
    accent: '#f0b65a',
    second: '#8aa899',
    ink: '#f5efe4',
    body: '#cfc8bc',
    ground: '#141318',
    band: BAND,
    headingFont: 'Futura, "Century Gothic", "Avenir Next", sans-serif',
    radius: 2,
    menu: 'text',
    isDark: true,
  },
  // The banner sets no overlay color of its own, so only the strength of 0.6 is decided here.
  pages(picture) {
    const home = [
      section('hero', {
        eyebrow: 'Strength and mobility',
        heading: 'Show up. We do the rest.',
        subheading: 'Coached classes for every level.',
        ...joining,
        backgroundUrl: picture('interior-movement-night'),
        overlay: 0.6,
        heroHeight: 76,
      }),
      section('featurePillars', { title: 'Four ways to train', background: BAND, pillars }),
      closing('Come and try a class', 'See which times are free.', 'Pick a class'),
    ]
    const team = section('teamGrid', {
      title: 'Your coaches',
      items: coaches.map(([role, image]) => ({ name: 'Coach', role, image: picture(image) })),
      gap: 24,
    })
    return [
      ['home', 'Home', home],
      catalog('Classes'),
      ['coaches', 'Coaches', [team]],
      contact('Ask a coach', 'Injured, or new to all this? Tell us, and we will suggest a class.'),
    ]
  },
}
