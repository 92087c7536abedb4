/*
 * Holds the English text of the contact page as one nested object, passed to section under a
 * single key. The branches follow the page from metadata and hero through the help cards and the
 * form to the direct lines and the FAQ. Cards are named by key, while FAQ entries, plan options
 * and direct lines are plain lists known only by position.
 */
import { section } from '../../section'

/**
 * The names in double braces (company, phone, email) are literal text here and must keep their
 * exact spelling when a sentence is reworded or translated. The promise of a reply within one
 * business day is made four times, in the hero subtitle, the badge, the form's success message and
 * the first FAQ answer, so change them together. The FAQ also quotes the plan option “Partnership”
 * word for word.
 */
export const contactPageTexts = section('landing.contactPage', {
  meta: {
    title: 'Contact Korvanta',
    description: 'Talk to {{company}} about a custom rollout, a partnership or help with your migration.',
    og: { title: 'Contact Korvanta', description: 'Tell us about your team, and we will help you plan the rollout.' },
  },
  hero: {
    eyebrow: 'Contact',
    title: ['Let’s talk about', 'your rollout.'],
    subtitle:
      'Ask us about a custom implementation, the partner program or help with a migration. Our specialists reply within one business day.',
    badge: { overline: 'Here to help', title: 'A rollout specialist replies within one business day' },
    primaryCta: { label: 'Email sales' },
    secondaryCta: { label: 'Call {{phone}}' },
    mediaAlt: 'The steps from a booking to its follow-up',
  },
  highlights: {
    eyebrow: 'How we help',
    title: 'Connect with the right team',
    subtitle: 'Say what you need in the form below, and it reaches the people who can answer.',
    items: {
      sales: {
        title: 'Sales & demos',
        description: 'Walk through Korvanta with your own services, staff and pay periods in mind.',
      },
      partnerships: {
        title: 'Partnerships',
        description: 'Work with us as an accountant, an agency or a reseller who looks after service businesses.',
      },
      support: {
        title: 'Support',
        description: 'Get help with an account that you already have, from a domain to a payroll.',
      },
    },
  },
  form: {
    title: 'Send a message',
    nameLabel: 'Name',
    emailLabel: 'Email',
    companyLabel: 'Company',
    planLabel: 'Plan or interest',
    messageLabel: 'Message',
    submit: 'Submit',
    success: 'Thanks! Our team will get in touch within one business day.',
    planOptions: ['Starter', 'Plus', 'Pro', 'Enterprise', 'Partnership', 'Migration Support'],
  },
  direct: { title: 'Direct lines', lines: ['Sales: {{phone}}', 'Admin: {{email}}'] },
  faq: {
    title: 'Contact FAQ',
    items: [
      {
        question: 'How soon will somebody reply?',
        answer: 'Within one business day. We work Monday to Friday, from 9:00 to 18:00.',
      },
      {
        question: 'Do you offer implementation services?',
        answer:
          'Yes. We can help you set up services, staff, payroll and your website. Tell us the size of your team and what you use today.',
      },
      {
        question: 'How do partners and resellers get in touch?',
        answer: 'Choose “Partnership” in the form, or write to {{email}}.',
      },
    ],
  },
})
