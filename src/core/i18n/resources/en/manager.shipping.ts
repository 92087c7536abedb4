import { section } from '../../section'

/** How products get to clients: the delivery methods, and the link to the carrier service. */
export const shippingTexts = section('manager.shipping', {
  title: 'EasyPost shipping automation',
  description:
    'Manage delivery policy and EasyPost automation settings here. This panel is opened from Products -> Delivery setup. Product Orders Actions tab remains unchanged.',
  refresh: 'Refresh',
  loading: 'Loading shipping settings...',
  loadFailed: 'Unable to load shipping settings.',
  load: 'Load shipping settings',
  mode: 'Default shipping mode',
  modes: { manual: 'Manual shipping', easypost: 'EasyPost automation' },
  modeHint: 'The non-selected mode is read-only. Switch mode here anytime.',
  tabsLabel: 'Shipping settings',
  tabs: { delivery_methods: 'Delivery Methods', easypost: 'EasyPost Automation' },
  save: 'Save shipping settings',
  saved: 'Shipping settings saved.',
  saveFailed: 'Unable to save shipping settings.',
  allow: { pickup: 'Allow pickup', shipping: 'Allow shipping', local_delivery: 'Allow local delivery' },
  methods: {
    about:
      'These controls decide checkout delivery choices for clients (pickup, shipping, local delivery), independent of EasyPost.',
    readOnly: 'Delivery Methods controls are read-only while EasyPost automation is selected as default mode.',
    enabled: 'Shipping settings enabled',
    labels: { pickup: 'Pickup label', shipping: 'Shipping label', local_delivery: 'Local delivery label' },
  },
  automation: {
    about:
      'EasyPost automates shipping rates and label purchase only. It does not decide which delivery method choices appear at checkout.',
    readOnly: 'EasyPost controls are read-only while Manual shipping is selected as default mode.',
    connected: 'Connected',
    notConnected: 'Not connected',
    key: 'Key ••••{{end}}',
    clearKey: 'Clear stored API key',
    clearKeyHelp: 'Enable this only when rotating/removing the saved EasyPost key for this company.',
    apiKey: 'EasyPost API key',
    apiKeyHelp: 'Paste your EasyPost API key. It is stored encrypted. Enter a new key to rotate the existing one.',
    hasKey: 'Stored key exists (enter new key to rotate)',
    noKey: 'Enter EasyPost API key',
    test: 'Test connection',
    tested: 'EasyPost connection test completed.',
    testFailed: 'EasyPost connection test failed.',
  },
  origin: {
    origin_name: {
      label: 'Origin name',
      help: 'Sender/business name used as shipment origin. Example: your store name.',
    },
    origin_phone: {
      label: 'Origin phone',
      help: 'Contact phone for origin/sender address. Include country code where possible.',
    },
    origin_address1: {
      label: 'Origin address 1',
      help: 'Primary street address EasyPost uses as shipment origin.',
    },
    origin_address2: { label: 'Origin address 2', help: 'Optional apartment/suite/unit line for origin address.' },
    origin_city: { label: 'Origin city', help: 'City of the shipment origin address.' },
    origin_region: { label: 'Origin region', help: 'State/Province/Region code. Example: ON, CA, NY.' },
    origin_postal_code: { label: 'Origin postal code', help: 'ZIP/Postal code for origin address.' },
    origin_country: { label: 'Origin country', help: '2-letter country code (ISO-2). Example: US, CA.' },
  },
  guide: {
    title: 'EasyPost Shipping Help',
    sections: [
      {
        text: 'This panel controls EasyPost connection and shipping defaults. Manual shipping remains available if EasyPost is disabled or unavailable.',
      },
      {
        title: '1) Settings Panel (this page)',
        points: [
          'Open from Products -> Delivery setup.',
          'Delivery Methods tab: controls checkout delivery choices and labels.',
          'EasyPost Automation tab: connection and shipping automation configuration.',
        ],
      },
      {
        title: '2) Advanced Management',
        text: 'Use Advanced Management as the control entry point. If there are no product orders yet, order-level EasyPost actions will not appear.',
      },
      {
        title: '3) Product Orders (order-level actions)',
        points: [
          'Open order detail -> Actions tab',
          'Refresh rates',
          'Select rate',
          'Buy label',
          'Open/print purchased label',
        ],
      },
      {
        title: 'Troubleshooting',
        points: [
          'No rates: check EasyPost toggle, API key, origin address, and shipping destination completeness.',
          'Stale rate: refresh rates and reselect.',
          'Pickup/local delivery: manual flow can still be used.',
        ],
      },
    ],
  },
})
