/*
 * Lists candidates waiting to become employees and lets a manager approve or reject each one. An
 * approval runs in its table row, and the request is then passed up to the outer component, which
 * shows a success note above the table. A rejection first opens a dialog for the reason. Approved
 * people are recognised in the employee list by their e-mail, both to link to their profile and to
 * find out whether an approval went through.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { Link } from 'react-router'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { localizedTime } from '@/core/i18n/localizedTime'
import { employeeAccessTexts } from '@/core/i18n/resources/en/manager.employeeAccess'
import { employeeManagementTexts } from '@/core/i18n/resources/en/manager.employeeManagement'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { hiringQuestion } from '@/recruiting/shared/hiringQuestion'
import type { Employee } from '../shared/employee'
import { allEmployeeQueries, employeesQuery } from '../shared/employeesQuery'
import { managerViewPath } from '../shared/managerViews'
import { type ConversionRequest, employeesApi, pendingConversionsQuery } from './employeesApi'

export function PendingConversions() {
  // Kept above the table, since an approved request leaves the pending list on the next reload and
  // its row goes with it. The notes stay until this component is unmounted.
  const [approved, setApproved] = useState<readonly ConversionRequest[]>([])
  return (
    <>
      {approved.map((request) => (
        <ApprovedConversion key={request.id} request={request} />
      ))}
      <ConversionRequests onApproved={(request) => setApproved((before) => [...before, request])} />
    </>
  )
}

/**
 * Compares e-mails without regard to case. The result is undefined while the employees have not
 * loaded, and also for a request without an e-mail, which could otherwise match an employee who
 * has none.
 */
const hiredAmong = (employees: readonly Employee[] | undefined, { email }: ConversionRequest) =>
  employees?.find((one) => email && one.email?.toLowerCase() === email.toLowerCase())

function ApprovedConversion({ request }: { request: ConversionRequest }) {
  const texts = useTexts(employeeAccessTexts).conversions
  // Undefined at first, as the new employee is not in the list yet. The approval has the list read
  // again, and the profile button appears once the person is found.
  const hired = hiredAmong(useQuery(employeesQuery()).data, request)
  return (
    <Alert
      severity="success"
      action={
        hired && (
          <Button
            color="inherit"
            size="small"
            component={Link}
            to={`${managerViewPath('employee-profiles')}?employee_id=${hired.id}`}
          >
            {texts.openProfile}
          </Button>
        )
      }
    >
      {fill(texts.approved, { name: request.name || request.email })}
    </Alert>
  )
}

interface OnApproved {
  onApproved: (request: ConversionRequest) => void
}

function ConversionRequests({ onApproved }: OnApproved) {
  const texts = useTexts(employeeManagementTexts)
  const { loadFailed } = useTexts(employeeAccessTexts).conversions
  const requests = useQuery(pendingConversionsQuery)
  // The request whose rejection is being asked about. It is held here and not in the row, so one
  // dialog serves the whole table.
  const [rejected, setRejected] = useState<ConversionRequest>()

  // Mostly there is none, and the employees below should not have to make way for an empty box.
  if (requests.isLoading) return <Muted role="status">{texts.pendingLoading}</Muted>
  // Success is checked as well, so that a failed request is not taken for an empty list: it falls
  // through to the table, which gets the failure text.
  if (requests.isSuccess && !requests.data.length) return <Muted>{texts.pendingEmpty}</Muted>

  const columns: Column<ConversionRequest>[] = [
    { label: texts.table.candidate, cell: ({ name }) => name || NO_VALUE },
    {
      label: texts.table.email,
      // The e-mail becomes one segment of the path, so its special characters have to be encoded:
      // "a+b" turns into "a%2Bb".
      cell: ({ email }) =>
        email ? (
          <ExternalLink href={`/recruiter/candidates/${encodeURIComponent(email)}`}>{email}</ExternalLink>
        ) : (
          NO_VALUE
        ),
    },
    { label: texts.table.requested, cell: (request) => localizedTime(request.conversion_requested_at), noWrap: true },
    {
      label: texts.table.actions,
      cell: (request) => <Decision request={request} onApproved={onApproved} onReject={() => setRejected(request)} />,
      isAction: true,
    },
  ]
  return (
    <>
      <DataTable
        label={texts.pendingTitle}
        columns={columns}
        rows={requests.data}
        query={requests}
        failureText={loadFailed}
        emptyText={texts.pendingEmpty}
        pageSize={10}
      />
      {rejected && <RejectionDialog request={rejected} onClose={() => setRejected(undefined)} />}
    </>
  )
}

interface DecisionProps extends OnApproved {
  request: ConversionRequest
  onReject: () => void
}

/**
 * Each row has its own action, so a decision on one request leaves the buttons of the others
 * usable.
 */
function Decision({ request, onApproved, onReject }: DecisionProps) {
  const texts = useTexts(employeeManagementTexts)
  const { question, approveFailed } = useTexts(employeeAccessTexts).conversions
  const queryClient = useQueryClient()
  const approval = useAction({
    // The candidate is looked up by e-mail. Without one there is nothing to look up, and null
    // stands for no question.
    questionBefore: async () => (request.email ? hiringQuestion(queryClient, request.email, question) : null),
    mutationFn: () => employeesApi.approveConversion(request.id),
    // Tells whether an approval took effect although its answer was lost: the person is then among
    // the employees. Without an e-mail this always gives false.
    findDone: async () => Boolean(hiredAmong(await queryClient.fetchQuery(employeesQuery()), request)),
    invalidates: [pendingConversionsQuery, allEmployeeQueries],
    onSuccess: () => onApproved(request),
    once: true,
    failureText: approveFailed,
  })
  const name = request.name || request.email || ''
  // Success counts too, because the row remains until the pending list has been read again.
  // Without it, a request just approved could still be rejected in that gap.
  const isDecided = approval.isPending || approval.isSuccess
  return (
    <Row>
      <Button
        size="small"
        variant="contained"
        aria-label={`${texts.approve} ${name}`}
        disabled={isDecided}
        onClick={() => approval.run()}
      >
        {texts.approve}
      </Button>
      <Button
        size="small"
        variant="outlined"
        color="warning"
        aria-label={`${texts.reject} ${name}`}
        disabled={isDecided}
        onClick={onReject}
      >
        {texts.reject}
      </Button>
    </Row>
  )
}

function RejectionDialog({ request, onClose }: { request: ConversionRequest; onClose: () => void }) {
  const texts = useTexts(employeeManagementTexts)
  const { rejected, rejectFailed } = useTexts(employeeAccessTexts).conversions
  const [reason, setReason] = useState('')
  // Outdates the pending list only, as a rejection adds nobody to the employees.
  const rejection = useAction({
    mutationFn: () => employeesApi.rejectConversion(request.id, reason),
    invalidates: [pendingConversionsQuery],
    successText: rejected,
    once: true,
  })
  // The dialog closes itself only after success. When the request fails it stays open, and the
  // typed reason is kept for another try.
  return (
    <FormDialog
      title={request.name || request.email || texts.table.candidate}
      maxWidth="xs"
      action={rejection}
      failureText={rejectFailed}
      submitLabel={texts.reject}
      isDangerous
      onSubmit={() => rejection.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
    >
      <TextField
        autoFocus
        label={texts.rejectPrompt}
        value={reason}
        onChange={({ target }) => setReason(target.value)}
      />
    </FormDialog>
  )
}
