/*
 * Shows an icon button that copies a payment link, with the invoice number in its label when there
 * is one, so that buttons in a list can be told apart.
 */
import { paymentLinkTexts } from '@/core/i18n/resources/en/manager.paymentLinks'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { CopyButton } from '@/core/ui/CopyButton'

export function CopyLinkButton({ url, invoiceId }: { url: string; invoiceId?: number }) {
  const { link: texts } = useTexts(paymentLinkTexts)
  return (
    <CopyButton
      iconOnly
      text={url}
      label={invoiceId ? fill(texts.copyOf, { id: invoiceId }) : texts.copy}
      copiedText={texts.copied}
      failureText={texts.copyFailed}
    />
  )
}
