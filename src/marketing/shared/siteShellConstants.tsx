import AccountBalanceOutlined from '@mui/icons-material/AccountBalanceOutlined'
import ArticleOutlined from '@mui/icons-material/ArticleOutlined'
import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import BadgeOutlined from '@mui/icons-material/BadgeOutlined'
import BoltOutlined from '@mui/icons-material/BoltOutlined'
import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import CampaignOutlined from '@mui/icons-material/CampaignOutlined'
import DashboardOutlined from '@mui/icons-material/DashboardOutlined'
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
import { administrationMailLink } from './companyDetails'

type Icon = typeof SvgIcon

/** A way out of the application: the marketing site's own pages are loaded whole. */
export interface SiteMenuItem {
  label: string
  href: string
  icon: Icon
  desc?: string
}

const sitePage = (label: string, path: string, icon: Icon, desc?: string): SiteMenuItem => ({
  label,
  href: marketingUrl(`/en/${path}`),
  icon,
  desc,
})

export const productMenuItems = [
  sitePage('Features', 'features', AutoAwesomeOutlined, 'See everything included'),
  sitePage('Workforce', 'workforce', GroupsOutlined, 'Staff, scheduling, availability'),
  sitePage('Booking', 'booking', CalendarMonthOutlined, 'Online booking flows & calendars'),
  sitePage('Marketing', 'marketing', CampaignOutlined, 'Campaigns, analytics, clients'),
  sitePage('Payroll', 'payroll', PaymentsOutlined, 'Exports & payroll workflows'),
  sitePage('Website Builder', 'website-builder', LanguageOutlined, 'Branded site + custom domain'),
]

export const platformMenuItems = [
  sitePage('Industries', 'industries', StorefrontOutlined),
  sitePage('Status', 'status', MonitorHeartOutlined),
  { label: 'Roadmap', href: administrationMailLink, icon: MapOutlined },
]

export const resourcesMenuItems = [
  sitePage('Blog', 'blog', ArticleOutlined, 'Updates and guides'),
  sitePage('Demo / Test Drive', 'demo', PlayCircleOutlined, 'Try the product quickly'),
  sitePage('FAQ', 'faq', HelpOutlineOutlined, 'Common questions'),
  sitePage('Help Center', 'client/support', SupportAgentOutlined, 'Support for clients & teams'),
  sitePage('Documentation', 'docs', DescriptionOutlined, 'Developer & product docs'),
]

export const integrationsMenuItems = [
  sitePage('Zapier automation', 'zapier', BoltOutlined),
  sitePage('QuickBooks onboarding', 'docs?topic=quickbooks-onboarding', ReceiptLongOutlined),
  sitePage('Xero onboarding', 'docs?topic=xero-onboarding', AccountBalanceOutlined),
]

export const signedInLinks = [
  { label: 'Employee Dashboard', to: '/employee?tab=availability', icon: BadgeOutlined },
  { label: 'Manager Dashboard', to: '/manager/dashboard', icon: DashboardOutlined },
]

export const drawerTailLinks = [{ label: 'Login', to: '/login' }]

export const siteLanguages: { code: LanguageCode; name: 'english' | 'russian' | 'farsi' | 'mandarin' }[] = [
  { code: 'en', name: 'english' },
  { code: 'ru', name: 'russian' },
  { code: 'fa', name: 'farsi' },
  { code: 'zh', name: 'mandarin' },
]
