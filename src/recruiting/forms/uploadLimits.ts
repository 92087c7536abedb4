/*
 * Works out which uploads are allowed and checks a chosen file against that. The build's text
 * settings are parsed once into a full set of limits. A submission's storage limits then replace
 * them one by one, and the built value stays wherever they name nothing usable. The file check
 * takes either set and uses the build's when given none.
 */
import { buildSettings } from '@/core/settings'
import type { IntakeStorageLimits } from './formSubmission'

export interface UploadLimits {
  /** 0 means no limit. */
  maxFileMb: number
  /**
   * Has to match maxFileMb, since the check compares bytes but its message names megabytes: 10
   * gives 10 * 1,048,576 = 10,485,760.
   */
  maxFileBytes: number
  maxFilesPerSubmission: number
  /** An empty list allows every type. */
  allowedMime: string[]
  scanningEnabled: boolean
}

const MEGABYTE = 1024 * 1024

/**
 * Empty text and text such as "ten" give the fallback. "0" is kept, because a non-empty string is
 * truthy, and so a limit can be set to 0.
 */
const readNumberSetting = (text: string, fallback: number) =>
  text && Number.isFinite(Number(text)) ? Number(text) : fallback

/**
 * The whole text must match, in upper or lower case: "YES" is true, "off" is false, "maybe" and
 * empty text give the fallback.
 */
function readFlagSetting(text: string, fallback: boolean): boolean {
  if (/^(1|true|yes|on)$/i.test(text)) return true
  return /^(0|false|no|off)$/i.test(text) ? false : fallback
}

/**
 * Types are trimmed and lowercased because the check compares them with a lowercased type. "
 * Image/PNG, " becomes one entry, "image/png".
 */
export function readUploadConfig(settings: typeof buildSettings.questionnaireUploads): UploadLimits {
  const maxFileMb = readNumberSetting(settings.maxFileMb, 10)
  return {
    maxFileMb,
    maxFileBytes: maxFileMb * MEGABYTE,
    maxFilesPerSubmission: readNumberSetting(settings.maxFilesPerSubmission, 10),
    allowedMime: (settings.allowedMime || 'application/pdf,image/jpeg,image/png,image/heic')
      .split(',')
      .map((type) => type.trim().toLowerCase())
      .filter(Boolean),
    scanningEnabled: readFlagSetting(settings.scanningEnabled, true),
  }
}

/** The limits that the application was built with. */
const questionnaireUploadConfig = readUploadConfig(buildSettings.questionnaireUploads)

/**
 * Stricter than the build's settings: 0, negative numbers, null, undefined and text that is no
 * number all give the fallback, while "25" gives 25.
 */
const positiveOr = (value: unknown, fallback: number) => (Number(value) > 0 ? Number(value) : fallback)

/** The limits of one submission: the back end's, as far as it names usable ones, else the build's. */
export function uploadLimitsOf(storage: IntakeStorageLimits, built = questionnaireUploadConfig): UploadLimits {
  // The first spelling that is neither null nor undefined decides. A 0 there leads straight to the
  // built limit, without a look at the other spelling.
  const maxFileMb = positiveOr(storage.max_file_mb ?? storage.maxFileMb, built.maxFileMb)
  const types = storage.allowedMime || storage.allowed_mime
  return {
    maxFileMb,
    maxFileBytes: maxFileMb * MEGABYTE,
    maxFilesPerSubmission: positiveOr(storage.max_files ?? storage.maxFilesPerSubmission, built.maxFilesPerSubmission),
    allowedMime: Array.isArray(types) && types.length > 0 ? types : built.allowedMime,
    scanningEnabled: storage.scanning_enabled ?? storage.scanningEnabled ?? built.scanningEnabled,
  }
}

type ChosenFile = Pick<File, 'name' | 'type' | 'size'>

const UNKNOWN_TYPE = 'application/octet-stream'

/** Some phones hand over a PDF without saying that it is one. */
export function uploadContentType({ name, type }: ChosenFile): string {
  // A specific type wins over the name; only an empty or generic one leads to a look at the
  // ending.
  if (type && type !== UNKNOWN_TYPE) return type
  return name.endsWith('.pdf') ? 'application/pdf' : UNKNOWN_TYPE
}

export function validateQuestionnaireFile(
  file: ChosenFile | null | undefined,
  { maxFileBytes, maxFileMb, allowedMime } = questionnaireUploadConfig,
): { ok: true } | { ok: false; reason: string } {
  if (!file) return { ok: false, reason: 'No file selected' }
  // A limit of 0 skips the check, and a file of exactly the limit passes. Size comes before type,
  // so a file that fails both is refused for its size.
  if (maxFileBytes && file.size > maxFileBytes) return { ok: false, reason: `File exceeds ${maxFileMb}MB limit` }
  if (allowedMime.length > 0 && !allowedMime.includes(uploadContentType(file).toLowerCase()))
    return { ok: false, reason: 'File type is not allowed' }
  return { ok: true }
}
