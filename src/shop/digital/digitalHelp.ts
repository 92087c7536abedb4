/*
 * Holds the help text for the digital delivery workspace as plain data. Each section has a running
 * text, a list of points or a list of ordered steps, and all but the first have a title. Nothing
 * is computed here and no rule is enforced: the sentences describe behavior that lives in the
 * forms, the mapping helpers and the back end, so a change there has to be carried over by hand.
 * The type checks the shape of the sections, not whether they are true.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * Many entries quote labels from the screens. "Show full code" is the label of `full` in
 * `accessCodeVisibilityOptions`, and "License only" names both a delivery mode and a storage mode,
 * so renaming a label means changing it here too. From "Product" on, the field guide follows the
 * order of the mapping form. "Instructions" appears twice because an asset and a product's policy
 * each have their own. "Empty means no cap" matches `digital_max_downloads`, which may be null.
 * Bold markup is written inside the strings, so keep its tags paired.
 */
export const digitalGuide: GuideSection[] = [
  {
    text: 'This workspace decides what customers receive when they buy a digital product, and shows what they did with it.',
  },
  {
    title: 'What this page does',
    points: [
      'Keeps your library of hosted files, external links and license-only items.',
      'Maps assets to products, with a delivery mode and an access policy.',
      'Lists the issued license keys and every customer access.',
    ],
  },
  {
    title: 'How the digital delivery flow works',
    steps: [
      'Mark the product as digital in Product Management.',
      'Create the asset here, map it to the product and set the policy.',
      'The customer buys through the normal checkout.',
      'Access is released only after the back end confirms the payment.',
      'The customer reaches the items from the client portal’s bookings pages, where short-lived links are refreshed.',
    ],
  },
  {
    title: 'Section guide',
    text: [
      '<strong>Asset Library:</strong> Create assets, upload or replace their files, and archive old ones.',
      '<strong>Product Delivery Mapping:</strong> What one product releases, and under which rules.',
      '<strong>Licensing:</strong> The keys that have been issued, and how often each was activated.',
      '<strong>Access Audit:</strong> Who opened, downloaded or was refused what.',
    ],
  },
  {
    title: 'Field guide',
    text: [
      '<strong>Title:</strong> The internal name by which managers recognize the asset.',
      '<strong>Storage mode:</strong> A hosted file behind a short-lived link, an external link, or a license key without a file.',
      '<strong>External URL:</strong> Your own address of the content. Customers are sent there after the entitlement checks.',
      '<strong>Access code:</strong> An optional private code. It is never shown here again.',
      '<strong>Access code hint:</strong> May be shown to customers instead of the code.',
      '<strong>Instructions (asset):</strong> Usage steps for customers.',
      '<strong>Product:</strong> The product whose mapping you edit.',
      '<strong>Digital delivery mode:</strong> What is released. A mode with a license turns licensing on.',
      '<strong>Linked assets:</strong> The assets attached to the product. The primary one is released by default.',
      '<strong>Payment required:</strong> Access unlocks only after the payment is confirmed.',
      '<strong>Expiration enabled:</strong> The customer’s entitlement expires.',
      '<strong>Access days:</strong> Days until it expires.',
      '<strong>Max downloads:</strong> Successful downloads per entitlement. Empty means no cap.',
      '<strong>Code visibility:</strong> Whether customers see nothing, only the hint, or the full code.',
      '<strong>Instructions (product):</strong> Shown to everybody who buys this product.',
    ],
  },
  {
    title: 'Example setups',
    points: [
      '<strong>A document after payment:</strong> Hosted file, payment required, three downloads.',
      '<strong>A file pack with an access code:</strong> Hosted file with a code, and Show full code.',
      '<strong>An external course link:</strong> External link, expiring after 90 days.',
      '<strong>A software key:</strong> A license-only asset, and the mode License only.',
    ],
  },
  {
    title: 'Manager tips / best practices',
    points: [
      'Give assets titles that tell their versions apart.',
      'Replace a file instead of creating a new asset, so that its mappings stay.',
      'Make a test purchase before you announce a product.',
      'Look at the audit first when a customer cannot get in.',
    ],
  },
  {
    title: 'Important notes / guardrails',
    points: [
      'Checkout and customer pages only consume what is set here.',
      'License and audit data depend on the back end’s manager lists. Customer access works without them.',
      'An archived asset cannot be brought back.',
    ],
  },
]
