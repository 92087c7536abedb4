import ContentCopyOutlined from '@mui/icons-material/ContentCopyOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useEffect, useState } from 'react'
import { appOrigin } from '../hosts/origins'
import { useReadyTexts } from '../i18n/readyTexts'
import { fileTexts } from '../i18n/resources/en/kit.files'

interface WebOnlyNoticeProps {
  title: string
  message?: string
  /** Path and query of the same screen on the web. */
  webPath: string
}

/** Stands in for a screen that the mobile app does not offer, and tells where to find it. */
export function WebOnlyNotice({ title, message, webPath }: WebOnlyNoticeProps) {
  const texts = useReadyTexts(fileTexts).webOnly
  const [copied, setCopied] = useState(false)
  const webUrl = `${appOrigin}${webPath.startsWith('/') ? '' : '/'}${webPath}`

  useEffect(() => {
    if (!copied) return
    const timer = setTimeout(() => setCopied(false), 2000)
    return () => clearTimeout(timer)
  }, [copied])

  const copy = async () => {
    try {
      await navigator.clipboard.writeText(webUrl)
      setCopied(true)
    } catch {
      // The address stands beside the button and can be copied by hand.
    }
  }

  return (
    <Stack spacing={2} sx={{ my: 3 }}>
      <Alert severity="info">{message ?? texts.text}</Alert>
      <Typography variant="h6" component="h2">
        {title}
      </Typography>
      <Typography variant="body2" sx={{ color: 'text.secondary' }}>
        {texts.payments}
      </Typography>
      <Stack direction="row" spacing={1} useFlexGap sx={{ alignItems: 'center', flexWrap: 'wrap' }}>
        <Button variant="outlined" size="small" startIcon={<ContentCopyOutlined />} onClick={copy}>
          {texts.copy}
        </Button>
        <Typography
          variant="caption"
          role="status"
          sx={{ color: copied ? 'success.main' : 'text.secondary', overflowWrap: 'anywhere' }}
        >
          {copied ? texts.copied : webUrl}
        </Typography>
      </Stack>
    </Stack>
  )
}
