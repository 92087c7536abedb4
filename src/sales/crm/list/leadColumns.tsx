/*
 * Builds the column definitions of the CRM lead table: what each cell shows for a lead, and how a
 * click in the last column gets back to the caller. leadColumns takes the rep names, the time zone
 * and the row callback as arguments and keeps no state, so the cells follow whatever the caller
 * passes in. A row click, from the eye button or the menu, ends in the same onAction call with an
 * action key and the lead's id.
 */
import VisibilityOutlinedIcon from '@mui/icons-material/VisibilityOutlined'
import Box from '@mui/material/Box'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { Chips } from '@/core/ui/Chips'
import { IconAction } from '@/core/ui/IconAction'
import type { StatusColor } from '@/core/ui/StatusChip'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/columns'
import { RowMenu } from '@/core/ui/table/RowMenu'
import { Lines } from '@/platform_admin/shared/Lines'
import type { RepNames } from '../records/leadDisplay'
import { formatCrmTimestamp, repNameById } from '../records/leadDisplay'
import { leadFlagChips } from '../records/leadFlags'
import type { SalesLead } from '../records/salesLead'

/**
 * The keys are the action ids handed to onAction and the values are the menu labels. The menu
 * lists them in this order, and a new key also widens LeadRowAction, so handlers of that type have
 * to know it.
 */
const LEAD_ROW_ACTIONS = {
  view: 'View',
  edit: 'Edit',
  assign: 'Assign',
  unassign: 'Unassign',
  suppress: 'Suppress',
  restore: 'Restore',
  duplicate: 'Mark duplicate',
  delete: 'Delete',
} as const

export type LeadRowAction = keyof typeof LEAD_ROW_ACTIONS

type OnRowAction = (action: LeadRowAction, id: number) => void

/**
 * A status that is not listed here gets the primary colour in the Status cell.
 */
const STATUS_COLORS: Record<string, StatusColor> = { converted: 'success', suppressed: 'default', duplicate: 'warning' }

function LeadFlagChips({ lead }: { lead: SalesLead }) {
  const chips = leadFlagChips(lead)
  return chips.length ? <Chips chips={chips} /> : NO_VALUE
}

const RowButtons = ({ lead: { id, company_name }, onAction }: { lead: SalesLead; onAction: OnRowAction }) => (
  <Box sx={{ display: 'inline-flex' }}>
    <IconAction
      hint="Open lead details"
      label={`Open lead details: ${company_name}`}
      onClick={() => onAction('view', id)}
    >
      <VisibilityOutlinedIcon fontSize="small" />
    </IconAction>
    <RowMenu
      label={`Lead actions: ${company_name}`}
      actions={Object.entries(LEAD_ROW_ACTIONS).map(([action, label]) => ({
        label,
        isDangerous: action === 'delete',
        // Object.entries types its keys as plain strings, so the cast restores the union. It holds
        // because the entries come straight from LEAD_ROW_ACTIONS.
        onClick: () => onAction(action as LeadRowAction, id),
      }))}
    />
  </Box>
)

export const leadColumns = (names: RepNames, zone: string, onAction: OnRowAction): Column<SalesLead>[] => [
  { label: 'Company', width: '12%', cell: (lead) => <Lines title={lead.company_name} details={[`#${lead.id}`]} /> },
  {
    label: 'Contact',
    width: '14%',
    // Only one way of contact is shown, and the email wins: a lead with both an email and a phone
    // number shows just the email.
    cell: (lead) => (
      <Lines title={lead.contact_name || NO_VALUE} details={[lead.email || lead.phone || 'No direct contact']} />
    ),
  },
  { label: 'Source', width: '8%', cell: (lead) => humanizeCode(lead.source) || NO_VALUE },
  {
    label: 'Status',
    width: '11%',
    cell: ({ status }) => <StatusChip label={status || NO_VALUE} color={STATUS_COLORS[status ?? ''] ?? 'primary'} />,
  },
  { label: 'Assigned Rep', width: '9%', cell: (lead) => repNameById(lead.assigned_rep_id, names) },
  { label: 'Last Outcome', width: '11%', cell: (lead) => humanizeCode(lead.last_outcome) || NO_VALUE },
  { label: 'Callback At', width: '12%', cell: (lead) => formatCrmTimestamp(lead.callback_at, zone) },
  { label: 'Flags', cell: (lead) => <LeadFlagChips lead={lead} /> },
  { label: 'Actions', isAction: true, cell: (lead) => <RowButtons lead={lead} onAction={onAction} /> },
]
