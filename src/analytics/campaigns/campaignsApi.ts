/*
 * Carries the manager's campaign calls: preview a campaign's e-mails, send them, and download the
 * client list. The rows that a preview returns are what the send call takes back, so the mails
 * that leave are those that were shown.
 */
import { saveAnswer } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import type { CampaignKey } from './campaignTypes'

export type CampaignParameters = Record<string, string | number>

export interface CampaignTarget {
  email: string
  subject: string
  html: string
}

/** A client with the very e-mail that would go to them, and the campaign's own columns. */
export type CampaignPreviewRow = CampaignTarget & Record<string, unknown>

export interface ClientExport {
  format: 'csv' | 'xlsx'
  since_days: number | null
  min_visits: number | null
  require_email: boolean
}

export const campaignsApi = {
  preview: async (key: CampaignKey, params: CampaignParameters, signal: AbortSignal) =>
    listIn<CampaignPreviewRow>(
      await bodyOf(apiClient.get(`/api/manager/campaigns/${key}/preview`, { params, signal })),
      'results',
    ),

  // Preview rows may carry other columns, so each is cut down to address, subject and body before
  // posting.
  send: (key: CampaignKey, dry_run: boolean, rows: CampaignPreviewRow[]) =>
    bodyOf(
      apiClient.post<{ sent?: number; dry_run?: boolean } | null>(`/api/manager/campaigns/${key}/send`, {
        dry_run,
        targets: rows.map(({ email, subject, html }) => ({ email, subject, html })),
      }),
    ),

  // The format goes to the server and also becomes the extension of the saved file: 'csv' gives
  // clients.csv.
  async exportClients(filters: ClientExport) {
    const params = { ...filters }
    saveAnswer(
      await apiClient.get<Blob>('/api/manager/clients/export', { params, responseType: 'blob' }),
      `clients.${filters.format}`,
    )
  },
}
