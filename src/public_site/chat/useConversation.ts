/*
 * Keeps the messages and the draft of one chat and sends each question through a mutation. The
 * question is shown at once, and an answer or a failure notice is added when the request ends.
 */
import { useMutation } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import type { ChatbotConfig } from '../shared/chatbotSettings'
import { askAssistant } from './askAssistant'
import { addAnswer, addFailure, addQuestion, type ChatMessage, initialChatMessages } from './chatMessages'

/** What was said so far, and the question that is being written. */
export function useConversation(companySlug: string, config: ChatbotConfig | null) {
  const isTenant = Boolean(companySlug)
  const greeting = useMemo(() => initialChatMessages({ isTenant, config }), [isTenant, config])
  /** Nothing until the first question: a greeting still follows the configuration, a conversation stays. */
  const [said, setSaid] = useState<ChatMessage[] | null>(null)
  const [draft, setDraft] = useState('')

  const { mutate, isPending } = useMutation({
    mutationFn: (question: string) => askAssistant(question, companySlug),
    // The first question copies the greeting into the stored list, so later changes of the
    // configuration no longer alter it.
    onMutate: (question) => setSaid((messages) => addQuestion(messages ?? greeting, question)),
    onSuccess: (answer) => setSaid((messages) => addAnswer(messages ?? [], answer)),
    onError: () => setSaid((messages) => addFailure(messages ?? [])),
    // Runs after a failure as well. The draft is cleared only if it still is what was sent, so '
    // Prices? ' goes after 'Prices?' was asked, while text written in the meantime stays.
    onSettled: (_answer, _error, question) => setDraft((text) => (text.trim() === question ? '' : text)),
  })

  return {
    messages: said ?? greeting,
    hasBegun: said !== null,
    draft,
    setDraft,
    isPending,
    ask(text: string) {
      const question = text.trim()
      if (question && !isPending) mutate(question)
    },
  }
}

export type Conversation = ReturnType<typeof useConversation>
