import type { QuestionnaireFile } from './formSubmission'

const UNITS = ['B', 'KB', 'MB', 'GB']

/** 1536 bytes as "1.5 KB"; nothing for what is no number. */
export function formatUploadSize(bytes: number | string | null | undefined): string {
  const size = bytes === '' ? Number.NaN : Number(bytes ?? Number.NaN)
  if (!Number.isFinite(size)) return ''
  const power = Math.max(
    0,
    UNITS.findLastIndex((_unit, index) => size >= 1024 ** index),
  )
  const amount = size / 1024 ** power
  return `${Number.isInteger(amount) ? amount : amount.toFixed(1)} ${UNITS[power]}`
}

/** A text followed by the file's size, when it has one. */
export const withFileSize = (text: string, { file_size }: QuestionnaireFile, separator = ' • ') =>
  [text, file_size && formatUploadSize(file_size)].filter(Boolean).join(separator)
