/*
 * Describes the template for a home services team: its look, and a `pages` function that writes
 * the home and service area pages and borrows the catalog and contact pages from the shared
 * helpers. The banner leads to both borrowed pages, through `SERVICES` and `CONTACT`. There is one
 * version, so `pages` takes no notice of the version it is called with.
 */
import { section } from '../../public_site/demo/pageParts'
import { CONTACT, catalog, closing, contact, questions, SANS, SERVICES, steps, type TemplateDesign } from './design'

/**
 * The icons are plain characters, so no picture has to be resolved and the list can stand outside
 * `pages`.
 */
const jobs = [
  { icon: '≈', title: 'Plumbing', text: 'Leaks, drains and water heaters.' },
  { icon: '°C', title: 'Heating and cooling', text: 'Repairs and the yearly service.' },
  { icon: 'Ω', title: 'Electrical', text: 'Outlets, lights and panels.' },
]

export const fieldTeam: TemplateDesign = {
  key: 'field-team',
  name: 'Home Services Team',
  versions: ['1.0.0'],
  theme_key: 'minimal',
  theme_id: 2,
  thumbnail: 'van-lake',
  tagline: 'Plumbing, heating and electrical work.',
  look: {
    accent: '#1c4f9c',
    second: '#b45309',
    ink: '#111f35',
    body: '#39475c',
    ground: '#f8fafc',
    band: '#e6edf7',
    headingFont: SANS,
    radius: 4,
    menu: 'pill',
  },
  pages(picture) {
    // The gradient keeps the left side pale enough for dark text. On a banner 400px wide, `min`
    // gives 400px, so all of it stays at 0.92; on one 1400px wide the fade runs from 520px to the
    // right edge. Its rgba values are `#f8fafc`, the look's `ground`, and must change with it.
    const home = [
      section('hero', {
        eyebrow: 'Plumbing, heating, electrical',
        heading: 'We come to you',
        subheading: 'Tell us what needs doing, and choose a time that suits you.',
        ctaText: 'Book a visit',
        ctaLink: SERVICES,
        secondaryCtaText: 'Get a quote',
        secondaryCtaLink: CONTACT,
        backgroundUrl: picture('van-lake'),
        overlayColor: '#f8fafc',
        overlay: 0.1,
        overlayGradient:
          'linear-gradient(90deg, rgba(248,250,252,0.92) min(100%, 520px), rgba(248,250,252,0) max(100%, 900px))',
        backgroundPosition: 'bottom',
        align: 'left',
        heroHeight: 70,
      }),
      section('cultureValues', { title: 'What we do', items: jobs }),
      steps('How a visit works', {
        Book: 'Choose a time that suits you.',
        Agree: 'We look, explain and agree on the work.',
        Done: 'You see the result before we leave.',
      }),
      closing('Something dripping?', 'See which times are free.', 'Book a visit'),
    ]
    const region = {
      eyebrow: 'Where we work',
      title: 'In and around town',
      body: 'Not sure whether we come to you? Write to us.',
      imageUrl: picture('map-lake'),
      imageAlt: 'Map of the service area',
    }
    const area = [
      section('featureZigzag', { items: [region] }),
      questions('Before we come', {
        'Do I have to be at home?': 'Somebody has to let us in.',
        'How do I pay?': 'We tell you when we agree on the work.',
      }),
    ]
    // The home page has to stay first. The new titles leave the slugs alone, so links to the
    // catalog and the contact page still work.
    return [
      ['home', 'Home', home],
      catalog('Book a visit'),
      ['service-area', 'Service area', area],
      contact('Get a quote', 'Describe the job, and where it is.'),
    ]
  },
}
