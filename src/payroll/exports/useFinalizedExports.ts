import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { say } from '../run/say'
import { type BlockingLists, readProviderRefusal } from './blockedEmployees'
import { type ExportScope, type FinalizedExport, finalizedExports } from './exportsApi'

const NOBODY: BlockingLists = { missingIds: [], grossMismatches: [] }

/** The lists that each export empties as it starts. */
const EMPTIED: Record<FinalizedExport, Partial<BlockingLists>> = {
  summary: { missingIds: [] },
  accountant: { missingIds: [] },
  payslips: {},
  provider: NOBODY,
}

const FAILURES = {
  summary: 'Summary export failed.',
  accountant: 'Export failed.',
  payslips: 'Payslip ZIP export failed.',
}

/** One export at a time, and the employees because of whom the provider's was refused. */
export function useFinalizedExports(scope: ExportScope) {
  const [blocked, setBlocked] = useState(NOBODY)
  const updateBlocked = (lists?: Partial<BlockingLists>) => setBlocked((before) => ({ ...before, ...lists }))

  const exporting = useAction({
    mutationFn: (kind: FinalizedExport) => finalizedExports[kind](scope),
    onError(error, kind) {
      if (kind !== 'provider') return say(errorMessage(error, FAILURES[kind]), 'error')
      const { message, lists } = readProviderRefusal(error)
      updateBlocked(lists)
      say(message, 'error')
    },
  })

  function start(kind: FinalizedExport) {
    if (!scope.start_date || !scope.end_date) say('Select a region and pay period first.', 'warning')
    else if (exporting.run(kind)) updateBlocked(EMPTIED[kind])
  }

  return { blocked, start, running: exporting.isPending ? exporting.variables : undefined }
}
