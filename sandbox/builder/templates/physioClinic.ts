/*
 * Describes the physiotherapy clinic's template. The practitioners and the areas of treatment are
 * plain data at the top; `pages` resolves the picture names and arranges everything into a home
 * page, a first visit page and a team page, with the shared catalog and contact pages among them.
 * The call to action on the home page relies on the default link of `closing`, which leads to the
 * catalog.
 */
import { section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, questions, SANS, SERVICES, steps, type TemplateDesign } from './design'

/**
 * Specialty first, then the portrait's picture name; the destructuring in `team` depends on this
 * order.
 */
const practitioners = [
  ['Sports injuries', 'portrait-woman-bob-glasses-lake-hana'],
  ['Back and neck', 'portrait-man-crop-dark-lake-daniel'],
  ['After surgery', 'portrait-woman-curly-lake-ines'],
] as const

const pillars = [
  {
    label: 'Back and neck',
    heading: 'Sit, lift and sleep again',
    summary: 'Hands-on care, and exercises that fit a working day.',
  },
  {
    label: 'Sport',
    heading: 'Return with a plan',
    summary: 'From the first step to the first match.',
  },
  { label: 'After surgery', heading: 'Recover steadily', summary: 'Exercises at your own pace.' },
  {
    label: 'Balance',
    heading: 'Stay sure on your feet',
    summary: 'Gentle strength for stairs, ice and grandchildren.',
  },
]

/**
 * The radius of 12 stays below the limit of 20, so buttons keep the same corners as cards. `SANS`
 * gives the main heading a weight of 800.
 */
export const physioClinic: TemplateDesign = {
  key: 'physio-clinic',
  name: 'Physiotherapy Clinic',
  versions: ['2.0.0'],
  theme_key: 'minimal',
  theme_id: 2,
  thumbnail: 'interior-treatment-lake',
  tagline: 'Physiotherapy for everyday life and sport.',
  look: {
    accent: '#14657d',
    second: '#a4571c',
    ink: '#12303b',
    body: '#3c535c',
    ground: '#f6fafb',
    band: '#e2eff2',
    headingFont: SANS,
    radius: 12,
    menu: 'underline',
  },
  pages(picture) {
    // The background of the pillars repeats the look's `band` by value, so a new band color has to
    // be entered in both places.
    const home = [
      section('heroSplit', {
        heading: 'Move without thinking about it',
        subheading: 'An assessment first, then a plan that you understand.',
        ctaText: 'Book an assessment',
        ctaLink: SERVICES,
        image: picture('treatment-movement-lake'),
      }),
      section('featurePillars', { title: 'What we treat', background: '#e2eff2', pillars }),
      closing('Start with an assessment', 'Choose a time that suits you.', 'See free times'),
    ]
    // The steps show in the order of their keys, which is the order of the visit, and four keys
    // make four columns.
    const firstVisit = [
      steps('Your first visit', {
        Listen: 'What hurts, since when, and what you want back.',
        Examine: 'Strength, range and the way you move.',
        Treat: 'What helps now.',
        Plan: 'Exercises for home, and a date to review them.',
      }),
      questions('Patients often ask', {
        'Do I need a referral?': 'Some insurers want one before they pay, so check your plan.',
        'What should I wear?': 'Anything that you can move in.',
        'How many visits will I need?': 'We talk about that after the assessment.',
      }),
    ]
    const team = section('teamGrid', {
      title: 'Our practitioners',
      items: practitioners.map(([role, image]) => ({ name: 'Physiotherapist', role, image: picture(image) })),
      gap: 24,
    })
    // Only the catalog's title changes here: its slug stays `services-classic`, where the
    // assessment button and the closing link point.
    return [
      ['home', 'Home', home],
      catalog('Treatments'),
      ['first-visit', 'First visit', firstVisit],
      ['practitioners', 'Practitioners', [team]],
      contact('Ask the front desk', 'Please keep medical details for your appointment.'),
    ]
  },
}
