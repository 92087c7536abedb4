/*
 * Gathers the messages that report how the site builder's work went: saving, checking input,
 * loading, publishing, checkpoints, Lab imports and styling. Most groups pair a success text with
 * a failure text, and some add a third for nothing found or for an outcome that is not known.
 * Several entries are pieces rather than whole messages, to be put inside another entry's
 * placeholder. The type exported at the end is derived from the texts, so the two cannot drift
 * apart.
 */
import { section } from '../../section'

/** What the builder's operations have to tell. */
export const builderMessages = section('manager.visualBuilder.messages', {
  created: 'Created',
  saved: 'Saved',
  autosaved: 'Autosaved',
  pageNotSaved: 'Failed to save page.',
  pageSettingsSaved: 'Page settings saved',
  pageSettingsNotSaved: 'Failed to save page settings.',
  pageDeleted: '“{{page}}” has been deleted meanwhile. Reload the site to go on.',
  brandingSave: { done: 'Branding draft saved. Publish to go live.', failed: 'Failed to save branding.' },
  navSave: { done: 'Navigation settings saved', failed: 'Failed to save navigation settings.' },
  problems: {
    tagline: 'Header tagline must be {{max}} characters or less.',
    menuItems: 'Limit header navigation to {{max}} items.',
    menuLink: 'Nav item {{number}} must have a valid link.',
    menuLabel: 'Nav item {{number}} label should be {{max}} characters or less.',
    legalLinks: 'Legal links should be {{max}} or fewer.',
    legalLink: 'Legal link {{number}} needs a valid URL.',
    footerSocialLink: 'Footer social link {{number}} needs a valid URL.',
    headerSocialLink: 'Header social link {{number}} needs a valid URL.',
  },
  removedFromMenu: 'Removed from the menu.',
  removedFromFooter: 'Removed from the footer, on every page. “Undo” does not bring it back.',
  loading: {
    failed: 'Failed to load the site.',
    setupFailed: 'Setup failed. Please refresh.',
    notReloaded: 'The site was not reloaded, because you went on editing.',
    starterPages: 'Starter pages created. ✔',
    starterPagesOnline: 'Starter pages created. ✔ Your site is online with them.',
    noStarterPages: "Couldn't auto-provision pages. Please try again.",
  },
  publishing: {
    done: 'Site published with your latest edits ✔',
    hiddenPages: 'Unpublished pages stay hidden: “{{pages}}”.',
    /** Between two of them. */
    nextPage: '”, “',
    declined: 'Nothing was published.',
    failed: 'Publish failed: {{reason}}',
    unknownReason: 'unknown error',
    unanswered: 'No answer came, so visitors may or may not see your edits. Publish again to be sure.',
    unpublished: 'Website unpublished',
    notUnpublished: 'Unpublish failed',
  },
  checkpoints: {
    saved: 'Checkpoint saved.',
    notSaved: 'Failed to save checkpoint.',
    deleted: 'Checkpoint deleted.',
    failed: 'Checkpoint action failed.',
    restored: 'Checkpoint restored ({{pages}}).',
    restoredAndPublished: 'Checkpoint restored and published ({{pages}}).',
    notLoaded: 'The restored site could not be loaded.',
    unanswered:
      'No answer came, so the checkpoint may or may not be restored. Restore it again, or reload the site to see.',
  },
  /** After an import from the Layout Tuning Lab. */
  lab: {
    server: {
      missing: 'No Lab preset saved on server.',
      done: 'Imported Lab preset from server. Remember to Save/Publish.',
      failed: 'Failed to import Lab preset from server.',
      failedFor: 'Failed to import Lab preset from server: {{reason}}',
    },
    selected: {
      missing: 'No saved settings found in Layout Tuning Lab.',
      done: 'Imported settings from Layout Tuning Lab (remember to Save/Publish).',
      failed: 'Failed to import settings.',
    },
    all: {
      missing: 'No saved Layout Lab settings found.',
      done: 'Imported Lab settings to page + all sections. Remember to Save/Publish.',
      failed: 'Failed to import lab settings.',
    },
  },
  style: {
    appliedToAll: 'Applied this Page Style to all pages. ✔',
    notAppliedToAll: 'Failed to apply style to all pages.',
    nothingToApply: 'Nothing to apply: add or edit a Page Style first.',
    appliedTheme: 'Applied theme preset: {{name}}',
    appliedButtons: 'Applied button style: {{name}}',
    appliedPack: 'Applied starter pack: {{name}}',
    reappliedTheme: 'Reapplied theme to header, footer, and menu: {{name}}',
    noTheme: 'No theme preset is active on this page.',
    themeNotFound: 'The saved theme preset could not be found.',
    reset: 'Reset this page to the saved site theme.',
    cleared: 'Cleared page-specific style overrides.',
    alsoChrome: '{{done}}. Header, menu and footer have changed too, on every page. “Undo” takes back this page only.',
    alsoPages: '{{done}}. “Undo” takes back this page only.',
    takenBack: 'The former look is back.',
    notTakenBack: 'Not every page has its former look back.',
  },
})

/**
 * Follows the nested shape of the texts, so renaming or removing a key shows up as a type error
 * where code typed with this still uses it. Some entries depend on each other. `hiddenPages` has
 * only the outer quotes, so Home and About joined with `nextPage` give “Home”, “About”.
 * `alsoChrome` and `alsoPages` put a full stop after `{{done}}`, so its filling should have none,
 * as with `appliedTheme`. The `unanswered` texts differ from `failed`: the change may have
 * happened, so they must not claim that it did not.
 */
export type BuilderMessages = typeof builderMessages.english
