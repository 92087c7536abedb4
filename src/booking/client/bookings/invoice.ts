import { apiClient } from '../../../core/http/apiClient'
import { pathSegment } from '../../../core/http/endpoints/requestParts'

/** Saves the booking's invoice as a file. */
export async function downloadInvoice(bookingId: number) {
  const { data } = await apiClient.get<Blob>(`/invoices/${pathSegment(bookingId)}`, {
    params: { format: 'pdf' },
    responseType: 'blob',
  })
  const address = URL.createObjectURL(new Blob([data], { type: 'application/pdf' }))
  const link = document.createElement('a')
  link.href = address
  link.download = `invoice-${bookingId}.pdf`
  link.click()
  // The browser reads the file a moment after the click.
  setTimeout(() => URL.revokeObjectURL(address), 10_000)
}
