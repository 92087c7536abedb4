import { section } from '../../section'

/** The one guide behind the checkout tab's and the Stripe Hub's button. */
export const taxGuideTexts = section('settings.taxGuide', {
  title: 'Tax setup guide (for managers)',
  intro: 'Follow this once and tax will be calculated automatically on every payment.',
  steps: {
    app: {
      title: '1) In this app — Checkout & Payments',
      country: 'Set <strong>Tax country</strong> and <strong>Tax province / state</strong>.',
      pricesIncludeTax: {
        on: '<strong>Prices include tax</strong> <em>(currently ON — prices shown include tax)</em>',
        off: '<strong>Prices include tax</strong> <em>(currently OFF — tax will be added on top)</em>',
      },
    },
    connect: {
      title: '2) Connect Stripe (one-time)',
      useButton: 'Use the <strong>Connect with Stripe</strong> button in the Stripe Hub and finish onboarding.',
      ready: 'You are done once the tax setup card says <strong>ready to accept payments</strong>.',
    },
    stripe: {
      title: '3) In Stripe — turn on Automatic tax',
      openDashboard: 'Use the <strong>Open Stripe Dashboard</strong> button below.',
      navigate: 'Go to <strong>Tax → Overview</strong> and switch <strong>Automatic tax</strong> ON.',
      origin: 'Under <strong>Business information</strong>, set your origin address.',
      products:
        'Under <strong>Products & prices</strong>, choose a default tax category. Start with <em>General - Services</em>.',
      includeQuestion:
        'When asked whether tax is included in prices, answer <strong>No</strong> to add it on top, or <strong>Yes</strong> when your prices already include it.',
    },
    registrations: {
      title: '4) Registrations (where you collect tax)',
      open: 'Open <strong>Tax → Registrations</strong>.',
      homeRegion: 'Add your home region, such as your province or state.',
      additionalRegions: 'Add other regions only where you are registered, or when you reach a threshold.',
      thresholds: 'Turn on <strong>threshold monitoring</strong>, so that Stripe tells you when you get close to one.',
    },
  },
  tip: '<strong>Example:</strong> your price is $40. With “Prices include tax” <strong>OFF</strong>, the client sees $40 plus tax. With it <strong>ON</strong>, the $40 already contains the tax, and Stripe backs it out.',
  faqs: {
    title: 'FAQs',
    usRegistration:
      '<strong>Do I need to register in the US?</strong> Only once you pass a state’s threshold, or if you choose to.',
    receipts: '<strong>Who issues receipts?</strong> Stripe does, in your business’s name.',
    crossBorder:
      '<strong>What about clients elsewhere?</strong> Tax follows the buyer’s location and your registrations. Nothing is collected where you are not registered.',
  },
  buttons: { openDashboard: 'Open Stripe Dashboard', closeGuide: 'Close Guide' },
})
