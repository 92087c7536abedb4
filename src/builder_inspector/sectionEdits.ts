import type { SiteSection } from '@/public_site/shared/siteRecords'
import { recordOf, withValues } from './schemas/fieldValues'
import type { FormScope, Values } from './schemas/sectionSchema'
import type { SectionEditorProps, Update } from './shared/sectionEditor'

const USUAL_THEME_RADIUS = 10

/** The room that the renderer leaves above and below a section's content, in px, while its `sx` names none. */
export const USUAL_PADDING_Y = 48

export function withProps(section: SiteSection, change: (props: Values) => Values): SiteSection {
  const props = recordOf(section.props)
  const changed = change(props)
  return changed === props ? section : { ...section, props: changed }
}

export function withSx(section: SiteSection, changes: Values): SiteSection {
  const sx = recordOf(section.sx)
  const changed = withValues(sx, changes)
  return changed === sx ? section : { ...section, sx: changed }
}

/** Narrows a section's writer to its props. */
export const propsWriter =
  (onChange: Update<SiteSection>): Update<Values> =>
  (change) =>
    onChange((section) => withProps(section, change))

export const formScopeOf = ({ section, pageStyle, themeRadius, layout }: SectionEditorProps): FormScope => ({
  props: recordOf(section.props),
  pageStyle: pageStyle ?? {},
  themeRadius: themeRadius ?? USUAL_THEME_RADIUS,
  layout,
})

/** A form is made anew for each section, so that nothing typed or opened in one stands under another. */
export const formKeyOf = ({ type, id }: SiteSection) => `${type}:${id}`
