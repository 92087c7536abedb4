import { section } from '../../section'

/** The outside review site, in the reviews tab. */
export const googleReviewTexts = section('settings.googleReviews', {
  title: 'Google Reviews',
  configured: 'Configured',
  notConfigured: 'Not configured',
  open: 'Open link',
  openHelp: "No Google API is required. This opens the tenant's public Google review destination.",
  link: {
    label: 'Google review link',
    about: 'the review link',
    help: 'Paste the Google review link from your Google Business Profile. Visitors and clients can use this to leave a public review on Google.',
  },
  cards: {
    google_review_cta_enabled: {
      label: 'Show Google review CTA on website',
      help: 'Shows a subtle, dismissible floating Google review card on public website pages when a Google review link is configured.',
    },
    google_review_page_cta_enabled: {
      label: 'Show Google review card on Reviews page',
      help: 'Shows the static Google review card above internal Korvanta reviews when a Google review link is configured.',
    },
  },
  button: { label: 'Google CTA button text', about: 'the button text', help: 'Default: {{text}}' },
})
