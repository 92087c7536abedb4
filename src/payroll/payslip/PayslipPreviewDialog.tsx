/*
 * Renders one payroll record as a payslip in a dialog: who and when, the basic personal amount,
 * the sections, the totals and the tax brackets. Which lines and sections appear is decided in
 * payslipLines; here they are only laid out. Lines and TaxBracketTable render nothing for empty
 * input, so the dialog passes them what it has without checking first.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import { Fragment } from 'react'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Heading } from '@/core/ui/layout/Heading'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { bracketTexts, formatPayrollMoney } from '../common/payrollFormat'
import type { PayrollRecord, TaxBracket } from '../common/payrollRecord'
import { periodLine } from '../ledger/finalizedPayrollRow'
import { bpaLines, type PayslipLine, payslipSections } from './payslipLines'

interface Props {
  payroll: PayrollRecord
  /** Why its totals cannot be relied on yet. */
  warning?: string
  onClose: () => void
}

/** A record the way a payslip reads. It sums nothing itself. */
export function PayslipPreviewDialog({ payroll, warning, onClose }: Props) {
  // Net Pay must stay last: the styles around these lines make the last one bold and larger. Both
  // are shown even when they are 0.
  const totals: PayslipLine[] = [
    ['Total Deductions', formatPayrollMoney(payroll.total_deductions)],
    ['Net Pay', formatPayrollMoney(payroll.net_pay)],
  ]
  // Section titles serve as React keys and so must differ from one another. State brackets stand
  // in only when the provincial ones are null or undefined; an empty provincial list still counts
  // as given and shows no table.
  return (
    <DetailDialog title="Payslip Preview" onClose={onClose}>
      {warning && <Alert severity="warning">{warning}</Alert>}
      <div>
        <Heading>Employee:&nbsp;{payroll.employee_name || payroll.name || '(No name)'}</Heading>
        <Muted>Pay Period: {periodLine(payroll)}</Muted>
      </div>
      {payroll.ai_explanation && <SectionCard title="Explanation" description={payroll.ai_explanation} />}
      <Lines lines={bpaLines(payroll)} />
      {payslipSections(payroll).map(({ title, notice, isTable, lines }) => (
        <Fragment key={title}>
          <Divider />
          <Heading variant="subtitle1">{title}</Heading>
          {notice && (
            <Alert severity="info" variant="outlined">
              {notice}
            </Alert>
          )}
          <Lines lines={lines} mark={isTable ? '' : ':'} />
        </Fragment>
      ))}
      <Divider />
      <Box sx={{ '& dl > :last-child': { fontWeight: 700, fontSize: '1rem' } }}>
        <Lines lines={totals} />
      </Box>
      <TaxBracketTable title="Federal Brackets" brackets={payroll.federal_brackets} />
      <TaxBracketTable
        title="Provincial / State Brackets"
        brackets={payroll.provincial_brackets ?? payroll.state_brackets}
      />
    </DetailDialog>
  )
}

const linesSx = {
  m: 0,
  display: 'grid',
  gap: 0.75,
  typography: 'body2',
  '& > div': { display: 'flex', justifyContent: 'space-between', gap: 2 },
  '& dd': { m: 0, textAlign: 'end', fontVariantNumeric: 'tabular-nums' },
}

/**
 * Labels are the keys of the rows, so one list may not hold the same label twice. The mark is put
 * after each label, and an empty one leaves it bare.
 */
function Lines({ lines, mark = ':' }: { lines: readonly PayslipLine[]; mark?: string }) {
  // Avoids an empty list element, for instance when the record has no basic personal amount.
  if (!lines.length) return null
  return (
    <Box component="dl" sx={linesSx}>
      {lines.map(([label, value]) => (
        <div key={label}>
          <dt>{label + mark}</dt> <dd>{value}</dd>
        </div>
      ))}
    </Box>
  )
}

/**
 * The cells only pick out texts that bracketTexts has already prepared, so number formats are not
 * a matter for this table.
 */
const BRACKET_COLUMNS: Column<ReturnType<typeof bracketTexts>>[] = [
  { label: 'From', numeric: true, cell: ({ from }) => from },
  { label: 'To', numeric: true, cell: ({ to }) => to },
  { label: 'Rate (%)', numeric: true, cell: ({ rate }) => rate },
]

function TaxBracketTable({ title, brackets }: { title: string; brackets?: TaxBracket[] | null }) {
  // Covers absent, null and empty brackets alike, and leaves out the heading together with the
  // table.
  if (!brackets?.length) return null
  return (
    <>
      <Heading variant="subtitle1">{title}</Heading>
      <DataTable label={title} columns={BRACKET_COLUMNS} rows={brackets.map(bracketTexts)} emptyText="" noCards />
    </>
  )
}
