/*
 * Fetches files through the API client as blobs, and saves them under the caller's name once the
 * fetch has resolved.
 */
import { saveFile } from '@/core/files/saveFile'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'

export const fetchFile = (path: string, params?: object) =>
  bodyOf(apiClient.get<Blob>(path, { params, responseType: 'blob' }))

export const downloadFile = async (path: string, fileName: string, params?: object) =>
  saveFile(await fetchFile(path, params), fileName)
