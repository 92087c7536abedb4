/*
 * Describes QuickBooks to the shared accounting cards: how its accounts, export defaults and
 * tracking are read from the catalog and turned into stored fields. Class and location are
 * independent choices, but one mapping holds both, so a change of either builds the whole record.
 */
import type { quickBooksTexts } from '@/core/i18n/resources/en/settings.quickbooks'
import type { AccountingCatalog, TrackingFields } from '../accountingRecords'
import { type AccountingService, entryOf, idText } from './accountingService'

/** An id that the books no longer list counts as empty. */
function classAndLocation(catalog: AccountingCatalog, classId: unknown, locationId: unknown): TrackingFields | null {
  const qbClass = entryOf(catalog.classes, classId)
  const location = entryOf(catalog.locations, locationId)
  // Null tells the caller to remove the mapping. If class 3 is stored without a location, clearing
  // the class finds no entry for either and ends here; with a location left, the class is stored
  // as null.
  if (!qbClass && !location) return null
  return {
    qb_class_id: qbClass?.id ?? null,
    qb_class_name: qbClass?.name ?? null,
    qb_location_id: location?.id ?? null,
    qb_location_name: location?.name ?? null,
  }
}

export const quickBooksService = (texts: (typeof quickBooksTexts)['english']): AccountingService => ({
  provider: 'quickbooks',
  name: 'QuickBooks',
  texts,
  helpStands: 'before the settings',
  refreshNeedsPermission: false,
  previewNeedsPermission: true,

  // The key is a text, while `mappedKeyOf` gives the stored id as it is, so comparing them needs
  // `idText`.
  accountsOf: ({ accounts }) =>
    accounts.map(({ id, name, type, subType }) => ({
      key: idText(id),
      name,
      fields: {
        qb_account_id: id,
        qb_account_name: name ?? '',
        qb_account_type: type ?? '',
        qb_account_subtype: subType ?? '',
      },
    })),
  mappedKeyOf: (mapping) => mapping.qb_account_id,

  defaults: {
    // No reference depends on another here, so the form is not needed.
    referencesOf: ({ classes, locations, items, customers }) => [
      { key: 'class', label: texts.references.class, entries: classes },
      { key: 'location', label: texts.references.location, entries: locations },
      { key: 'item', label: texts.references.item, entries: items },
      { key: 'customer', label: texts.references.customer, entries: customers },
    ],
    unset: '',
    emptyLabel: 'notSet',
  },

  trackingChoicesOf: (catalog, mapping) => [
    {
      label: texts.tracking.class,
      value: mapping?.qb_class_id,
      entries: catalog.classes,
      // The location comes from the mapping that these choices were built with, so building them
      // from a fresher one sends a fresher location.
      fieldsFor: (id) => classAndLocation(catalog, id, mapping?.qb_location_id),
    },
    {
      label: texts.tracking.location,
      value: mapping?.qb_location_id,
      entries: catalog.locations,
      fieldsFor: (id) => classAndLocation(catalog, mapping?.qb_class_id, id),
    },
  ],
})
