/*
 * Supplies the text of the client profile and export page to the shared MarketingLandingPage
 * component. All of its body content sits in three sections, with no lists or highlights. One
 * section carries an id, because another page links straight to it.
 */
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { MarketingLandingPage } from './MarketingLandingPage'
import type { MarketingLandingConfig } from './marketingLandingConfig'

/**
 * Read three times: by meta.path, by the structured data and by the primary button of the hero, so
 * all three move together. The hub page repeats this address as a literal in its own links, which
 * need the same change.
 */
const path = '/marketing/clients-360'
/**
 * Both sharing cards take this title; meta.title is worded separately.
 */
const sharingTitle = 'Client 360° & Exports | Korvanta'

/**
 * The id 'exports' on the last section is the counterpart of '/marketing/clients-360#exports' in
 * the hub page. Renaming it on one side alone leaves that link with a fragment that matches no
 * section id here.
 */
const clients360Config: MarketingLandingConfig = {
  meta: {
    title: 'Client 360° – Profiles, Segments, CSV Exports | Korvanta',
    description:
      'Look up any client’s visits, spending and habits, see lifecycle segments, and export your client list.',
    path,
    image: '/images/marketing-clients360-preview.png',
    og: {
      title: sharingTitle,
      description: 'One screen for a client’s history, and one click for the whole list.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta shows the full story of each client and exports your list as CSV.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Client 360° & Exports',
    path,
    'Client profiles, lifecycle segments and client exports for service businesses.',
  ),
  hero: {
    badge: 'Client intelligence',
    title: 'Know each client before they walk in',
    subtitle: 'Visits, spending and habits on one screen, and the whole list ready to download.',
    primaryCta: link('Open Client 360°', path),
    secondaryCta: link('Return to marketing hub', '/marketing'),
  },
  sections: [
    {
      overline: 'Find a client',
      title: 'Search, and see everything at once',
      body: 'Search by name, email address or phone number. The 360° panel shows the client’s visits, no-shows, spending, lifetime value, rebooking interval and the channels that they book through.',
    },
    {
      overline: 'Segments overview',
      title: 'A scan of your whole client base',
      body: 'The lifecycle scan sorts clients, as of any day, into VIP, at risk, dormant, new, habitual and occasional, by how often they come and how long they have been away. It also says how many were scanned and how many were left out.',
    },
    {
      id: 'exports',
      overline: 'CSV exports',
      title: 'Take the list with you',
      body: 'Export clients as CSV or Excel. Keep only those seen in the last so many days, those with a minimum number of visits, or those with an email address.',
    },
  ],
}

/**
 * The page has no props or state of its own; differences from its sibling pages come from the
 * config alone.
 */
export const Clients360LandingPage = () => <MarketingLandingPage config={clients360Config} />
