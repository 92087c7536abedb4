/*
 * Holds the copy, links and icons of the website builder page as plain records, with no JSX. The
 * section components map over some of these records, and the metadata module reads the features,
 * launch steps and FAQ again for structured data, so one edit can change both the page and its
 * schema. Links come in two shapes: link() gives a label and an href, while records written by
 * hand mostly use "to".
 */
import CreditCardOutlined from '@mui/icons-material/CreditCardOutlined'
import DashboardCustomizeOutlined from '@mui/icons-material/DashboardCustomizeOutlined'
import DevicesOutlined from '@mui/icons-material/DevicesOutlined'
import InsightsOutlined from '@mui/icons-material/InsightsOutlined'
import LanguageOutlined from '@mui/icons-material/LanguageOutlined'
import ShieldOutlined from '@mui/icons-material/ShieldOutlined'
import { link } from '../landing/landingRecords'
import type { MarketingCta } from '../shared/blocks/marketingCta'

/**
 * The hero, the first offer and the closing block send visitors here, so a new sign-up route needs
 * changing just once in this module.
 */
const websiteBuilderRegisterPath = '/register'

/**
 * The promise of a free site before subscribing is repeated in the offers and the FAQ. When the
 * terms change, change those texts together with this one.
 */
export const websiteBuilderHero = {
  badge: 'Free Website Builder for Small Business',
  title: 'A website for your small business, with free hosting',
  subtitle:
    'Every account gets a free website at the Korvanta address followed by your company’s slug, even before you subscribe. Booking and payments are built in.',
  primaryCta: link('Start your free website', websiteBuilderRegisterPath),
  secondaryCta: link('See booking in action', '/booking'),
}

export const websiteBuilderQuote = 'I picked a template after closing time, and had a booking before we opened.'

/**
 * Each icon is a component, not an element, so whoever renders it must create the element. The
 * keyword is a search phrase that goes into the schema's featureList in this same order, starting
 * with "no-code website builder". An entry without a keyword would leave a hole in that list.
 */
export const websiteBuilderFeatures = [
  {
    icon: DashboardCustomizeOutlined,
    title: 'Drag, drop, publish',
    description: 'Build pages from sections, galleries, testimonials and booking blocks. No code is needed.',
    keyword: 'no-code website builder',
  },
  {
    icon: CreditCardOutlined,
    title: 'Payments from day one',
    description: 'Connect Stripe and take deposits or full payments, or keep a card on file.',
    keyword: 'website builder with Stripe integration',
  },
  {
    icon: LanguageOutlined,
    title: 'Your domain, or ours',
    description: 'Use your free Korvanta address or connect a domain that you own. SSL is set up automatically.',
    keyword: 'website builder with free domain and hosting',
  },
  {
    icon: InsightsOutlined,
    title: 'Found, then measured',
    description: 'Set how each page appears in search. Client visits, bookings and revenue show in one dashboard.',
    keyword: 'SEO-friendly website builder',
  },
  {
    icon: DevicesOutlined,
    title: 'Templates for your trade',
    description: 'Start from a design for your industry that fits a phone as well as a desktop.',
    keyword: 'responsive website templates',
  },
  {
    icon: ShieldOutlined,
    title: 'Care for customer data',
    description:
      'Pages are served over SSL, staff access follows roles, and card details go to Stripe, not to your site.',
    keyword: 'secure SSL website builder',
  },
]

/**
 * The two entries differ in shape: the second alone has smallPrint and a button variant, so a
 * reader must cope with both being undefined. "as const" keeps the variant as the literal
 * "outlined"; without it the type would widen to string and no longer fit a prop that takes a
 * fixed set of variants.
 */
export const websiteBuilderOffers = [
  {
    overline: 'Free by default',
    title: 'Your site comes with your account',
    body: 'It is live on a free Korvanta address right after you sign up. Keep it before you subscribe, and connect your own domain whenever you like.',
    cta: { label: 'Claim your free site', to: websiteBuilderRegisterPath },
  },
  {
    overline: 'Done-for-you option',
    title: 'Website Design Service',
    body: 'Buying the service opens a design ticket. Our team collects your requirements, builds the site and publishes it.',
    smallPrint: 'Includes design, revisions and publishing. Buying a domain is not included; we help you connect it.',
    cta: { label: 'View pricing', to: '/pricing', variant: 'outlined' as const },
  },
]

/**
 * The written-out type checks each link against MarketingCta right here, so a wrong key is
 * reported at its entry and not where the list is rendered. It also lets links with "to" and links
 * with "href" and "target" stand in one array.
 */
export const websiteBuilderResources: { overline: string; title: string; body: string; links: MarketingCta[] }[] = [
  {
    overline: 'Docs & onboarding',
    title: 'Launch guides',
    body: 'Step by step through pages, booking flows, Stripe, DNS and moving your domain.',
    links: [
      { label: 'Read the docs', to: '/docs#user-guides' },
      // A file of the server, which the router does not know.
      { label: 'Download sitemap', href: '/sitemap.xml', target: '_self' },
    ],
  },
  {
    overline: 'SEO resources',
    title: 'Ready for indexing',
    body: 'Canonical URLs, sharing tags and your sitemap are updated when you publish.',
    links: [
      { label: 'View SEO checklist', to: '/docs#user-guides' },
      { label: 'Contact rollout team', to: '/contact' },
    ],
  },
  {
    overline: 'Customer stories',
    title: 'From visit to booking',
    body: 'Templates lead visitors to your services, and the analytics hub shows the bookings that follow.',
    links: [
      { label: 'Explore industries', to: '/booking' },
      { label: 'Schedule a walkthrough', to: '/contact' },
    ],
  },
]

