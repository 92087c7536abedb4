import { lazy } from 'react'

/** The floating chat assistant. A page does without it when its code cannot be loaded. */
export const ChatAssistantWidget = lazy(() =>
  import('../chat/ChatAssistantWidget').then(
    (module) => ({ default: module.ChatAssistantWidget }),
    () => ({ default: () => null }),
  ),
)
