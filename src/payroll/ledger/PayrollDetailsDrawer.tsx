/*
 * Shows one ledger row in full, from the pay period through earnings, deductions and employer
 * costs to audit and sync data. The functions of payrollDetails turn the row into label and value
 * lines, and `Lines` renders them alike in each section, so wording and selection of the amounts
 * belong there and layout here.
 */
import Alert from '@mui/material/Alert'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Fact, Facts } from '@/core/ui/Facts'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { employeeLine, type FinalizedPayrollRow } from './finalizedPayrollRow'
import { type DetailLine, deductionLines, earningsLines, employerLines, periodLines, syncLines } from './payrollDetails'

/**
 * The label is the React key, so it must be unique within one list. Totals stand out in bold.
 */
const Lines = ({ lines }: { lines: readonly DetailLine[] }) => (
  <Facts>
    {lines.map(({ label, value, isTotal }) => (
      <Fact key={label} label={`${label}:`}>
        {isTotal ? <strong>{value}</strong> : value}
      </Fact>
    ))}
  </Facts>
)

/**
 * Set once on the stack; the nested selector reaches the `dl` elements in all sections, which
 * keeps their columns aligned.
 */
const groupsSx = { typography: 'body2', '& dl': { gridTemplateColumns: '2fr 3fr' } }

/**
 * There is no open flag: the parent mounts the drawer while a row is chosen. Region and province
 * are filtered before joining, so 'ca' without a province reads "CA", with no stray bullet.
 */
export const PayrollDetailsDrawer = ({ row, onClose }: { row: FinalizedPayrollRow; onClose: () => void }) => (
  <DetailDrawer title="Payroll details" width={440} onClose={onClose}>
    <Stack useFlexGap spacing={2} divider={<Divider />} sx={groupsSx}>
      <Section title="Employee">
        <div>
          <strong>{employeeLine(row)}</strong>
          <Muted>{[row.region?.toUpperCase(), row.province].filter(Boolean).join(' • ')}</Muted>
        </div>
        <Lines lines={periodLines(row)} />
      </Section>
      <Section title="Earnings">
        <Lines lines={earningsLines(row)} />
      </Section>
      <Section title="Employee deductions">
        <Lines lines={deductionLines(row)} />
      </Section>
      <Section title="Employer taxes & contributions">
        <Lines lines={employerLines(row)} />
      </Section>
      <Section title="Audit & sync">
        {row.retirement_cap_warning && (
          <Alert severity="warning" sx={{ overflowWrap: 'anywhere' }}>
            401(k) capped this period. Remaining cap applied. Details: {JSON.stringify(row.retirement_cap_warning)}
          </Alert>
        )}
        <Lines lines={syncLines(row)} />
      </Section>
    </Stack>
  </DetailDrawer>
)
