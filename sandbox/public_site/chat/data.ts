/*
 * Gives the store a table of assistant settings, the defaults for a company that has saved none,
 * and one filled example.
 */
import type { ChatbotSettings } from '@/public_site/shared/chatbotSettings'
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'

/**
 * Merges the table into the store's own interface, which is what types
 * store.table('chatbot_settings') elsewhere.
 */
declare module '../../core/store' {
  interface Tables {
    /** The id is the company's. */
    chatbot_settings: ChatbotSettings & { id: number }
  }
}

/**
 * Shared by all readers, so it must be copied and not changed in place. The assistant stays off
 * until a company turns it on.
 */
export const emptySettings: ChatbotSettings = {
  enabled: false,
  assistant_name: '',
  greeting_text: '',
  quick_replies: [],
  primary_cta: { label: '', href: '' },
  secondary_cta: { label: '', href: '' },
  knowledge: '',
  updated_at: null,
}

/**
 * Each line of the knowledge has a subject, a colon and an answer. Visitors' questions are matched
 * with the words before the colon.
 */
export function seedAssistants({ store, now }: Backend) {
  store.table('chatbot_settings').insert({
    id: SUNRISE_ID,
    enabled: true,
    assistant_name: 'Sunrise front desk',
    greeting_text:
      'I know our services, prices and hours by heart.\nFor anything about your skin or hair, ask a human.',
    quick_replies: ['What does a soft colour cost?', 'When are you open?', 'How do I book?', 'Where do I find you?'],
    primary_cta: { label: 'Book a visit', href: '/services' },
    secondary_cta: { label: 'Meet the team', href: '/team' },
    knowledge: `Parking: two hours free behind the building, entrance on Mill Street.
Dogs: small ones are welcome in the salon, not in the treatment rooms.
Gift cards: at the front desk, from $25.`,
    updated_at: now().minus({ days: 12 }).toISO(),
  })
}
