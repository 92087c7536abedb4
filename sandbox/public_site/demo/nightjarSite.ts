/*
 * Holds the whole demo site of a barber shop as plain data: the company, its pages and its site
 * settings. Pages and settings are functions because their pictures need addresses that are known
 * only when the site is seeded. Colours, the page style, the price list and the visit section are
 * defined once and used in several places. Links between pages are written by hand, so a page's id
 * and the addresses that point to it have to be changed together.
 */
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { type DemoPage, type Picture, page, paragraphs, section } from './pageParts'

/** A second tenant with another look: dark, its header over the pictures, and a menu written by hand. */
export const nightjarCompany = {
  slug: 'nightjar-barbers',
  name: 'Nightjar Barbers',
  description: 'Late cuts and clean shaves.',
  email: 'hello@nightjar-barbers.test',
  phone: '+1 604 555 0177',
  address: '9 Lantern Street',
  city: 'Vancouver',
  country_code: 'CA',
  currency: 'CAD',
  timezone: 'America/Vancouver',
  custom_domain: null,
}

/**
 * The ground of the pages, the theme and the header. The button text and the header's transparent
 * background spell the same colour out, the latter as 23,22,27, which is 17, 16 and 1b in
 * hexadecimal, so a new value has to go there too.
 */
const GROUND = '#17161b'
/**
 * The accent, shared by links, buttons, the theme's primary colour and the menu's hover and active
 * states. Text on the buttons is dark, so a much darker accent would make it hard to read.
 */
const GOLD = '#d9a75f'
/**
 * The light tone for headings, the menu, the header's text and the footer's links, all of which
 * stand on dark grounds.
 */
const SAND = '#f0e4d0'

/**
 * The style section that opens each page's list below. The pages share this one object, so a
 * change here shows on all of them, and a new page needs it as well to look like the others. The
 * secondary background is written out again in the home page's pillars, and the body colour again
 * in the footer, so those copies must follow by hand.
 */
const look = section(
  'pageStyle',
  {
    backgroundColor: GROUND,
    headingColor: SAND,
    bodyColor: '#cfc4b4',
    linkColor: GOLD,
    headingFont: 'Futura, "Century Gothic", "Avenir Next", sans-serif',
    heroHeadingShadow: '0 2px 30px rgba(0,0,0,0.6)',
    cardBg: '#232028',
    cardRadius: 4,
    cardShadow: '0 20px 50px rgba(0,0,0,0.45)',
    btnBg: GOLD,
    btnColor: '#17161b',
    btnRadius: 2,
    secondaryBackground: '#201d25',
    pageBottomSpacing: 80,
  },
  { py: 0 },
)

/**
 * Shown on the home page and on the prices page, so that both quote the same. Prices and durations
 * are display text: changing them here does not touch any service that can be booked, and the
 * buttons lead to the general list of services instead of a particular one. The middle entry alone
 * has a ribbon and is marked as featured.
 */
const prices = [
  {
    name: 'The cut',
    price: '$42',
    features: ['40 minutes', 'Wash and hot towel', 'Neck cleaned up after two weeks, free'],
    ctaText: 'Book the cut',
    ctaLink: '/services',
  },
  {
    name: 'Cut and shave',
    price: '$74',
    ribbon: 'Most booked',
    features: ['75 minutes', 'Straight razor, warm lather', 'A glass of something'],
    ctaText: 'Book both',
    ctaLink: '/services',
    featured: true,
  },
  {
    name: 'The beard',
    price: '$34',
    features: ['30 minutes', 'Shape, line and oil', 'Advice on growing pains'],
    ctaText: 'Book the beard',
    ctaLink: '/services',
  },
]

/**
 * Used on the home page and on the contact page. It is a function because the map's address comes
 * from the picture helper. The body carries HTML line breaks, so text added here is markup and
 * needs its special characters escaped. The opening hours are repeated in the footer, and the
 * street in the company's record and in the home page's description.
 */
