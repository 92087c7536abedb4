import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { generateWebsiteCopy, type WebsiteCopy } from './websiteCopyApi'

/** The description that the manager types, and the texts that were last proposed for it. */
export function useCopyAssistant(locale = 'en') {
  const [prompt, setPrompt] = useState('')
  const [copy, setCopy] = useState<WebsiteCopy | null>(null)
  const generation = useAction({ mutationFn: generateWebsiteCopy, onSettled: (answer) => setCopy(answer || null) })
  const { isPending, error } = generation
  return { prompt, setPrompt, copy, isPending, error, generate: () => generation.run({ prompt, locale }) }
}

export type CopyAssistant = ReturnType<typeof useCopyAssistant>
