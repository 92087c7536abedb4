/*
 * Draws the header's menu and social link controls. The menu comes either from the site's pages or
 * from rows entered by hand, and `source` decides which of the two views is shown. Links go
 * through the editor's `rows`, while alignment and position go straight to the header through
 * `headerField`.
 */
import Stack from '@mui/material/Stack'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { optionsOf } from '@/core/ui/form/SelectField'
import { MAX_HEADER_ITEMS } from '@/public_site/shared/siteChrome'
import { LinkListEditor, SocialLinksEditor } from './listEditors'
import { PageMenuSummary } from './PageMenuSummary'
import { type MenuPage, pageMenuItems } from './siteBranding'
import { TogglePicker } from './TogglePicker'
import type { EditorProps } from './useBrandingEditor'

/**
 * The pages are only read here; changing them is left to the caller through `onEditPages`.
 */
interface MenuProps extends EditorProps {
  pages: readonly MenuPage[]
  onEditPages: () => void
}

/**
 * Changing the source writes `menu_source` alone, so links entered by hand survive a switch to
 * 'pages' and return on the way back.
 */
export function HeaderMenuFields({ editor, pages, onEditPages }: MenuProps) {
  const { header, source, rows, headerField } = editor
  const { menu: texts, alignments } = useTexts(brandingTexts)
  const alignmentOptions = optionsOf(alignments)
  // Clearing the manual links goes through `rows.menu`, the same path as editing them, and not
  // directly through `setHeader`. The count beside it is taken from the normalized header.
  return (
    <Stack useFlexGap spacing={2}>
      <TogglePicker
        label={texts.source}
        helperText={source === 'pages' ? texts.pagesHint : texts.manualHint}
        options={optionsOf(texts.sources)}
        value={source}
        onChange={editor.setSource}
      />
      {source === 'manual' ? (
        <LinkListEditor
          {...rows.menu}
          title={texts.links}
          addLabel={texts.add}
          max={MAX_HEADER_ITEMS}
          helperText={fill(texts.max, { max: MAX_HEADER_ITEMS })}
        />
      ) : (
        <PageMenuSummary
          items={pageMenuItems(pages)}
          manualCount={header.nav_items.length}
          onClearManual={() => rows.menu.onChange([])}
          onEditPages={onEditPages}
        />
      )}
      <TogglePicker label={texts.logoAlignment} options={alignmentOptions} {...headerField('logo_alignment')} />
      <TogglePicker label={texts.alignment} options={alignmentOptions} {...headerField('nav_alignment')} />
    </Stack>
  )
}

/**
 * The social links are cleaned with a limit of `MAX_LINKS`, the same number that their editor gets
 * as its `max`.
 */
export function HeaderSocialFields({ editor: { rows, headerField } }: EditorProps) {
  const { social: texts, alignments } = useTexts(brandingTexts)
  return (
    <Stack useFlexGap spacing={2}>
      <SocialLinksEditor title={texts.header} {...rows.headerSocial} />
      <TogglePicker label={texts.alignment} options={optionsOf(alignments)} {...headerField('social_alignment')} />
      <TogglePicker label={texts.position} options={optionsOf(texts.positions)} {...headerField('social_position')} />
    </Stack>
  )
}
