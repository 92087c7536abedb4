import { section } from '../../section'

/** The site in forms: what the editor says beside the website manager's texts. */
export const websiteEditorTexts = section('management.website.editor', {
  title: 'Website Builder',
  loadFailed: 'Failed to load website data.',
  loaded: 'Loaded website data.',
  company: { label: 'Company ID', helperText: 'Auto-detected from your session (override if needed)' },
  address: 'Open your public site at /:slug (see Manager → Company Profile for your slug).',
  more: {
    title: 'Need templates or a richer editor?',
    templates: 'Browse Templates',
    builder: 'Open Visual Builder',
    manager: 'Website Manager',
  },
  theme: {
    title: 'Theme & Publish',
    saved: 'Theme saved.',
    saveFailed: 'Failed to save theme.',
    unpublish: 'Unpublish',
    unpublished: 'Site unpublished.',
    publishFailed: 'Failed to change publish state.',
  },
  checkpoints: {
    title: 'Checkpoints',
    description: 'Save a rollback point before major edits: none is saved by itself. The latest 20 are kept.',
    saved: 'Checkpoint saved.',
    saveFailed: 'Failed to save checkpoint.',
    restoreQuestion: 'Restore checkpoint "{{name}}"?',
    replacesDraft: 'This replaces current draft pages.',
    restored: 'Checkpoint restored ({{pages}}).',
    restoreFailed: 'Failed to restore checkpoint.',
    deleteQuestion: 'Delete checkpoint "{{name}}"?',
    deleted: 'Checkpoint deleted.',
    deleteFailed: 'Failed to delete checkpoint.',
  },
  domain: {
    label: 'Domain (e.g. www.example.com)',
    verify: 'Verify',
    saved: 'Domain saved. Update DNS, then click Verify.',
    saveFailed: 'Failed to save domain.',
    verifyFailed: 'Failed to verify domain.',
    connected: 'Domain connected ✅',
    notConnected: 'Not connected yet.',
    result: 'Verification Result',
  },
  navigation: {
    title: 'Navigation (Services / Reviews)',
    saved: 'Navigation settings saved',
    saveFailed: 'Failed to save navigation settings',
  },
  pages: {
    save: 'Save Page',
    createFailed: 'Failed to create page.',
    loading: 'Loading pages',
    helpers: {
      seoKeywords: 'Comma separated keywords for this page.',
      canonicalPath: 'Begin with /contact or ?page=slug',
      contentJson: 'Keep valid JSON. The visual builder can edit sections more comfortably.',
    },
  },
})
