import { type QueryClient, useIsMutating, useQueryClient } from '@tanstack/react-query'
import { shortList } from '@/core/format'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { Declined } from '@/core/ui/ask'
import { notify } from '@/core/ui/notify'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import { periodLine } from '../ledger/finalizedPayrollRow'
import { employeeRecordQuery } from '../run/payrollApi'
import { profileAmounts } from '../run/payrollChoice'
import { type FinalizeStep, finalizeAgainQuestion } from './finalizeAgain'
import { changedAmounts, finalizeAndSaveToPortal, finalizePayroll } from './finalizeApi'
import { payrollOfSameWeek, readFinalizedPayroll } from './finalizedPayroll'

interface StepDetails {
  send: (record: PayrollRecord) => Promise<void>
  done: string
  failed: (error: unknown) => string
}

const exportFailed = (error: unknown) => `Export failed: ${errorMessage(error, 'Export failed.')}`

const STEPS: Record<FinalizeStep, StepDetails> = {
  download: { send: (record) => finalizePayroll(record, false), done: 'PDF downloaded ✅', failed: exportFailed },
  mail: {
    send: (record) => finalizePayroll(record, true),
    done: 'PDF downloaded and e-mailed to employee ✅',
    failed: exportFailed,
  },
  save: {
    send: finalizeAndSaveToPortal,
    done: '✅ Finalized payroll saved',
    failed: (error) => `❌ ${errorMessage(error, 'Save failed.')}`,
  },
}

const FINALIZING = { mutationKey: ['finalize-payroll'] }

export const useIsFinalizing = () => useIsMutating(FINALIZING) > 0

/** Tells one run from another, for keys. */
export const runKeyOf = ({ recruiter_id, region, month, start_date, end_date }: PayrollRecord) =>
  [recruiter_id, region, start_date || month, end_date].join()

/** Whose pay, and for when; nothing without both dates. */
export const runLine = ({ employee_name, start_date, end_date }: PayrollRecord) =>
  start_date && end_date && [employee_name, periodLine({ start_date, end_date })].filter(Boolean).join(', ')

/** The page reads the same profile, and has taken over by now what somebody has changed in it. */
async function declineChangedProfile(queryClient: QueryClient, { recruiter_id }: PayrollRecord) {
  const query = employeeRecordQuery(recruiter_id)
  const known = queryClient.getQueryData(query.queryKey)
  const profile = await queryClient.fetchQuery(query).catch(() => null)
  if (!known || !profile) return
  const changes = changedAmounts(profileAmounts(profile), profileAmounts(known))
  const [before, after] = [known, profile].map(({ province }) => province || 'none')
  if (before !== after) changes.push(`Province from ${before} to ${after}`)
  if (!changes.length) return
  const text = `The employee’s profile has changed: ${shortList(changes)}. Look at the new totals first.`
  notify(text, { variant: 'warning', autoHideDuration: 10_000 })
  throw new Declined()
}

/**
 * The steps that finalize one run; whoever uses it is keyed by that run. While one is under way no other can start, in
 * whichever place of the page, and it lasts until the page has read what it finalized.
 */
export function useFinalizing(payroll: PayrollRecord, onFinalized?: (record: PayrollRecord) => void) {
  const queryClient = useQueryClient()
  const action = useMoneyAction({
    ...FINALIZING,
    subject: `finalize:${runKeyOf(payroll)}`,
    evidence: allPayrollQueries,
    read: ({ record }: { step: FinalizeStep; record: PayrollRecord }) => readFinalizedPayroll(queryClient, record),
    mutationFn: ({ step, record }) => STEPS[step].send(record),
    async questionBefore({ step, record }, finalized) {
      if (!finalized) await declineChangedProfile(queryClient, record)
      return finalizeAgainQuestion(step, record, finalized, await payrollOfSameWeek(record, finalized))
    },
    successText: (_, { step }) => STEPS[step].done,
    onSuccess: (_, { record }) => onFinalized?.(record),
    // Also after a failure: the payslip may have been finalized and not saved.
    onSettled: () => queryClient.invalidateQueries(allPayrollQueries),
    onError(error, { step, record }) {
      const isUnknown = isOutcomeUnknown(error)
      // The run is named, since another may be on screen by now.
      const lines = [isUnknown ? errorMessage(error, '') : STEPS[step].failed(error), runLine(record)]
      const variant = isUnknown ? 'warning' : 'error'
      notify(lines.filter(Boolean).join('\n'), { variant, autoHideDuration: 10_000 })
    },
  })
  return {
    ...action,
    isBusy: useIsFinalizing(),
    /** What is being sent at the moment. */
    sending: action.isPending ? action.variables?.step : undefined,
    start(step: FinalizeStep) {
      if (!queryClient.isMutating(FINALIZING)) action.run({ step, record: payroll })
    },
  }
}
