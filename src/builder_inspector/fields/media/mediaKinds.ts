const MEGABYTE = 1024 * 1024

export interface MediaKind {
  /** Under which its texts stand in `inspectorTexts`. */
  name: 'image' | 'video'
  accept: string
  maxBytes: number
}

export const imageKind: MediaKind = { name: 'image', accept: 'image/*', maxBytes: 5 * MEGABYTE }

export const videoKind: MediaKind = { name: 'video', accept: 'video/*', maxBytes: 12 * MEGABYTE }
