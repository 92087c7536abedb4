import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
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

export function FooterCard({ editor, logo, companySlug }: EditorProps & { logo: LogoUpload; companySlug: string }) {
  const { footer, tokens, rows, footerField, setFooter } = editor
  return (
    <PanelCard title="Footer" description="Columns, legal links, and social profiles.">
      <PanelStack>
        <LogoUploadField {...logo} label="Footer logo" asset={footer.logo_asset} onClear={() => setFooter(noLogo)} />
        <Stack useFlexGap spacing={2}>
          <ColorTokenField
            label="Footer background"
            {...footerField('bg')}
            value={footer.bg || tokens.footer?.background}
          />
          <ColorTokenField label="Footer text colour" {...footerField('text_color')} />
          <ColorTokenField label="Footer link colour" {...footerField('link_color')} />
          <TextBox label="Footer summary" minRows={2} {...footerField('text')} />
        </Stack>
        <Stack useFlexGap spacing={2}>
          <FooterColumnsEditor {...rows.columns} />
          <Row>
            <Button size="small" variant="outlined" onClick={() => rows.columns.onChange(defaultFooterColumns())}>
              Insert default columns
            </Button>
            <Button size="small" variant="outlined" onClick={() => rows.legal.onChange(defaultLegalLinks())}>
              Insert legal links
            </Button>
          </Row>
        </Stack>
        <LinkListEditor title="Legal links" addLabel="Add legal link" {...rows.legal} />
        <CopyrightFields editor={editor} />
        <SocialLinksEditor title="Footer social links" {...rows.footerSocial} />
        <FooterPreview footer={footer} theme={tokens} companySlug={companySlug} />
      </PanelStack>
    </PanelCard>
  )
}

function CopyrightFields({ editor: { footer, footerField } }: EditorProps) {
  const text = footerField('copyright_text')
  return (
    <Stack useFlexGap spacing={2}>
      <SwitchField label="Show copyright line" {...footerField('show_copyright')} />
      {footer.show_copyright && (
        <FieldRow columns="minmax(0, 1fr) auto">
          <TextBox label="Copyright text" helperText="Use {{year}} and {{company}} tokens" {...text} />
          <Button size="small" onClick={() => text.onChange(defaultFooterSettings().copyright_text)} sx={{ mt: 0.5 }}>
            Reset
          </Button>
        </FieldRow>
      )}
    </Stack>
  )
}
