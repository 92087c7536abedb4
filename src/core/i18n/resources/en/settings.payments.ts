import { section } from '../../section'

/** What the two payment tabs say of the publishable key, of tax, and in the mobile app. */
export const paymentSettingsTexts = section('settings.payments', {
  webOnly: {
    stripeDescription: 'Connect Stripe and manage payout readiness.',
    stripe: 'Stripe Connect is web-only in mobile app mode',
    checkoutDescription: 'Configure checkout and payment collection rules.',
    checkout: 'Checkout settings are web-only in mobile app mode',
  },
  noOnboardingLink: 'Stripe did not return an onboarding link.',
  noDashboardLink: 'Stripe did not provide a dashboard URL.',
  onboardingFirst: 'Complete Stripe onboarding to access the dashboard.',
  bookingHold: {
    about: 'the booking hold',
    help: 'Used for the checkout timer; changes apply to future checkouts.',
  },
  publishableKey: {
    managed: 'Managed by Korvanta (Stripe Connect). This public key is used for checkout.',
    testKey: 'Production requires a live publishable key (pk_live_…).',
    errors: {
      secret: 'Use your Stripe publishable key (pk_test_… or pk_live_…), not a secret or webhook key.',
      missing: 'Publishable key is required when Stripe payments are enabled.',
      format: 'Invalid publishable key format. Expected a key that begins with pk_test_ or pk_live_.',
    },
  },
  taxInfo: 'tax info',
  taxNotes: {
    offline: {
      title: 'Offline booking (manual payment)',
      text: [
        'Payments are collected later, outside of Stripe. If you charge tax, include it in the amount you collect.',
      ],
    },
    card_on_file: {
      title: 'Tax on Card-on-file charges',
      text: [
        'Tax is not calculated automatically when charging a saved card. If you charge tax (GST/HST/Sales tax), add it to the amount manually. For automatic tax calculation, use Payment link / Invoice or Pay during checkout.',
        'Example: Service $50 + 13% tax ($6.50) → Charge $56.50.',
      ],
    },
    pay_now: {
      title: 'Pay during checkout (Stripe)',
      text: [
        'Stripe can calculate tax automatically during checkout when Automatic Tax is enabled in your Stripe dashboard.',
      ],
    },
    pricesIncludeTax: {
      title: 'Prices include tax',
      text: [
        'If enabled, displayed prices already include tax. Stripe will back the tax out during checkout when Automatic Tax is on. Saved-card charges are still amount-only, so include tax in the amount you charge.',
      ],
    },
  },
  taxSetup: {
    title: 'Tax setup (Stripe Tax)',
    loading: 'Loading Stripe status…',
    states: {
      notConnected:
        'Stripe is not connected yet. Use the “Connect with Stripe” button in the Stripe Hub to get started.',
      chargesDisabled: 'Stripe is connected, but charges are not enabled yet. Finish onboarding in Stripe.',
      ready: 'Stripe is connected and ready to accept payments.',
    },
    checklist: 'Quick checklist',
    steps: [
      '1. Tax & Localization above → set Tax country & province/state',
      '2. Stripe Hub → Connect with Stripe (one-time)',
      '3. Stripe → Tax → Turn ON “Automatic tax”',
      "4. Choose pricing style: 'Prices include tax' ON/OFF",
      '5. Tax → Registrations → add home region (+ others if you register)',
    ],
    whereTo:
      'Open your Stripe dashboard, then click <strong>Tax → Overview</strong> or <strong>Tax → Registrations</strong>.',
    tip: '<strong>Tip:</strong> For CA/US, most teams prefer <em>prices are before tax</em>. On this tab leave “Prices include tax” <strong>OFF</strong> so tax is added on top at checkout. You can change this any time.',
  },
})
