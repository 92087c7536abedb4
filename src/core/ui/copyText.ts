import { notify } from './notify'

/** Puts a text on the clipboard and says whether that worked. With an empty `failed` a refusal passes in silence. */
export async function copyText(
  text: string,
  { copied = 'Copied.', failed = 'Could not copy. Select the text and copy it by hand.' } = {},
) {
  try {
    await navigator.clipboard.writeText(text)
    notify(copied, { variant: 'success' })
    return true
  } catch {
    if (failed) notify(failed, { variant: 'error' })
    return false
  }
}
