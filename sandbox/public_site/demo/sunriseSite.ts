/*
 * Puts together the pages and the site-wide settings of the demo studio. sunrisePages() fetches
 * the shared content once and hands it to small builders, one for each page with sections;
 * builders whose texts appear nowhere else take the picture function instead, or nothing. Each of
 * them starts its list with the same style section, so that the pages look alike, and lets page()
 * add ids and default flags. sunriseSettings() stands apart and supplies theme, menu, header,
 * footer and search data. The two halves meet in the links: an address with ?page= in a section or
 * in the footer refers to a page by its slug, so a slug cannot be changed alone.
 */
import type { DateTime } from 'luxon'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { type DemoPage, type Picture, page, paragraphs, section } from './pageParts'
import { type SunriseContent, sunriseContent } from './sunriseContent'

/**
 * Used for the page ground, the veil over the home picture, the theme's default background and the
 * header. softLight below repeats it in another notation, as rgba(255,250,244), so a new value has
 * to be converted and entered there too, or the fade would show a tint of its own.
 */
const CREAM = '#fffaf4'
/**
 * Colours headings, menu text and header text. The footer background has the same value written
 * out, and so does the style section of the section gallery; neither follows a change made here.
 */
const INK = '#4a2a22'

/**
 * One object serves all pages that have sections. This works because page() copies each section
 * before adding its id, so the original remains without one. The copy is shallow, however: the
 * props are the same object on each page, and changing them in one place would change them
 * everywhere. It stands first in each list, and its zero padding keeps it from opening a gap above
 * the first visible section.
 */
const look = section(
  'pageStyle',
  {
    backgroundColor: CREAM,
    headingColor: INK,
    bodyColor: '#5b463e',
    headingFont: 'Georgia, "Times New Roman", serif',
    heroHeadingShadow: 'none',
    cardBg: '#ffffff',
    cardRadius: 20,
    cardShadow: '0 14px 40px rgba(110,59,47,0.10)',
    btnRadius: 999,
    secondaryBackground: '#f9e4d4',
    pageBottomSpacing: 72,
  },
  { py: 0 },
)

/** Text on the left stays readable over the picture at any width. */
const softLight =
  'linear-gradient(90deg, rgba(255,250,244,0.85) min(100%, 560px), rgba(255,250,244,0) max(100%, 900px))'

/**
 * Over the hero picture, softLight holds its cream at 0.85 up to 560px, or up to the edge of
 * narrower screens, and then fades to nothing at 900px or at the right edge, whichever is further.
 * At 1200px the right edge is clear; at 700px it still has about 0.5; at 400px the whole width
 * stays at 0.85, behind the text. The services are copied to add a link, which leaves the shared
 * list as it was. The second zigzag row links to a post by slug, so that slug must exist in the
 * content. is_homepage overrides the false that page() sets by default.
 */
