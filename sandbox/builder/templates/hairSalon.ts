/*
 * Describes the hair salon template. Its texts and picture names stand in small tables at the top,
 * and `pages` turns them into cards and a gallery once it is given the function that makes an
 * address from a picture's name. The home page leads to the catalog and to the stylists' page,
 * while the lookbook is reached from the menu.
 */
import { section } from '../../public_site/demo/pageParts'
import { catalog, closing, contact, SERIF, SERVICES, type TemplateDesign } from './design'

/**
 * Name, description and picture name, in that order. `as const` makes each row a tuple of three,
 * so the compiler checks the destructuring below.
 */
const menu = [
  ['Cut and finish', 'A conversation first, then a shape that suits your mornings.', 'treatment-haircut-blush'],
  ['Color', 'Gloss, balayage or a whole new you.', 'treatment-color-blush'],
  ['Occasions', 'Hair and make-up for the days with photographs.', 'treatment-makeup-blush'],
] as const

/**
 * The specialty and the portrait's picture name; every card shows the same neutral name until the
 * business enters its own.
 */
const stylists = [
  ['Cuts and curls', 'portrait-woman-curly-dark-blush-amara'],
  ['Color', 'portrait-woman-bob-fair-blush-lena'],
  ['Short cuts', 'portrait-man-quiff-blush-theo'],
] as const

const lookbook = ['interior-salon-blush', 'treatment-nails-blush', 'product-serum-blush', 'interior-reception-blush']

export const hairSalon: TemplateDesign = {
  key: 'hair-salon',
  name: 'Hair Salon',
  versions: ['1.0.0'],
  theme_key: 'modern',
  theme_id: 4,
  thumbnail: 'interior-salon-blush',
  tagline: 'Color and cuts.',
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
    // The second button's link repeats the slug `stylists` from the list returned below, so rename
    // both together. The overlay has the color of the look's `ground`, and at 0.78 it covers most
    // of the picture.
    const banner = section('hero', {
      eyebrow: 'Hair and color',
      heading: 'Hair that feels like you',
      subheading: 'Color, cuts and a conversation first.',
      ctaText: 'Book a chair',
      ctaLink: SERVICES,
      secondaryCtaText: 'Meet the stylists',
      secondaryCtaLink: '?page=stylists',
      backgroundUrl: picture('interior-salon-blush'),
      overlayColor: '#fdf8fa',
      overlay: 0.78,
      heroHeight: 70,
    })
    // Every card links to the catalog, since these are examples and not bookable records.
    const offers = section('serviceGrid', {
      title: 'The menu',
      items: menu.map(([name, description, image]) => ({
        name,
        description,
        image: picture(image),
        link: SERVICES,
      })),
      lightboxEnabled: false,
    })
    const team = section('teamGrid', {
      title: 'Your stylists',
      items: stylists.map(([role, image]) => ({ name: 'Stylist', role, image: picture(image) })),
      gap: 24,
    })
    // The four pictures form two rows of two from the `sm` width up, and a single column below it.
    const gallery = section('gallery', {
      title: 'Lookbook',
      images: lookbook.map((name) => picture(name)),
      columns: { xs: 1, sm: 2 },
      tile: { aspectRatio: '4/3' },
    })
    return [
      ['home', 'Home', [banner, offers, closing('Your chair is waiting', 'See which times are free.', 'Book now')]],
      catalog(),
      ['stylists', 'Stylists', [team]],
      ['lookbook', 'Lookbook', [gallery]],
      contact('Say hello', 'Not sure what to book? Tell us about your hair.'),
    ]
  },
}
