import { safeHref } from '@/core/safety/links'

/**
 * A tab on the carrier's origin cannot be asked to print, so the label is shown as a picture in a tab of our own.
 * One that is no picture, such as a PDF, opens there in the browser's viewer.
 */
export function printLabel(address: string) {
  const tab = window.open('', '_blank')
  if (!tab) return
  tab.opener = null
  tab.document.title = 'Shipping label'
  const link = Object.assign(tab.document.createElement('a'), { href: safeHref(address), rel: 'noreferrer' })
  const picture = Object.assign(tab.document.createElement('img'), {
    alt: 'Shipping label',
    referrerPolicy: 'no-referrer',
  })
  picture.style.maxWidth = '100%'
  picture.onload = () => tab.print()
  picture.onerror = () => link.click()
  picture.src = link.href
  tab.document.body.append(picture, link)
}
