/*
 * Holds the texts, metadata and structured data of the public domain help page. The strings are
 * put together once, when the module loads, and those that name a site address take it from the
 * app's origin, so no host is written out by hand. Some lists feed visible cards, while
 * domainForwardingSteps goes into the HowTo record for search engines. The same forwarding
 * procedure is therefore worded twice, in the checklist and in those steps, and a change to it
 * concerns both.
 */
import { appOrigin } from '@/core/hosts/origins'
import type { PageMetadata } from '@/marketing/shared/blocks/PageMeta'
import { schemaRecord } from '@/marketing/shared/blocks/structuredData'

/**
 * The slug is inserted as given, without encoding, which lets the page pass a placeholder such as
 * '<your-slug>'.
 */
export const siteAddressOf = (slug: string) => `${appOrigin}/${slug}`

/**
 * Without a dollar sign '{slug}' is plain text, so readers see the origin followed by /{slug}. It
 * must stand above the constants that use it, since their templates are evaluated in order at
 * load.
 */
const SITE_ADDRESS = siteAddressOf('{slug}')

export const domainsHelpIntro = `Korvanta hosts every public site at ${SITE_ADDRESS}. Connecting your own domain takes a TXT and a CNAME record, set automatically or by hand, and brings an SSL certificate. If you would rather not change DNS, GoDaddy forwarding with masking points any domain to your business page.`

/**
 * Not exported: domainsHowTo below is the one reader. The order counts, because the position of a
 * step is taken from its index.
 */
const domainForwardingSteps = [
  {
    title: 'Locate your Korvanta slug',
    description: `Open Website & Domain and copy your slug from the end of the Public URL. Your live site is always at ${SITE_ADDRESS}.`,
  },
  {
    title: 'Open GoDaddy domain forwarding',
    description: 'In GoDaddy, open Manage DNS for your domain and find Forwarding. No A or CNAME changes are needed.',
  },
  {
    title: 'Forward with masking',
    description: `Forward to ${SITE_ADDRESS} as Permanent (301), with masking, so that visitors keep seeing your domain.`,
  },
  { title: 'Save & test', description: 'Save, wait a few minutes, and open your domain.' },
]

/**
 * Plain strings, as the card for step 2 takes them as its `points`.
 */
export const forwardingChecklist = [
  'Log in to GoDaddy → Domains → Manage DNS.',
  'Scroll to Forwarding → Add Domain Forwarding.',
  'Paste your Korvanta URL (with slug).',
  'Select Permanent (301) and Forward WITH masking.',
]

/**
 * The page numbers these by their order and uses the titles as React keys, so keep them in
 * sequence and distinct.
 */
export const domainConnectSteps = [
  {
    title: 'Start from Korvanta',
    description:
      'Open Website & Domain, enter your domain and generate its DNS instructions. A domain at GoDaddy is detected, and you can then choose to connect automatically.',
  },
  {
    title: 'Approve the GoDaddy prompt',
    description: 'Allow Korvanta to manage DNS for the domain, so that it can create the TXT and CNAME records.',
  },
  {
    title: 'Stay on the GoDaddy tab until it completes',
    description:
      'GoDaddy then sends you back to Korvanta, which polls DNS, verifies the TXT ownership record and checks the CNAME target.',
  },
  {
    title: 'Let Korvanta issue SSL automatically',
    description: 'After verification Korvanta requests a certificate, and your domain serves your site over HTTPS.',
  },
]

/**
 * `as const` at the end keeps the keys as the literals 'slug', 'ssl' and 'downtime'. As plain
 * strings they couldn't index the page's icon table under strict typing.
 */
export const forwardingReasons = [
  {
    key: 'slug',
    title: 'Korvanta routes by slug',
    body: 'Every public site is found by the slug in its company profile, so forwarding a domain to that address is enough.',
  },
  {
    key: 'ssl',
    title: 'SSL stays on Korvanta’s domain',
    body: 'A forwarded visit is served under Korvanta’s own certificate, so it needs none for your domain.',
  },
  {
    key: 'downtime',
    title: 'No DNS downtime',
    body: 'There are no A or CNAME edits and no propagation to wait for. Forwarding changes apply in minutes.',
  },
] as const

/**
 * Each entry is spread into a card, so a field added here is passed on as a prop.
 */
export const domainTroubleshooting = [
  {
    title: 'No GoDaddy prompt',
    body: 'Check that you are signed in to the right GoDaddy account and that the domain is active, then start the automatic connection again.',
  },
  {
    title: 'SSL stuck on “Pending”',
    body: 'DNS may still be propagating. Allow 5-15 minutes: Korvanta keeps checking by itself and can email you once SSL is active.',
  },
  {
    title: 'Old DNS records',
    body: 'Remove outdated A, CNAME or TXT entries for the same host, such as www, before you retry, or let Korvanta clean them up when it offers to.',
  },
]

/**
 * Shown one to a row, in this order. The last answer is a template because it names the site
 * address.
 */
export const domainHelpFaq = [
  {
    question: 'Can I point DNS records directly to Korvanta?',
    answer:
      'Yes. Connect your domain in Website & Domain: once its records are verified, it gets its own SSL certificate and serves your whole site.',
  },
  {
    question: 'Do I need TXT, A, or CNAME records?',
    answer:
      'One TXT and one CNAME record, set automatically or by hand, and no A record. If you do not want to change DNS, forwarding with masking is the fallback and needs none.',
  },
  {
    question: 'Can I use registrars other than GoDaddy?',
    answer: `Yes. Add the two records by hand at any registrar, or use its own forwarding with masking, pointed at ${SITE_ADDRESS}.`,
  },
]

/**
 * `satisfies` checks the object against PageMetadata but keeps its own narrower type, so
 * domainsHowTo can read the description as a string. The page's test expects this exact title in
 * the document, and the path is the one the test opens.
 */
export const domainsHelpMeta = {
  title: 'Connect Your GoDaddy Domain to Korvanta | Help Center',
  description:
    'Follow these steps to forward any GoDaddy domain to your Korvanta public site using your company slug. No DNS edits required—just forwarding with masking.',
  path: '/help/domains',
  image: '/og/domains-help.jpg',
  og: {
    title: 'GoDaddy Domain Forwarding Guide | Korvanta',
    description: `Korvanta routes public sites by slug. Forward your GoDaddy domain with masking to ${SITE_ADDRESS} for instant setup.`,
  },
} satisfies PageMetadata

/**
 * The description is shared with the page's metadata, so the two can't drift apart. PT10M is an
 * ISO 8601 duration of ten minutes. Positions count from 1: 'Locate your Korvanta slug' at index 0
 * gets 1, and 'Save & test' at index 3 gets 4, which the page's test checks.
 */
export const domainsHowTo = schemaRecord('HowTo', {
  name: 'Connect a GoDaddy domain to a Korvanta site',
  description: domainsHelpMeta.description,
  totalTime: 'PT10M',
  supply: [`Korvanta company slug (${SITE_ADDRESS})`, 'GoDaddy domain'].map((name) => ({
    '@type': 'HowToSupply',
    name,
  })),
  step: domainForwardingSteps.map(({ title, description }, index) => ({
    '@type': 'HowToStep',
    position: index + 1,
    name: title,
    itemListElement: [{ '@type': 'HowToDirection', text: description }],
  })),
})
