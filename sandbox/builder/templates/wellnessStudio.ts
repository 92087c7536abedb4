/*
 * Describes the default template, whose pages depend on the version asked for: the rituals page
 * belongs to every version but 1.0.0. The story text is shared by the home and about pages, and
 * the rituals table becomes the cards of its own page. Everything else follows the pattern of the
 * other designs, with the catalog and contact pages from the shared helpers.
 */
import { paragraphs, section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, SERIF, SERVICES, type Sketch, type TemplateDesign } from './design'

const STORY = 'A quiet room, a warm towel, and time that is yours.'

const rituals = [
  ['Warm stone massage', 'Slow pressure and heat for a back that has carried too much.', 'treatment-massage-sage'],
  ['Botanical facial', 'Cleansed, calmed and mixed for your skin on the day.', 'treatment-facial-sage'],
  ['Evening stretch', 'Quiet minutes on a mat, with nowhere to be.', 'treatment-movement-sage'],
] as const

/** The one that a new site starts from, so its home page is short and easily made one's own. */
export const wellnessStudio: TemplateDesign = {
  key: 'wellness-studio',
  name: 'Wellness Studio',
  versions: ['1.1.0', '1.0.0'],
  theme_key: 'starter',
  theme_id: 3,
  is_default: true,
  thumbnail: 'treatment-massage-sage',
  tagline: 'Unhurried treatments, booked online.',
  look: {
    accent: '#2f6b5a',
    second: '#a3562f',
    ink: '#1d2f2a',
    body: '#3b4d47',
    ground: '#f7faf8',
    band: '#e6efe9',
    headingFont: SERIF,
    radius: 20,
    menu: 'underline',
  },
  pages(picture, version) {
    // This background is a path of the application itself and doesn't go through `picture`, unlike
    // the story's image.
    const banner = section('hero', {
      heading: 'Time for yourself',
      subheading: 'Unhurried treatments, booked online.',
      ctaText: 'Book now',
      ctaLink: SERVICES,
      backgroundUrl: '/images/blocks/spa.svg',
      overlayColor: '#f7faf8',
      overlay: 0.35,
      heroHeight: 62,
    })
    const story = section('heroSplit', {
      heading: 'Our story',
      subheading: STORY,
      image: picture('interior-treatment-sage'),
    })
    const body = paragraphs(STORY, 'Tell your visitors who you are and what to expect.')
    const items = rituals.map(([name, description, image]) => ({
      name,
      description,
      image: picture(image),
      link: SERVICES,
    }))
    // The `Sketch` type keeps this a tuple of slug, title and sections; without it the compiler
    // would see a plain array of mixed values.
    const ritualsPage: Sketch = [
      'rituals',
      'Rituals',
      [
        section('serviceGrid', { title: 'Three ways to slow down', items, lightboxEnabled: false }),
        closing('An hour that is yours alone', 'See which times are free.', 'Find a time'),
      ],
    ]
    // Version 1.0.0 yields four pages, with About in third place. Version 1.1.0 yields five:
    // Rituals comes third, and About and Contact each move down by one.
    return [
      ['home', 'Home', [banner, story]],
      catalog(),
      ...(version === '1.0.0' ? [] : [ritualsPage]),
      ['about', 'About', [section('richText', { title: 'About us', body, maxWidth: 'md' })]],
      contact('Write to us', 'Tell us what you have in mind.'),
    ]
  },
}
