/*
 * English wording for two parts of a company's profile: a summary of payment and tax settings, and
 * the controls of its public site. Both groups go to section as one nested object, so a text is
 * addressed by its group and then its key.
 */
import { section } from '../../section'

/**
 * Tags inside a text, such as the link pair in taxNotice and the code pair in noSlug, mark a
 * stretch of the sentence; keep both halves when rewording. In the public group, check, checking,
 * success and notFound word one action from its button to its two outcomes.
 */
export const companyProfileTexts = section('manager.companyProfile', {
  payments: {
    title: 'Payments & Tax',
    note: 'Manage Stripe payments, tax settings, display currency, and brand logo from the Checkout & Payments settings tab.',
    taxNotice:
      'Stripe Tax will calculate the right rate based on your registrations. Update them in <link>Stripe Tax dashboard</link>.',
    turnOn: 'Turn on Stripe payments so clients can be charged online and Stripe can apply the correct taxes.',
    stripePayments: 'Stripe payments',
    cardsOnFile: 'Cards on file',
    pricesIncludeTax: 'Prices include tax',
    chargeCurrencyMode: 'Charge currency mode',
    taxCountry: 'Tax country',
    taxRegion: 'Tax region',
    displayCurrency: 'Display currency',
    allowed: 'Allowed',
    notSet: 'Not set',
    manage: 'Manage Stripe payment settings',
    currentLogo: 'Current logo',
  },
  public: {
    title: 'Public Site',
    noSlug: 'Set a slug to enable your public site (e.g. <code>quendrick-corp</code>).',
    copy: 'Copy URL',
    viewer: 'Open Viewer',
    editor: 'Open Editor',
    services: 'Services',
    reviews: 'Reviews',
    check: 'Check public page',
    checking: 'Checking...',
    success: 'Public page is reachable.',
    notFound: 'Public page not found. Make sure the slug is correct and the site is published.',
  },
})
