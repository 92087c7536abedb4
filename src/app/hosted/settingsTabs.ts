import { hosted } from '@/core/ui/hosted'

/** The screen behind each tab of the settings hub, but for the two that work on the hub’s own record. */
export const settingsTabs = {
  profession: hosted('DefaultProfessionSetting', () => import('@/settings/profession/DefaultProfessionSetting')),
  reviews: hosted('ReviewTipSettingsPanel', () => import('@/settings/reviews/ReviewTipSettingsPanel')),
  artistVisibility: hosted(
    'EmployeeBookingVisibilitySettings',
    () => import('@/settings/visibility/EmployeeBookingVisibilitySettings'),
  ),
  clientVideo: hosted('ClientVideoPolicyPanel', () => import('@/settings/client_video/ClientVideoPolicyPanel')),
  stripe: hosted('StripeHubPanel', () => import('@/settings/stripe_hub/StripeHubPanel')),
  checkout: hosted('CheckoutPaymentsSettings', () => import('@/settings/checkout/CheckoutPaymentsSettings')),
  activity: hosted('IntegrationActivityLog', () => import('@/settings/activity/IntegrationActivityLog')),
  googleCalendar: hosted('GoogleCalendarSettings', () => import('@/settings/google_calendar/GoogleCalendarSettings')),
  zapier: hosted('ZapierIntegrationPage', () => import('@/analytics/automation/ZapierIntegrationPage')),
  xero: hosted('XeroSettingsPanel', () => import('@/payroll/accounting/settings/AccountingSettingsPanel')),
  quickbooks: hosted('QuickBooksSettingsPanel', () => import('@/payroll/accounting/settings/AccountingSettingsPanel')),
  easypost: hosted('ShippingSettingsPanel', () => import('@/shop/shipping/ShippingSettingsPanel')),
}
