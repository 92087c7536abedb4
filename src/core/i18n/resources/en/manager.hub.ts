import { section } from '../../section'

/** The hub's own lines, and the card payments' account behind it. */
export const hubLineTexts = section('manager.hub', {
  subtitle:
    'Configure services, staff, and schedules. Review bookings, handle charges & refunds, and open analytics in place.',
  close: 'close',
  openFullPage: 'Open full page',
  fullPage: 'Full page',
  exitFullPage: 'Exit full page',
  windowed: 'Windowed',
  account: {
    checkFailed: 'Failed to check the Stripe account.',
    openFailed: 'Stripe could not be opened.',
    noLink: 'Stripe did not return a link. Try again in a moment.',
    popupBlocked: 'The new tab could not be opened. Allow pop-ups for this site and try again.',
  },
  onboarding: {
    title: 'Stripe Connect — Onboarding status',
    dashboard: 'Manager Dashboard',
    webOnly: 'Stripe onboarding is web-only in mobile app mode',
    signIn: 'Please sign in as a manager to continue.',
    noRedirect: 'Stripe did not return a redirect URL.',
    noDashboard: 'Stripe did not return a dashboard URL.',
    dashboardFailed: 'Could not open Stripe dashboard.',
    resumeFailed: 'Unable to resume onboarding.',
    loading: "Loading the account's status",
    loadFailed: 'Failed to load status',
    update: 'Update details',
    finish: 'Finish onboarding',
    openDashboard: 'Open Stripe Dashboard',
    refresh: 'Refresh status',
    notConnected: 'Not connected yet — start onboarding from Settings.',
    ready: "✅ Charges are enabled — you're ready to accept payments.",
    notReady: '⚠️ Connected, but charges are not enabled yet. Finish onboarding.',
    missing: 'Stripe needs: {{fields}}',
  },
})
