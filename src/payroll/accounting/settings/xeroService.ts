/*
 * Describes Xero to the shared accounting cards. Accounts are known by their code, and tracking is
 * a category with one option inside it, so both the defaults and the department choices look up
 * the options through the chosen category.
 */
import type { xeroTexts } from '@/core/i18n/resources/en/settings.xero'
import { type AccountingService, entryOf, idText } from './accountingService'

export const xeroService = (texts: (typeof xeroTexts)['english']): AccountingService => ({
  provider: 'xero',
  name: 'Xero',
  texts,
  helpStands: 'before the mappings',
  refreshNeedsPermission: true,
  previewNeedsPermission: false,

  accountsOf: ({ accounts }) =>
    accounts.map(({ code, name }) => ({
      key: idText(code),
      name,
      fields: { xero_account_code: code, xero_account_name: name ?? '' },
    })),
  mappedKeyOf: (mapping) => mapping.xero_account_code,

  defaults: {
    // A new category clears the option, which belonged to the former one. A category that is no
    // longer listed leaves the options empty but not disabled.
    referencesOf: ({ tracking_categories: categories }, form) => [
      { key: 'tracking_category', label: texts.tracking.category, entries: categories, clears: 'tracking_option' },
      {
        key: 'tracking_option',
        label: texts.tracking.option,
        entries: entryOf(categories, form.tracking_category_id)?.options ?? [],
        disabled: !form.tracking_category_id,
      },
    ],
    unset: null,
    emptyLabel: 'notMapped',
  },

  // Xero has no request that removes a department's mapping: one is unmapped by storing nulls.
  trackingChoicesOf({ tracking_categories: categories }, mapping) {
    // Turns an empty text into null too, as this value is also sent when an option is saved.
    const categoryId = mapping?.tracking_category_id || null
    const options = entryOf(categories, categoryId)?.options ?? []
    return [
      {
        label: texts.tracking.category,
        value: categoryId,
        entries: categories,
        // Picking a category also stores its first option: with options 11 and 12 it is 11. An
        // empty id stores two nulls.
        fieldsFor(id) {
          const category = entryOf(categories, id)
          return { tracking_category_id: category?.id ?? null, tracking_option_id: category?.options?.[0]?.id ?? null }
        },
      },
      {
        label: texts.tracking.option,
        value: mapping?.tracking_option_id,
        entries: options,
        disabled: !categoryId,
        fieldsFor: (id) => ({ tracking_category_id: categoryId, tracking_option_id: entryOf(options, id)?.id ?? null }),
      },
    ]
  },
})
