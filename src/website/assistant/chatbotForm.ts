/*
 * Converts the chatbot settings between their stored shape and the form's, where the quick replies
 * are a single text. `chatbotFormValues` fills the gaps on the way in, and `chatbotBody` tidies
 * the replies on the way out.
 */
import type { ChatAction, ChatbotSettings } from '@/public_site/shared/chatbotSettings'

export const MAX_QUICK_REPLIES = 8
/** The card counts against it, and stops nothing. */
export const KNOWLEDGE_LENGTH = 20_000

export interface ChatbotFormValues extends Omit<ChatbotSettings, 'quick_replies'> {
  /** One reply a line. */
  quick_replies: string
}

const actionOf = (action?: Partial<ChatAction> | null): ChatAction => ({
  label: action?.label ?? '',
  href: action?.href ?? '',
})

export const chatbotFormValues = (stored: Partial<ChatbotSettings> | null): ChatbotFormValues => ({
  enabled: Boolean(stored?.enabled),
  assistant_name: stored?.assistant_name ?? '',
  greeting_text: stored?.greeting_text ?? '',
  quick_replies: Array.isArray(stored?.quick_replies) ? stored.quick_replies.join('\n') : '',
  primary_cta: actionOf(stored?.primary_cta),
  secondary_cta: actionOf(stored?.secondary_cta),
  knowledge: stored?.knowledge ?? '',
  updated_at: stored?.updated_at ?? null,
})

/**
 * `updated_at` is kept out of the body. Blank lines go before the cut, so they use up none of the
 * eight places: ten lines with two blank ones keep all eight replies.
 */
export function chatbotBody({ updated_at: _, quick_replies, ...typed }: ChatbotFormValues) {
  const lines = quick_replies.split('\n').map((line) => line.trim())
  return { ...typed, quick_replies: lines.filter(Boolean).slice(0, MAX_QUICK_REPLIES) }
}
