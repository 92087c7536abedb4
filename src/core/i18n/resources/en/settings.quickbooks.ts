/*
 * Builds the English QuickBooks wording partly from the Xero texts and partly from its own. Groups
 * that name no service are taken over whole, others are spread and then overridden, and the rest
 * is written out here. The Xero texts are read through english while this module loads, so
 * settings.xero must have finished loading first; an import back from there would break that.
 */
import { section } from '../../section'
import { xeroTexts } from './settings.xero'

/** What does not name the service reads the same in both tabs. */
const { connection, presets, defaults, departments, mapping, preview, help, guide } = xeroTexts.english

/**
 * In connection, help and guide the spread comes first, so a key written after it wins: title here
 * replaces a Xero title, while keys not listed keep the Xero wording. Moving the spread below
 * would undo that. The merge is shallow, so reminders replaces a whole list and does not add to
 * it. A change to the shared Xero texts shows up here too, and must therefore stay free of the
 * service's name.
 */
export const quickBooksTexts = section('settings.quickbooks', {
  connection: {
    ...connection,
    title: 'QuickBooks connection',
    connectNote: 'Connect your QuickBooks organisation to enable payroll and revenue exports.',
    readOnlyNote: 'You can view QuickBooks mappings but need finance permission to make changes.',
    connect: 'Connect QuickBooks',
  },
  presets,
  defaults: {
    title: 'Default QuickBooks references',
    subtitle: 'Preselect the fallback Class, Location, Item, and Customer used for exports.',
    lockDate: defaults.lockDate,
    allowBackdated: defaults.allowBackdated,
    noPermission: 'You do not have permission to manage QuickBooks.',
    lockWarnings: {
      error:
        'Exports dated before {{date}} are currently blocked. Update the lock date or enable backdated exports to continue.',
      warning:
        'Heads up: exports dated before {{date}} will be blocked soon. Adjust the lock date if you still need to sync that period.',
    },
  },
  references: {
    class: 'Default Class',
    location: 'Default Location',
    item: 'Default Item',
    customer: 'Default Customer',
  },
  departments: {
    title: 'Departments (teams or locations) ↔ Class/Location',
    subtitle:
      'Use your Company Profile departments (treat them as teams, studios, or branches) to map into QuickBooks Classes or Locations for cost-center reporting.',
    empty: 'No records available yet.',
    name: departments.name,
  },
  tracking: { class: 'Class', location: 'Location' },
  mapping,
  preview,
  help: {
    ...help,
    title: 'Need a hand with QuickBooks mapping?',
    onboardingGuide: 'QuickBooks onboarding guide',
    reminders: [
      'Map every payroll and revenue category, so that QuickBooks accepts the journals.',
      'Map departments to a Class or Location, and cost centers are tagged automatically.',
      'Set the default Class, Location, Item and Customer to cover the edge cases.',
      'Confirm every export in Integration Activity: it names the journal and who triggered it.',
    ],
    footer: 'Integration complete = payroll badge green + revenue badge green + Sync to QuickBooks button active.',
  },
  guide: { ...guide, title: 'QuickBooks setup guide' },
})
