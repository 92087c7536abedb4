/*
 * Fetches an invoice as PDF bytes and offers them as a download; when the request fails, the error
 * reaches the caller and nothing is saved.
 */
import { saveFile } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'

/** Saves the booking's invoice as a file. */
export async function downloadInvoice(bookingId: number) {
  const { data } = await apiClient.get<Blob>(`/invoices/${pathSegment(bookingId)}`, {
    params: { format: 'pdf' },
    responseType: 'blob',
  })
  saveFile(data, `invoice-${bookingId}.pdf`, 'application/pdf')
}