/** Two columns of two. */
export const websiteBuilderCapabilities = [
  [
    {
      title: 'Section controls, without code',
      text: 'Set each section’s alignment, maximum width and spacing, or let it bleed to the edge of the page. It works for heroes, galleries, service grids and FAQs, with no style sheet to edit.',
    },
    {
      title: 'Drafts, Preview & History',
      text: '<strong>Save</strong> keeps your changes private until you publish. <strong>Full-page preview</strong> shows the page as a visitor will see it, and <strong>Website checkpoints</strong> bring back an earlier version.',
    },
  ],
  [
    {
      title: 'Assets & image optimization',
      text: 'Upload a picture to <strong>Assets</strong> once and use it on any page; smaller variants keep pages quick. Prefer WEBP or JPG, and give each picture an alt text.',
    },
    {
      title: 'Navigation styling presets',
      text: 'Choose a pill, underline or ghost menu, then set its hover and active colors and its spacing. A preview stays in view while you scroll through the options.',
    },
  ],
]

/**
 * BuilderIndustries uses the href as its React key, so two entries must not share one. The
 * vertical travels in the query string: "Salons & spas" leads to /booking with vertical set to
 * salon.
 */
export const websiteBuilderVerticals = [
  link('Salons & spas', '/booking?vertical=salon'),
  link('Coaches & consultants', '/booking?vertical=coach'),
  link('Tutors & educators', '/booking?vertical=tutor'),
  link('Healthcare clinics', '/booking?vertical=clinic'),
  link('Multi-location teams', '/booking?vertical=multi-location'),
  link('Creative studios', '/booking?vertical=creative'),
]

/**
 * These reach the page as the links of the industries block, not through a list of their own.
 * Several point at an anchor within the docs, which has to exist there under the same name.
 */
export const websiteBuilderQuickLinks = [
  link('Explore templates', '/docs#user-guides'),
  link('Connect Stripe payments', '/docs#getting-started'),
  link('Set up domains + SSL', '/help/domains'),
  link('See booking in action', '/booking'),
]

/**
 * Order carries meaning here, because both the page and the HowTo schema number the steps by their
 * index. The count is also written out as "five steps" in the BuilderSteps title and in the schema
 * description, so adding or removing a step means editing both texts. Titles serve as React keys
 * and must stay unique.
 */
export const websiteBuilderLaunchSteps = [
  { title: 'Create your account', text: 'It is free, and you need no card to publish your first site.' },
  { title: 'Pick a template', text: 'Look through the gallery and import the design that suits your business.' },
  { title: 'Make the pages yours', text: 'Drag blocks into place, then add your own words, pictures and colors.' },
  { title: 'Connect Stripe and booking', text: 'Add your services and choose how clients pay when they book.' },
  { title: 'Publish on your domain', text: 'Go live, connect your domain, and follow bookings in your analytics.' },
]

/**
 * Read by BuilderFaq for the page and by faqSchema for the structured data, which keeps the two
 * word for word the same. The answers are plain text, unlike the capabilities, whose strong tags
 * go through TaggedText. The first answer and the first launch step both say that no card is
 * needed, so they must change together.
 */
export const websiteBuilderFaq = [
  {
    question: 'Is the website builder free for small businesses?',
    answer: 'Yes. Every account includes the builder and hosting on a Korvanta address. You need no card to publish.',
  },
  {
    question: 'Can I keep my site before I subscribe?',
    answer:
      'Yes. Every account has a free website at the Korvanta address followed by the company’s slug. It stays there while you decide on a plan.',
  },
  {
    question: 'Can clients book on my site?',
    answer: 'Yes. Your services page shows live availability. Bookings go straight onto your team’s calendar.',
  },
  {
    question: 'Is Stripe included?',
    answer:
      'The connection is built in. You link your own Stripe account, and choose between full payment, a deposit and a card on file.',
  },
  {
    question: 'Can I use my own domain?',
    answer: 'Yes. Add the DNS records that Korvanta shows you and verify them. SSL is then set up automatically.',
  },
  {
    question: 'Does it suit salons, tutors and coaches?',
    answer: 'Yes. It is made for businesses that sell their time. Start from a template and add your own services.',
  },
  {
    question: 'Can someone build the site for me?',
    answer:
      'Yes. The Website Design Service is a one-time add-on. Our team collects your requirements, then builds and publishes the site.',
  },
]

/**
 * The button sits under "primary" here but under "primaryCta" in the hero, so the two records
 * cannot be swapped for one another.
 */
export const websiteBuilderClosing = {
  overline: 'Launch in minutes',
  title: 'Your next client is looking for you',
  body: 'Start your free website now, and take bookings as soon as you publish.',
  primary: link('Build my website', websiteBuilderRegisterPath),
}
