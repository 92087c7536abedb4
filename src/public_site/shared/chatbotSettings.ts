export interface ChatAction {
  label: string
  /** A path of the tenant's site or a whole address. */
  href: string
}

/** A tenant's settings of the chat assistant on its site. */
export interface ChatbotSettings {
  enabled: boolean
  assistant_name: string
  greeting_text: string
  quick_replies: string[]
  primary_cta: ChatAction
  secondary_cta: ChatAction
  /** What the assistant knows about the business besides its records. Visitors' browsers never get it. */
  knowledge: string
  updated_at: string | null
}

/** What visitors' browsers get; older records lack fields. */
export type ChatbotConfig = Partial<Omit<ChatbotSettings, 'knowledge'>>
