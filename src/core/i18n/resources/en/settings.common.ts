import { section } from '../../section'

export const settingsCommonTexts = section('settings.common', {
  saving: 'Saving...',
  saveFailed: 'Save failed',
  optional: 'Optional',
})
