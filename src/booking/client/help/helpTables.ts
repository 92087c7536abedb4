/*
 * Holds the fixed texts and links of the client help: shortcuts, topics, questions with answers,
 * and a few further links. It is plain data without logic, apart from the icons, which are
 * imported components. The paths are written out by hand, so a renamed route has to be changed
 * here as well.
 */
import AssessmentOutlined from '@mui/icons-material/AssessmentOutlined'
import CreditCardOutlined from '@mui/icons-material/CreditCardOutlined'
import EventOutlined from '@mui/icons-material/EventOutlined'
import WebOutlined from '@mui/icons-material/WebOutlined'

/**
 * Each icon is the component itself, not an element, so whoever draws the list has to render it.
 * Two of the paths lead into the "/manager" area, which the site map reader keeps out of the help
 * articles.
 */
export const clientQuickActions = [
  {
    title: 'Manage Bookings',
    description: 'See or cancel your appointments.',
    to: '/client/bookings',
    icon: EventOutlined,
  },
  {
    title: 'Update Payment Methods',
    description: 'Add a card or remove an old one.',
    to: '/client/payments',
    icon: CreditCardOutlined,
  },
  {
    title: 'Edit Website Content',
    description: 'Choose a template and change the texts of your site.',
    to: '/manager/website/templates',
    icon: WebOutlined,
  },
  {
    title: 'Review Reports',
    description: 'Open the analytics for the latest figures.',
    to: '/manager/analytics',
    icon: AssessmentOutlined,
  },
]

/**
 * The article lines are mere texts without addresses of their own; the one path of the category
 * serves them all. Three categories share "/docs#user-guides", so the title, not the path, tells
 * them apart.
 */
export const clientHelpCategories = [
  {
    title: 'Scheduling and Booking',
    articles: [
      'Set up services, add-ons and booking rules',
      'Use availability templates and shift rotations',
      'Handle cancellations, reschedules and waitlists',
    ],
    to: '/docs#user-guides',
  },
  {
    title: 'Payroll and Compliance',
    articles: [
      'Configure pay rates, overtime and holiday pay',
      'Approve timesheets and export payroll',
      'Prepare year-end files for your accountant',
    ],
    to: '/docs#user-guides',
  },
  {
    title: 'Website and Branding',
    articles: [
      'Choose themes, navigation and page layouts',
      'Connect a domain that you already own',
      'Improve SEO and social previews',
    ],
    to: '/docs#user-guides',
  },
  {
    title: 'Integrations and Automations',
    articles: [
      'Receive payment webhooks for payouts and refunds',
      'Sync interview videos and accounting',
      'Send outbound webhooks to your own tools',
    ],
    to: '/docs#integrations',
  },
]

/**
 * The answers are plain strings, so nothing in them can be clicked. They quote names such as “Time
 * Tracking” and describe how the product behaves, and become wrong when either changes.
 */
export const clientHelpFaq = [
  {
    question: 'How do I move or cancel my visit?',
    answer:
      'Open the visit in “My Bookings” and choose another time, or cancel it. The link in your confirmation e-mail does the same without a sign-in.',
  },
  {
    question: 'How do I move a booking into payroll?',
    answer:
      'Payroll pays the hours that employees clock, whatever was booked in them. Approve those hours under “Time Tracking”, then finalize the period under “Payroll”.',
  },
  {
    question: 'Why is my custom domain not live yet?',
    answer:
      'New DNS records can take up to 48 hours to reach everybody. If the domain still does not open after that, compare its records with those in the domain walkthrough.',
  },
  {
    question: 'Can I resend a notification to a customer?',
    answer: 'No. But customers always find their bookings, as they stand now, under “My Bookings” on your site.',
  },
  {
    question: 'Which reports show payouts and taxes?',
    answer:
      'Those of Stripe, which makes the payouts and works out the tax. Choose “Open Stripe dashboard” in the Stripe Hub.',
  },
]

/**
 * Label and path are all there is here, without a description or an icon.
 */
export const clientKeyLinks = [
  { label: 'Korvanta Documentation', to: '/docs' },
  { label: 'System Status', to: '/status' },
  { label: 'Contact Sales', to: '/contact' },
]
