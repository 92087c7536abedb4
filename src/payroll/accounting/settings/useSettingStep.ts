import { type MutationKey, type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'

const ONE_AT_A_TIME = { topic: 'accounting-settings', closable: true, autoHideDuration: 4000 }

/**
 * A change in an accounting tab; `send` gives the words of its success, if it has any. The step lasts until what it changed is
 * read again, so that a choice never jumps back to its old value.
 */
export function useSettingStep<Input = void>(
  send: (input: Input) => Promise<string | undefined>,
  failureText: string,
  rereads: readonly { queryKey: QueryKey }[] = [],
  mutationKey?: MutationKey,
) {
  const queryClient = useQueryClient()
  return useAction({
    mutationKey,
    mutationFn: send,
    successText: (text) => text ?? '',
    onSuccess: () => Promise.all(rereads.map(({ queryKey }) => queryClient.invalidateQueries({ queryKey }))),
    failureText,
    notice: ONE_AT_A_TIME,
    isRepeatable: true,
  })
}
