import { type PageCssVars, type PageStyle, pageBackgroundStyle, pageStyleCssVars } from './pageStyle'
import { colorOver, readableColor } from './siteColors'

/** Custom properties of a page's style, with texts that can be read on its buttons and cards. */
export function readablePageVars(style: PageStyle): PageCssVars {
  const vars = pageStyleCssVars(style)
  const { '--page-btn-bg': button, '--page-body-color': text, '--page-card-bg': card } = vars
  const page = String(pageBackgroundStyle(style).backgroundColor ?? '#ffffff')
  return {
    ...(text && { '--page-card-text': readableColor(text, colorOver(card, page)) }),
    ...vars,
    ...(button && !style.btnColor && { '--page-btn-color': readableColor('#ffffff', button) }),
  }
}
