/*
 * Puts the active filters into words, as removable chips and as one line of summary above the
 * results. Both go through the same helpers for places and options, so a value reads alike in
 * either. Chips carry the change that removes them, which the caller applies to the filters.
 */
import { type JobFilters, type JobListFilter, toggleJobFilter } from './jobFilters'
import {
  countryOptions,
  employmentTypeOptions,
  type JobOption,
  placeLabel,
  regionOptionsOf,
  workArrangementOptions,
} from './jobOptions'

interface JobFilterChip {
  /**
   * Values of lists are prefixed with the list's name, as in `workArrangements:remote`, so equal
   * values in two lists don't clash.
   */
  key: string
  label: string
  /** The change that takes this filter away. */
  removal: Partial<JobFilters>
}

/** The chosen values in the order of their options; those that no option knows follow, under their code. */
function chosenOptions(chosen: string[], options: JobOption[] = []): JobOption[] {
  // An address may carry any value. With `afloat,remote,onsite` chosen, the known ones come out as
  // On-site, Remote, and `afloat` follows under its own name.
  const unknown = chosen.filter((value) => !options.some((option) => option.value === value))
  return [
    ...options.filter(({ value }) => chosen.includes(value)),
    ...unknown.map((value) => ({ value, label: value })),
  ]
}

/**
 * An empty country has an empty label, which is why the fallback text appears; an unknown code is
 * shown as it is.
 */
const countryText = ({ country }: JobFilters) => `Country: ${placeLabel(countryOptions, country) || 'All countries'}`
/**
 * The country is needed to read the region, because region codes are looked up in that country's
 * list.
 */
const regionText = ({ country, region }: JobFilters) => `Region: ${placeLabel(regionOptionsOf(country), region)}`

export function activeJobFilterChips(filters: JobFilters): JobFilterChip[] {
  const { country, region, city, postedWithinDays } = filters
  const search = filters.search.trim()
  // The removal holds the whole remaining list, worked out from the filters given here, so chips
  // must be built anew after each change.
  const listChips = (list: JobListFilter, options?: JobOption[]) =>
    chosenOptions(filters[list], options).map(({ value, label }) => ({
      key: `${list}:${value}`,
      label,
      removal: toggleJobFilter(filters, list, value),
    }))
  const posted = `Posted: last ${postedWithinDays === '7' ? 7 : 30} days`
  // An unset filter leaves an empty string in its place, which the last step filters out. Removing
  // the country also empties the region, since a region is only readable within its country.
  const chips: (JobFilterChip | '')[] = [
    search && { key: 'search', label: `Search: ${search}`, removal: { search: '' } },
    country && { key: 'country', label: countryText(filters), removal: { country: '', region: '' } },
    region && { key: 'region', label: regionText(filters), removal: { region: '' } },
    city && { key: 'city', label: `City: ${city}`, removal: { city: '' } },
    ...listChips('workArrangements', workArrangementOptions),
    ...listChips('employmentTypes', employmentTypeOptions),
    ...listChips('jobCategories'),
    postedWithinDays && { key: 'posted', label: posted, removal: { postedWithinDays: '' } },
  ]
  return chips.filter((chip) => chip !== '')
}

export function jobResultLine(total: number, filters: JobFilters): string {
  const { region, city, postedWithinDays } = filters
  // Gives false for an empty list, so that the summary leaves it out.
  const listText = (name: string, chosen: JobOption[]) =>
    chosen.length > 0 && `${name}: ${chosen.map(({ label }) => label).join(', ')}`
  const summary = [
    countryText(filters),
    region && regionText(filters),
    city && `City: ${city}`,
    listText('Arrangement', chosenOptions(filters.workArrangements, workArrangementOptions)),
    listText('Employment', chosenOptions(filters.employmentTypes, employmentTypeOptions)),
    listText('Category', chosenOptions(filters.jobCategories)),
    ['7', '30'].includes(postedWithinDays) && `Posted: last ${postedWithinDays} days`,
  ]
  // A total of 0 reads as "No roles found". The country part is always there, so the text after
  // "Filters:" is never empty.
  return `${total ? `${total} jobs` : 'No roles found'} • Filters: ${summary.filter(Boolean).join(' · ')}`
}
