import { section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, SERIF, SERVICES, type TemplateDesign } from './design'

const menu = [
  [
    'Cut and finish',
    'A conversation first, then a shape that suits your mornings.',
    'from $65',
    'treatment-haircut-blush',
  ],
  ['Color', 'Gloss, balayage or a whole new you, kind to the hair.', 'from $120', 'treatment-color-blush'],
  ['Occasions', 'Hair and make-up for the days with photographs.', 'from $90', 'treatment-makeup-blush'],
] as const

const stylists = [
  ['Amara Bell', 'Cuts and curls', 'portrait-woman-curly-dark-blush-amara'],
  ['Lena Fischer', 'Color', 'portrait-woman-bob-fair-blush-lena'],
  ['Theo Marsh', 'Short cuts', 'portrait-man-quiff-blush-theo'],
] as const

const lookbook = ['interior-salon-blush', 'treatment-nails-blush', 'product-serum-blush', 'interior-reception-blush']

export const hairSalon: TemplateDesign = {
  key: 'hair-salon',
  name: 'Hair Salon',
  versions: ['1.0.0'],
  theme_key: 'modern',
  theme_id: 4,
  thumbnail: 'interior-salon-blush',
  tagline: 'Color, cuts and honest advice.',
  look: {
    accent: '#8a3b5f',
    second: '#3f5a4b',
    ink: '#2e1c26',
    body: '#54404b',
    ground: '#fdf8fa',
    band: '#f8e6ec',
    headingFont: SERIF,
    radius: 6,
    menu: 'text',
  },
  pages(picture) {
    const banner = section('hero', {
      eyebrow: 'Hair and color',
      heading: 'A cut that grows out well',
      subheading: 'Color, cuts and honest advice from stylists who listen.',
      ctaText: 'Book a chair',
      ctaLink: SERVICES,
      secondaryCtaText: 'Meet the stylists',
      secondaryCtaLink: '?page=stylists',
      backgroundUrl: picture('interior-salon-blush'),
      overlayColor: '#fdf8fa',
      overlay: 0.78,
      heroHeight: 70,
    })
    const offers = section('serviceGrid', {
      title: 'The menu',
      items: menu.map(([name, description, price, image]) => ({
        name,
        description,
        price,
        image: picture(image),
        link: SERVICES,
      })),
      lightboxEnabled: false,
    })
    const voices = section('testimonials', {
      title: 'Heard at the mirror',
      items: [
        { quote: 'Six weeks on, and it still falls into place by itself.', author: 'Marta' },
        { quote: 'They talked me out of bangs. I will never go anywhere else.', author: 'Josie' },
      ],
      maxWidth: 'md',
    })
    const team = section('teamGrid', {
      title: 'Your stylists',
      items: stylists.map(([name, role, image]) => ({ name, role, image: picture(image) })),
      gap: 24,
    })
    const gallery = section('gallery', {
      title: 'Lookbook',
      images: lookbook.map((name) => picture(name)),
      columns: { xs: 1, sm: 2 },
      tile: { aspectRatio: '4/3' },
    })
    return [
      [
        'home',
        'Home',
        [banner, offers, voices, closing('Your chair is waiting', 'Booking takes a minute.', 'Book now')],
      ],
      catalog(),
      ['stylists', 'Stylists', [team]],
      ['lookbook', 'Lookbook', [gallery]],
      contact('Say hello', 'Not sure what to book? Tell us about your hair.'),
    ]
  },
}