function home(picture: Picture, content: SunriseContent): DemoPage {
  const { services, reviews, posts, questions, products } = content
  return page(
    'home',
    'Home',
    [
      look,
      section('hero', {
        eyebrow: 'Harbour Lane, Toronto',
        heading: 'Come in tired.<br/>Leave sunlit.',
        subheading: 'Hair, skin and movement under one bright roof.',
        ctaText: 'Book a visit',
        ctaLink: '/services',
        secondaryCtaText: 'Meet the team',
        secondaryCtaLink: '?page=team',
        backgroundUrl: picture('interior-reception-sunrise-home'),
        overlayColor: CREAM,
        overlay: 0.3,
        overlayGradient: softLight,
        align: 'left',
        heroHeight: 72,
      }),
      section('serviceGrid', {
        title: 'What brings you in?',
        subtitle: 'Six things we do every day, and do well.',
        items: services.map((service) => ({ ...service, link: '/services' })),
        ctaText: 'See all services',
        ctaLink: '/services',
        hoverLift: true,
        lightboxEnabled: false,
      }),
      section('featureZigzagModern', {
        items: [
          {
            eyebrow: 'One visit',
            title: 'Your hair, your back and your coffee, in that order',
            body: 'Everything happens on one floor, so a colour can be followed by a massage without putting your coat on. Tell us how much time you have and we will arrange the rest.',
            imageUrl: picture('interior-salon-sage'),
            imageAlt: 'The salon with its three arched mirrors',
            ctaText: 'Look around',
            ctaLink: '?page=gallery',
          },
          {
            eyebrow: 'Before nine',
            title: 'Eight mats and a sunrise',
            body: 'Small morning classes for people who would never call themselves sporty. Priya corrects kindly and remembers names.',
            imageUrl: picture('treatment-movement-home-b'),
            imageAlt: 'A morning movement class',
            ctaText: 'Why so early?',
            ctaLink: '?page=blog&post=why-pilates-before-nine',
            align: 'right',
          },
        ],
      }),
      section('stats', {
        items: [
          { value: '11', label: 'years on Harbour Lane' },
          { value: '8', label: 'people who know your name' },
          { value: '4.9', label: 'average of 612 reviews' },
          { value: '24 h', label: 'to change your mind, free of charge' },
        ],
      }),
      section('testimonialCarousel', { title: 'Kind words', reviews, intervalMs: 7000 }),
      section('collectionShowcase', {
        title: 'Take a little sunshine home',
        subtitle: 'The things we reach for ourselves.',
        items: products,
        perView: { desktop: 4, tablet: 2, mobile: 1 },
        perks: [
          { icon: 'delivery', title: 'Free pick-up', subtitle: 'at the front desk' },
          { icon: 'quality', title: 'Used daily', subtitle: 'by our own team' },
          { icon: 'return', title: '30 days', subtitle: 'to bring it back' },
        ],
      }),
      section('blogList', {
        title: 'From the journal',
        posts: posts.slice(0, 3),
      }),
      section('faq', { title: 'Good to know', items: questions, maxWidth: 'md' }),
      section('cta', {
        title: 'There is a chair by the window',
        subtitle: 'See what is free this week. Booking takes a minute.',
        buttonText: 'Find a time',
        buttonLink: '/services',
        maxWidth: 'md',
      }),
    ],
    {
      is_homepage: true,
      sort_order: 0,
      seo_title: 'Sunrise Studio | Hair, skin and movement in Toronto',
      seo_description:
        'A bright little studio on Harbour Lane: cuts and colour, facials, massage and morning Pilates. Book online in a minute.',
    },
  )
}

/**
 * Takes just the picture function, since these texts occur on no other page. The carousel builds
 * its four picture names from room names with a common ending, so each of those rooms must be
 * known to the picture function under that ending. Four steps with columnsMd at 4 stand in one
 * row, and in two rows of two with columnsSm at 2; a fifth step would be left alone in a row. The
 * eleven years in the last title are also stated in the figures on the home page.
 */
const about = (picture: Picture) =>
  page(
    'about',
    'About',
    [
      look,
      section('heroSplit', {
        heading: 'A studio that opens with the sun',
        subheading:
          'Maya Okafor found the old sail loft on Harbour Lane in the winter of a bad year. It had no heating and the best morning light in the city. She signed the same day.',
        ctaText: 'Meet the team',
        ctaLink: '?page=team',
        image: picture('interior-reception-sage-about'),
      }),
      section('richText', {
        title: 'What we believe',
        body: paragraphs(
          'People do not come to a studio for a haircut. They come to feel like themselves again, and a haircut is one good way to get there. So is an hour of quiet, a strong back, or skin that has stopped complaining.',
          'That is why we put everything under one roof, hired people who listen, and left gaps in the calendar. Nobody here is paid by the minute, and nobody will sell you a shampoo unless you ask.',
        ),
        maxWidth: 'md',
      }),
      section('cultureValues', {
        title: 'How we work',
        items: [
          { icon: '☀️', title: 'Daylight first', text: 'Colour and skin are judged at the window, never under a lamp.' },
          {
            icon: '✂️',
            title: 'Listen, then cut',
            text: 'Every visit begins with a conversation, and it is never rushed.',
          },
          {
            icon: '♻️',
            title: 'Less, but better',
            text: 'Few products, refilled bottles, and honest advice about both.',
          },
        ],
      }),
      section('processSteps', {
        title: 'Your first visit',
        columnsMd: 4,
        columnsSm: 2,
        steps: [
          { title: 'Book', description: 'Choose a time online, or write to us.', meta: '1 minute' },
          { title: 'Arrive', description: 'Coat off, tea or coffee, a seat by the window.', meta: '5 minutes' },
          { title: 'Talk', description: 'What works, what does not, what you have time for.', meta: '10 minutes' },
          { title: 'Enjoy', description: 'The rest is ours. You may even nap.', meta: 'As long as it takes' },
        ],
      }),
      section('galleryCarousel', {
        title: 'Eleven years, one address',
        images: ['salon', 'movement', 'treatment', 'reception'].map((room) =>
          picture(`interior-${room}-sunrise-about`),
        ),
        aspectRatio: '21 / 9',
      }),
    ],
    {
      sort_order: 2,
      seo_description: 'How a draughty sail loft on Harbour Lane became a studio for hair, skin and movement.',
    },
  )

