import { closeFloatingEditor, showCards } from '../operations/view'
import type { Builder } from '../state/createBuilder'

export const cardIds = {
  pageStyle: 'page-style-card-wrapper',
  pageSettings: 'builder-page-settings',
  navigation: 'nav-settings-card',
}

/** Opens a card of the side panel and brings it into view. */
export function jumpToCard(builder: Builder, name: keyof typeof cardIds) {
  showCards(builder, { [name]: true })
  closeFloatingEditor(builder)
  requestAnimationFrame(() => {
    document.getElementById(cardIds[name])?.scrollIntoView({ behavior: 'smooth', block: 'start' })
  })
}
