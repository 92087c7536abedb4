import { readyTexts } from '../i18n/readyTexts'
import { fileTexts } from '../i18n/resources/en/kit.files'

/**
 * A new tab for an address that is still on its way. It has to open within the click: browsers refuse one that comes
 * after the answer.
 */
export function openLaterTab() {
  const tab = window.open('', '_blank')
  if (tab) {
    tab.opener = null
    tab.document.title = readyTexts(fileTexts).opening
  }
  return {
    /** False when the browser let no tab open; the page then has to offer a link. */
    show(address: string): boolean {
      if (!tab || tab.closed) return false
      // A link of its own document leads on without telling where it came from.
      const link = tab.document.createElement('a')
      link.href = address
      link.rel = 'noreferrer'
      tab.document.body.append(link)
      link.click()
      return true
    },
    close: () => tab?.close(),
  }
}

export type LaterTab = ReturnType<typeof openLaterTab>
