/*
 * Short English words for saving, refreshing and values that are missing.
 */
import { section } from '../../section'

export const settingsCommonTexts = section('settings.common', {
  saving: 'Saving...',
  saveFailed: 'Save failed',
  optional: 'Optional',
  refresh: 'Refresh',
  notMapped: 'Not mapped',
  notSet: 'Not set',
})
