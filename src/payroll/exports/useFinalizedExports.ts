/*
 * Runs the finalized exports and keeps the lists of employees who blocked the provider's. A start
 * empties the lists concerned, a refusal fills them again from the server's answer, and
 * exportWithoutMissing sends the provider export once more with the missing ones taken out. The
 * lists are held under the region and dates, so that they belong to the period they were reported
 * for.
 */
import { useQueryClient } from '@tanstack/react-query'
import { shortList } from '@/core/format'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { useStateUnder } from '@/core/useStateUnder'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { useLeftOut } from '../common/leftOut'
import { say } from '../common/say'
import { type BlockingLists, nameOfBlocked, readProviderRefusal } from './blockedEmployees'
import { type ExportScope, type FinalizedExport, finalizedExports } from './exportsApi'

type Employees = BlockingLists['missingIds']

interface Export {
  kind: FinalizedExport
  period: string
  /** Employees whom the file leaves out. */
  without?: Employees
}

const NOBODY: BlockingLists = { missingIds: [], grossMismatches: [] }

/** The lists that each export empties as it starts. */
const EMPTIED: Record<FinalizedExport, Partial<BlockingLists>> = {
  summary: { missingIds: [] },
  accountant: { missingIds: [] },
  payslips: {},
  provider: NOBODY,
}

/**
 * The provider has no entry, because onError reads its refusal separately.
 */
const FAILURES = {
  summary: 'Summary export failed.',
  accountant: 'Export failed.',
  payslips: 'Payslip ZIP export failed.',
}

/** One export at a time, and the employees because of whom the provider's was refused. */
export function useFinalizedExports(scope: ExportScope) {
  const queryClient = useQueryClient()
  const { region, start_date, end_date, department_id: departmentId, employeeIds } = scope
  const period = [region, start_date, end_date].join()
  const [blocked, setBlocked] = useStateUnder(period, NOBODY)
  // Merges, so a list that is not named stays as it was; undefined changes nothing.
  const updateBlocked = (lists?: Partial<BlockingLists>) => setBlocked({ ...blocked, ...lists })
  const leftOut = useLeftOut({ from: start_date, to: end_date, departmentId, employeeIds, region })

  /** Everybody whom the export covers, named one by one, less some. */
  async function scopeWithout(left: Employees): Promise<ExportScope> {
    // An empty list stands for everybody, and the request can name employees to include but none
    // to exclude, so everybody is fetched and named, archived employees too.
    const covered = scope.employeeIds.length
      ? scope.employeeIds
      : (
          await queryClient.fetchQuery(employeesQuery({ departmentId: scope.department_id, includeArchived: true }))
        ).map(({ id }) => id)
    const employeeIds = covered.filter((id) => !left.some(({ employee_id }) => employee_id === id))
    // An empty list passed on would export everybody instead of nobody. Example: covered [4, 9]
    // less 4 and 9 stops here.
    if (!employeeIds.length) throw new UserError('Without them nobody is left to export.')
    return { ...scope, employeeIds }
  }

  const exporting = useAction({
    mutationFn: async ({ kind, without }: Export) =>
      finalizedExports[kind](without ? await scopeWithout(without) : scope),
    onSuccess: (_, { without }) =>
      without && say(`The file was made without ${shortList(without.map(nameOfBlocked))}.`, 'warning'),
    onError(error, { kind, period: asked }) {
      if (kind !== 'provider') return say(errorMessage(error, FAILURES[kind]), 'error')
      const { message, lists } = readProviderRefusal(error)
      // The period may have been changed while the request ran; the message is still said, but the
      // lists are kept only for the period asked about.
      if (asked === period) updateBlocked(lists)
      say(message, 'error')
    },
  })

  function start(kind: FinalizedExport) {
    if (!scope.start_date || !scope.end_date) say('Select a region and pay period first.', 'warning')
    else if (exporting.run({ kind, period })) updateBlocked(EMPTIED[kind])
  }

  function exportWithoutMissing() {
    // The missing employees go along with the request before the lists are emptied, and the lists
    // stay if the run was not started.
    if (exporting.run({ kind: 'provider', period, without: blocked.missingIds })) updateBlocked(NOBODY)
  }

  const running = exporting.isPending ? exporting.variables.kind : undefined
  return { blocked, leftOut, start, exportWithoutMissing, running }
}
