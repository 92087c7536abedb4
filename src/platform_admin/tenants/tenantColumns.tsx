/*
 * Defines the columns of the tenants table, from the company's name to a link that opens the
 * tenant's own page.
 */
import Button from '@mui/material/Button'
import { Link } from 'react-router'
import { NO_VALUE } from '@/core/format'
import type { Column } from '@/core/ui/table/DataTable'
import { Lines } from '../shared/Lines'
import { datePart, type TenantRow } from './tenantRow'

/**
 * Domain and the dates use || because an empty string must show NO_VALUE too, and datePart gives
 * '' for a missing date. A count that the back end left out shows as 0.
 */
export const tenantColumns: Column<TenantRow>[] = [
  { label: 'Company', cell: ({ name, email }) => <Lines title={name} details={[email]} /> },
  { label: 'ID', cell: ({ id }) => id },
  { label: 'Slug', cell: ({ slug }) => slug },
  { label: 'Domain', cell: ({ custom_domain }) => custom_domain || NO_VALUE },
  { label: 'Created', noWrap: true, cell: ({ created_at }) => datePart(created_at) || NO_VALUE },
  { label: 'Staff', numeric: true, cell: ({ staff_count }) => staff_count ?? 0 },
  { label: 'Managers', numeric: true, cell: ({ manager_count }) => manager_count ?? 0 },
  { label: 'Bookings (30d)', numeric: true, cell: ({ bookings_last_30 }) => bookings_last_30 ?? 0 },
  { label: 'Last booking', noWrap: true, cell: ({ last_booking_at }) => datePart(last_booking_at) || NO_VALUE },
  {
    label: 'Open',
    isAction: true,
    // The label names the tenant, as a column of links that all read "Open" could not be told
    // apart by a screen reader.
    cell: ({ id, name }) => (
      <Button size="small" variant="outlined" component={Link} to={`/admin/tenants/${id}`} aria-label={`Open ${name}`}>
        Open
      </Button>
    ),
  },
]
