/*
 * Draws two log cards, licences and access events, each made of filters, a table and a pager. The
 * cards load nothing themselves: the `log` passed in carries the query, the filters and the
 * paging, so a changed filter goes out through `filterBy` and the rows come back through the
 * query. Both share the product and order columns and the filters for product, order and
 * entitlement, and each adds its own code filters as children.
 */
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { StepPager } from '../parts/StepPager'
import { ProductSelect } from '../products/ProductSelect'
import type { Product } from '../products/product'
import {
  ACCESS_EVENT_TYPES,
  type DigitalAccessEvent,
  type DigitalLicenseKeyRow,
  type DigitalLog,
  type DigitalLogRow,
  ENTITLEMENT_STATUSES,
  LICENSE_STATUSES,
} from './digitalLogs'

/**
 * Holds licence statuses and event types side by side, since both tables draw their chips from it.
 * A code that is not listed gives undefined, so its chip is passed no colour.
 */
const COLORS: Record<string, StatusColor> = {
  issued: 'info',
  activated: 'success',
  expired: 'warning',
  revoked: 'error',
  access_denied: 'error',
}
const chip = (code: string) => <StatusChip label={code} color={COLORS[code]} />

/**
 * Typed by the row shape that both logs have in common, which is why the same column can stand in
 * either table.
 */
const product: Column<DigitalLogRow> = {
  label: 'Product',
  // An empty name falls back on the id, and a missing id on a dash: 'Product #8', then 'Product
  // #-'.
  cell: ({ product_name, product_id }) => <strong>{product_name || `Product #${product_id ?? '-'}`}</strong>,
}
const purchase: Column<DigitalLogRow> = {
  label: 'Order',
  // `??` replaces just null and undefined, so order 12 without an entitlement reads 'Order #12 |
  // Entitlement #-'.
  cell: ({ order_id, entitlement_id }) => `Order #${order_id ?? '-'} | Entitlement #${entitlement_id ?? '-'}`,
}

/**
 * In the activations column a missing maximum reads as no limit: 2 of 5 gives '2/5', while a row
 * with neither number gives '0/unlimited'.
 */
const LICENSE_COLUMNS: Column<DigitalLicenseKeyRow>[] = [
  product,
  { label: 'Status', cell: ({ status }) => chip(status || 'unknown') },
  { label: 'License', noWrap: true, cell: ({ license_code }) => <code>{license_code || '-'}</code> },
  purchase,
  { label: 'Activations', cell: (row) => `${row.activation_count ?? 0}/${row.max_activations ?? 'unlimited'}` },
  { label: 'Issued to', cell: ({ issued_to_email }) => issued_to_email || '-' },
]

const AUDIT_COLUMNS: Column<DigitalAccessEvent>[] = [
  product,
  { label: 'Event', cell: ({ event_type }) => chip(event_type || 'event') },
  purchase,
  { label: 'Client', cell: ({ client_email }) => client_email || '-' },
  { label: 'IP', noWrap: true, cell: ({ ip_address_masked }) => ip_address_masked || '-' },
  {
    label: 'Agent',
    // A row without an agent gets an empty cell, not a dash. A long agent is held to 220 pixels,
    // with its full text in the title.
    cell: ({ user_agent }) =>
      user_agent && (
        <Muted noWrap title={user_agent} sx={{ maxWidth: 220 }}>
          {user_agent}
        </Muted>
      ),
  },
]

interface Props<Row> {
  log: DigitalLog<Row>
  products: Product[] | undefined
}

/**
 * `isRequired` is taken out first, so that `props` holds just the log and the products, which is
 * what `LogFilters` takes.
 */
export const LicensingCard = ({ isRequired, ...props }: Props<DigitalLicenseKeyRow> & { isRequired: boolean }) => (
  <SectionCard title="Licensing" description={`Licensing required: ${isRequired ? 'Yes' : 'No'}`}>
    <LogFilters {...props}>
      <CodeFilter log={props.log} name="status" label="Status" codes={LICENSE_STATUSES} />
    </LogFilters>
    <DataTable
      label="License rows"
      columns={LICENSE_COLUMNS}
      rows={props.log.query.data?.items}
      query={props.log.query}
      failureText="Failed to load license rows."
      emptyText="No issued license rows for current filters."
    />
    <StepPager {...props.log.paging} />
  </SectionCard>
)

export const AccessAuditCard = (props: Props<DigitalAccessEvent>) => (
  <SectionCard title="Access Audit">
    <LogFilters {...props}>
      <CodeFilter log={props.log} name="event_type" label="Event" codes={ACCESS_EVENT_TYPES} />
      <CodeFilter log={props.log} name="status" label="Entitlement status" codes={ENTITLEMENT_STATUSES} />
    </LogFilters>
    <DataTable
      label="Audit events"
      columns={AUDIT_COLUMNS}
      rows={props.log.query.data?.items}
      query={props.log.query}
      failureText="Failed to load access audit rows."
      emptyText="No access audit events for current filters."
    />
    <StepPager {...props.log.paging} />
  </SectionCard>
)

/**
 * Leaves out the members that depend on the row type, so that the same filters accept either log.
 */
type Filtered = Pick<DigitalLog<unknown>, 'filters' | 'filterBy'>

interface FiltersProps {
  log: Filtered
  products: Product[] | undefined
  children: ReactNode
}

/**
 * Each control passes on just the filter it changes, so `filterBy` is relied on to keep the
 * others. The two ids go out as typed text, one call for each change of the field.
 */
const LogFilters = ({ log: { filters, filterBy }, products, children }: FiltersProps) => (
  <FilterBar>
    <ProductSelect
      label="Product"
      placeholder="All"
      products={products}
      value={filters.product_id}
      onChange={(product_id) => filterBy({ product_id })}
    />
    {children}
    <TextField
      label="Order ID"
      value={filters.order_id}
      onChange={({ target }) => filterBy({ order_id: target.value })}
    />
    <TextField
      label="Entitlement ID"
      value={filters.entitlement_id}
      onChange={({ target }) => filterBy({ entitlement_id: target.value })}
    />
  </FilterBar>
)

interface CodeFilterProps {
  log: Filtered
  name: 'status' | 'event_type'
  label: string
  codes: readonly string[]
}

/**
 * The empty value means no filter and reads 'All'. `name` picks both the filter that is shown and
 * the one that is set, so the two cannot drift apart.
 */
const CodeFilter = ({ log, name, label, codes }: CodeFilterProps) => (
  <SelectField
    label={label}
    options={[{ value: '', label: 'All' }, ...codes.map((code) => ({ value: code, label: code }))]}
    value={log.filters[name]}
    onChange={(code) => log.filterBy({ [name]: code })}
  />
)
