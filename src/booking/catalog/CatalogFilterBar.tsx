import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import MenuItem from '@mui/material/MenuItem'
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { type FilterOption, type GivenOption, readFilterOptions } from './filterOptions'

interface Props {
  searchLabel?: string
  searchPlaceholder?: string
  searchValue?: string
  onSearchChange?: (text: string) => void
  showSearch?: boolean
  categoryValue?: string
  onCategoryChange?: (category: string) => void
  categoryOptions?: GivenOption[]
  showCategory?: boolean
  departmentValue?: string
  onDepartmentChange?: (department: string) => void
  departmentOptions?: GivenOption[]
  showDepartment?: boolean
  sortValue?: string
  onSortChange?: (order: string) => void
  sortOptions?: FilterOption[]
  showSort?: boolean
  /** One more control at the end of the row. */
  toggleNode?: ReactNode
  onClear?: () => void
  hasActiveFilters?: boolean
  showCategoryChips?: boolean
}

/** The filters above a list of services or products. */
export function CatalogFilterBar({
  searchLabel = 'Search',
  searchPlaceholder,
  searchValue = '',
  onSearchChange,
  showSearch = false,
  categoryValue = 'all',
  onCategoryChange,
  categoryOptions = [],
  showCategory = true,
  departmentValue = '',
  onDepartmentChange,
  departmentOptions = [],
  showDepartment = false,
  sortValue = '',
  onSortChange,
  sortOptions = [],
  showSort = false,
  toggleNode,
  onClear,
  hasActiveFilters = false,
  showCategoryChips = true,
}: Props) {
  const categories = readFilterOptions(categoryOptions)
  const departments = readFilterOptions(departmentOptions)
  return (
    <Box sx={{ display: 'grid', gap: 2, minWidth: 0 }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1.5 }}>
        {showSearch && (
          <TextField
            size="small"
            type="search"
            label={searchLabel}
            placeholder={searchPlaceholder}
            value={searchValue}
            onChange={(event) => onSearchChange?.(event.target.value)}
            sx={{ ...fieldSx, flexGrow: 1, maxWidth: { sm: 360 } }}
          />
        )}
        {showCategory && (
          <ChoiceField
            label="Category"
            value={categoryValue}
            options={[{ value: 'all', label: 'All categories' }, ...categories]}
            onChange={onCategoryChange}
          />
        )}
        {showDepartment && (
          <ChoiceField
            label="Department"
            value={departmentValue}
            options={[{ value: '', label: 'All departments' }, ...departments]}
            onChange={onDepartmentChange}
          />
        )}
        {showSort && <ChoiceField label="Sort by" value={sortValue} options={sortOptions} onChange={onSortChange} />}
        {toggleNode}
      </Box>
      {showCategoryChips && categories.length > 0 && (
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
            const isChosen = option.value === categoryValue
            return (
              <Chip
                key={option.value}
                clickable
                color={isChosen ? 'primary' : 'default'}
                variant={isChosen ? 'filled' : 'outlined'}
                aria-pressed={isChosen}
                label={<Counted {...option} />}
                onClick={() => onCategoryChange?.(option.value)}
                sx={{ flexShrink: 0 }}
              />
            )
          })}
          {hasActiveFilters && (
            <Button size="small" onClick={onClear} sx={{ flexShrink: 0 }}>
              Clear filters
            </Button>
          )}
        </Box>
      )}
    </Box>
  )
}

const fieldSx = { width: { xs: '100%', sm: 'auto' }, minWidth: { sm: 200 } }

interface ChoiceProps {
  label: string
  value: string
  options: FilterOption[]
  onChange?: (value: string) => void
}

const ChoiceField = ({ label, value, options, onChange }: ChoiceProps) => (
  <TextField
    select
    size="small"
    label={label}
    value={value}
    onChange={(event) => onChange?.(event.target.value)}
    slotProps={{ select: { displayEmpty: true }, inputLabel: { shrink: true } }}
    sx={fieldSx}
  >
    {options.map((option) => (
      <MenuItem key={option.value} value={option.value}>
        <Counted {...option} />
      </MenuItem>
    ))}
  </TextField>
)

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
