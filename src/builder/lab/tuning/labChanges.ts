/*
 * Compares two states of a page and builds a page with one difference undone. A change carries a
 * path to show, and also the key, old value and section index that undoing needs, so the output of
 * computeLabChanges goes straight into revertLabChange. Only meta fields and the top-level props
 * of sections are compared.
 */
import { labPageMeta, labPageSections } from '@/public_site/shared/sitePages'
import { type LabPage, withFrame, withSectionProps } from '../screen/labPages'

type Fields = Record<string, unknown>

interface LabChange {
  path: string
  before: unknown
  after: unknown
  key: string
  /** Absent for a change of the page's meta. */
  sectionIndex?: number
}

/**
 * Merging both key sets finds added and removed fields as well. Comparing JSON text treats nested
 * values by content, but key order counts: { a: 1, b: 2 } and { b: 2, a: 1 } differ.
 */
const differences = (before: Fields, after: Fields) =>
  Object.keys({ ...before, ...after })
    .filter((key) => JSON.stringify(before[key]) !== JSON.stringify(after[key]))
    .map((key) => ({ key, before: before[key], after: after[key] }))

/** What differs from the snapshot: the meta first, then the sections that both have. */
export function computeLabChanges(snapshot: LabPage, page: LabPage): LabChange[] {
  // Sections are paired by position, not identity. After one is inserted at the front, the old
  // section 0 is compared with the new one.
  const sections = labPageSections(page)
  return [
    ...differences(labPageMeta(snapshot), labPageMeta(page)).map((change) => ({
      ...change,
      path: `meta.${change.key}`,
    })),
    ...labPageSections(snapshot)
      .slice(0, sections.length)
      .flatMap(({ props }, sectionIndex) =>
        differences(props ?? {}, sections[sectionIndex]?.props ?? {}).map((change) => ({
          ...change,
          sectionIndex,
          path: `sections[${sectionIndex}].props.${change.key}`,
        })),
      ),
  ]
}

/**
 * The index is only right for a page whose sections are still in the order that was compared. For
 * a field added since the snapshot, `before` is undefined, and the key is passed with that value
 * instead of being left out.
 */
export const revertLabChange = (page: LabPage, { key, before, sectionIndex }: LabChange): LabPage =>
  sectionIndex === undefined
    ? withFrame(page, { [key]: before })
    : withSectionProps(
        page,
        (_section, index) => index === sectionIndex,
        () => ({ [key]: before }),
      )
