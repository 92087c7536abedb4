import Stack from '@mui/material/Stack'
import { MAX_HEADER_ITEMS } from '@/public_site/shared/siteChrome'
import { alignmentOptions, menuSourceOptions, socialPositionOptions } from './chromeChoices'
import { LinkListEditor, SocialLinksEditor } from './listEditors'
import { PageMenuSummary } from './PageMenuSummary'
import { type MenuPage, pageMenuItems } from './siteBranding'
import { TogglePicker } from './TogglePicker'
import type { EditorProps } from './useBrandingEditor'

const sourceHints = {
  pages: 'Menu follows Pages (show in menu + order).',
  manual: 'Use a custom list when you need external or special links.',
}

interface MenuProps extends EditorProps {
  pages: readonly MenuPage[]
  onEditPages: () => void
}

export function HeaderMenuFields({ editor, pages, onEditPages }: MenuProps) {
  const { header, source, rows, headerField } = editor
  return (
    <Stack useFlexGap spacing={2}>
      <TogglePicker
        label="Navigation source"
        helperText={sourceHints[source]}
        options={menuSourceOptions}
        value={source}
        onChange={editor.setSource}
      />
      {source === 'manual' ? (
        <LinkListEditor
          {...rows.menu}
          title="Navigation links"
          addLabel="Add nav item"
          max={MAX_HEADER_ITEMS}
          helperText={`Supports up to ${MAX_HEADER_ITEMS} items.`}
        />
      ) : (
        <PageMenuSummary
          items={pageMenuItems(pages)}
          manualCount={header.nav_items.length}
          onClearManual={() => rows.menu.onChange([])}
          onEditPages={onEditPages}
        />
      )}
      <TogglePicker label="Logo alignment" options={alignmentOptions} {...headerField('logo_alignment')} />
      <TogglePicker label="Navigation alignment" options={alignmentOptions} {...headerField('nav_alignment')} />
    </Stack>
  )
}

export const HeaderSocialFields = ({ editor: { rows, headerField } }: EditorProps) => (
  <Stack useFlexGap spacing={2}>
    <SocialLinksEditor title="Header social links" {...rows.headerSocial} />
    <TogglePicker label="Social icon alignment" options={alignmentOptions} {...headerField('social_alignment')} />
    <TogglePicker label="Social icon position" options={socialPositionOptions} {...headerField('social_position')} />
  </Stack>
)
