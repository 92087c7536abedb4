/*
 * Holds the English wording for an overview of Stripe: how far the connection has come, which
 * checkout mode is in use, and a short list of reminders. It also covers resetting a connection
 * whose Stripe account was closed. Each area has its own group, while the buttons that lead
 * elsewhere are kept together in one.
 */
import { section } from '../../section'

/**
 * The four connect.states tell apart how far an account has come. With charges on and payouts off,
 * the fitting text is payoutsPending; with both on, it is ready; a connected account without
 * charges gets chargesDisabled. The separate enabled and disabled labels state charges and payouts
 * one by one, so they can be combined freely. The keys of checkout.modes are the codes used in
 * settings.checkout, and must stay the same as there.
 */
export const stripeHubTexts = section('settings.stripeHub', {
  connect: {
    title: 'Stripe Connect status',
    description: 'Check onboarding progress, charges, and payout readiness.',
    loading: 'Loading Stripe Connect status…',
    loadFailed: 'Failed to load Stripe status',
    states: {
      ready: 'Stripe Connect ready — charges enabled and payouts enabled.',
      payoutsPending: 'Stripe Connect ready — charges enabled; payouts pending.',
      chargesDisabled: 'Stripe Connect connected but charges are disabled. Finish onboarding in Stripe.',
      notConnected: 'Stripe Connect is not connected yet. Complete onboarding to turn on payments.',
    },
    chargesEnabled: 'Charges enabled',
    chargesDisabled: 'Charges disabled',
    payoutsEnabled: 'Payouts enabled',
    payoutsDisabled: 'Payouts disabled',
    requirements: 'Pending requirements',
  },
  buttons: {
    refresh: 'Refresh status',
    connect: 'Connect with Stripe',
    resume: 'Resume onboarding',
    dashboard: 'Open Stripe dashboard',
    checkout: 'Open Checkout & Payments',
    profile: 'Open Company Profile',
    taxGuide: 'View tax setup guide',
    payments: 'Open Payments console',
  },
  reset: {
    banner: 'Your previously connected Stripe account was closed or disconnected. Please reset and reconnect.',
    title: 'Reset & Reconnect Stripe',
    text: 'This will disconnect Stripe payments for your company and require reconnecting. Existing invoices or subscriptions on Korvanta are not affected.',
    confirm: 'Reset & Reconnect',
    running: 'Resetting...',
  },
  checkout: {
    title: 'Checkout & payment mode',
    description: 'Review checkout behaviour, cards on file, and Stripe publishable key.',
    modes: {
      offline: 'Offline booking — collect payment outside Stripe.',
      card_on_file: 'Card on file — clients secure the booking and managers charge later.',
      pay_now: 'Pay during checkout — clients pay immediately with Stripe.',
    },
    key: 'Publishable key',
    noKey: 'Publishable key not set.',
    copy: 'Copy publishable key',
    copied: 'Publishable key copied to clipboard.',
    copyFailed: 'Could not copy key.',
  },
  help: {
    title: 'Need a checklist?',
    description: 'Quick reminders for Stripe setup:',
    items: [
      'Complete Stripe Connect onboarding so charges and payouts stay enabled.',
      'Set checkout mode, publishable key, and logo under Checkout & Payments.',
      'Update tax country, region, and display currency under Checkout & Payments.',
      'Use Advanced Management → Payments to charge cards on file or issue refunds.',
      'Detailed checkout & tax controls live under Settings → Checkout & Payments (link below).',
    ],
  },
})
