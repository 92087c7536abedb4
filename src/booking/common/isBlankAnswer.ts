import { isRecord } from '@/core/isRecord'

/** A successful answer that says nothing at all, and so is no proof of anything. */
export const isBlankAnswer = (body: unknown): boolean => !isRecord(body) || Object.keys(body).length === 0
