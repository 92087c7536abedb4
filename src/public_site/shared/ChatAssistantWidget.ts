import { optionalPart } from '@/core/ui/optionalPart'

/** The floating chat assistant. */
export const ChatAssistantWidget = optionalPart(
  async () => (await import('../chat/ChatAssistantWidget')).ChatAssistantWidget,
)
