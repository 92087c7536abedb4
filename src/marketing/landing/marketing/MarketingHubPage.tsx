/*
 * Builds the entry page of the marketing section, which introduces campaigns, segments and
 * analytics and sends readers on to the detail pages for campaigns and clients. As on those pages,
 * the content is one static config handed to MarketingLandingPage. It fills more of the config
 * than they do, adding hero bullets and a set of questions. Its links and its counts repeat facts
 * that are kept in the sibling pages, and no import ties them together, so a change there has to
 * be carried over here by hand.
 */
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { MarketingLandingPage } from './MarketingLandingPage'
import type { MarketingLandingConfig } from './marketingLandingConfig'

/**
 * Feeds meta.path and the url of the structured data. Other places write this address as a
 * literal: the secondary hero link of the analytics, clients and campaigns pages, and the
 * 'Marketing automation' entry in bookingSecondaryLinks. Moving the hub means changing those too.
 */
const path = '/marketing'
/**
 * The ampersand is an ordinary character in a string literal; an HTML entity written here would
 * stay as typed and not be decoded.
 */
const sharingTitle = 'Marketing & Analytics | Korvanta'

/**
 * The campaign counts have to add up across the texts. The hero speaks of eight, while the first
 * section sets the plain announcement aside and lists seven that choose their own recipients: 7 +
 * 1 = 8, the same as the cards on the campaigns page. Likewise “six segments” is followed by six
 * names. The links in the highlights pass a variant as the third argument of link, 'outlined' and
 * 'contained', whereas the section links leave it undefined. The target ending in '#exports'
 * relies on the section id of that name in the clients page.
 */
const marketingHubConfig: MarketingLandingConfig = {
  meta: {
    title: 'Marketing & Analytics – Email Campaigns, Segments, KPIs | Korvanta',
    description:
      'Ready-made email campaigns, client segments and analytics that work from the bookings you already have.',
    path,
    image: '/images/marketing-hub-preview.png',
    og: {
      title: sharingTitle,
      description: 'Find the clients who are due a visit, write to them, and follow the numbers.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta turns booking history into campaigns, segments and KPIs.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Marketing & Analytics',
    path,
    'Email campaigns, lifecycle segments and business analytics for service businesses.',
  ),
  hero: {
    badge: 'Lifecycle & KPIs',
    title: 'Marketing that starts from your bookings',
    subtitle:
      'You already know who came, who spent and who has not been back. Korvanta turns that into lists worth writing to.',
    bullets: [
      'Eight prebuilt campaigns, each with its own audience.',
      'Lifecycle segments from new to lost, with thresholds that you tune.',
      'Analytics on bookings, revenue, tips, labor cost and clients.',
    ],
    primaryCta: link('Start a campaign', '/register'),
    secondaryCta: link('Log in', '/login'),
  },
  sections: [
    {
      overline: 'Campaigns',
      title: 'The right email for each moment',
      body: 'Besides a plain announcement to everyone, seven campaigns pick their own recipients from booking history.',
      points: [
        'Win-back, for clients who are overdue by their own rhythm.',
        'Rebook nudge, for those who left without a next visit.',
        'VIP offer, for your top clients by spend and visits.',
        'Anniversary thank-you, in the month of the first visit.',
        'New service launch, for recent visitors who have not tried it.',
        'No-show recovery, to help a missed visit happen after all.',
        'Add-on upsell, for clients who booked the related service.',
      ],
      links: [link('See campaign builder', '/marketing/email-campaigns')],
    },
    {
      overline: 'Segments',
      title: 'Know where each client stands',
      body: 'Clients are sorted into six segments: VIP, loyal, new, active, at risk and lost. You decide where the lines are.',
      points: [
        'Set the top share that counts as VIP, and the visits that make a client loyal.',
        'Set the days within which a client is active, and after which one is lost.',
        '“At risk” is measured against each client’s own usual gap between visits.',
      ],
      links: [link('Explore Client 360°', '/marketing/clients-360')],
    },
  ],
  lists: [
    {
      overline: 'Enterprise analytics',
      title: 'The numbers behind the calendar',
      intro: 'Choose a period, a department or one employee, and see how the business did.',
      items: [
        {
          icon: 'analytics',
          label: 'KPIs',
          title: 'Bookings and revenue',
          description: 'Appointments, cancellations, no-shows, revenue, tips and refunds for the period.',
        },
        {
          icon: 'timeline',
          label: 'Mix & trends',
          title: 'What is growing',
          description: 'Follow the days, weeks or months, and compare new with returning clients.',
        },
        {
          icon: 'insights',
          label: 'Reliability',
          title: 'Who shows up',
          description: 'Show-up rates by provider, rebooking, and how late cancellations come.',
        },
      ],
    },
  ],
  highlights: [
    {
      overline: 'Client intelligence',
      title: 'One client, the whole story',
      body: 'The Client 360° panel puts a client’s visits, no-shows, spending, lifetime value and usual rebooking interval on one screen.',
      links: [link('Open Client 360°', '/marketing/clients-360', 'outlined')],
    },
    {
      overline: 'Exports',
      title: 'Your client list is yours',
      body: 'Download it as CSV or Excel, filtered by how recently and how often clients came, and by whether they have an email address.',
      links: [link('See export workflow', '/marketing/clients-360#exports', 'contained')],
    },
  ],
  faqTitle: 'Marketing and analytics questions',
  faqIntro: 'What to know before your first campaign.',
  faq: [
    {
      question: 'Can I limit how many people a campaign goes to?',
      answer:
        'Yes. Set a limit before you preview, then send to everyone in the preview or only to the rows that you tick.',
    },
    {
      question: 'When are segments updated?',
      answer:
        'They are worked out from your bookings each time you load them, for the period and thresholds that you chose.',
    },
    {
      question: 'Can I take my data elsewhere for analysis?',
      answer:
        'Yes. The client list downloads as CSV or Excel, and Zapier can pass booking and payroll events to a spreadsheet as they happen.',
    },
  ],
}

/**
 * Rendering needs no props, since every text and link was settled when the module loaded.
 */
export const MarketingHubPage = () => <MarketingLandingPage config={marketingHubConfig} />
