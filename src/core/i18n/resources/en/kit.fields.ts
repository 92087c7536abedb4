import { section } from '../../section'

/** What the kit's fields and forms say. */
export const fieldTexts = section('kit.fields', {
  required: 'Required.',
  notNumber: 'Enter a number.',
  notWhole: 'Enter a whole number.',
  tooSmall: 'Enter {{min}} or more.',
  tooLarge: 'Enter {{max}} or less.',
  search: 'Search',
  choices: { none: 'No options', loading: 'Loading…', open: 'Open', close: 'Close', clear: 'Clear' },
  staff: {
    archived: 'Archived',
    employeesFailed: 'Failed to load employees.',
    departmentsFailed: 'Failed to load departments.',
  },
  clash: {
    title: 'Somebody else has changed this too',
    theirs: 'Theirs: {{value}}',
    ours: 'Yours: {{value}}',
    saveOurs: 'Save mine',
    keepTheirs: 'Keep theirs',
    yes: 'yes',
    no: 'no',
  },
})
