import MyLocation from '@mui/icons-material/MyLocation'
import { type ReactNode, Suspense } from 'react'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { showCards } from '../operations/view'
import type { CardName } from '../state/builderState'
import { useBuilder, useBuilderState } from '../state/useBuilder'

interface Props {
  name: CardName
  id: string
  title: string
  description?: string
  actions?: ReactNode
  onOpen?: () => void
  /** A card that opens and closes with this one. */
  along?: CardName
  /** Keeps the body while the card is closed: for one that holds typed text which the draft does not. */
  keepsBody?: boolean
  children: ReactNode
}

export const useIsCardOpen = (name: CardName) => useBuilderState(({ openCards }) => Boolean(openCards[name]))

/** A card of the side panel. A closed one has no body, so that it costs nothing while the manager types. */
export function BuilderCard({ name, onOpen, along = name, keepsBody, children, ...card }: Props) {
  const builder = useBuilder()
  const isOpen = useIsCardOpen(name)
  const texts = useTexts(builderTexts)

  function toggle(opens: boolean) {
    showCards(builder, { [name]: opens, [along]: opens })
    if (opens) onOpen?.()
  }

  return (
    <FoldedSection {...card} open={isOpen} onToggle={toggle}>
      {/* What a card needs may load when it opens: the builder stays in view meanwhile. */}
      <Suspense fallback={<LoadingRows label={texts.loadingPart} rows={2} />}>
        {(isOpen || keepsBody) && children}
      </Suspense>
    </FoldedSection>
  )
}

export const LocateButton = ({ label, onClick }: { label: string; onClick: () => void }) => (
  <IconAction label={label} onClick={onClick}>
    <MyLocation fontSize="small" />
  </IconAction>
)
