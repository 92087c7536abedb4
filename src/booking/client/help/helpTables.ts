import AssessmentOutlined from '@mui/icons-material/AssessmentOutlined'
import CreditCardOutlined from '@mui/icons-material/CreditCardOutlined'
import EventOutlined from '@mui/icons-material/EventOutlined'
import WebOutlined from '@mui/icons-material/WebOutlined'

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
    description: 'Open your dashboard for the latest figures.',
    to: '/dashboard',
    icon: AssessmentOutlined,
  },
]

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

export const clientHelpFaq = [
  {
    question: 'How do I move or cancel my visit?',
    answer:
      'Open the visit in “My Bookings” and choose another time, or cancel it. The link in your confirmation e-mail does the same without a sign-in.',
  },
  {
    question: 'How do I move a booking into payroll?',
    answer:
      'Mark the booking as completed. Its hours then appear in the time sheet of the provider, and go to payroll as soon as a manager has approved them.',
  },
  {
    question: 'Why is my custom domain not live yet?',
    answer:
      'New DNS records can take up to 48 hours to reach everybody. If the domain still does not open after that, compare its records with those in the domain walkthrough.',
  },
  {
    question: 'Can I resend a notification to a customer?',
    answer: 'Yes. Open the booking, choose the message from its history and send it again by e-mail or text message.',
  },
  {
    question: 'Which reports show payouts and taxes?',
    answer:
      'The payments report lists every payout with its fees, and the tax summary adds up what was collected in a period. Both can be exported.',
  },
]

export const clientKeyLinks = [
  { label: 'Korvanta Documentation', to: '/docs' },
  { label: 'System Status', to: '/status' },
  { label: 'Contact Sales', to: '/contact' },
]
