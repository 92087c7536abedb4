import { type Control, useWatch } from 'react-hook-form'
import { formatDateTime } from '@/core/dates/formatDate'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { type ChatbotFormValues, KNOWLEDGE_LENGTH, MAX_QUICK_REPLIES } from './chatbotForm'

const SAMPLE_REPLIES = ['Tell me about your business', 'What services do you offer?', 'How do I book?'].join('\n')

export function ChatbotFields({ control }: { control: Control<ChatbotFormValues> }) {
  const [knowledge, updatedAt] = useWatch({ control, name: ['knowledge', 'updated_at'] })
  return (
    <>
      <FormSwitch control={control} name="enabled" label="Enable chatbot on your website" />
      <FormText control={control} name="assistant_name" label="Assistant name" placeholder="Acme Studio Assistant" />
      <AutoGrid min={380}>
        <FormText
          control={control}
          name="greeting_text"
          label="Greeting text"
          placeholder="I can help with bookings, services, and policies."
          multiline
          minRows={3}
        />
        <FormText
          control={control}
          name="quick_replies"
          label={`Quick replies (one per line, max ${MAX_QUICK_REPLIES})`}
          placeholder={SAMPLE_REPLIES}
          multiline
          minRows={3}
        />
        <FormText control={control} name="primary_cta.label" label="Primary CTA label" placeholder="Book now" />
        <FormText control={control} name="primary_cta.href" label="Primary CTA link" placeholder="/book" />
        <FormText
          control={control}
          name="secondary_cta.label"
          label="Secondary CTA label"
          placeholder="View services"
        />
        <FormText control={control} name="secondary_cta.href" label="Secondary CTA link" placeholder="/services" />
      </AutoGrid>
      <FormText
        control={control}
        name="knowledge"
        label="Business knowledge"
        placeholder="Add your business description, services, hours, policies, and FAQs."
        helperText={`${knowledge.length}/${KNOWLEDGE_LENGTH} characters`}
        multiline
        minRows={6}
        maxRows={16}
      />
      {updatedAt && <Muted variant="caption">Last updated: {formatDateTime(updatedAt)}</Muted>}
    </>
  )
}
