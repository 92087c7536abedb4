/*
 * Presents the email campaigns as a landing page: static content goes into one config, and
 * MarketingLandingPage draws it. Two sections explain who receives a campaign and how it is
 * checked, a list introduces the campaigns one by one, and a highlight closes with the dry run.
 * Nothing here sends or previews mail. The texts describe behaviour that lives elsewhere, so they
 * have to be updated by hand when that behaviour changes.
 */
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { MarketingLandingPage } from './MarketingLandingPage'
import type { MarketingLandingConfig } from './marketingLandingConfig'

/**
 * Sets the page's address in the metadata and in the structured data together. The hub page links
 * here with its own literal copy, which has to follow any change.
 */
const path = '/marketing/email-campaigns'
/**
 * Common headline of the og and twitter cards, declared before the config because the object
 * literal reads it at import.
 */
const sharingTitle = 'Email Campaigns for Service Businesses | Korvanta'

/**
 * The number eight is written out in meta.description and in the list title, and neither is
 * counted from the items. The list holds Broadcast, Win-back, Rebook, VIP, Anniversary, Launch,
 * Recovery and Upsell, which makes eight. Adding or removing a card means correcting both texts
 * here as well as the numbers on the hub page. The cards all use the icon 'campaign', so only
 * label and text distinguish them. Just the Broadcast card has points, which FeatureRecord leaves
 * optional, and columns: 2 is set on this list alone among the marketing pages here.
 */
const campaignsConfig: MarketingLandingConfig = {
  meta: {
    title: 'Email Campaigns – Win-Back, Rebook, VIP, Announcements | Korvanta',
    description:
      'Eight ready-made email campaigns that find their recipients in your bookings, with a preview and a dry run before anything is sent.',
    path,
    image: '/images/marketing-campaigns-preview.png',
    og: {
      title: sharingTitle,
      description: 'See every recipient and the exact email before you press send.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta has campaigns for win-backs, rebookings, VIPs and more.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Marketing Campaigns',
    path,
    'Ready-made email campaigns with previews, dry runs and recipient limits.',
  ),
  hero: {
    badge: 'Campaign builder',
    title: 'Email campaigns that find their own audience',
    subtitle: 'Pick a campaign, set the offer, and read exactly what each client will get before it goes out.',
    primaryCta: link('Start a campaign', '/register'),
    secondaryCta: link('Return to marketing hub', '/marketing'),
  },
  sections: [
    {
      overline: 'Compliance',
      title: 'You decide who hears from you',
      body: 'Nothing is sent in the background. A campaign goes out when a manager sends it, and having your clients’ permission to write to them is up to you.',
      points: [
        'Recipients come only from your own company’s clients.',
        'Leave anyone out by sending only to the rows that you tick.',
      ],
    },
    {
      overline: 'Quality controls',
      title: 'What you preview is what is sent',
      body: 'Each campaign shows its recipients and their emails first, so a wrong coupon or a wrong audience is caught in time.',
      points: [
        'Preview the subject and body for every recipient.',
        'Do a dry run that sends nothing.',
        'Set a limit on the number of recipients.',
        'Send to the selected rows, or to all of them.',
      ],
    },
  ],
  lists: [
    {
      overline: 'Campaign strategies',
      title: 'Eight campaigns, ready to use',
      columns: 2,
      items: [
        {
          icon: 'campaign',
          label: 'Broadcast',
          title: 'A simple announcement',
          description: 'Write to all clients or to a filtered segment.',
          points: ['Good for closures, holiday hours and policy updates.', 'Your own subject and text.'],
        },
        {
          icon: 'campaign',
          label: 'Win-back',
          title: 'Before they drift away',
          description:
            'Reach clients whose gap since the last visit is longer than usual for them, with a limited-time offer.',
        },
        {
          icon: 'campaign',
          label: 'Rebook',
          title: 'The visit after this one',
          description: 'Follow up with clients who kept their appointment and did not book the next.',
        },
        {
          icon: 'campaign',
          label: 'VIP',
          title: 'Thank your best clients',
          description: 'Offer early access or a perk to those who rank highest by spend and visits.',
        },
        {
          icon: 'campaign',
          label: 'Anniversary',
          title: 'Another year together',
          description: 'Write to clients in the month of their first visit.',
        },
        {
          icon: 'campaign',
          label: 'Launch',
          title: 'Introduce a new service',
          description: 'Tell recent visitors about it, leaving out those who have already booked it.',
        },
        {
          icon: 'campaign',
          label: 'Recovery',
          title: 'After a no-show',
          description: 'Help clients who missed an appointment to book again.',
        },
        {
          icon: 'campaign',
          label: 'Upsell',
          title: 'Suggest an add-on',
          description: 'Offer an extra to clients who booked the service that it goes with.',
        },
      ],
    },
  ],
  highlights: [
    {
      overline: 'Safety controls',
      title: 'Try it before anyone gets an email',
      body: 'A dry run goes through the whole send without delivering anything. When it looks right, keep the limit low or tick a few rows for the first real send.',
    },
  ],
}

/**
 * Keeping the config outside the function means that the list of campaigns is not rebuilt on each
 * render.
 */
export const EmailCampaignsLandingPage = () => <MarketingLandingPage config={campaignsConfig} />
