import { unbuilt } from '@/core/ui/hosted'

/** The screen behind each tab of the settings hub that another area brings. */
export const settingsTabs = {
  zapier: unbuilt('ZapierIntegrationPage'),
  xero: unbuilt('XeroSettingsPanel'),
  quickbooks: unbuilt('QuickBooksSettingsPanel'),
  easypost: unbuilt('ShippingSettingsPanel'),
}
