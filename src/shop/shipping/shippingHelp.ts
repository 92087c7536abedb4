/*
 * Holds the fixed English wording for shipping setup: a label and help line for each origin
 * address field, and the sections of a guide to EasyPost and manual delivery. The field list is
 * typed against the settings record, so its keys follow that record, while the guide is plain
 * display data in reading order.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'
import type { ShippingTexts } from './shippingSettings'

/**
 * The key type rejects a name that ShippingTexts lacks, so a renamed setting fails to compile
 * here. The reverse isn't checked: a new origin field added to the settings compiles without an
 * entry in this list.
 */
export const originFields: [field: keyof ShippingTexts, label: string, help: string][] = [
  ['origin_name', 'Origin name', 'Sender/business name used as shipment origin. Example: your store name.'],
  ['origin_phone', 'Origin phone', 'Contact phone for origin/sender address. Include country code where possible.'],
  ['origin_address1', 'Origin address 1', 'Primary street address EasyPost uses as shipment origin.'],
  ['origin_address2', 'Origin address 2', 'Optional apartment/suite/unit line for origin address.'],
  ['origin_city', 'Origin city', 'City of the shipment origin address.'],
  ['origin_region', 'Origin region', 'State/Province/Region code. Example: ON, CA, NY.'],
  ['origin_postal_code', 'Origin postal code', 'ZIP/Postal code for origin address.'],
  ['origin_country', 'Origin country', '2-letter country code (ISO-2). Example: US, CA.'],
]

/**
 * A section carries running text or points, and the first has no title. The numbers are part of
 * the title strings, so a section put in between means renumbering the later ones by hand.
 */
export const shippingGuide: GuideSection[] = [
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
]
