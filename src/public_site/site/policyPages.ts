import { buildSettings } from '@/core/settings'
import type { PageStyle } from '../shared/pageStyle'
import type { SitePage } from '../shared/siteRecords'
import { policyTitles } from './pageSelection'
import { policyPicture } from './policyPicture'

interface Policy {
  intro: string
  sections: { heading: string; paragraphs: string[] }[]
}

const contact = buildSettings.administrationEmail

/** What a site says about its rules until its owner writes better ones. */
export const defaultPolicyPages: Readonly<Record<string, Policy>> = {
  privacy: {
    intro: 'How we collect, protect and use your information when you book, pay or write to us.',
    sections: [
      {
        heading: 'Information we collect',
        paragraphs: [
          'We keep what is needed to schedule your appointments, take payments and answer your questions: your name, contact details, booking history and the notes that you share with us.',
          `You may ask for a copy of your data, or for its deletion, at any time. Write to the studio or to ${contact}.`,
        ],
      },
      {
        heading: 'How we use your data',
        paragraphs: [
          'Your data stays in the platform that runs our bookings. It is used to provide the services you ask for and is never sold.',
          'Only staff who need it can see it, and their access is recorded.',
        ],
      },
      {
        heading: 'Your choices',
        paragraphs: [
          'You can leave our marketing e-mails at any time through the link at the end of each one.',
          'Messages about your own bookings and payments are part of the service and are always sent.',
        ],
      },
    ],
  },
  terms: {
    intro: 'The conditions for using our online booking, payments and messages.',
    sections: [
      {
        heading: 'Appointment commitments',
        paragraphs: [
          'Some appointments need a valid payment method. Late cancellations and missed appointments may be charged as the studio’s policies say.',
          'By booking you agree to receive confirmations and reminders by e-mail or SMS.',
        ],
      },
      {
        heading: 'Acceptable use',
        paragraphs: [
          'Please book only for yourself or for people who have asked you to, and give details that are true.',
          'The studio may refuse service to anyone who misuses the booking tools or treats staff or other clients badly.',
        ],
      },
      {
        heading: 'Liability',
        paragraphs: [
          'The studio is responsible for the services it provides. Tell the studio first if something went wrong, so that it can be put right.',
          `Questions about these terms or a dispute that the studio could not settle can be sent to ${contact}.`,
        ],
      },
    ],
  },
  policies: {
    intro: 'What to know about cancellations, arrivals, messages and your time with us.',
    sections: [
      {
        heading: 'Cancellations',
        paragraphs: [
          'Please cancel or move your appointment at least 24 hours ahead, so that someone else can have it.',
        ],
      },
      {
        heading: 'Arrival',
        paragraphs: ['Arrive about ten minutes early. If you are late, we may have to shorten your appointment.'],
      },
      {
        heading: 'Payment',
        paragraphs: ['We accept the payment methods shown at checkout. Prices are confirmed when you book.'],
      },
    ],
  },
  cookies: {
    intro: 'We use only the cookies that keep your session secure and remember your booking preferences.',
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
          'Anonymous figures help us to improve the site. You can block them in your browser without losing anything.',
        ],
      },
    ],
  },
}

/** A built-in policy as an ordinary page in the site's look; nothing for any other name. */
export function buildPolicyPage(name: string, style: PageStyle | null): SitePage | null {
  const slug = name.toLowerCase()
  const policy = Object.hasOwn(defaultPolicyPages, slug) ? defaultPolicyPages[slug] : undefined
  if (!policy) return null
  const { intro, sections } = policy
  const title = policyTitles[slug] as string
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
  const texts = sections.map(({ heading, paragraphs }) => ({
    type: 'richText',
    props: { title: heading, body: paragraphs.map((text) => `<p>${text}</p>`).join(''), maxWidth: 'md' },
  }))
  return {
    slug,
    title,
    show_in_menu: false,
    layout: 'full',
    content: { sections: [...look, { type: 'heroSplit', props: hero }, ...texts] },
  }
}