const visit = (picture: Picture) =>
  section('featureZigzagModern', {
    items: [
      {
        eyebrow: 'Find the lantern',
        title: '9 Lantern Street',
        body: 'Vancouver, down four steps, under the brass lamp.<br/><br/>Tuesday to Saturday, 2 pm to 11 pm',
        imageUrl: picture('map-night'),
        imageAlt: 'Map: Lantern Street, one block from the water',
      },
    ],
  })

/**
 * The first argument of a page is its id, which the links use as ?page=story or ?page=prices; the
 * second is its title. The two can differ: the page with the id contact is titled Visit. Only the
 * home page is marked as such, and sort_order counts from 0 in the same order as the menu. The
 * carousel also links to the prices page, so renaming that id means changing the slide, the menu
 * and the footer. An intervalMs of 7000 is seven seconds for a slide.
 */
export const nightjarPages = (picture: Picture): DemoPage[] => [
  page(
    'home',
    'Home',
    [
      look,
      section('heroCarousel', {
        slides: [
          {
            eyebrow: 'Open until eleven',
            heading: 'Good hair keeps late hours',
            subheading: 'Cuts and shaves for people who finish work when the shops are closed.',
            ctaText: 'Take a chair',
            ctaLink: '/services',
            image: picture('interior-salon-night-home'),
          },
          {
            eyebrow: 'Straight razor',
            heading: 'Twenty quiet minutes',
            subheading: 'Warm lather, cold steel, no small talk unless you start it.',
            ctaText: 'See prices',
            ctaLink: '?page=prices',
            image: picture('treatment-shave-night-home'),
          },
        ],
        overlay: 0.3,
        heroHeight: 86,
        intervalMs: 7000,
      }),
      section('featurePillars', {
        title: 'What we are good at',
        caption: 'Four chairs, three barbers, one rule: nobody leaves until it is right.',
        background: '#201d25',
        pillars: [
          { label: 'Cuts', heading: 'Made to grow out', summary: 'Shapes that still look meant in week six.' },
          { label: 'Shaves', heading: 'Slow on purpose', summary: 'Two passes, three towels, no hurry.' },
          { label: 'Beards', heading: 'Honest lines', summary: 'We follow your jaw, not the fashion.' },
        ],
      }),
      section('pricingTable', {
        title: 'Three ways to sit down',
        titleAlign: 'center',
        layout: 'logo-cards',
        plans: prices,
      }),
      section('testimonials', {
        items: [
          { quote: 'I am a nurse. This is the only barber I have seen in daylight hours of my own.', author: 'Ravi' },
          { quote: 'Best shave in the city, and I have asked the whole kitchen.', author: 'Chef Anton' },
        ],
        maxWidth: 'md',
      }),
      visit(picture),
    ],
    {
      is_homepage: true,
      layout: 'full',
      sort_order: 0,
      seo_description: 'Cuts and shaves until 11 pm on Lantern Street, Vancouver.',
    },
  ),
  page(
    'story',
    'Story',
    [
      look,
      section('hero', {
        heading: 'Named after a bird that works nights',
        subheading: 'So do we.',
        backgroundUrl: picture('interior-reception-night-story'),
        overlay: 0.35,
        heroHeight: 60,
      }),
      section('richText', {
        body: paragraphs(
          'Nightjar began as one borrowed chair in the back of a jazz bar. The musicians came first, then the cooks, then everybody who owned an alarm clock for the wrong end of the day.',
          'The bar has closed. We kept the lamp, the records and the opening hours.',
        ),
        maxWidth: 'md',
      }),
      section('teamGrid', {
        title: 'Behind the chairs',
        items: [
          { name: 'Idris Cole', role: 'Founder', image: picture('portrait-man-beard-crop-dark-night-idris') },
          { name: 'June Park', role: 'Barber', image: picture('portrait-woman-bob-fair-night-june') },
          { name: 'Mateo Ruiz', role: 'Razor', image: picture('portrait-man-quiff-black-night-mateo') },
        ],
        gap: 24,
      }),
    ],
    { layout: 'full', sort_order: 1, seo_description: 'How a borrowed chair in a jazz bar became Nightjar Barbers.' },
  ),
  page(
    'prices',
    'Prices',
    [
      look,
      section('pricingTable', {
        title: 'Prices',
        intro: 'Taxes included. Students and night nurses pay ten dollars less.',
        plans: prices,
      }),
      section('faq', {
        title: 'Before you ask',
        items: [
          { question: 'Can I just walk in?', answer: 'After nine, usually. Before that, book.' },
          { question: 'Do you cut long hair?', answer: 'Gladly. Book two cuts in a row so that nobody has to rush.' },
        ],
        maxWidth: 'md',
      }),
    ],
    { sort_order: 2, seo_description: 'What a cut, a shave and a beard cost at Nightjar Barbers.' },
  ),
  page(
    'contact',
    'Visit',
    [
      look,
      visit(picture),
      section('contactForm', { title: 'Leave a note', intro: 'We read it when the lamp goes on.', maxWidth: 'md' }),
    ],
    { sort_order: 3, seo_description: 'Where to find Nightjar Barbers, and when.' },
  ),
]

