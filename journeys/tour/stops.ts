import { demoTokens, HIRING_STAFF_ID } from '@sandbox/recruiting/demo/tokens'
import { hubPanels } from '@/app/hosted/hubPanels'
import { managerViews } from '@/app/hosted/managerViews'
import { settingsTabs } from '@/app/hosted/settingsTabs'
import { isScreen, type RouteEntry } from '@/app/routes/entries'
import { routeTable } from '@/app/routes/routeTable'
import { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import type { Hosted } from '@/core/ui/hosted'
import { hubPanelList } from '@/manager/hub/hubPanelList'

export interface Stop {
  screen: string
  path: string
  /** One of the demo accounts; a visitor without it. */
  as?: string
  /** The words on the control that opens the screen, where it has no address. */
  opener?: string
}

/** Who opens an address: the first line that matches it. */
const USERS: [RegExp, string | undefined][] = [
  [/^\/(admin|sales)\/(login|forgot|reset)/, undefined],
  [/^\/(manage|analytics|settings|recruiter-stats|admin\/CompanyProfile)/, 'manager'],
  [/^\/admin/, 'admin'],
  [/^\/sales/, 'rep'],
  [/^\/recruiter\/(candidate|invitations|questionnaires|upcoming)/, 'hr'],
  [/^\/(recruiter|calendar|app\b|payroll\/(download|portal))/, 'employee'],
  [/^\/(dashboard|client\/(bookings|payments|packages|profile|reviews|support))/, 'client'],
]

/** What stands for a pattern's names. Any other name becomes 1: a record that exists, or one that is refused. */
const EXAMPLES: [string, string][] = [
  ['/apply/:token', `/apply/${demoTokens.intake}`],
  ['/document-request/:token', `/document-request/${demoTokens.documents}`],
  ['/candidate/login/:token', `/candidate/login/${demoTokens.expiredLogin}`],
  ['/book-slot/:recruiterId/:token', `/book-slot/${HIRING_STAFF_ID}/${demoTokens.secondInterview}`],
  ['/blog/category/:slug', '/blog/category/payroll'],
  ['/blog/:slug', '/blog/secure-hiring-resume-upload-onboarding'],
  [':companySlug', 'sunrise-studio'],
  [':slug', 'sunrise-studio'],
  [':jobSlug', 'senior-stylist'],
  [':employeeId', '2'],
  [':vendor', 'gusto'],
  [':email', 'greta.lund@example.test'],
  ['*', 'dashboard'],
]

const addressOf = (pattern: string) =>
  EXAMPLES.reduce((path, [name, value]) => path.replace(name, value), pattern).replace(/:\w+/g, '1')

function routeStops(entry: RouteEntry, parent = ''): Stop[] {
  if (!isScreen(entry)) return []
  const pattern = parent + entry.path
  if (entry.children) return entry.children.flatMap((child) => routeStops(child, `${pattern}/`))
  const path = addressOf(pattern)
  return [{ screen: entry.screen, path, as: USERS.find(([paths]) => paths.test(path))?.[1] }]
}

const kebabCase = (key: string) => key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
const inWorkspace = ({ screen }: Hosted, query: string, opener?: string): Stop => ({
  screen,
  path: `/manager/dashboard?${query}`,
  as: 'manager',
  opener,
})

const all: Stop[] = [
  ...routeTable.flatMap(({ entries, only }) =>
    only === 'tenant' ? [] : entries.flatMap((entry) => routeStops(entry)),
  ),
  ...Object.entries(managerViews).map(([view, line]) => inWorkspace(line, `view=${view}`)),
  ...Object.entries(settingsTabs).map(([tab, line]) => inWorkspace(line, `view=settings&tab=${kebabCase(tab)}`)),
  ...hubPanelList.map((panel) =>
    inWorkspace(hubPanels[panel.key], 'view=advanced-management', hubTexts.english.panels[panel.key]),
  ),
]

/** Leaves for the marketing site, which is not ours to look at. */
const LEAVES = 'PricingRedirect'

/** Every screen of the route and hosted tables once, at the first place that shows it. */
export const stops = all.filter(
  ({ screen }, index) => screen !== LEAVES && all.findIndex((other) => other.screen === screen) === index,
)
