/*
 * Lays out the filter controls of a catalog: a row of fields and, beneath it, a row of category
 * chips. The select and the chips are two views of the same category value and report to the same
 * callback, so they cannot disagree. No choice is stored here: the caller owns the values and
 * passes them back in after a change. The select field is exported for further filters, which
 * callers place in the row as children.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import MenuItem from '@mui/material/MenuItem'
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { type FilterOption, type GivenOption, readFilterOptions } from './filterOptions'

interface Props {
  /** The field for a text, before all other controls. */
  search?: ReactNode
  /**
   * "all" stands for no particular category; otherwise this is the value of one of the options.
   */
  categoryValue: string
  categoryOptions: GivenOption[]
  onCategoryChange: (category: string) => void
  /** More controls, at the end of the row. */
  children?: ReactNode
  /**
   * Decides whether the chips are followed by the button that calls `onClear`.
   */
  hasActiveFilters: boolean
  onClear: () => void
}

/** The filters above a list of services or products. */
export function CatalogFilterBar({ search, categoryValue, onCategoryChange, children, ...props }: Props) {
  // Select and chips both use this one result, so they offer the same categories in the same
  // order. When it is empty, neither is drawn.
  const categories = readFilterOptions(props.categoryOptions)
  return (
    <Box sx={{ display: 'grid', gap: 2, minWidth: 0 }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1.5 }}>
        {search}
        {categories.length > 0 && (
          <ChoiceField
            label="Category"
            value={categoryValue}
            options={[{ value: 'all', label: 'All categories' }, ...categories]}
            onChange={onCategoryChange}
          />
        )}
        {children}
      </Box>
      {categories.length > 0 && (
        <Box
          sx={{
            display: 'flex',
            flexWrap: { xs: 'nowrap', sm: 'wrap' },
            alignItems: 'center',
            gap: 1,
            overflowX: 'auto',
            // Room for the focus ring, which the scrolling row would cut off.
            p: 0.5,
            m: -0.5,
            scrollbarWidth: 'none',
          }}
        >
          {[{ value: 'all', label: 'All' }, ...categories].map((option) => {
            // One comparison drives color, variant and `aria-pressed`, so what is seen and what is
            // announced agree. A value that matches no option leaves every chip unpressed.
            const isChosen = option.value === categoryValue
            return (
              <Chip
                key={option.value}
                clickable
                color={isChosen ? 'primary' : 'default'}
                variant={isChosen ? 'filled' : 'outlined'}
                aria-pressed={isChosen}
                label={<Counted {...option} />}
                onClick={() => onCategoryChange(option.value)}
                sx={{ flexShrink: 0 }}
              />
            )
          })}
          {props.hasActiveFilters && (
            <Button size="small" onClick={props.onClear} sx={{ flexShrink: 0 }}>
              Clear filters
            </Button>
          )}
        </Box>
      )}
    </Box>
  )
}

/**
 * The field is controlled: `value` must change in answer to `onChange`, or the old choice stays on
 * display.
 */
interface ChoiceProps {
  label: string
  value: string
  options: FilterOption[]
  onChange: (value: string) => void
}

/**
 * An option may have an empty value, as "All departments" does. `displayEmpty` makes the select
 * show that option's label instead of a blank, and `shrink` keeps the field's own label above it,
 * where the two would otherwise overlap.
 */
export const ChoiceField = ({ label, value, options, onChange }: ChoiceProps) => (
  <TextField
    select
    size="small"
    label={label}
    value={value}
    onChange={(event) => onChange(event.target.value)}
    slotProps={{ select: { displayEmpty: true }, inputLabel: { shrink: true } }}
    sx={{ width: { xs: '100%', sm: 'auto' }, minWidth: { sm: 200 } }}
  >
    {options.map((option) => (
      <MenuItem key={option.value} value={option.value}>
        <Counted {...option} />
      </MenuItem>
    ))}
  </TextField>
)

/**
 * The badge depends on the type of `count`, so a count of 0 is still shown, while an option
 * without a count gets its label alone.
 */
const Counted = ({ label, count }: FilterOption) => (
  <Box component="span" sx={{ display: 'inline-flex', alignItems: 'center', gap: 1 }}>
    {label}
    {typeof count === 'number' && (
      <Box
        component="span"
        sx={{ px: 0.75, borderRadius: 999, fontSize: '0.75em', border: '1px solid', borderColor: 'currentColor' }}
      >
        {count}
      </Box>
    )}
  </Box>
)
