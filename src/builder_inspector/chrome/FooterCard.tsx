/*
 * Lets a manager edit the site's footer and see the result below the fields. The card keeps no
 * state: values come from the branding editor, and changes go back through its `setFooter`, its
 * field bindings or its row lists. The logo's upload state is handed in separately, since
 * uploading is asynchronous, while clearing the logo is an ordinary footer edit. The preview reads
 * the same footer and tokens as the fields, so it follows an edit as soon as the editor passes the
 * new values down.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { defaultFooterColumns, defaultFooterSettings, defaultLegalLinks } from '@/public_site/shared/siteChrome'
import { FieldRow } from '../fields/FieldRow'
import { SwitchField } from '../fields/SwitchField'
import { TextBox } from '../fields/TextBox'
import { PanelCard } from '../style_parts/PanelCard'
import { PanelStack } from '../style_parts/PanelStack'
import { ColorTokenField } from './colorFields'
import { FooterPreview } from './FooterPreview'
import { LogoUploadField } from './LogoUploadField'
import { FooterColumnsEditor, LinkListEditor, SocialLinksEditor } from './listEditors'
import { noLogo } from './siteBranding'
import type { EditorProps } from './useBrandingEditor'
import type { LogoUpload } from './useLogoUpload'

/**
 * The order of props matters for the background: `value` comes after the spread of
 * `footerField('bg')` and so replaces its value. While `footer.bg` is empty the field shows the
 * theme's footer background, which is displayed without being written to the footer. The two
 * default buttons hand a complete new list to `onChange`, so rows entered before are replaced, not
 * added to.
 */
export function FooterCard({ editor, logo, companySlug }: EditorProps & { logo: LogoUpload; companySlug: string }) {
  const { footer, tokens, rows, footerField, setFooter } = editor
  const { footer: texts, social } = useTexts(brandingTexts)
  return (
    <PanelCard title={texts.title} description={texts.description}>
      <PanelStack>
        <LogoUploadField {...logo} label={texts.logo} asset={footer.logo_asset} onClear={() => setFooter(noLogo)} />
        <Stack useFlexGap spacing={2}>
          <ColorTokenField
            label={texts.background}
            {...footerField('bg')}
            value={footer.bg || tokens.footer?.background}
          />
          <ColorTokenField label={texts.textColor} {...footerField('text_color')} />
          <ColorTokenField label={texts.linkColor} {...footerField('link_color')} />
          <TextBox label={texts.summary} minRows={2} {...footerField('text')} />
        </Stack>
        <Stack useFlexGap spacing={2}>
          <FooterColumnsEditor {...rows.columns} />
          <Row>
            <Button size="small" variant="outlined" onClick={() => rows.columns.onChange(defaultFooterColumns())}>
              {texts.defaultColumns}
            </Button>
            <Button size="small" variant="outlined" onClick={() => rows.legal.onChange(defaultLegalLinks())}>
              {texts.defaultLegalLinks}
            </Button>
          </Row>
        </Stack>
        <LinkListEditor title={texts.legalLinks} addLabel={texts.addLegalLink} {...rows.legal} />
        <CopyrightFields editor={editor} />
        <SocialLinksEditor title={social.footer} {...rows.footerSocial} />
        <FooterPreview footer={footer} theme={tokens} companySlug={companySlug} />
      </PanelStack>
    </PanelCard>
  )
}

/**
 * The switch decides whether the text field is rendered at all. The preview tests the same
 * `show_copyright`, so field and line appear and vanish together.
 */
function CopyrightFields({ editor: { footer, footerField } }: EditorProps) {
  const texts = useTexts(brandingTexts).footer
  // Kept in a variable because two controls share it: the text box is bound to it, and the reset
  // button sends the default text through the same `onChange` as typing does.
  const text = footerField('copyright_text')
  return (
    <Stack useFlexGap spacing={2}>
      <SwitchField label={texts.showCopyright} {...footerField('show_copyright')} />
      {footer.show_copyright && (
        <FieldRow columns="minmax(0, 1fr) auto">
          <TextBox label={texts.copyright} helperText={texts.copyrightHint} {...text} />
          <Button size="small" onClick={() => text.onChange(defaultFooterSettings().copyright_text)} sx={{ mt: 0.5 }}>
            {texts.reset}
          </Button>
        </FieldRow>
      )}
    </Stack>
  )
}
