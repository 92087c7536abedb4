import { section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, figures, SERVICES, type TemplateDesign } from './design'

const BAND = '#201f26'
const joining = { ctaText: 'Join a class', ctaLink: SERVICES }

const plans = [
  { name: 'Drop in', price: '$22', features: ['Any class', 'Mat and towel'], ...joining },
  {
    name: 'Unlimited',
    price: '$129',
    ribbon: 'A month',
    featured: true,
    features: ['Every class', 'A guest pass'],
    ...joining,
  },
  { name: 'Ten classes', price: '$180', features: ['Good for six months', 'Share with a friend'], ...joining },
]

const pillars = [
  { label: '6 am', heading: 'Strength', summary: 'Few lifts, done well, a little heavier each week.' },
  { label: 'Noon', heading: 'Conditioning', summary: 'Thirty minutes, and back at your desk by one.' },
  { label: '8 pm', heading: 'Mobility', summary: 'Low light, long holds, and better sleep.' },
  { label: 'Sunday', heading: 'Foundations', summary: 'Every movement from the start, for your first month.' },
]

const coaches = [
  ['Kai Brooks', 'Strength', 'portrait-man-beard-night-kai'],
  ['Rosa Vidal', 'Conditioning', 'portrait-woman-curly-night-rosa'],
  ['Mina Lee', 'Mobility', 'portrait-woman-bob-fair-night-mina'],
] as const

export const trainingClub: TemplateDesign = {
  key: 'training-club',
  name: 'Training Club',
  versions: ['1.0.0'],
  theme_key: 'starter',
  theme_id: 1,
  thumbnail: 'treatment-movement-night',
  tagline: 'Small classes, early and late.',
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
  pages(picture) {
    const home = [
      section('hero', {
        eyebrow: 'Ten to a class',
        heading: 'Show up. We do the rest.',
        subheading: 'Coached strength and mobility, before and after work.',
        ...joining,
        backgroundUrl: picture('interior-movement-night'),
        overlay: 0.6,
        heroHeight: 76,
      }),
      section('featurePillars', { title: 'Four ways to train', background: BAND, pillars }),
      figures([
        ['10', 'people at most'],
        ['21', 'classes a week'],
        ['3', 'coaches who know you'],
        ['$0', 'joining fee'],
      ]),
      closing('Your first class is on us', 'Bring shoes. We have everything else.', 'Pick a class'),
    ]
    const team = section('teamGrid', {
      title: 'Your coaches',
      items: coaches.map(([name, role, image]) => ({ name, role, image: picture(image) })),
      gap: 24,
    })
    return [
      ['home', 'Home', home],
      catalog('Classes'),
      ['memberships', 'Memberships', [section('pricingTable', { title: 'No contracts', titleAlign: 'center', plans })]],
      ['coaches', 'Coaches', [team]],
      contact('Ask a coach', 'Injured, or new to all this? Tell us, and we will suggest a class.'),
    ]
  },
}
