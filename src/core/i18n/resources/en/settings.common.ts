import { section } from '../../section'

export const settingsCommonTexts = section('settings.common', {
  saving: 'Saving...',
  saveFailed: 'Save failed',
  optional: 'Optional',
  refresh: 'Refresh',
  save: 'Save',
  close: 'Close',
  yes: 'Yes',
  no: 'No',
  notMapped: 'Not mapped',
  notSet: 'Not set',
})
