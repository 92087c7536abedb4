// What tells the two accounting tabs apart. Everything else is one panel.
import type { xeroTexts } from '@/core/i18n/resources/en/settings.xero'
import type {
  AccountingCatalog,
  AccountingProvider,
  AccountMapping,
  ExportDefaults,
  ListEntry,
  TrackingFields,
  TrackingMapping,
} from '../accountingRecords'

type XeroTexts = (typeof xeroTexts)['english']

/** An optional text brings the behavior that it words: only one of the services has it. */
interface ServiceTexts extends Omit<XeroTexts, 'defaults' | 'departments' | 'tracking' | 'help'> {
  defaults: Omit<XeroTexts['defaults'], 'noCategories'> & {
    noCategories?: string
    noPermission?: string
    lockWarnings?: Record<'error' | 'warning', string>
  }
  departments: Omit<XeroTexts['departments'], 'noCategories'> & { noCategories?: string }
  help: XeroTexts['help'] & { onboardingGuide?: string }
}

export interface ChartAccount {
  /** What the service knows it by: a code or an id. */
  key: string
  name?: string
  /** What a mapping to it stores. */
  fields: Partial<AccountMapping>
}

/** A default of the exports, stored as `<key>_id` and `<key>_name`. */
export interface Reference {
  key: string
  label: string
  entries: readonly ListEntry[]
  disabled?: boolean
  /** The key of a reference that depends on this one. */
  clears?: string
}

/** One of a department's two choices. */
interface TrackingChoice {
  label: string
  value: unknown
  entries: readonly ListEntry[]
  disabled?: boolean
  /** What choosing an id stores; null removes the department's mapping. */
  fieldsFor: (id: string) => TrackingFields | null
}

export interface AccountingService {
  provider: AccountingProvider
  name: string
  texts: ServiceTexts
  helpStands: 'before the settings' | 'before the mappings'
  refreshNeedsPermission: boolean
  previewNeedsPermission: boolean
  accountsOf: (catalog: AccountingCatalog) => ChartAccount[]
  mappedKeyOf: (mapping: AccountMapping) => unknown
  defaults: {
    referencesOf: (catalog: AccountingCatalog, form: ExportDefaults) => Reference[]
    /** What is sent for an id or a date that is not set. */
    unset: null | ''
    emptyLabel: 'notMapped' | 'notSet'
  }
  trackingChoicesOf: (catalog: AccountingCatalog, mapping?: TrackingMapping) => TrackingChoice[]
}

/** Ids come as numbers or as texts, and are compared as texts. */
export const idText = (id: unknown) => String(id ?? '')

export const entryOf = <Entry extends ListEntry>(entries: readonly Entry[], id: unknown) =>
  entries.find((entry) => idText(entry.id) === idText(id))

export const entryOptions = (entries: readonly ListEntry[], emptyLabel: string) => [
  { value: '', label: emptyLabel },
  ...entries.map(({ id, name }) => ({ value: idText(id), label: name })),
]
