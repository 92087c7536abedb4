import type { TextAlign } from '@/public_site/shared/sectionValues'

export interface RichTextProps {
  label: string
  /** HTML as it is stored. */
  value: string
  onChange: (html: string) => void
  /** For headings, button texts and other texts of one block. */
  isInline: boolean
  /** The section's alignment, which the text follows until it is given its own. */
  align: TextAlign
}

export const RICH_TEXT_PAUSE_MS = 500

export const textAreaHeight = (isInline: boolean) => (isInline ? 52 : 120)
