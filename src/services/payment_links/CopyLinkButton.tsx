import { CopyButton } from '@/core/ui/CopyButton'

export const CopyLinkButton = ({ url, invoiceId }: { url: string; invoiceId?: number }) => (
  <CopyButton
    iconOnly
    text={url}
    label={invoiceId ? `Copy link of invoice #${invoiceId}` : 'Copy link'}
    copiedText="Link copied to clipboard."
    failureText="Could not copy to clipboard."
  />
)
