import { sectionTexts } from '@/core/i18n/resources/en/manager.visualBuilder.sections'
import { useTexts } from '@/core/i18n/useTexts'

/** Names a section by its place among the visible ones and its type: "2. Gallery". */
export function useSectionLabel() {
  const types: Record<string, string> = useTexts(sectionTexts).types
  return (number: number, type: string) => `${number}. ${Object.hasOwn(types, type) ? types[type] : type}`
}
