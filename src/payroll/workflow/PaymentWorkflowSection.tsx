/*
 * Shows the folded section from which a finalized payroll is sent to a workflow target, and how
 * far that has come. One hook call supplies the finalized payroll, its payment, the target and the
 * handlers. The resulting object is passed down to the form, the ID panel and the send button, so
 * that they work on the same state. Choosing another target therefore changes both the panel
 * beside the field and what the button will request.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { formatDateTime } from '@/core/dates/formatDate'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { HelpTip } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import type { PayrollRecord } from '../common/payrollRecord'
import { paymentStatusChip, usesExternalEmployeeId, workflowTargetOptions } from './payrollPayment'
import { SendWorkflowButton } from './SendWorkflowButton'
import { type PaymentWorkflow, usePaymentWorkflow } from './usePaymentWorkflow'
import { WorkflowWalkthrough } from './WorkflowWalkthrough'

interface Props {
  payroll: PayrollRecord
  company?: CompanyProfile
}

export function PaymentWorkflowSection({ payroll, company }: Props) {
  const workflow = usePaymentWorkflow(payroll, company)
  // The two are independent. When the load failed and no finalized payroll is known, only the
  // failure shows, since nobody can tell whether the payroll still has to be finalized. When the
  // payroll is known and just its status failed to load, the failure and the form show together.
  const { failedLoad, finalized } = workflow
  return (
    <FoldedSection title="Advanced: Send payroll workflow">
      <FailureAlert
        error={failedLoad?.error}
        fallback="Failed to load the workflow status."
        onRetry={failedLoad?.refetch}
      />
      {finalized && <WorkflowForm payroll={payroll} company={company} workflow={workflow} />}
      {!finalized && !failedLoad && <Alert severity="info">Finalize payroll to request payment.</Alert>}
    </FoldedSection>
  )
}

/**
 * Rendered only when there is a finalized payroll. After a failed load the status chip is left
 * out, because without an answer it would read "Not requested". The send button is keyed by the
 * finalized payroll's id, so another finalization mounts a fresh button instead of inheriting the
 * state of the one before.
 */
function WorkflowForm({ payroll, company, workflow }: Props & { workflow: PaymentWorkflow }) {
  // The target decides the panel beside the field: zapier, manual and approval show the external
  // employee ID, xero reads "Runs native XERO export", and an empty target asks for a choice.
  const { payment, target } = workflow
  return (
    <>
      <Muted>
        Send payroll data to accounting systems or automation workflows. This does not initiate bank payments or direct
        deposit.
      </Muted>
      <Row>
        {!workflow.failedLoad && <StatusChip {...paymentStatusChip(payment)} />}
        {company?.payroll_default_currency && <StatusChip label={`Currency: ${company.payroll_default_currency}`} />}
        {payment?.partner && <StatusChip label={`Target: ${payment.partner}`} />}
        {workflow.isLoading && <CircularProgress size={16} aria-label="Loading the workflow status" />}
      </Row>
      <AutoGrid min={300} sx={{ alignItems: 'center' }}>
        <SelectField
          label="Workflow target"
          options={workflowTargetOptions(company?.payroll_payment_provider)}
          value={target}
          onChange={workflow.chooseTarget}
        />
        {usesExternalEmployeeId(target) ? (
          <ExternalEmployeeId payroll={payroll} company={company} workflow={workflow} />
        ) : (
          <Alert severity="info">
            {target
              ? `Runs native ${target.toUpperCase()} export. Zapier not used.`
              : 'Choose where this payroll is to go.'}
          </Alert>
        )}
      </AutoGrid>
      {payment?.partner_reference && <Muted>Reference: {payment.partner_reference}</Muted>}
      {payment?.paid_at && <Muted>Paid at: {formatDateTime(payment.paid_at)}</Muted>}
      {payment?.last_error && <Alert severity="warning">{payment.last_error}</Alert>}
      <Row>
        <SendWorkflowButton key={workflow.finalized?.id} workflow={workflow} />
        <Muted variant="caption">
          Runs the selected workflow target. Zapier targets emit <code>payroll.payment_requested</code>; native targets
          run the built-in export.
          <HelpTip about="workflow targets">
            Zapier can sync accounting (QuickBooks/Xero), start approvals (Slack/Email), export CSV/SFTP, or trigger
            custom workflows.
          </HelpTip>
        </Muted>
      </Row>
      <WorkflowWalkthrough />
    </>
  )
}

function ExternalEmployeeId({ payroll, company, workflow }: Props & { workflow: PaymentWorkflow }) {
  // The ID from the payment status wins over the one on the payroll record, and an empty text
  // falls through like a missing one. The employee's own ID is left out here and serves only as a
  // last resort for display, so the sync button is still offered while that ID is shown.
  const linkedId = workflow.payment?.external_employee_id || payroll.external_payroll_employee_id
  return (
    <Row sx={{ gap: 2 }}>
      <div>
        <Muted variant="caption">{company?.payroll_provider_employee_id_label || 'External employee ID'}:</Muted>
        <Typography variant="body2">
          {linkedId || payroll.employee?.external_payroll_employee_id || 'Not linked yet'}
        </Typography>
      </div>
      {!linkedId && (
        <Button size="small" variant="outlined" loading={workflow.isMapping} onClick={workflow.requestMapping}>
          Sync via Zapier
        </Button>
      )}
    </Row>
  )
}
