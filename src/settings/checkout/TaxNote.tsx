import { paymentSettingsTexts } from '@/core/i18n/resources/en/settings.payments'
import { useTexts } from '@/core/i18n/useTexts'

/** What a choice means for tax, as a tooltip's content. */
export function TaxNote({ topic }: { topic: keyof (typeof paymentSettingsTexts)['english']['taxNotes'] }) {
  const { title, text } = useTexts(paymentSettingsTexts).taxNotes[topic]
  return (
    <>
      <strong>{title}</strong>
      {text.map((paragraph) => (
        <div key={paragraph}>{paragraph}</div>
      ))}
    </>
  )
}
