/*
 * Supplies the workforce page with its hero text, metadata, structured data, capability cards and
 * closing band. The hero text, path and product name are constants that several records reuse, so
 * they must be declared above those records, which are built as the module loads. WorkforcePage
 * spreads the results into its blocks.
 */
import FactCheckOutlined from '@mui/icons-material/FactCheckOutlined'
import InsightsOutlined from '@mui/icons-material/InsightsOutlined'
import PaymentsOutlined from '@mui/icons-material/PaymentsOutlined'
import TimerOutlined from '@mui/icons-material/TimerOutlined'
import ViewWeekOutlined from '@mui/icons-material/ViewWeekOutlined'
import { publicWebUrl } from '@/core/hosts/origins'
import type { PageMetadata } from '../shared/blocks/PageMeta'
import { applicationSchema, korvantaOrganization, offer } from '../shared/blocks/structuredData'

export const workforceHeroTitle = 'All-in-one workforce command center'

/**
 * Doubles as the Open Graph description, so it has to make sense away from the page and stay free
 * of markup.
 */
export const workforceHeroText =
  'Korvanta already brought online scheduling, payroll and your website together, and now closes the loop on time tracking. Hours, templates, policy audits and payroll-ready approvals live in one dashboard, with address and device hints captured for every punch.'

/**
 * The metadata takes this bare path, while the structured data takes what publicWebUrl makes of
 * it. Changing it moves both, but not the route itself.
 */
const path = '/workforce'
/**
 * Names the product in the sharing title and in the structured data. The visible headline is a
 * separate text.
 */
const productName = 'Korvanta Workforce Command Center'

/**
 * The page title and description have their own wording; only the sharing card borrows the hero
 * text. No image or Twitter card is set here, so PageMeta receives those as undefined.
 */
export const workforceMeta: PageMetadata = {
  title: 'Workforce Command Center | Time Tracking, Scheduling & Payroll',
  description:
    'The Korvanta workforce command center closes the loop with clock-in and clock-out policies, approvals, availability and payroll-ready exports in one dashboard.',
  path,
  og: { title: productName, description: workforceHeroText },
}

/**
 * The last argument sets the schema type to WebApplication. The price is a string with two
 * decimals, "0.00", and not a number, which would lose its decimals when printed.
 */
export const workforceSchema = applicationSchema(
  productName,
  {
    url: publicWebUrl(path),
    description:
      'Korvanta unifies booking, scheduling, payroll, websites and workforce time tracking, from clock-in and clock-out policies to payroll-ready approvals.',
    offers: offer('0.00', 'USD'),
    provider: korvantaOrganization,
  },
  'WebApplication',
)

/**
 * Each record is spread whole into an IconPointsCard, so icon, title and bullets are prop names
 * and cannot be renamed here alone. The title is also the React key and must be unique. The number
 * of bullets may vary: the payroll card has two, the others three. The figures in the clocking
 * card, such as 32 hours, are a written example and not live data.
 */
export const workforceCapabilities = [
  {
    icon: TimerOutlined,
    title: 'Real-time clocking with policy enforcement',
    bullets: [
      'Employees clock in and out from My Time, with a live timer net of breaks, their hours worked and a timeline of the shift.',
      'Break controls follow the policy in your shift templates, and flag a break that is missed or overdue.',
      'Everyone sees their own week, for example: 32 hours worked, no overtime, 4 breaks taken.',
    ],
  },
  {
    icon: FactCheckOutlined,
    title: 'Manager-grade oversight',
    bullets: [
      'Filter approvals by department, employee or status, also while a shift is still running.',
      'Address and device hints stand beside each punch, and chips point out missed breaks and overtime.',
      'Apply a break or shift template to many selected entries at once.',
    ],
  },
  {
    icon: ViewWeekOutlined,
    title: 'Shift templates with compliance baked in',
    bullets: [
      'A template holds the break’s start, end and length, whether it is paid, and its link to availability.',
      'Its rules carry over into each assignment and onto the clock screen.',
      'When a shift runs overdue, a manager can force the clock-out and leave a note.',
    ],
  },
  {
    icon: InsightsOutlined,
    title: 'Availability + shift sync',
    bullets: [
      'See upcoming shifts, availability conflicts and overtime risk for each employee.',
      'Assignments inherit their template’s breaks, and a linked availability slot stays locked until the shift is cleared.',
      'A live roster shows who is on shift and who is on break, with anomalies flagged.',
    ],
  },
  {
    icon: PaymentsOutlined,
    title: 'Payroll-ready exports',
    bullets: [
      'Approved entries carry their approver, the time of approval, the policy that applied and punch-location hints.',
      'Exports are clean enough for your accountant to take in as they are.',
    ],
  },
]

/**
 * Spread into ClosingCtaBand, which expects the spelling primaryCTA and secondaryCTA, unlike the
 * primaryCta of the website builder hero. TypeScript does not reject surplus keys in a JSX spread,
 * so a misspelt optional key would vanish without an error. The description is an array of
 * separate sentences.
 */
export const workforceClosingBand = {
  eyebrow: 'Workforce + payroll together',
  title: 'Booking, scheduling, payroll, websites and now policy-aware time tracking, in the same platform.',
  description: [
    'No spreadsheets, no copying, no surprises about breaks.',
    'Clocking, approvals, templates and payroll exports stay in sync.',
  ],
  primaryCTA: { label: 'See the time tracking workspace', to: '/register' },
  secondaryCTA: { label: 'Talk to sales', to: '/contact' },
}
