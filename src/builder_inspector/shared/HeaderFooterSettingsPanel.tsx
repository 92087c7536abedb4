import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import type { CompanyId } from '@/core/http/requestParts'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { writableCssVars } from '@/public_site/shared/cssVars'
import { FloatingSaveBar } from '../chrome/FloatingSaveBar'
import { FooterCard } from '../chrome/FooterCard'
import { HeaderCard } from '../chrome/HeaderCard'
import type { MenuPage, SiteBranding } from '../chrome/siteBranding'
import { ThemeTokensCard } from '../chrome/ThemeTokensCard'
import { classicTokens, type ThemeTokens } from '../chrome/themeTokens'
import { useBrandingEditor } from '../chrome/useBrandingEditor'
import { useLogoUpload } from '../chrome/useLogoUpload'
import type { Change } from '../style_parts/change'
import { stickySx } from '../style_parts/PanelStack'

export interface HeaderFooterSettingsPanelProps {
  value: SiteBranding
  /** Apply it at once, not in a transition: a late echo would pass for a change from elsewhere and replace the rows. */
  onChange: Change<SiteBranding>
  /** Gets the settings once they have passed the checks. */
  onSave: (branding: SiteBranding) => void
  /** Logos cannot be uploaded without it. */
  companyId?: CompanyId
  /** Stands for the company in the previews. */
  companySlug?: string
  defaultThemeOverrides?: ThemeTokens
  pages: readonly MenuPage[]
  onRequestPagesJump: () => void
  saving?: boolean
  message?: string
  error?: string
}

/** Edits a site's header, footer, theme tokens and the source of its menu. */
export function HeaderFooterSettingsPanel(props: HeaderFooterSettingsPanelProps) {
  const { saving = false, message, error } = props
  const { close } = useReadyTexts(kitTexts)
  const companySlug = props.companySlug || 'Preview Co.'
  const editor = useBrandingEditor(props.value, props.onChange, props.defaultThemeOverrides ?? classicTokens)
  const logos = useLogoUpload(props.companyId, (part, item) => {
    const set = part === 'header' ? editor.setHeader : editor.setFooter
    set({ logo_asset_id: item.id ?? null, logo_asset: item })
  })

  function save() {
    const branding = editor.checked()
    if (branding) props.onSave(branding)
  }

  return (
    // The "Brand" chip refers to a property of the site, which swatches and previews need here too.
    <Stack useFlexGap spacing={1.5} style={writableCssVars({ '--brand-color': editor.brandColor })} sx={{ pb: '80px' }}>
      <HeaderCard
        editor={editor}
        logo={logos.field('header')}
        companySlug={companySlug}
        pages={props.pages}
        onEditPages={props.onRequestPagesJump}
      />
      <ThemeTokensCard editor={editor} />
      <FooterCard editor={editor} logo={logos.field('footer')} companySlug={companySlug} />
      {/* The panel is long and its save button floats: the outcome has to be seen from anywhere in it. */}
      <Stack useFlexGap spacing={1} sx={{ ...stickySx, bottom: 0, py: 1, '&:empty': { display: 'none' } }}>
        {error && <Alert severity="error">{error}</Alert>}
        {message && <Alert severity="success">{message}</Alert>}
        {editor.problems.length > 0 && (
          <Alert severity="warning" closeText={close} onClose={editor.dismissProblems} sx={{ maxHeight: '35vh' }}>
            {editor.problems.map((problem) => (
              <div key={problem}>{problem}</div>
            ))}
          </Alert>
        )}
      </Stack>
      <FloatingSaveBar saving={saving} disabled={logos.isUploading} onSave={save} />
    </Stack>
  )
}
