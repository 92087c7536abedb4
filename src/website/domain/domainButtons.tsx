/*
 * Buttons that read their texts, handlers and busy flags from the card, so that they behave alike
 * wherever they stand. `domain.action` names the running request and starts the spinner of the
 * matching button, while `domain.processing` disables the refresh and diagnose buttons.
 * `RefreshDomainButton` spreads the caller's props last, so they override its defaults, `disabled`
 * and `onClick` included.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import Refresh from '@mui/icons-material/Refresh'
import Button, { type ButtonProps } from '@mui/material/Button'
import { inNewTab } from '@/core/ui/ExternalLink'
import { DomainCopyButton } from './DomainCopyButton'
import type { DomainCardProps } from './useDomainCard'

// The buttons that stand in more than one part of the card.

export const RefreshDomainButton = ({ card: { domain, texts, refresh }, ...button }: DomainCardProps & ButtonProps) => (
  <Button
    title={texts.tooltips.refresh}
    startIcon={<Refresh />}
    loadingPosition="start"
    loading={domain.refreshing}
    disabled={domain.processing || domain.refreshing}
    onClick={refresh}
    {...button}
  >
    {texts.buttons.refresh}
  </Button>
)

/**
 * `canGenerate` alone decides whether the button is disabled; the spinner follows the 'request'
 * action.
 */
export const GenerateButton = ({ card: { domain, texts, canGenerate, generate } }: DomainCardProps) => (
  <Button variant="contained" loading={domain.action === 'request'} disabled={!canGenerate} onClick={generate}>
    {texts.buttons.generateDns}
  </Button>
)

/**
 * The caller gives the label, as the wording differs from card to card. Another running action can
 * disable the button, but the spinner appears for 'diagnose' alone.
 */
export const DiagnoseButton = ({ card: { domain, diagnose }, label }: DomainCardProps & { label: string }) => (
  <Button
    size="small"
    variant="outlined"
    loading={domain.action === 'diagnose'}
    disabled={domain.processing}
    onClick={diagnose}
  >
    {label}
  </Button>
)

interface OutsideProps extends Pick<ButtonProps, 'variant' | 'children'> {
  href: string
}

export const OutsideButton = ({ href, variant = 'outlined', children }: OutsideProps) => (
  <Button size="small" variant={variant} endIcon={<OpenInNew />} {...inNewTab(href)}>
    {children}
  </Button>
)

/**
 * Both buttons take the same `liveUrl`, so the copied address is the one that opens.
 */
export const LiveUrlButtons = ({ card: { texts, liveUrl } }: DomainCardProps) => (
  <>
    <OutsideButton href={liveUrl}>{texts.buttons.open}</OutsideButton>
    <DomainCopyButton variant="text" label={texts.buttons.copy} what={texts.manual.urlLabel} text={liveUrl} />
  </>
)
