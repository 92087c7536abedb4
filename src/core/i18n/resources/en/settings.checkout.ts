/*
 * Holds the English wording for choosing how clients pay, and for the booking hold, tax, display
 * currency and logo that go with that choice. It is one nested object with no logic, handed to
 * section under the key 'settings.checkout'. The codes offline, card_on_file and pay_now key both
 * the mode cards and the alerts, so a single mode value finds its title, caption and alert.
 */
import { section } from '../../section'

/**
 * A mode that is added or renamed needs its entry in both modes and alerts, and the tax notes in
 * settings.payments and the mode lines in settings.stripeHub use the same three codes.
 * PLATFORM_FIXED, LOCALIZED, US, CA and QC are codes too, so only their values are wording. QC
 * sits beside the two countries because Quebec gets its own choice. In displayCurrency.unconverted
 * only the currency changes, not the number: with USD as {{from}} and CAD as {{to}}, it reads that
 * what costs 100 USD now will cost 100 CAD.
 */
export const checkoutSettingsTexts = section('settings.checkout', {
  title: 'Stripe Payments & Card on File',
  subheader: 'Configure Stripe integration, tax behaviour, and saved card features',
  modeLabel: 'Checkout mode',
  modes: {
    offline: {
      title: 'Offline booking',
      caption: 'Clients book without providing payment information. Collect payment outside of Stripe.',
    },
    card_on_file: {
      title: 'Card on file',
      caption: 'Clients secure an appointment and store a card so managers can charge it later from the dashboard.',
    },
    pay_now: {
      title: 'Pay during checkout',
      caption: 'Clients pay immediately with Stripe. Cards can remain on file for follow-up charges or refunds.',
    },
  },
  alerts: {
    offline: 'Bookings are created without Stripe. Use manager payments or external billing to collect funds.',
    card_on_file:
      'Clients will not pay during checkout, but they can safely store a card so managers can charge them later.',
    pay_now: 'Stripe payments are required at booking. Saved cards remain available for follow-up charges.',
  },
  goodsNeedPayment: 'Products and packages can only be bought with “Pay during checkout”.',
  noCards: 'Your business cannot take cards yet, so clients cannot book in this mode.',
  noPayments: 'Your checkout takes no payments yet, so clients cannot buy products or packages.',
  publishableKey: { label: 'Stripe Publishable Key', toggle: 'toggle publishable key visibility' },
  bookingHold: {
    label: 'Booking hold (minutes)',
    unit: 'min',
    helperText: 'How long a selected time is reserved during checkout.',
  },
  section: { tax: 'Tax & Localization' },
  pricesIncludeTax: {
    label: 'Prices include tax',
    helperText: 'When on, displayed prices already include tax and Stripe backs the tax out.',
  },
  chargeCurrencyMode: { label: 'Charge currency mode' },
  chargeModes: { PLATFORM_FIXED: 'Platform-fixed (USD)', LOCALIZED: 'Localized (USD for US, CAD for CA)' },
  taxCountry: {
    label: 'Tax country',
    placeholder: 'Select a country',
    names: { US: 'United States', CA: 'Canada', QC: 'Canada - Quebec (QST)' },
  },
  taxRegion: {
    label: 'Tax province / state',
    codeLabel: 'Tax region code',
    codeHint: 'Optional override when Stripe needs a specific region code.',
  },
  displayCurrency: {
    label: 'Display currency',
    localized: 'Display currency follows your tax country while localized pricing is enabled.',
    differs:
      'Clients see prices in this currency, but their cards are charged in US dollars. For one currency, choose localized charges, or show prices in USD.',
    unconverted:
      'Prices are not converted: what costs 100 {{from}} now will cost 100 {{to}}. Adjust your prices as well.',
  },
  logo: { label: 'Logo URL', hint: 'Paste a direct image URL', alt: 'Logo preview', none: 'No logo set.' },
  buttons: { save: 'Save Stripe Settings', taxHelp: 'Open Tax Help', openDashboard: 'Open Stripe Dashboard' },
  saved: 'Stripe payment settings saved.',
  loadFailed: 'Could not load Stripe payment settings.',
  dashboardFailed: 'Could not open Stripe dashboard.',
})