/**
 * The members are passed on as they are, so a field added to the team list reaches the section
 * without a change here. Eight people make two full rows at four columns and four at two. The
 * number eight in the title, in the first caption and in the description is plain text, as are the
 * three figures: none of them is counted from the list.
 */
const teamPage = ({ team }: SunriseContent) =>
  page(
    'team',
    'Team',
    [
      look,
      section('teamGrid', {
        title: 'Eight people, one kettle',
        subtitle: 'Ask for somebody by name when you book, or let us match you.',
        items: team,
        columnsMd: 4,
        columnsSm: 2,
        gap: 24,
      }),
      section('teamMetrics', {
        items: [
          { value: '74', label: 'years of experience', caption: 'between the eight of us' },
          { value: '6', label: 'languages', caption: 'including fluent small talk and silence' },
          { value: '5', label: 'training days a year', caption: 'for everybody, paid' },
        ],
      }),
      section('cta', {
        title: 'Room for one more?',
        subtitle: 'We hire rarely and keep people long. Tell us what you do best.',
        buttonText: 'Introduce yourself',
        buttonLink: '?page=contact',
        maxWidth: 'md',
      }),
    ],
    { sort_order: 3, seo_description: 'Stylists, therapists and a teacher: the eight people of Sunrise Studio.' },
  )

/**
 * The nine pictures give three full rows at three columns, and five rows at two columns, the last
 * with a single picture. The entries already have the url and alt that the section is given
 * elsewhere too, so they need no reshaping.
 */
const galleryPage = ({ gallery }: SunriseContent) =>
  page(
    'gallery',
    'Gallery',
    [
      look,
      section('gallery', {
        title: 'A look around',
        titleAlign: 'center',
        images: gallery,
        columns: { xs: 1, sm: 2, md: 3 },
        tile: { aspectRatio: '4/3', hoverLift: true },
        lightbox: { enabled: true },
      }),
    ],
    { sort_order: 4, seo_description: 'The salon, the movement room and the warmest treatment room in Toronto.' },
  )

/**
 * The fields are renamed for the tiles: the service becomes brand, and the time since the visit
 * takes the place of role, so a card reads '2 weeks ago' under the name. The rating is dropped. No
 * avatar is passed, and avatarSize is 0 to match. sort_order is 1, the same as for the Services
 * page; that one comes first in sunrisePages(), so a stable sort keeps it ahead.
 */
const reviewsPage = ({ reviews }: SunriseContent) =>
  page(
    'reviews',
    'Reviews',
    [
      look,
      section('testimonialTiles', {
        title: 'What clients say',
        caption: 'Collected after every visit, published as written.',
        titleAlign: 'center',
        testimonials: reviews.map(({ name, text, source, ago }) => ({
          brand: source,
          quote: text,
          author: name,
          role: ago,
        })),
        card: { padding: 3, gap: 2, radius: 2, avatarSize: 0 },
      }),
    ],
    { sort_order: 1, seo_description: 'What the clients of Sunrise Studio say about their visits.' },
  )

