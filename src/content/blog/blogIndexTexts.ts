/*
 * Supplies the longer texts of the blog's index page as plain data, apart from the layout.
 * `BlogIndexPage` hands the paragraphs to `Paragraphs` and sends the cards through `withIcons` on
 * their way to the card section. Nothing is computed here, so an edit changes wording or order
 * alone.
 */
import type { TopicCard } from './blogIcons'

/**
 * The order carries meaning, because later paragraphs lean on earlier ones. 'Those same roles and
 * records' refers to the paragraph about roles just before it, and 'From there' continues from the
 * connections named in the one above. Moving or removing one of them means rereading its
 * neighbours.
 */
export const blogIntroParagraphs = [
  'A service business often runs on four tools: one for bookings, one for payroll, one for marketing and one for the website. The day goes into carrying facts between them. Korvanta puts the four in one place, and connects that place to Zapier, QuickBooks and Xero.',
  'Everything stands on one set of records. A client, an employee and a department are each entered once, which is what lets a second or a tenth location work like the first.',
  'The website builder composes pages from sections, with shared styles and pictures that you can reuse. When you publish on your own domain, it gives you the DNS records to add and takes care of the certificate.',
  'Campaigns start from your bookings. You can see who is overdue for a visit or missed an appointment, preview the e-mail that each would get, and send it.',
  'Checkout runs through Stripe. With automatic tax switched on, tax is calculated for the regions in which you have registered.',
  'Payroll takes approved hours and prepares payslips for Canada outside Québec, and for the U.S. states without an income tax on wages.',
  'Because it is one platform, a role decides what each person can see, finalized payrolls leave an audit trail, and there is one support team to ask.',
  'Those same roles and records stand behind the Zapier, QuickBooks and Xero connections, so you can retire a patchwork of tools without losing the ones that you rely on.',
  'From there, automation is a matter of choosing. Send the events of the day through Zapier, and let the accounting exports keep your ledger clean.',
]

/**
 * The index page heads these cards 'One platform, seven jobs', so adding or removing one calls for
 * a new heading there. The annotation is needed: without it `icon` would widen to `string`, and
 * `withIcons` would reject the array.
 */
export const blogTopicCards: TopicCard[] = [
  {
    title: 'Website builder and domains',
    description: 'Build a site from sections, and publish it on your own domain.',
    icon: 'website',
  },
  {
    title: 'Marketing automation',
    description: 'Send win-back, VIP and anniversary campaigns to the clients that they suit.',
    icon: 'blogMark',
  },
  {
    title: 'Stripe checkout and tax compliance',
    description: 'Take card payments, with tax calculated where you are registered.',
    icon: 'tax',
  },
  {
    title: 'Payroll and workforce',
    description: 'Go from shifts and approved time to payslips and year-end forms.',
    icon: 'payroll',
  },
  {
    title: 'Client experience and reviews',
    description: 'Let clients book, reschedule, tip and leave a review by themselves.',
    icon: 'reviews',
  },
  {
    title: 'Data visibility and analytics',
    description: 'Follow revenue, staff figures and client segments in one place.',
    icon: 'analytics',
  },
  {
    title: 'Automation & integrations',
    description: 'Send events to Zapier, and journals to QuickBooks or Xero.',
    icon: 'integrations',
  },
]
