/*
 * Builds one long page of sample sections that show the renderers' options side by side. The
 * shared studio texts come in once from sunriseContent, are reshaped into the props that different
 * section types take, and are then gathered in arrays, one for each group of related types. At the
 * end these arrays are flattened into one list, with dashed chapter headings between most groups,
 * and page() turns the list into a record and gives each section its id. Since ids are counted by
 * type in list order, the place of a section decides its anchor. Nothing is stored between calls:
 * the result depends on the two arguments alone.
 */
import type { DateTime } from 'luxon'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { type Picture, page, paragraphs, section } from './pageParts'
import { sunriseContent } from './sunriseContent'

/**
 * Every section type in two or more variants, on one page that no menu lists: the place to see what a change to a
 * renderer does. Open /sunrise-studio?page=all-sections.
 */
export function sectionGallery(picture: Picture, now: DateTime) {
  // Each call builds these lists anew, so reshaping them here cannot disturb the pages of the
  // site. The code below picks entries by position and takes slices, so the order and length of
  // the lists matter. The argument now has an effect on the dates of the posts and on nothing
  // else.
  const { services, team, reviews, posts, questions, gallery, products } = sunriseContent(picture, now)
  // The film is expected beside the drawing under the same name: an address ending in sunrise.svg
  // becomes one ending in sunrise.webm. The pattern is tied to the end, so an address with
  // anything after svg, such as a query, would pass through unchanged and lead to the picture.
  const video = picture('sunrise').replace(/svg$/, 'webm')
  // Later sections pick from this list by index: 0 is the salon, 1 movement, 2 treatment, 3
  // reception. Changing the order changes their pictures, and makes the alt text 'The salon'
  // beside rooms[0] wrong.
  const rooms = ['salon', 'movement', 'treatment', 'reception'].map((room) => picture(`interior-${room}-lake`))
  // Four entries that play the same film and differ in poster and caption, from 'Film 1' to 'Film
  // 4'.
  const films = rooms.map((poster, index) => ({ video, poster, caption: `Film ${index + 1}` }))

  // A chapter heading is itself a richText section with an empty body, so it takes part in the
  // numbering that page() does. Six chapters precede the first real richText sample, which
  // therefore gets the id richText-7; adding a chapter before it would make that richText-8.
  const chapter = (title: string): SiteSection =>
    section('richText', { title, body: '', maxWidth: 'xl' }, { py: 8, borderTop: '2px dashed currentColor' })

  // The two carousels show both forms in which slides can arrive: as an array of objects and as
  // one string of JSON. The first takes rooms 0 to 2 and the second takes room 3, so each room
  // appears once between them. The last heroSplit leaves out the picture and the button to show
  // the bare text.
  const heroes = [
    section('hero', {
      eyebrow: 'hero',
      heading: 'A picture behind centred text',
      subheading: 'With two buttons and a dark veil.',
      ctaText: 'First',
      ctaLink: '/services',
      secondaryCtaText: 'Second',
      secondaryCtaLink: '?page=about',
      backgroundUrl: picture('interior-salon-lake'),
      overlayColor: '#ffffff',
      overlay: 0.7,
    }),
    section('hero', {
      heading: 'A film behind text on the right',
      subheading: 'Half as high as the window.',
      backgroundVideo: video,
      image: picture('interior-movement-lake'),
      overlayColor: '#ffffff',
      overlay: 0.6,
      align: 'right',
      heroHeight: 50,
      contentMaxWidth: 'full',
      gutterX: 48,
    }),
    section('heroCarousel', {
      slides: ['First', 'Second', 'Third'].map((name, index) => ({
        heading: `${name} slide`,
        subheading: 'heroCarousel',
        image: rooms[index],
        ctaText: name,
        ctaLink: '#',
      })),
      overlayColor: '#ffffff',
      overlay: 0.65,
    }),
    section('heroCarousel', {
      slides: JSON.stringify([{ heading: 'One slide, stored as JSON text', image: rooms[3] }]),
      overlayColor: '#ffffff',
      overlay: 0.65,
      align: 'left',
    }),
    section('heroSplit', {
      heading: 'Text beside a picture',
      subheading: 'The picture tilts under the pointer.',
      ctaText: 'Go on',
      ctaLink: '#',
      image: rooms[2],
    }),
    section('heroSplit', { heading: 'Without a picture', subheading: 'Text to the right.', titleAlign: 'right' }),
  ]

  // The keys are renamed to those of the zigzag sections: description becomes body, image becomes
  // imageUrl. Index 0 is falsy, so the first row gets 'left' and the second 'right'. That side
  // stays with a row when the list is sliced: rows.slice(1) below is a single row that still says
  // 'Row 2' and 'right'.
  const rows = services.slice(0, 2).map(({ name, description, image }, index) => ({
    eyebrow: `Row ${index + 1}`,
    title: name,
    body: description,
    imageUrl: image,
    imageAlt: name,
    ctaText: 'Read on',
    ctaLink: '#',
    align: index ? 'right' : 'left',
  }))
  // The price travels as display text, not as a number: the first pillar has the label '60 min'
  // and a metric 'Price' with the value 'from $68'. Both featurePillars samples receive this same
  // array, so they differ in their options alone.
  const pillars = services.slice(0, 3).map(({ name, description, price, meta }) => ({
    label: meta,
    heading: name,
    summary: description,
    bullets: ['Point one', 'Point two'],
    metrics: [{ label: 'Price', value: price }],
  }))
  // The icon is the first letter of the name, 'C' for 'Cut and finish', so a name must not be
  // empty. All four bullets are handed over; nothing here shortens the list, and the wording of
  // the fourth tells the reader what to look for in the drawn card.
  const stories = services.slice(0, 3).map(({ name, description, price }) => ({
    icon: name[0],
    title: name,
    description,
    feature: 'Story',
    statLabel: 'Price',
    statValue: price,
    bullets: ['One', 'Two', 'Three', 'Four is left out'],
    ctaText: 'Read on',
    ctaLink: '#',
  }))
  // Types come in pairs with the same data, so a difference on screen comes from the options:
  // heading, width, layout or followSiteTheme. The second featureZigzagModern has no title at all,
  // and the second featureStories drops caption, legend and metrics, which shows the cards without
  // their surroundings.
  const features = [
    section('featureZigzag', { eyebrow: 'featureZigzag', title: 'Rows that change sides', items: rows }),
    section('featureZigzag', { title: 'Centred heading, one row', titleAlign: 'center', items: rows.slice(1) }),
    section('featureZigzagModern', { eyebrow: 'featureZigzagModern', title: 'Wider and calmer', items: rows }),
    section('featureZigzagModern', { items: rows.slice(0, 1), maxWidth: 'md' }),
    section('featurePillars', { badge: 'Badge', title: 'featurePillars', caption: 'In a grid.', pillars }),
    section('featurePillars', {
      title: 'One after the other',
      pillars,
      layout: 'carousel',
      followSiteTheme: false,
      intervalMs: 8000,
    }),
    section('featureStories', {
      title: 'featureStories',
      caption: 'In the colours of the site.',
      legend: ['Legend', 'Above', 'The cards'],
      stories,
      metrics: ['12 visits', '3 hours'],
    }),
    section('featureStories', {
      title: 'In colours of their own',
      stories,
      followSiteTheme: false,
      titleAlign: 'center',
    }),
  ]

  // Several samples vary the data and not just the look. Taking image out by destructuring removes
  // the key entirely, instead of leaving it undefined. The braces around slug stand in an ordinary
  // string, so they are passed on unfilled, next to one service given directly as items. In the
  // first pricingTable, ribbon is 'Favourite' for index 1 and false for the other two plans. In
  // the second, features is JSON text in place of an array. The last one passes its styles as the
  // third argument, which becomes sx and not a prop.
  const offers = [
    section('serviceGrid', {
      title: 'serviceGrid',
      subtitle: 'Pictures open large.',
      items: services.map((item) => ({ ...item, bullets: ['Bullet'], chips: ['Chip', 'Chip'] })),
      hoverLift: true,
      ctaText: 'All',
      ctaLink: '/services',
    }),
    section('serviceGrid', {
      title: 'Words only, with links',
      titleAlign: 'left',
      items: services.slice(0, 3).map(({ image: _, ...item }) => ({ ...item, link: '/services' })),
      followSiteTheme: false,
      titleColor: '#1f6377',
    }),
    section('serviceGridSmart', { title: 'serviceGridSmart', subtitle: 'Dark glass.', items: services }),
    section('serviceGridSmart', {
      title: 'Filled by the back end',
      dataSource: { url: '/api/public/{{slug}}/website-shell', pick: 'pages' },
      items: services.slice(0, 1),
      titleAlign: 'left',
      ctaText: 'More',
      ctaLink: '#',
    }),
    section('collectionShowcase', {
      title: 'collectionShowcase',
      subtitle: 'Three at a time, with everything around it.',
      items: products,
      perks: ['Fast', 'Flexible', 'Support', 'Delivery', 'Warranty', 'Returns', 'Secure', 'Anything'].map((title) => ({
        icon: title,
        title,
      })),
      showDots: true,
      copyTitle: 'A block of text',
      copyBody: paragraphs('With two paragraphs.', 'This is the second.'),
      ctaTitle: 'And a band',
      ctaSubtitle: 'At the very end.',
      ctaButtonText: 'Go',
      ctaButtonLink: '/products',
    }),
    section('collectionShowcase', { items: products, perView: { desktop: 1 }, autoplay: false, imageMaxWidth: 420 }),
    section('pricingTable', {
      title: 'pricingTable',
      intro: 'As a grid.',
      notes: 'Taxes included.',
      plans: services.slice(0, 3).map(({ name, price, meta }, index) => ({
        name,
        price,
        ribbon: index === 1 && 'Favourite',
        featured: index === 1,
        features: [meta, 'Tea or coffee'],
        ctaText: 'Book',
        ctaLink: '/services',
      })),
    }),
    section('pricingTable', {
      title: 'Logo cards',
      layout: 'logo-cards',
      titleAlign: 'center',
      plans: services
        .slice(0, 3)
        .map(({ name, price }) => ({ name, price, features: '["One","Two"]', ctaText: 'Book' })),
    }),
    section(
      'pricingTable',
      {
        title: 'Frost grid beside a picture',
        layout: 'frost-grid',
        sideImage: rooms[0],
        sideImageAlt: 'The salon',
        sideImagePosition: 'left',
        ctaStyle: 'pill',
        plans: services
          .slice(0, 2)
          .map(({ name, price, meta }) => ({ name, price, features: [meta], ctaText: 'Book' })),
      },
      { '& .pricing-frost': { display: 'grid', gap: '16px' }, '& .plan': { p: '24px', bgcolor: '#fff' } },
    ),
  ]

  // Portraits are matched to reviews by position: the first review gets the picture of the first
  // team member, who is not its author. There are five reviews and eight members, so each quote
  // finds one; the optional access keeps avatar undefined, without an error, should the reviews
  // outnumber the team.
  const quotes = reviews.map(({ name, text, source }, index) => ({
    brand: source,
    badge: index === 0 ? 'New' : '',
    quote: text,
    author: name,
    role: 'Client',
    avatar: team[index]?.image,
  }))
  // Shared by both testimonialTiles samples, so that their cards have equal measures and the
  // slider can be compared with the grid.
  const smallTiles = { padding: 2.5, gap: 6, radius: 1.5, avatarSize: 36 }
  // The carousel takes the reviews as they are, with rating and ago, while the other two types
  // take the reshaped quotes. Their prop names differ as well: items for testimonials, but
  // testimonials for testimonialTiles. The single testimonial keeps quote and author and drops
  // brand, badge, role and avatar, to show a card with the least it can hold.
  const voices = [
    section('testimonialCarousel', { title: 'testimonialCarousel', reviews }),
    section('testimonialCarousel', {
      title: 'One at a time, by hand',
      reviews,
      perView: { desktop: 1, tablet: 1, mobile: 1 },
      autoplay: false,
      showArrows: false,
      maxWidth: 'sm',
    }),
    section('testimonials', { title: 'testimonials', items: quotes }),
    section('testimonials', {
      items: quotes.slice(0, 1).map(({ quote, author }) => ({ quote, author })),
      maxWidth: 'sm',
    }),
    section('testimonialTiles', { title: 'testimonialTiles', testimonials: quotes, card: smallTiles }),
    section('testimonialTiles', {
      title: 'As a slider, in its own colours',
      style: 'slider',
      testimonials: quotes,
      followSiteTheme: false,
      card: smallTiles,
    }),
  ]

  // With a string as its pattern, replace changes the first hyphen alone: 'north-shore' gives
  // 'north shore' and 'juniper' stays as it is. A name with two hyphens would keep the second in
  // its label.
  const logos = ['north-shore', 'harbour-coffee', 'juniper', 'lumen-skin', 'paper-boat', 'tidal'].map((name) => ({
    image: picture(`logo-${name}`),
    label: name.replace('-', ' '),
  }))
  // Logos appear in three forms: objects with image and label, plain words, and full cards whose
  // picture is under src instead of image. The cards take four services because there are four
  // shapes, matched by index; a fifth card would have an undefined shape. Index 1 is the featured
  // one, as in the first pricingTable.
  const brands = [
    section('logoCarousel', { title: 'logoCarousel', caption: 'In turns.', logos }),
    section('logoCarousel', { logos: ['Words', 'Only'], followSiteTheme: false, showDots: false }),
    section('logoCloud', {
      title: 'logoCloud',
      caption: 'As a grid.',
      logos,
      showLabels: true,
      tabs: ['All', 'Local'],
    }),
    section('logoCloud', {
      title: 'Badges',
      variant: 'badges',
      logos: ['Refill', 'Vegan', 'Local'],
      titleAlign: 'center',
    }),
    section('logoCloud', {
      title: 'Cards',
      variant: 'cards',
      logos: services.slice(0, 4).map(({ name, price, description, image }, index) => ({
        src: image,
        label: name,
        price,
        description,
        features: ['Feature'],
        cta: 'Book',
        href: '/services',
        featured: index === 1,
        shape: ['rectangle', 'circle', 'square', 'rounded'][index],
      })),
    }),
  ]

  // Pictures and films are passed both as objects and as bare addresses: gallery holds url and
  // alt, rooms are strings, films have poster and caption, and [video] is a string again. Likewise
  // columns is once a number and once an object by screen width. The second videoStorySplit and
  // the second video have no poster, so they show what appears before the film plays.
  const pictures = [
    section('gallery', {
      title: 'gallery',
      images: gallery,
      tile: { aspectRatio: '1/1' },
      lightbox: { enabled: true },
    }),
    section('gallery', {
      title: 'Four across, as they are',
      images: rooms,
      columns: 4,
      gap: 8,
      tile: { hoverLift: true, border: 'none', borderRadius: 0 },
    }),
    section('galleryCarousel', { title: 'galleryCarousel', caption: 'Moves by itself.', images: rooms }),
    section('galleryCarousel', { images: rooms.slice(0, 1), aspectRatio: '21 / 9', maxWidth: 'md' }),
    section('videoGallery', {
      title: 'videoGallery',
      videos: films,
      columns: { xs: 1, sm: 2 },
      lightbox: { enabled: true },
      ctaText: 'More films',
      ctaLink: '#',
    }),
    section('videoGallery', { videos: [video], columns: 1, maxWidth: 'sm' }),
    section('videoStorySplit', {
      eyebrow: 'videoStorySplit',
      title: 'A film beside its story',
      body: 'The film comes first on narrow screens.',
      ctaText: 'Book',
      ctaLink: '/services',
      videoUrl: video,
      poster: rooms[1],
      maxWidth: 'lg',
    }),
    section('videoStorySplit', {
      title: 'On the right, in its own colours',
      videoUrl: video,
      videoPosition: 'right',
      followSiteTheme: false,
      contentBackground: '#1f6377',
      contentColor: '#ffffff',
      titleColor: '#ffffff',
    }),
    section('video', { title: 'video', description: 'In the browser’s own player.', url: video, poster: rooms[1] }),
    section('video', { url: video, maxWidth: 'sm' }),
  ]

  // In the first teamGrid the spread comes before email, so the shared address replaces the one
  // that the first member brings along; put the spread last and that member's own address would
  // win. The second grid takes members 4 and 5, counted from zero, and reduces them to picture
  // addresses. Other samples leave things out on purpose of contrast: steps with just a note or
  // just a title, values without text, and stats without items.
  const people = [
    section('teamGrid', {
      title: 'teamGrid',
      subtitle: 'With every way to get in touch.',
      items: team.slice(0, 4).map((member) => ({
        ...member,
        email: 'hello@sunrise-studio.test',
        linkedin: 'https://www.linkedin.com/',
        website: 'https://sunrise-studio.test/',
      })),
    }),
    section('teamGrid', { items: team.slice(4, 6).map(({ image }) => image), columnsMd: 4, gap: 8 }),
    section('teamMetrics', {
      title: 'teamMetrics',
      items: ['8', '74', '6'].map((value) => ({ value, label: 'Label', caption: 'With a caption.' })),
    }),
    section('teamMetrics', { items: [{ value: '1', label: 'Alone' }], titleAlign: 'left' }),
    section('cultureValues', {
      title: 'cultureValues',
      items: ['☀️', '🌿', '👂', '☕', '🎧'].map((icon) => ({ icon, title: 'Value', text: 'And what it means.' })),
    }),
    section('cultureValues', {
      items: [
        { icon: 'A', title: 'Two columns' },
        { icon: 'B', title: 'Here' },
      ],
      columnsMd: 2,
    }),
    section('processSteps', {
      title: 'processSteps',
      steps: ['Book', 'Arrive', 'Enjoy'].map((title) => ({ title, description: 'What happens.', meta: '10 minutes' })),
    }),
    section('processSteps', {
      steps: [{ meta: 'Only a small note' }, { title: 'Only a title' }],
      columnsMd: 2,
      gap: 40,
    }),
    section('stats', {
      title: 'stats',
      subtitle: 'Five of them.',
      items: ['11', '8', '4.9', '24 h', '1'].map((value) => ({ value, label: 'Label' })),
      disclaimer: 'Counted by hand.',
    }),
    section('stats', {
      title: 'Own title colour',
      followSiteTheme: false,
      titleColor: '#1f6377',
      titleAlign: 'center',
    }),
  ]

  // paragraphs() wraps its texts without escaping them, so the bold, italic and link markup in the
  // first body survives; the list and the quotation stand outside the call because they may not
  // sit inside a paragraph. The centred sample holds a real line break in plain text. For textFree
  // the position is a prop, while the minimum height goes into sx. The last blogList strips
  // coverImage from copies, so the posts in the list above it keep theirs.
  const words = [
    section('cta', { title: 'cta', subtitle: 'Centred.', buttonText: 'Go', buttonLink: '#' }),
    section('cta', { title: 'Without a button', titleAlign: 'left', maxWidth: 'sm' }),
    section('richText', {
      title: 'richText',
      body: `${paragraphs('A paragraph with <strong>bold</strong>, <em>italic</em> and a <a href="?page=about">link</a>.')}<ul><li>One</li><li>Two</li></ul><blockquote>A quotation.</blockquote>`,
    }),
    section('richText', { title: 'Centred', body: 'Two lines\nin plain text', align: 'center', maxWidth: 'sm' }),
    section('textFree', { text: 'textFree', x: 40, y: 0, color: '#b8492c' }, { minHeight: 100 }),
    section(
      'textFree',
      { text: 'On its own ground', x: 320, background: '#fbeadb', padding: 20, fontSize: 18 },
      { minHeight: 120 },
    ),
    section('faq', { title: 'faq', items: questions }),
    section('faq', { title: 'Left, narrow', titleAlign: 'left', items: questions.slice(0, 1), maxWidth: 'sm' }),
    section('blogList', { title: 'blogList', subtitle: 'Three columns.', posts }),
    section('blogList', { posts: posts.slice(0, 2).map(({ coverImage: _, ...post }) => post), columnsMd: 2, gap: 8 }),
  ]

  // Several samples are nearly or wholly empty: bookingCtaBar and footer with no props, mapEmbed
  // without a query, contactForm without fields. They show what a renderer does when left to
  // itself. The second form mixes plain field names with objects that carry required or
  // placeholder, so both spellings can be seen in one list.
  const reach = [
    section('contact', {
      title: 'contact',
      intro: 'With a map.',
      email: 'hello@sunrise-studio.test',
      phone: '+1 416 555 0134',
      address: '48 Harbour Lane, Toronto',
      mapEmbedUrl: 'https://www.openstreetmap.org/export/embed.html?bbox=-79.39%2C43.63%2C-79.36%2C43.65',
    }),
    section('contact', { title: 'Without a map', email: 'hello@sunrise-studio.test', titleAlign: 'center' }),
    section('mapEmbed', { title: 'mapEmbed', query: 'Harbourfront, Toronto' }),
    section('mapEmbed', { title: 'Without an address', titleAlign: 'center', maxWidth: 'sm' }),
    section('contactForm', { title: 'contactForm', intro: 'With the usual fields.' }),
    section('contactForm', {
      title: 'Own fields',
      titleAlign: 'center',
      fields: ['name', { name: 'email', required: true }, { name: 'message', placeholder: 'Anything' }, 'company_name'],
      maxWidth: 'sm',
    }),
    section('bookingCtaBar', {}),
    section('bookingCtaBar', { text: 'Centred', buttonText: 'Book', titleAlign: 'center' }),
    section('footer', { text: 'footer: a line at the very end' }),
    section('footer', {}),
  ]

  // pageStyle leads the list, as it does on the pages of the site, and carries no padding of its
  // own. The heroes follow without a chapter heading. Moving a section past another of its type
  // swaps their ids, since the first hero is 'hero' and the next 'hero-2', so links to an anchor
  // then lead to the other one.
  const sections = [
    section(
      'pageStyle',
      { backgroundColor: '#fffaf4', headingColor: '#4a2a22', cardRadius: 16, btnRadius: 999 },
      { py: 0 },
    ),
    ...heroes,
    chapter('Features'),
    ...features,
    chapter('Offers'),
    ...offers,
    chapter('Voices and brands'),
    ...voices,
    ...brands,
    chapter('Pictures and films'),
    ...pictures,
    chapter('People and figures'),
    ...people,
    chapter('Words'),
    ...words,
    chapter('Contact'),
    ...reach,
  ]
  // page() spreads these values after its own defaults, so show_in_menu becomes false while
  // published remains true: the page can be opened although it is not listed. The sort_order of 99
  // puts it behind the pages of the site, whose highest is 9.
  return page('all-sections', 'Every section', sections, { show_in_menu: false, noindex: true, sort_order: 99 })
}
