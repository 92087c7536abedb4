/*
 * Lays out the inputs of the chatbot settings form. They are bound by name to the `control` that
 * `ChatbotSettingsCard` passes in, so the values live in that form and not here. Two of them are
 * also watched, to show the length of the knowledge text and the time of the last update.
 */
import { type Control, useWatch } from 'react-hook-form'
import { localizedTime } from '@/core/i18n/localizedTime'
import { chatbotTexts } from '@/core/i18n/resources/en/management.website.assistant'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { type ChatbotFormValues, KNOWLEDGE_LENGTH, MAX_QUICK_REPLIES } from './chatbotForm'

export function ChatbotFields({ control }: { control: Control<ChatbotFormValues> }) {
  const texts = useTexts(chatbotTexts)
  const { fields } = texts
  // Watching `knowledge` redraws the fields when it changes, which keeps the counter in step with
  // the typing. `knowledge.length` needs a string, which `chatbotFormValues` provides even when
  // nothing is stored. `updated_at` is null where the server gave none, and its line is then left
  // out.
  const [knowledge, updatedAt] = useWatch({ control, name: ['knowledge', 'updated_at'] })
  return (
    <>
      <FormSwitch control={control} name="enabled" label={texts.enabled} />
      <FormText control={control} name="assistant_name" {...fields.name} />
      <AutoGrid min={380}>
        <FormText control={control} name="greeting_text" {...fields.greeting} multiline minRows={3} />
        <FormText
          control={control}
          name="quick_replies"
          label={fill(texts.quickReplies, { max: MAX_QUICK_REPLIES })}
          placeholder={texts.sampleReplies.join('\n')}
          multiline
          minRows={3}
        />
        <FormText control={control} name="primary_cta.label" {...fields.primaryLabel} />
        <FormText control={control} name="primary_cta.href" {...fields.primaryLink} />
        <FormText control={control} name="secondary_cta.label" {...fields.secondaryLabel} />
        <FormText control={control} name="secondary_cta.href" {...fields.secondaryLink} />
      </AutoGrid>
      <FormText
        control={control}
        name="knowledge"
        {...fields.knowledge}
        helperText={fill(texts.length, { length: knowledge.length, max: KNOWLEDGE_LENGTH })}
        multiline
        minRows={6}
        maxRows={16}
      />
      {updatedAt && <Muted variant="caption">{fill(texts.updated, { time: localizedTime(updatedAt) })}</Muted>}
    </>
  )
}
