// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { ChatbotConfig } from '../shared/chatbotSettings'
import { initialChatMessages } from './chatMessages'
import { platformChatTopics } from './platformChatTopics'

/**
 * The address is set first because the platform's greeting reads window.location when it is built.
 * The suggestions hang on the last message, hence at(-1).
 */
const chipsAt = (path: string) => {
  window.history.replaceState(null, '', path)
  return initialChatMessages().at(-1)?.chips
}

// The query is no part of the pathname, so '/payroll?from=mail' still finds its questions.
// '/payroll/' does not, as paths are matched exactly.
test('the platform suggests its topics, and more on some pages', () => {
  const payroll = ['How does overtime calculation work?', 'Can I export payroll to QuickBooks?']
  expect(chipsAt('/payroll?from=mail')).toEqual([...platformChatTopics, ...payroll])
  for (const path of ['/payroll/', '/constructor', '/']) expect(chipsAt(path)).toEqual(platformChatTopics)
})

/**
 * Repeats the tenantQuestions of chatMessages, which are not exported, so a change there has to be
 * made here too.
 */
const defaultQuestions = ['Tell me about your business', 'What services do you offer?', 'How do I book and pay?']

// Each row holds the settings, the first message, a pattern for the second, and the suggestions.
// In the last row the types are wrong on purpose: the number counts as no name, null is dropped
// and the doubled 'A' comes out once.
test.each<[ChatbotConfig | null, string, RegExp, string[]]>([
  [null, 'Hi, I’m the this business.', /^I can help with bookings and services\.\nAsk me/, defaultQuestions],
  [{ assistant_name: ' Ava ', quick_replies: [] }, 'Hi, I’m the Ava.', /^I can help/, defaultQuestions],
  [
    { greeting_text: 'Hello\nyou', quick_replies: ['Prices?'] },
    'Hi, I’m the this business.',
    /^Hello\nyou$/,
    ['Prices?'],
  ],
  [{ assistant_name: 7, quick_replies: [null, 'A', 'A'] } as never, 'Hi, I’m the this business.', /^I can/, ['A']],
])('a tenant with %j greets in its own words', (config, hello, greeting, chips) => {
  const messages = initialChatMessages({ isTenant: true, config })
  expect(messages.map(({ text }) => text)).toEqual([
    hello,
    expect.stringMatching(greeting),
    'What would you like to explore?',
  ])
  expect(messages.at(-1)?.chips).toEqual(chips)
})
