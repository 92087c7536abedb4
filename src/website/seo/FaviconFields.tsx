/*
 * Edits the site's favicon, which is either the logo or an address of its own, typed or uploaded.
 * The switch and the address are two separate form values. From them the component derives what
 * the field shows, which picture the thumbnail and the warning are about, and which helper text
 * applies. An upload writes its address into the same form value as typing does.
 */
import Alert from '@mui/material/Alert'
import { useWatch } from 'react-hook-form'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { useTexts } from '@/core/i18n/useTexts'
import { ImageRow, Thumbnail } from './ImageRow'
import { ImageUploadButton } from './ImageUploadButton'
import { useImageWarning } from './imageChecks'
import { Caption, HintedField, HintedSwitch } from './seoControls'
import type { SeoEditor } from './useSeoForm'
import { isInsecureImage } from './webAddresses'

export function FaviconFields({ companyId, site: { logoFallback }, form: { control, setValue } }: SeoEditor) {
  const { fields, helpers, placeholders, buttons, notifications } = useTexts(seoTexts)
  const hints = useTexts(seoCardTexts).favicon
  const [usesLogo, favicon] = useWatch({ control, name: ['usesLogoFavicon', 'favicon'] })
  // With the switch on, the field only looks empty. The form keeps its `favicon` value, so
  // switching off brings the former address back.
  const typed = usesLogo ? '' : favicon
  // The picture to preview and check. With the switch on, a logo L and a typed address F, the
  // field shows nothing and this is L; with it off, both are F.
  const icon = usesLogo ? logoFallback : favicon
  const warning = useImageWarning(icon, 'favicon')
  // Chooses the helper text only. It is truthy with the switch on, or with an empty address when
  // there is a logo to fall back to. An empty address without a logo gets the ordinary help.
  const fallsBack = usesLogo || (!favicon && logoFallback)

  return (
    <>
      <HintedSwitch
        label={fields.useLogoFavicon}
        hint={hints.useLogo}
        value={usesLogo}
        onChange={(isOn) => setValue('usesLogoFavicon', isOn)}
      />
      <ImageRow>
        <HintedField
          label={fields.favicon}
          hint={hints.hint}
          placeholder={placeholders.favicon}
          helperText={fallsBack ? helpers.faviconFallback : helpers.favicon}
          value={typed}
          onChange={({ target }) => setValue('favicon', target.value)}
          error={isInsecureImage(typed)}
          disabled={usesLogo}
          isCode
        />
        <Thumbnail kind="favicon" address={icon} />
        <ImageUploadButton
          companyId={companyId}
          label={buttons.uploadFavicon}
          accept="image/png,image/x-icon,.ico"
          disabled={usesLogo}
          successText={notifications.uploadFaviconSuccess}
          failureText={notifications.uploadFaviconFailed}
          onUploaded={(address) => setValue('favicon', address)}
        />
      </ImageRow>
      {usesLogo && logoFallback && <Caption>{hints.usesLogo}</Caption>}
      {warning && <Alert severity="warning">{warning}</Alert>}
    </>
  )
}
