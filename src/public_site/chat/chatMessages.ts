/*
 * Builds the assistant's opening messages, and the longer lists that result from a question, an
 * answer or a failure. A tenant's opening comes from its configuration, the platform's from fixed
 * texts and the current path; both end with an invitation that carries the suggestions. The
 * functions that extend a list return a new one and leave the given one unchanged, as React state
 * needs.
 */
import { parseJsonArray } from '../kit/lists'
import type { ChatbotConfig } from '../shared/chatbotSettings'
import { chatTopicsByPath, platformChatTopics } from './platformChatTopics'

export interface ChatMessage {
  sender: 'bot' | 'user'
  text: string
  /** Suggested questions. */
  chips?: string[]
  /**
   * Marks a failure notice, so that addAnswer can find it and take it out.
   */
  type?: 'error'
}

/** A text of the configuration, whatever the record holds. */
export const configText = (value: unknown) => (typeof value === 'string' ? value.trim() : '')

const INVITATION = 'What would you like to explore?'

const tenantQuestions = ['Tell me about your business', 'What services do you offer?', 'How do I book and pay?']
const tenantGreeting = `I can help with bookings and services.
Ask me about schedules, pricing, or booking policies.
I’ll answer based on this business’s published information.`

function platformMessages(): ChatMessage[] {
  const { pathname } = window.location
  // Object.hasOwn keeps a path from matching something the record merely inherits. On '/payroll'
  // two questions join the eight common topics, which makes ten suggestions; a path that is not
  // listed adds none.
  const further = Object.hasOwn(chatTopicsByPath, pathname) ? chatTopicsByPath[pathname] : []
  const texts = [
    'Hi, I’m the Korvanta Assistant.\nI can help with scheduling, payroll, booking, and setup questions.',
    'Korvanta is an operations OS for service teams.\nBooking -> staff scheduling -> breaks -> time tracking -> payroll -> QuickBooks/Xero, all in one workflow.',
    'I can also point you to pricing, onboarding, AI website help, attendance summaries, and payroll explanations.',
  ]
  return [
    ...texts.map((text) => ({ sender: 'bot' as const, text })),
    { sender: 'bot', text: INVITATION, chips: [...new Set([...platformChatTopics, ...(further ?? [])])] },
  ]
}

function tenantMessages(config: ChatbotConfig | null): ChatMessage[] {
  // Trimming comes before the removal of blanks and duplicates, so ['A', ' A ', null] ends as
  // ['A']. The message list uses the suggestions as keys, so they must not repeat. If nothing is
  // left, the default questions take over.
  const ownQuestions = [...new Set(parseJsonArray(config?.quick_replies).map(configText).filter(Boolean))]
  return [
    { sender: 'bot', text: `Hi, I’m the ${configText(config?.assistant_name) || 'this business'}.` },
    { sender: 'bot', text: configText(config?.greeting_text) || tenantGreeting },
    { sender: 'bot', text: INVITATION, chips: ownQuestions.length ? ownQuestions : tenantQuestions },
  ]
}

interface Options {
  isTenant?: boolean
  config?: ChatbotConfig | null
}

/** What the assistant says before anybody asked. On the platform's pages it depends on the page that is open. */
export const initialChatMessages = ({ isTenant = false, config = null }: Options = {}): ChatMessage[] =>
  isTenant ? tenantMessages(config) : platformMessages()

const withoutChips = ({ chips: _, ...message }: ChatMessage): ChatMessage => message

/**
 * Asking takes the suggestions off all earlier messages, while notices of failures stay until an
 * answer comes.
 */
export const addQuestion = (messages: ChatMessage[], text: string): ChatMessage[] => [
  ...messages.map(withoutChips),
  { sender: 'user', text },
]

/** An answer takes the notices of earlier failures away. */
export const addAnswer = (messages: ChatMessage[], text: string): ChatMessage[] => [
  ...messages.filter(({ type }) => type !== 'error'),
  { sender: 'bot', text },
]

/**
 * Notices add up: two failures in a row leave two of them, and the next answer removes both.
 */
export const addFailure = (messages: ChatMessage[]): ChatMessage[] => [
  ...messages,
  { sender: 'bot', text: 'Oops! Something went wrong. Please try again later.', type: 'error' },
]
