import { section } from '../../public_site/demo/pageParts'
import {
  CONTACT,
  catalog,
  closing,
  contact,
  figures,
  questions,
  SANS,
  SERVICES,
  steps,
  type TemplateDesign,
} from './design'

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
  tagline: 'Licensed, insured and on time.',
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
    const home = [
      section('hero', {
        eyebrow: 'Seven days a week',
        heading: 'We come to you.<br/>On time.',
        subheading: 'A two-hour window, and a fixed price before we start.',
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
      section('cultureValues', { title: 'One call, three trades', items: jobs }),
      steps('How a visit works', {
        Book: 'Choose a window that suits you.',
        Agree: 'We look, explain and name the price.',
        Done: 'We fix it, tidy up and send photos.',
      }),
      figures([
        ['96%', 'fixed on the first visit'],
        ['2 years', 'guarantee on our work'],
        ['12', 'vans on the road'],
        ['$0', 'call-out charge'],
      ]),
      closing('Something dripping?', 'There is usually a van free tomorrow.', 'Book a visit'),
    ]
    const region = {
      eyebrow: 'Where we work',
      title: 'Forty kilometers around town',
      body: 'No travel charge inside the ring road. Further out, ask us: we are often nearby anyway.',
      imageUrl: picture('map-lake'),
      imageAlt: 'Map of the service area',
    }
    const area = [
      section('featureZigzag', { items: [region] }),
      questions('Before we come', {
        'Do I have to be at home?': 'Somebody over eighteen has to let us in.',
        'How do I pay?': 'By card at the door, or by a link afterwards.',
      }),
    ]
    return [
      ['home', 'Home', home],
      catalog('Book a visit'),
      ['service-area', 'Service area', area],
      contact('Get a quote', 'Describe the job, and we answer the same day.'),
    ]
  },
}
