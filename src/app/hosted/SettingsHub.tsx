/*
 * Joins the settings page to the table of its tab screens.
 */
import { SettingsHubPage } from '@/settings/hub/SettingsHubPage'
import { settingsTabs } from './settingsTabs'

export const SettingsHub = () => <SettingsHubPage screens={settingsTabs} />