/**
 * The slug is 'blog' while title and menu say 'Journal'. Links use the slug, among them the one on
 * the home page that also names a post, so the visible name can change freely but the slug cannot.
 * All four posts are shown here, in two rows of two, where the home page stops at three.
 */
const blog = ({ posts }: SunriseContent) =>
  page(
    'blog',
    'Journal',
    [
      look,
      section('blogList', {
        title: 'The journal',
        subtitle: 'Short reads from the people behind the chairs.',
        posts,
        columnsMd: 2,
        columnsSm: 2,
        gap: 28,
      }),
    ],
    { sort_order: 5, seo_description: 'Notes on colour, skin, backs and mornings from the team of Sunrise Studio.' },
  )

/**
 * Opening hours, telephone and e-mail are written into the body as HTML, and again in the
 * structured data of sunriseSettings(), where the hours have the form 'Mo-Fr 07:00-20:00'. The
 * street stands in the footer as well. Nothing ties these together, so a change has to be made in
 * each place. The telephone link has the number without spaces, the visible text with them. The
 * form names no fields, so it relies on those that the section provides by itself.
 */
const contact = (picture: Picture) =>
  page(
    'contact',
    'Contact',
    [
      look,
      section('featureZigzag', {
        items: [
          {
            eyebrow: 'Find us',
            title: '48 Harbour Lane',
            body: 'Toronto, on the corner with the blue door.<br/><br/>Monday to Friday, 7 am to 8 pm<br/>Saturday, 8 am to 5 pm<br/>Sunday, we sleep in<br/><br/><a href="tel:+14165550134">+1 416 555 0134</a><br/><a href="mailto:hello@sunrise-studio.test">hello@sunrise-studio.test</a>',
            imageUrl: picture('map-sunrise'),
            imageAlt: 'Map: the studio on Harbour Lane, one street from the water',
          },
        ],
      }),
      section('contactForm', {
        title: 'Write to us',
        intro: '<p>We answer within a working day, usually with a suggestion.</p>',
        successMessage: 'Thank you! Nora will write back within a working day.',
        maxWidth: 'md',
      }),
    ],
    { sort_order: 6, seo_description: 'Address, opening hours and a form that a person reads.' },
  )

/**
 * The headings stand between the calls of paragraphs(), since a heading inside a paragraph is not
 * valid HTML. The page is left out of the menu and is reached through the legal links in the
 * footer, which name its slug. The limit of 24 hours also appears in the first of the shared
 * questions and in the figures on the home page, so all three have to agree.
 */
const policies = () =>
  page(
    'policies',
    'Studio policies',
    [
      look,
      section('richText', {
        title: 'Studio policies',
        body: `${paragraphs('Four short rules that keep the calendar kind to everybody.')}<h2>Changing your mind</h2>${paragraphs(
          'Move or cancel up to 24 hours before your visit, free of charge. After that we keep half of the price, because the chair stays empty.',
        )}<h2>Running late</h2>${paragraphs(
          'Ten minutes are fine. After fifteen we may have to shorten the treatment so that the next person starts on time.',
        )}<h2>Paying</h2>${paragraphs(
          'By card, online or at the front desk. Tips are welcome and go to the person who looked after you.',
        )}<h2>Not happy?</h2>${paragraphs('Tell us within a week and we will put it right, without a receipt and without a discussion.')}`,
        maxWidth: 'md',
      }),
    ],
    {
      show_in_menu: false,
      sort_order: 9,
      seo_description: 'Cancellations, late arrivals, payments and second chances.',
    },
  )

/**
 * Returns a new list of nine pages on each call. The section gallery is not among them; it is
 * built by its own function from the same kind of arguments. Slugs must be unique here, because
 * links choose a page by slug.
 */
