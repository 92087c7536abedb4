import { withDefaults } from '../fields/withDefaults'
import type { CancellationPolicy, StoredCompanySettings } from '../shared/companySettingsApi'

/** The fields that the manager has touched; null where one was emptied. */
export type TypedPolicy = { [Key in keyof CancellationPolicy]?: number | null }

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

/** The policy as typed, with the workspace's preferences as they are stored. */
export function workspaceSettingsBody(stored: StoredCompanySettings, typed: TypedPolicy): StoredCompanySettings {
  const loaded = workspaceSettingsOf(stored)
  const policy = { ...loaded, ...typed }
  return {
    ...loaded,
    ...Object.fromEntries(cancellationPolicyFields.map(({ name }) => [name, Number(policy[name])])),
    workspace_name: loaded.workspace_name || DEFAULTS.workspace_name,
    text_theme: loaded.theme,
  }
}
