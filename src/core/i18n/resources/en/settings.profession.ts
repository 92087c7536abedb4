/*
 * English wording for showing and changing the company's default industry, including the refusal
 * for those who are not managers.
 */
import { section } from '../../section'

/**
 * The strong tags in current surround the {{profession}} slot, so that line needs rendering as
 * markup.
 */
export const professionSettingTexts = section('settings.profession', {
  title: 'Company Default Industry',
  description:
    'This controls the default profession/use case for invitations, candidate forms, and industry filtering.',
  managersOnly: 'Only managers can change the company default.',
  refused: 'Manager privileges are required to update the company default.',
  label: 'Default industry',
  current: 'Current company default: <strong>{{profession}}</strong>',
  save: 'Save Company Default Industry',
  saved: 'Default profession updated.',
  saveFailed: 'Unable to update the default profession.',
  loadFailed: 'Unable to load profession settings.',
})
