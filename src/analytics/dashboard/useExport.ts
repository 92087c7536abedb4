import { useState } from 'react'
import { type ActionOptions, useAction } from '@/core/http/useAction'
import { useMoneyAction } from '@/core/money/useMoneyAction'

/**
 * An export to the books and its dry run. A repeat would be booked again, so an export without an answer blocks the
 * next until somebody has checked; a dry run posts nothing and is never blocked.
 */
export function useExport<Answer, Input>(
  subject: string,
  send: (input: Input, isDryRun: boolean) => Promise<Answer>,
  whenPosting: Pick<ActionOptions<Answer, Input>, 'questionBefore' | 'onSuccess'> = {},
) {
  const [isDryRun, setIsDryRun] = useState(false)
  const preview = useAction({ mutationFn: (input: Input) => send(input, true) })
  const posting = useMoneyAction({ ...whenPosting, subject, mutationFn: (input: Input) => send(input, false) })
  const answered = [preview, posting].find(({ isSuccess }) => isSuccess)

  function run(input: Input) {
    if (isDryRun) {
      if (!posting.isUnknown) posting.reset()
      preview.run(input)
    } else {
      preview.reset()
      posting.run(input)
    }
  }

  return {
    run,
    dryRun: { value: isDryRun, onChange: setIsDryRun },
    /** The last answer, with what was asked. */
    outcome: answered?.isSuccess ? { answer: answered.data, input: answered.variables } : undefined,
    progress: {
      isPending: preview.isPending || posting.isPending,
      error: preview.error ?? (posting.isUnknown ? null : posting.error),
      shownBy: posting.shownBy,
      isUnknown: posting.isUnknown && !isDryRun,
      markChecked: posting.markChecked,
    },
  }
}
