import { UserError } from '../http/errorMessage'
import { useAction } from '../http/useAction'
import { readyTexts } from '../i18n/readyTexts'
import { fileTexts } from '../i18n/resources/en/kit.files'
import { isSafeLink, safeHref } from '../safety/links'
import { openLaterTab } from './laterTab'

/** In place of an address, when the answer turned out to need no tab: the tab closes again. */
export const NOTHING_TO_SHOW = Symbol('nothing to show')

/** Opens a new tab within the click and sends it to an address that the back end has yet to name. */
export function useFetchedTab<Input = void>(fetchAddress: (input: Input) => Promise<unknown>, missingText: string) {
  const { run, ...state } = useAction({
    async mutationFn({ input, tab }: { input: Input; tab: ReturnType<typeof openLaterTab> }) {
      const address = await fetchAddress(input)
      if (address === NOTHING_TO_SHOW) return tab.close()
      if (!isSafeLink(address)) throw new UserError(missingText)
      if (!tab.show(safeHref(address))) throw new UserError(readyTexts(fileTexts).tabBlocked)
    },
    onError: (_error, { tab }) => tab.close(),
  })

  function open(input: Input) {
    const tab = openLaterTab()
    if (!run({ input, tab })) tab.close()
  }

  return { open, isPending: state.isPending, error: state.error, shownBy: state.shownBy }
}
