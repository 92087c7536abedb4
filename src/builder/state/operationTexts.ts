/*
 * Gathers what operations say and ask into one object, put together from four text resources. The
 * constant is the default of `createBuilder`; components get the same shape in the screen's
 * language from the hook.
 */
import { useMemo } from 'react'
import { type CheckpointTexts, checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { type PublishingTexts, publishingTexts } from '@/core/i18n/resources/en/management.publishing'
import { type WebsiteManagerTexts, websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { type BuilderMessages, builderMessages } from '@/core/i18n/resources/en/manager.visualBuilder.messages'
import { useTexts } from '@/core/i18n/useTexts'

/** What operations tell and ask. They run outside of components, so the builder hands them their texts. */
export interface OperationTexts extends BuilderMessages {
  website: WebsiteManagerTexts['messages']
  questions: PublishingTexts
  restored: Pick<CheckpointTexts, 'onePage' | 'manyPages'>
}

export const englishOperationTexts: OperationTexts = {
  ...builderMessages.english,
  website: websiteManagerTexts.english.messages,
  questions: publishingTexts.english,
  restored: checkpointTexts.english,
}

export function useOperationTexts(): OperationTexts {
  const messages = useTexts(builderMessages)
  const website = useTexts(websiteManagerTexts).messages
  const questions = useTexts(publishingTexts)
  const restored = useTexts(checkpointTexts)
  // The object stays the same one while its four parts do, so code that depends on its identity is
  // not set off by each render.
  return useMemo(() => ({ ...messages, website, questions, restored }), [messages, website, questions, restored])
}
