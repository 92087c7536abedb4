import { useQuery } from '@tanstack/react-query'
import { companySettingsQuery } from '@/settings/shared/companySettingsApi'
import { professionLabel, professionOptions } from '../shared/professions'

/** Templates may carry keys that staff made up. */
export const professionName = (key?: string | null) => professionLabel(key) ?? (key || '-')

/** The listed professions, then every other key that is in use. */
export function professionChoices(keysInUse: readonly (string | null | undefined)[]) {
  const keys = new Set([...professionOptions.map(({ value }) => value), ...keysInUse])
  return [...keys].flatMap((value) => (value ? [{ value, label: professionName(value) }] : []))
}

export function useCompanyProfession() {
  const { data, error, isFetched, refetch } = useQuery(companySettingsQuery)
  const defaultKey = data?.default_profession?.trim() || data?.effective_profession?.trim() || ''
  return {
    /** True once the settings have come, or have failed to. */
    isSettled: isFetched,
    error,
    refetch,
    defaultKey,
    effectiveKey: data?.effective_profession?.trim() || defaultKey,
    /** Where filters and the composer begin; empty without the settings. */
    startKey: data ? defaultKey || data.profession?.trim() || 'custom' : '',
  }
}
