/*
 * Holds the entries of the product site's menus and the languages it offers. Each menu is a short
 * table of text key, path and icon, free of any language; siteMenus joins these tables with the
 * texts of one language and turns the paths into full addresses.
 */
import AccountBalanceOutlined from '@mui/icons-material/AccountBalanceOutlined'
import ArticleOutlined from '@mui/icons-material/ArticleOutlined'
import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import BoltOutlined from '@mui/icons-material/BoltOutlined'
import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import CampaignOutlined from '@mui/icons-material/CampaignOutlined'
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import GroupsOutlined from '@mui/icons-material/GroupsOutlined'
import HelpOutlineOutlined from '@mui/icons-material/HelpOutlineOutlined'
import LanguageOutlined from '@mui/icons-material/LanguageOutlined'
import MapOutlined from '@mui/icons-material/MapOutlined'
import MonitorHeartOutlined from '@mui/icons-material/MonitorHeartOutlined'
import PaymentsOutlined from '@mui/icons-material/PaymentsOutlined'
import PlayCircleOutlined from '@mui/icons-material/PlayCircleOutlined'
import ReceiptLongOutlined from '@mui/icons-material/ReceiptLongOutlined'
import StorefrontOutlined from '@mui/icons-material/StorefrontOutlined'
import SupportAgentOutlined from '@mui/icons-material/SupportAgentOutlined'
import type SvgIcon from '@mui/material/SvgIcon'
import { marketingUrl } from '@/core/hosts/origins'
import type { LanguageCode } from '@/core/i18n/languages'
import type { landingNavTexts } from '@/core/i18n/resources/en/landing.nav'
import { administrationMailLink } from './companyDetails'

/**
 * The icon component itself, not a rendered element, so the menu that draws it chooses the size
 * and other props.
 */
type Icon = typeof SvgIcon

type NavTexts = typeof landingNavTexts.english

/** A way out of the application: the marketing site's own pages are loaded whole. */
export interface SiteMenuItem {
  label: string
  href: string
  icon: Icon
  desc?: string
}

/**
 * The name must be a key of the page texts, so a line without its text fails the type check. The
 * path has no leading slash, because siteMenus adds it.
 */
type MenuLine = [name: keyof NavTexts['pages'], path: string, icon: Icon]

const product: MenuLine[] = [
  ['features', 'features', AutoAwesomeOutlined],
  ['workforce', 'workforce', GroupsOutlined],
  ['booking', 'booking', CalendarMonthOutlined],
  ['marketing', 'marketing', CampaignOutlined],
  ['payroll', 'payroll', PaymentsOutlined],
  ['websiteBuilder', 'website-builder', LanguageOutlined],
]

/**
 * The roadmap carries a whole mailto link in the place of a path; siteMenus recognizes it by
 * comparing it with the same constant.
 */
const platform: MenuLine[] = [
  ['industries', 'industries', StorefrontOutlined],
  ['status', 'status', MonitorHeartOutlined],
  ['roadmap', administrationMailLink, MapOutlined],
]

const resources: MenuLine[] = [
  ['blog', 'blog', ArticleOutlined],
  ['demo', 'demo', PlayCircleOutlined],
  ['faq', 'faq', HelpOutlineOutlined],
  ['helpCenter', 'client/support', SupportAgentOutlined],
  ['documentation', 'docs', DescriptionOutlined],
]

/**
 * A path may carry a query, which ends up in the address as it stands.
 */
const integrations: MenuLine[] = [
  ['zapier', 'zapier', BoltOutlined],
  ['quickbooks', 'docs?topic=quickbooks-onboarding', ReceiptLongOutlined],
  ['xero', 'docs?topic=xero-onboarding', AccountBalanceOutlined],
]

/** The product site's menus in the words of one language. */
export function siteMenus({ pages }: NavTexts) {
  const items = (lines: MenuLine[]) =>
    lines.map(([name, path, icon]): SiteMenuItem => {
      // 'booking' becomes marketingUrl('/en/booking'). The /en/ segment is fixed, so the links
      // lead to the English pages even when the labels are in another language. The mail link has
      // to skip this step, or it would be turned into a path of the site.
      const href = path === administrationMailLink ? path : marketingUrl(`/en/${path}`)
      // The spread brings in the label and, where the texts have one, the description. The address
      // and the icon come after it, so they would win over members of the same name.
      return { ...pages[name], href, icon }
    })
  return {
    product: items(product),
    platform: items(platform),
    resources: items(resources),
    integrations: items(integrations),
  }
}

/**
 * The names are a closed set of literals: a further language needs its name in this type as well
 * as its entry in the list.
 */
export const siteLanguages: { code: LanguageCode; name: 'english' | 'russian' | 'farsi' | 'mandarin' }[] = [
  { code: 'en', name: 'english' },
  { code: 'ru', name: 'russian' },
  { code: 'fa', name: 'farsi' },
  { code: 'zh', name: 'mandarin' },
]
