/*
 * Supplies the English wording for the page that opens the website tools, with one entry in `tabs`
 * for each tool.
 */
import { section } from '../../section'

/**
 * `label` and `dialogTitle` read alike in English but are separate keys, so either can be reworded
 * without changing the other.
 */
export const websiteSuiteTexts = section('manager.websiteSuite', {
  title: 'Website & Pages',
  subtitle: 'Build your public site, manage pages and themes, connect your custom domain, and launch templates.',
  hint: 'Choose a tool above. It opens over the dashboard, and closing it brings you back here.',
  tabs: {
    manager: { label: 'Website Manager', dialogTitle: 'Website Manager' },
    editor: { label: 'Open Editor', dialogTitle: 'Open Editor' },
    templates: { label: 'Website Templates', dialogTitle: 'Website Templates' },
    builder: { label: 'Visual Site Builder', dialogTitle: 'Visual Site Builder' },
  },
})
