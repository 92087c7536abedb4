/*
 * Offers the filters of the public job list, folded on narrow screens and as a sticky side panel
 * on wide ones. It holds no filter state: values come in through `filtering`, and each control
 * reports a partial change that the owner merges. The option lists are built once at module level,
 * except the regions, which depend on the chosen country.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import FormControl from '@mui/material/FormControl'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormLabel from '@mui/material/FormLabel'
import Paper from '@mui/material/Paper'
import TextField from '@mui/material/TextField'
import { SelectField } from '@/core/ui/form/SelectField'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Heading } from '@/core/ui/layout/Heading'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { column } from '../portal/pageParts'
import { type JobListFilter, toggleJobFilter } from './jobFilters'
import {
  countryOptions,
  employmentTypeOptions,
  type JobOption,
  jobCategories,
  type PlaceOption,
  regionFieldLabel,
  regionOptionsOf,
  workArrangementOptions,
} from './jobOptions'
import type { JobFiltering } from './useJobFilters'

/**
 * Places carry a `code` where the select fields expect a `value`.
 */
const ofPlaces = (places: PlaceOption[]): JobOption[] => places.map(({ code, label }) => ({ value: code, label }))

/**
 * The empty value means no restriction and is also what a cleared country holds.
 */
const COUNTRIES = [{ value: '', label: 'All countries' }, ...ofPlaces(countryOptions)]
/**
 * The numbers of days are kept as texts because the select compares them with the text held in the
 * filters.
 */
const POSTED_WITHIN = [
  { value: '', label: 'Any time' },
  { value: '7', label: 'Last 7 days' },
  { value: '30', label: 'Last 30 days' },
]
const SORTS = [{ value: 'newest', label: 'Newest' }]
/**
 * `list` is the key of the array in the filters that the group reads and toggles, so a new group
 * needs a matching key there. Categories have no separate code: the text shown is also the value
 * stored.
 */
const CHECKBOX_GROUPS: { list: JobListFilter; label: string; options: JobOption[] }[] = [
  { list: 'workArrangements', label: 'Work arrangement', options: workArrangementOptions },
  { list: 'employmentTypes', label: 'Employment type', options: employmentTypeOptions },
  { list: 'jobCategories', label: 'Category', options: jobCategories.map((value) => ({ value, label: value })) },
]

/** Clear of the site's header, which may be sticky itself. */
const sticky = { position: 'sticky', top: 96, maxHeight: 'calc(100vh - 120px)', overflowY: 'auto' } as const

/** On a phone the filters are folded at first: unfolded, they would stand two screens high above the jobs. */
export function JobFilterPanel(filtering: JobFiltering) {
  // Both layouts show the same controls over the same outside state, so crossing the breakpoint
  // swaps the frame without losing a chosen filter.
  if (useIsNarrow('md'))
    return (
      <FoldedSection title="Filters">
        <FilterControls {...filtering} />
      </FoldedSection>
    )
  // The sticky style limits the height to the window and lets the panel scroll by itself;
  // otherwise the lower filters of a long panel would be out of reach until the page's end.
  return (
    <Paper component="section" aria-label="Filters" sx={{ ...column(2.5), p: 2, ...sticky }}>
      <Heading>Filters</Heading>
      <FilterControls {...filtering} />
    </Paper>
  )
}

/**
 * Each control is fully controlled: it shows what `filters` holds and changes only when the owner
 * passes new filters back.
 */
function FilterControls({ filters, change, clear }: JobFiltering) {
  const { country, region, city, postedWithinDays, sort } = filters
  // Follows the chosen country. A country without listed regions gives an empty array, which
  // disables the region field.
  const regions = ofPlaces(regionOptionsOf(country))
  // Choosing a country also empties the region in the same change, since a region of the old
  // country would not be among the new options and would go on filtering unseen. Doing both in one
  // call avoids a state in which the two don't match. A checkbox is ticked if its value is in the
  // group's array, and clicking it passes on what `toggleJobFilter` makes of that array.
  return (
    <>
      <SelectField
        size="small"
        label="Country"
        options={COUNTRIES}
        value={country}
        onChange={(value) => change({ country: value, region: '' })}
      />
      <SelectField
        size="small"
        label={regionFieldLabel(country)}
        options={regions}
        disabled={regions.length === 0}
        value={region}
        onChange={(value) => change({ region: value })}
      />
      <TextField size="small" label="City" value={city} onChange={(event) => change({ city: event.target.value })} />
      {CHECKBOX_GROUPS.map(({ list, label, options }) => (
        <FormControl key={list} component="fieldset">
          <FormLabel
            component="legend"
            focused={false}
            sx={{ mb: 0.5, color: 'inherit', fontSize: 14, fontWeight: 600 }}
          >
            {label}
          </FormLabel>
          <Box sx={{ display: 'grid', gridTemplateColumns: 'repeat(auto-fill, minmax(140px, 1fr))' }}>
            {options.map(({ value, label }) => (
              <FormControlLabel
                key={value}
                label={label}
                checked={filters[list].includes(value)}
                onChange={() => change(toggleJobFilter(filters, list, value))}
                control={<Checkbox size="small" sx={{ py: { md: 0.5 } }} />}
                slotProps={{ typography: { variant: 'body2' } }}
              />
            ))}
          </Box>
        </FormControl>
      ))}
      <SelectField
        size="small"
        label="Posted within"
        options={POSTED_WITHIN}
        value={postedWithinDays}
        onChange={(value) => change({ postedWithinDays: value })}
      />
      <SelectField
        size="small"
        label="Sort"
        options={SORTS}
        value={sort}
        onChange={(value) => change({ sort: value })}
      />
      <Button variant="outlined" onClick={clear}>
        Clear filters
      </Button>
    </>
  )
}
