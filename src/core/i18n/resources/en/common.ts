import { section } from '../../section'

/** Short words that several manager screens share. */
export const commonTexts = section('common', {
  yes: 'Yes',
  no: 'No',
  never: 'Never',
  unlimited: 'Unlimited',
  rowsPerPage: 'Rows per page',
  none: 'None',
  previous: 'Previous',
  next: 'Next',
  enabled: 'Enabled',
  disabled: 'Disabled',
})
