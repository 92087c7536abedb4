import { useReadyTexts } from '../../i18n/readyTexts'
import { fieldTexts } from '../../i18n/resources/en/kit.fields'

/** What the list that opens says, and its buttons. */
export function useChoiceWords() {
  const { none, loading, open, close, clear } = useReadyTexts(fieldTexts).choices
  return { noOptionsText: none, loadingText: loading, openText: open, closeText: close, clearText: clear }
}
