/*
 * Registers the English wording for two workspace settings cards, the cancellation limits and the
 * interview reminders, under the settings.workspace id. Each card has its own save label and
 * success message, so the two can be saved and confirmed separately.
 */
import { section } from '../../section'

/**
 * The field labels use snake_case keys, unlike the camelCase keys around them. Cancellation
 * windows are labelled in hours but the reminder lead in minutes, so one day reads as 24 in one
 * card and 1440 in the other.
 */
export const workspaceSettingsTexts = section('settings.workspace', {
  cancellation: {
    title: 'Cancellation & Reschedule Policy',
    description: 'These limits help reduce last-minute no-shows',
    fields: {
      cancellation_window_hours: 'Free-cancel window (h)',
      max_cancels_per_month: 'Max cancels / month',
      reschedule_window_hours: 'Free-reschedule window (h)',
      max_reschedules_per_month: 'Max reschedules / month',
    },
    save: 'Save changes',
    saved: 'Workspace settings saved.',
  },
  reminders: {
    title: 'Interview reminders',
    description: 'Control whether candidates receive interview reminders and how far ahead they are sent.',
    enabled: 'Enable interview reminders',
    minutes: {
      label: 'Minutes before start',
      helperText: 'How long before the booking start time the reminder should be sent.',
    },
    save: 'Save reminders',
    saved: 'Reminder settings saved.',
    saveFailed: 'Failed to save reminder settings.',
    loadFailed: 'Unable to load reminder settings.',
    retry: 'Retry loading settings',
  },
})
