import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { notify } from './notify'

/** For where the clipboard is refused. The field stands beside the focus, which an open dialog does not let out. */
function copyByCommand(text: string) {
  const focused = document.activeElement as HTMLElement | null
  const field = Object.assign(document.createElement('textarea'), { value: text, readOnly: true })
  field.style.cssText = 'position: fixed; opacity: 0'
  const host = focused?.closest('[role=dialog]') ?? document.body
  host.append(field)
  try {
    field.select()
    if (!document.execCommand('copy')) throw new Error('The text was not copied.')
  } finally {
    field.remove()
    focused?.focus()
  }
}

async function writeToClipboard(text: string) {
  try {
    await navigator.clipboard.writeText(text)
  } catch {
    copyByCommand(text)
  }
}

/** Puts a text on the clipboard and says whether that worked. With an empty `failed` a refusal passes in silence. */
export async function copyText(
  text: string,
  { copied = readyTexts(kitTexts).copied, failed = readyTexts(kitTexts).notCopied } = {},
) {
  try {
    await writeToClipboard(text)
    if (copied) notify(copied, { variant: 'success' })
    return true
  } catch {
    if (failed) notify(failed, { variant: 'error' })
    return false
  }
}
