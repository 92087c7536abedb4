/*
 * Bar with a search field and three selects for narrowing the order list. It keeps no state of its
 * own: the values come in from the parent, and each change hands back a complete new set of
 * filters. Clearing sends the default set the same way.
 */
import Refresh from '@mui/icons-material/Refresh'
import Button from '@mui/material/Button'
import { SearchField } from '@/core/ui/form/SearchField'
import { SelectField } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import {
  defaultOrderFilters,
  deliveryFilterOptions,
  fulfillmentFilterOptions,
  type OrderFilters,
  paymentFilterOptions,
} from './orderCodes'

interface Props {
  filters: OrderFilters
  isLoading: boolean
  onChange: (filters: OrderFilters) => void
  onRefresh: () => void
}

export function OrderFilterBar({ filters, isLoading, onChange, onRefresh }: Props) {
  // Ties a field to one filter. The handler copies the current filters and replaces that one, so
  // choosing a payment status leaves the search text as it was. A name that is no filter does not
  // compile.
  const bound = (name: keyof OrderFilters) => ({
    value: filters[name],
    onChange: (value: string) => onChange({ ...filters, [name]: value }),
  })
  return (
    <FilterBar
      actions={
        <>
          <IconAction label="Refresh" loading={isLoading} onClick={onRefresh}>
            <Refresh />
          </IconAction>
          <Button onClick={() => onChange(defaultOrderFilters)}>Clear filters</Button>
        </>
      }
    >
      <SearchField placeholder="Name, email, tracking..." {...bound('search')} />
      <SelectField label="Fulfillment" options={fulfillmentFilterOptions} {...bound('fulfillment')} />
      <SelectField label="Payment" options={paymentFilterOptions} {...bound('payment')} />
      <SelectField label="Delivery" options={deliveryFilterOptions} {...bound('delivery')} />
    </FilterBar>
  )
}