export function sunrisePages(picture: Picture, now: DateTime): DemoPage[] {
  // Fetched once and shared, so a review or a post is the same object on each page that shows it.
  // Builders must therefore copy an entry before adding to it, as home() does with the services.
  const content = sunriseContent(picture, now)
  // The pages are listed in ascending sort_order, from 0 for the home page to 9 for the policies,
  // with a tie at 1. Home alone sets is_homepage; the other eight keep the false that page() gives
  // them.
  return [
    home(picture, content),
    // The built-in catalog draws it; its record gives it a place in the menu.
    page('services-classic', 'Services', [], { sort_order: 1 }),
    reviewsPage(content),
    about(picture),
    teamPage(content),
    galleryPage(content),
    blog(content),
    contact(picture),
    policies(),
  ]
}

/**
 * Settings that hold for the whole site and depend on pictures but not on the date. Colours given
 * as var(--korv-primary) are looked up by the browser, so they need that variable on the page,
 * while CREAM and INK are fixed values. logo_url comes in through a spread, which TypeScript
 * exempts from its check for unknown keys; the resulting object is the same as with a plain key.
 * The preview picture is the one behind the home page's hero. Footer links name pages by slug, and
 * the line break in the footer text separates motto and address.
 */
export const sunriseSettings = (picture: Picture): SiteSettings => ({
  site_title: 'Sunrise Studio',
  favicon_url: picture('logo-mark-sunrise'),
  theme_id: 1,
  theme_overrides: {
    palette: { primary: { main: '#b8492c' }, secondary: { main: '#4c7055' }, background: { default: CREAM } },
    shape: { borderRadius: 12 },
  },
  nav_style: {
    variant: 'underline',
    font_weight: 600,
    item_spacing: 4,
    padding_x: 10,
    padding_y: 6,
    text: INK,
    text_hover: 'var(--korv-primary)',
    bg_hover: 'var(--korv-primary)',
    active_bg: 'var(--korv-primary)',
    active_text: 'var(--korv-primary)',
    brand_font_family: 'Georgia, "Times New Roman", serif',
    brand_font_size: 22,
  },
  nav_overrides: { menu_source: 'pages', show_jobs_tab: false, products_tab_label: 'Shop', basket_tab_label: 'Basket' },
  header: {
    bg: CREAM,
    text_color: INK,
    logo_width: 56,
    padding_y: 6,
    ...{ logo_url: picture('logo-mark-sunrise') },
  },
  footer: {
    bg: '#4a2a22',
    text_color: '#fbeadb',
    text: 'Hair, skin and movement under one bright roof.\n48 Harbour Lane, Toronto',
    columns: [
      {
        title: 'Visit',
        links: [
          { label: 'Book online', href: '/services' },
          { label: 'Reviews', href: '?page=reviews' },
          { label: 'Contact', href: '?page=contact' },
          { label: 'My bookings', href: '?page=my-bookings' },
        ],
      },
      {
        title: 'Studio',
        links: [
          { label: 'About', href: '?page=about' },
          { label: 'Team', href: '?page=team' },
          { label: 'Open roles', href: '/jobs' },
          { label: 'Journal', href: '?page=blog' },
        ],
      },
    ],
    legal_links: [
      { label: 'Studio policies', href: '?page=policies' },
      { label: 'Privacy', href: '?page=privacy' },
      { label: 'Terms', href: '?page=terms' },
      { label: 'Cookies', href: '?page=cookies' },
    ],
    social_links: [
      { icon: 'instagram', href: 'https://instagram.com/', label: 'Instagram' },
      { icon: 'pinterest', href: 'https://pinterest.com/', label: 'Pinterest' },
    ],
  },
  seo: {
    metaDescription: 'Hair, skin and movement under one bright roof on Harbour Lane, Toronto.',
    ogImage: picture('interior-reception-sunrise-home'),
    structuredDataEnabled: true,
    structuredData: {
      '@context': 'https://schema.org',
      '@type': 'HealthAndBeautyBusiness',
      name: 'Sunrise Studio',
      telephone: '+1 416 555 0134',
      email: 'hello@sunrise-studio.test',
      address: {
        '@type': 'PostalAddress',
        streetAddress: '48 Harbour Lane',
        addressLocality: 'Toronto',
        addressCountry: 'CA',
      },
      openingHours: ['Mo-Fr 07:00-20:00', 'Sa 08:00-17:00'],
    },
  },
})
