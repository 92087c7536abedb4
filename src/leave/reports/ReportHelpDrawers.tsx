// The two guides of the reports, each with the button that opens it.
import Alert from '@mui/material/Alert'
import { Guide, HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { Section } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { ToneBox } from '../insights/ToneBox'
import { CARRYOVER_GUIDE, EXPORTING, leaveReportGuides, WHAT_MANAGERS_CAN_DO } from './reportGuides'

/**
 * Report cards come from leaveReportGuides, so a new report type appears here without a change to
 * this component. Each title doubles as the React key, so the labels in leaveReportTypes must stay
 * distinct. Guide takes a list of sections: a card wraps its one section in an array, as does
 * WHAT_MANAGERS_CAN_DO, while EXPORTING is a list already.
 */
export const LeaveReportsHelpDrawer = () => (
  <HelpButton
    label="How reports work"
    width={520}
    title="Leave Reports Help"
    subtitle="How managers and accountants should use the reporting workspace."
    closeLabel="Close leave reports help"
  >
    <Alert severity="info" variant="outlined">
      This page is read-only. It exports accounting review data, but it does not finalize payroll, post accruals, post
      carryover, or change leave balances.
    </Alert>
    <Guide sections={[WHAT_MANAGERS_CAN_DO]} />
    <Section title="Report types">
      {leaveReportGuides.map((guide) => (
        <ToneBox key={guide.title}>
          <Guide sections={[{ title: guide.title, text: [guide.purpose, `Best use: ${guide.use}`] }]} />
          <div>
            <StatusChip label={guide.export} />
          </div>
        </ToneBox>
      ))}
    </Section>
    <Guide sections={EXPORTING} />
  </HelpButton>
)

/**
 * CARRYOVER_GUIDE goes to Guide whole, in its array order. The alerts around it state what
 * applying does and what stays manual, and nothing ties them to applyLeaveCarryover, so they must
 * be edited by hand when that behavior changes.
 */
export const CarryoverHelpDrawer = () => (
  <HelpButton
    label="How carryover works"
    width={520}
    title="How Carryover Works"
    subtitle="A simple year-end workflow for carrying unused leave into the next policy year."
    closeLabel="Close carryover help"
  >
    <Alert severity="warning" variant="outlined">
      Carryover apply updates leave balances only. It does not pay employees, finalize payroll, change payroll formulas,
      or change leave request status.
    </Alert>
    <Guide sections={CARRYOVER_GUIDE} />
    <Alert severity="info" variant="outlined">
      V1 is manual by design: no auto-carryover scheduling, no auto-pay, no payroll formula changes, and no policy
      versioning.
    </Alert>
  </HelpButton>
)
