/*
 * Supplies sample content for blocks that present services, workshops and collections. Each
 * factory returns a new object, and the collection cards go through a small helper that fills in
 * their repeated fields. Prices and durations are display text, not numbers, so 'From $450' is as
 * valid as '$45'.
 */
import { type BlockFactory, pageLinks, samplePicture } from './samples'

/**
 * The title doubles as the picture's alternative text, so a card titled 'Gift cards' also gets the
 * imageAlt 'Gift cards'. The link text is fixed, and changing it here changes all the cards.
 */
const collection = (title: string, image: string, link: string) => ({
  title,
  image,
  imageAlt: title,
  link,
  linkText: 'Shop now',
})

/**
 * newLibraryBlock looks samples up by these keys. A renamed key raises no error there: the old
 * name falls back on the schema's initial values. Keys must also differ from those of the other
 * block groups, because blockFactories spreads the groups into one object and a later group
 * replaces an earlier entry.
 */
export const offerBlocks = {
  // `copyBody` is HTML with three paragraphs, unlike the plain text around it, so characters such
  // as < and & need escaping there. The four items match the desktop value of `perView`; at the
  // tablet value of 2 they make two sets, and at the mobile value of 1 they come singly. A perk's
  // `icon` is a word, not a picture path.
  collectionShowcase: () => ({
    type: 'collectionShowcase',
    props: {
      title: 'Want to see more?',
      subtitle: 'Browse more highlights and client favorites.',
      items: [
        collection('Signature services', samplePicture('massage'), pageLinks.services),
        collection('Best sellers', samplePicture('jar'), pageLinks.services),
        collection('Seasonal favorites', samplePicture('candle'), pageLinks.services),
        collection('Gift cards', samplePicture('gift'), pageLinks.contact),
      ],
      perks: [
        { icon: 'Fast', title: 'Fast booking', subtitle: 'Reserve in minutes' },
        { icon: 'Flex', title: 'Flexible options', subtitle: 'Customizable plans' },
        { icon: 'Secure', title: 'Secure checkout', subtitle: 'Trusted payments' },
        { icon: 'Support', title: 'Dedicated support', subtitle: 'Here when you need us' },
      ],
      copyTitle: 'Built for busy teams and loyal clients',
      copyBody:
        '<p>Put the services and products that your clients ask for most in the spotlight.</p>' +
        '<p>Lead each card to a page where visitors can book, buy, or learn more.</p>' +
        '<p>Swap the highlights with the seasons to keep your homepage fresh.</p>',
      ctaTitle: 'Stay in touch',
      ctaSubtitle: 'Reach out now and we will help you plan the next step.',
      ctaButtonText: 'Contact us now',
      ctaButtonLink: pageLinks.contact,
      perView: { desktop: 4, tablet: 2, mobile: 1 },
      imageMaxWidth: 280,
      maxWidth: 'xl',
    },
  }),

  // The entries of `logos` hold offers without any picture: `label` is the name and `meta` the
  // price. Only the first sets `highlight`; in the others it is absent, not false. The library
  // test expects 'Weekend sessions' to be found exactly once among all rendered samples, so
  // rewording or repeating it means changing the test as well.
  logoCloud: () => ({
    type: 'logoCloud',
    props: {
      followSiteTheme: true,
      title: 'Choose a format that fits',
      caption: 'Showcase workshops, commissions, or bundles.',
      supportingText: 'Highlight offerings with quick pricing and CTA links.',
      titleAlign: 'center',
      supportingTextAlign: 'center',
      variant: 'cards',
      showLabels: true,
      maxWidth: 'xl',
      logos: [
        {
          label: 'Intro Workshop',
          meta: '$1,500',
          caption: 'Foundations in 4 hours',
          features: ['Tools included', 'Take-home piece', 'Small group'],
          ctaText: 'Book intro',
          ctaLink: pageLinks.programs,
          highlight: true,
        },
        {
          label: 'Advanced Workshop',
          meta: '$2,000',
          caption: 'Stone setting & design',
          features: ['Intro required', 'Weekend sessions', 'Hands-on coaching'],
          ctaText: 'Book advanced',
          ctaLink: pageLinks.programs,
        },
        {
          label: 'Custom Commission',
          meta: 'From $450',
          caption: 'Handmade on request',
          features: ['Design consult', 'Custom sizing', 'Delivery planning'],
          ctaText: 'Start a commission',
          ctaLink: pageLinks.contact,
        },
      ],
    },
  }),

  // The key is a variant: the block's type is pricingTable, so it is edited with that type's
  // schema. The key pricingTable itself has no sample and starts with empty plans. The offers
  // resemble those in logoCloud but use other prop names, `name`, `price` and `featured` in place
  // of `label`, `meta` and `highlight`, so entries cannot be copied across unchanged. The library
  // test looks for 'Requires Intro'.
  workshopsCommissions: () => ({
    type: 'pricingTable',
    props: {
      title: 'Workshops and commissions',
      intro: 'Pick the format that fits your goals.',
      notes: 'Weekend workshops plus custom jewelry commissions.',
      titleAlign: 'center',
      maxWidth: 'lg',
      layout: 'logo-cards',
      plans: [
        {
          name: 'Intro Workshop',
          price: '$1,500',
          features: [
            'Foundations of handmade jewelry',
            '4-hour weekend session',
            'Materials included',
            'Take-home piece',
          ],
          ctaText: 'Book intro',
          ctaLink: pageLinks.programs,
        },
        {
          name: 'Advanced Workshop',
          price: '$2,000',
          features: ['Stone setting + advanced build', 'Requires Intro', 'Small-group format', 'Personal coaching'],
          ctaText: 'Book advanced',
          ctaLink: pageLinks.programs,
          featured: true,
        },
        {
          name: 'Custom Commission',
          price: 'From $450',
          features: ['One-of-a-kind piece', 'Design consult', 'Handmade finish', 'Delivery planning'],
          ctaText: 'Start a commission',
          ctaLink: pageLinks.contact,
        },
      ],
    },
  }),

  // `meta` holds a duration here, whereas in logoCloud it holds the price. The library test looks
  // for the exact text '45m', which the price '$45' does not match.
  serviceGrid: () => ({
    type: 'serviceGrid',
    props: {
      followSiteTheme: true,
      title: 'Popular services',
      titleAlign: 'center',
      subtitle: 'Transparent pricing, expert care.',
      items: [
        { name: 'Haircut', price: '$45', meta: '45m', description: 'Classic or modern styles.' },
        { name: 'Color', price: '$95', meta: '90m', description: 'Single process color.' },
      ],
    },
  }),
} satisfies Record<string, BlockFactory>