/**
 * The menu is set to manual, so nav_items lists its entries by hand: a new page has to be added
 * there, and in the footer's links if it should appear there too. The last entry leads to the
 * services, which are no page of this list. The header lies over the pictures and starts out
 * see-through, which is why it has one set of colours for the top and another for when the page is
 * scrolled. The logo's address is spread in because TypeScript does not check spread properties
 * for names the type lacks.
 */
export const nightjarSettings = (picture: Picture): SiteSettings => ({
  site_title: 'Nightjar Barbers',
  favicon_url: picture('logo-mark-moon-night'),
  theme_overrides: {
    palette: { mode: 'dark', primary: { main: GOLD }, secondary: { main: '#8aa899' }, background: { default: GROUND } },
    shape: { borderRadius: 4 },
  } as SiteSettings['theme_overrides'],
  nav_style: {
    variant: 'text',
    font_weight: 600,
    text_transform: 'uppercase',
    item_spacing: 8,
    padding_x: 12,
    padding_y: 8,
    text: SAND,
    text_hover: GOLD,
    bg_hover: 'transparent',
    active_text: GOLD,
    active_bg: GOLD,
    brand_font_family: 'Futura, "Century Gothic", "Avenir Next", sans-serif',
    brand_font_size: 20,
  },
  nav_overrides: { menu_source: 'manual' },
  header: {
    overlay_hero: true,
    transparent_on_top: true,
    transparent_bg: 'rgba(23,22,27,0.35)',
    scrolled_bg: GROUND,
    scrolled_text_color: SAND,
    bg: GROUND,
    text_color: SAND,
    scroll_cta_enabled: true,
    scroll_cta_label: 'Take a chair',
    scroll_cta_href: '/services',
    nav_items: [
      { label: 'Home', href: 'home' },
      { label: 'Story', href: '?page=story' },
      { label: 'Prices', href: '?page=prices' },
      { label: 'Visit', href: '?page=contact' },
      { label: 'Book', href: '/services' },
    ],
    social_links: [{ icon: 'instagram', href: 'https://instagram.com/', label: 'Instagram' }],
    logo_width: 52,
    ...{ logo_url: picture('logo-mark-moon-night') },
  },
  footer: {
    bg: '#121116',
    text_color: '#cfc4b4',
    link_color: SAND,
    text: 'Tuesday to Saturday, 2 pm to 11 pm',
    columns: [
      {
        title: 'Nightjar',
        links: [
          { label: 'Story', href: '?page=story' },
          { label: 'Prices', href: '?page=prices' },
          { label: 'Visit', href: '?page=contact' },
        ],
      },
    ],
  },
  seo: { metaDescription: 'Cuts and shaves until 11 pm on Lantern Street, Vancouver.' },
})
