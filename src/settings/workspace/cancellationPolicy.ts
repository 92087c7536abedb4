import { withDefaults } from '../fields/withDefaults'
import type { StoredCompanySettings } from '../shared/companySettingsApi'

export const cancellationPolicyFields = [
  { name: 'cancellation_window_hours', label: 'Free-cancel window (h)' },
  { name: 'max_cancels_per_month', label: 'Max cancels / month' },
  { name: 'reschedule_window_hours', label: 'Free-reschedule window (h)' },
  { name: 'max_reschedules_per_month', label: 'Max reschedules / month' },
] as const

const DEFAULTS = {
  workspace_name: 'prefs',
  language: 'en',
  theme: 'light',
  primary_color: '#1976d2',
  cancellation_window_hours: 24,
  max_cancels_per_month: 3,
  reschedule_window_hours: 6,
  max_reschedules_per_month: 3,
}

export const workspaceSettingsOf = (stored: StoredCompanySettings) => withDefaults(DEFAULTS, stored)

export type WorkspaceSettings = typeof DEFAULTS

/** The back end takes the workspace's preferences along with the policy. */
export const workspaceSettingsBody = (form: WorkspaceSettings): StoredCompanySettings => ({
  ...form,
  ...Object.fromEntries(cancellationPolicyFields.map(({ name }) => [name, Number(form[name])])),
  workspace_name: form.workspace_name || DEFAULTS.workspace_name,
  text_theme: form.theme,
})
