import { section } from '../../section'

/** The settings' header, and what several of their tabs say. */
export const settingsHubTexts = section('settings.hub', {
  title: 'Workspace Settings',
  subtitle: 'Unified, theme-driven layout',
  integrations: 'Integrations',
  integrationTabs: {
    activity: { label: 'Integration activity', caption: 'Monitor integration activity and sync status.' },
    zapier: { label: 'Zapier', caption: 'Connect automations with Zapier workflows.' },
    googleCalendar: {
      label: 'Google Calendar',
      caption: 'Sync bookings to Google Calendar and block Google-busy times from public booking.',
    },
    xero: { label: 'Xero', caption: 'Sync invoices and payments with Xero.' },
    quickbooks: { label: 'QuickBooks', caption: 'Connect QuickBooks and keep books in sync.' },
    easypost: { label: 'EasyPost', caption: 'Configure EasyPost shipping automation and origin settings.' },
  },
  saved: 'Settings saved.',
  loadFailed: 'Could not load settings.',
})
