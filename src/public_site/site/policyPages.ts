/*
 * Holds the default policy texts and builds an ordinary page from one of them on request.
 * buildPolicyPage looks the name up in the table, takes the title from policyTitles, and lays out
 * an optional look, a hero with the intro, and one text block for each section of the policy. The
 * result has the same shape as the site's other pages, so it can be rendered without special
 * handling.
 */
import { buildSettings } from '@/core/settings'
import type { PageStyle } from '../shared/pageStyle'
import { policyTitles } from '../shared/policyTitles'
import type { SitePage } from '../shared/siteRecords'
import { policyPicture } from './policyPicture'

/**
 * The paragraphs end up inside HTML, so a text with < or & in it has to be written as HTML in the
 * table.
 */
interface Policy {
  intro: string
  sections: { heading: string; paragraphs: string[] }[]
}

/**
 * Read once when the module loads and woven into the privacy and terms texts below.
 */
const contact = buildSettings.administrationEmail

/**
 * What a site says about its rules until its owner writes better ones. Nobody has agreed to these texts, so they set no
 * rule and promise only what the booking itself does.
 */
const defaultPolicyPages: Readonly<Record<string, Policy>> = {
  privacy: {
    intro: 'What we keep when you book, pay or write to us, and what it is for.',
    sections: [
      {
        heading: 'Information we collect',
        paragraphs: [
          'We keep what is needed to schedule your appointments, take payments and answer your questions: your name, contact details, booking history and the notes that you share with us.',
          'Card payments are handled by a payment provider.',
        ],
      },
      {
        heading: 'How we use your data',
        paragraphs: [
          'It is used to plan your visits, to take payments, and to write to you about them.',
          'Our staff see it when they prepare your visit or answer you.',
        ],
      },
      {
        heading: 'Your choices',
        paragraphs: [
          'With a client account you can look up your bookings and change your contact details.',
          `Questions about your data? Write to the studio or to ${contact}.`,
        ],
      },
    ],
  },
  terms: {
    intro: 'What to know about our online booking, payments and messages.',
    sections: [
      {
        heading: 'Appointment commitments',
        paragraphs: [
          'Some appointments are paid when you book. The price is shown before you confirm.',
          'After booking you receive messages about your appointment.',
        ],
      },
      {
        heading: 'Acceptable use',
        paragraphs: [
          'Please book only for yourself or for people who have asked you to, and give details that are true.',
          'Please treat staff and other clients with respect.',
        ],
      },
      {
        heading: 'Liability',
        paragraphs: [
          'The studio is responsible for the services it provides. Tell the studio first if something went wrong.',
          `Questions about the online booking can be sent to ${contact}.`,
        ],
      },
    ],
  },
  policies: {
    intro: 'What to know about cancellations, arrivals and payment.',
    sections: [
      {
        heading: 'Cancellations',
        paragraphs: ['Can’t come? Please tell us as early as you can, so that someone else can have the time.'],
      },
      {
        heading: 'Arrival',
        paragraphs: ['Please come a few minutes early, so that your appointment can begin on time.'],
      },
      {
        heading: 'Payment',
        paragraphs: ['We accept the payment methods shown at checkout.'],
      },
    ],
  },
  cookies: {
    intro: 'We use the cookies that keep your session secure and remember your booking preferences.',
    sections: [
      {
        heading: 'Required cookies',
        paragraphs: [
          'These keep you signed in and hold your basket while you book. The site does not work without them.',
        ],
      },
      {
        heading: 'Analytics',
        paragraphs: [
          'Figures about visits help us to improve the site. You can block them in your browser without losing anything.',
        ],
      },
    ],
  },
}

/** A built-in policy as an ordinary page in the site's look; nothing for any other name. */
export function buildPolicyPage(name: string, style: PageStyle | null): SitePage | null {
  // The keys of the table are in lower case, so "Terms" finds "terms"; blanks around the name are
  // not removed.
  const slug = name.toLowerCase()
  // A plain lookup would also find what objects inherit, so "constructor" would return a function
  // instead of a policy.
  const policy = Object.hasOwn(defaultPolicyPages, slug) ? defaultPolicyPages[slug] : undefined
  if (!policy) return null
  const { intro, sections } = policy
  // Each key of the table needs an entry in policyTitles. The cast hides a missing one from the
  // compiler, and the page would then have no title.
  const title = policyTitles[slug] as string
  // A null or empty style adds no section at all, so the page carries no pageStyle that says
  // nothing. The props are copied, which keeps the page's top-level style values apart from the
  // caller's object.
  const look = style && Object.keys(style).length > 0 ? [{ type: 'pageStyle', props: { ...style }, sx: { py: 0 } }] : []
  const hero = {
    heading: title,
    subheading: intro,
    ctaText: 'Contact support',
    ctaLink: '/contact',
    image: policyPicture,
    titleAlign: 'left',
    maxWidth: 'lg',
  }
  // Each paragraph gets its own <p>: the two under "Information we collect" become one body with
  // two <p> elements, joined without a separator.
  const texts = sections.map(({ heading, paragraphs }) => ({
    type: 'richText',
    props: { title: heading, body: paragraphs.map((text) => `<p>${text}</p>`).join(''), maxWidth: 'md' },
  }))
  // The look comes first, then the hero, then the texts in the order of the table. For privacy
  // with a style that makes five sections, without one four.
  return {
    slug,
    title,
    show_in_menu: false,
    layout: 'full',
    content: { sections: [...look, { type: 'heroSplit', props: hero }, ...texts] },
  }
}
