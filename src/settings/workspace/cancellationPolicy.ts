/*
 * Turns stored company settings into values for the cancellation policy form, and those back into
 * the body to save. The workspace's name, language and look travel along both ways.
 */
import { withDefaults } from '../fields/withDefaults'
import type { StoredCompanySettings } from '../shared/companySettingsApi'

export const cancellationPolicyFields = [
  'cancellation_window_hours',
  'max_cancels_per_month',
  'reschedule_window_hours',
  'max_reschedules_per_month',
] as const

/**
 * Fills gaps in the stored settings and also fixes the form's type: a key added here joins
 * `WorkspaceSettings` and, through the spread of `form`, the saved body.
 */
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
  ...Object.fromEntries(cancellationPolicyFields.map((name) => [name, Number(form[name])])),
  workspace_name: form.workspace_name || DEFAULTS.workspace_name,
  text_theme: form.theme,
})
