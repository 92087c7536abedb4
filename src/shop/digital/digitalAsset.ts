/*
 * Describes an asset of the library, the empty form for a new one and the body that is sent for
 * it. The keys of the labels also define the allowed storage modes.
 */
import { withScheme } from '@/core/safety/links'
export const storageModeLabels = {
  external_link: 'External link',
  r2_hosted: 'Hosted file',
  license_only: 'License only',
}
type DigitalStorageMode = keyof typeof storageModeLabels

/** An item of the library. Its access code never comes back. */
export interface DigitalAsset {
  id: number
  title: string
  storage_mode: DigitalStorageMode
  external_url?: string | null
  has_hosted_file?: boolean
  /** False once it is archived. */
  is_active?: boolean
}

export const emptyDigitalAssetForm = {
  title: '',
  storage_mode: 'external_link' as DigitalStorageMode,
  external_url: '',
  access_code: '',
  access_code_hint: '',
  access_instructions: '',
}
export type DigitalAssetForm = typeof emptyDigitalAssetForm

/**
 * Blank optional fields become undefined, which JSON leaves out, so a code of two spaces is not
 * sent at all. The address goes along only in the mode `external_link`, even if one was typed
 * before the mode changed.
 */
export const digitalAssetBody = (form: DigitalAssetForm) => ({
  title: form.title.trim(),
  storage_mode: form.storage_mode,
  external_url: form.storage_mode === 'external_link' ? withScheme(form.external_url.trim()) : undefined,
  access_code: form.access_code.trim() || undefined,
  access_code_hint: form.access_code_hint.trim() || undefined,
  access_instructions: form.access_instructions.trim() || undefined,
})
