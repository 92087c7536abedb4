/*
 * Shows the builder's help as a modal drawer: shortcuts to two cards, a run of illustrated steps,
 * tips, troubleshooting, a note on uploads and the copy assistant. The steps come from a table of
 * keys and icons, joined to the translated texts by key. The drawer holds no state of its own:
 * closing, jumping and the assistant's values all belong to the parent.
 */
import AspectRatio from '@mui/icons-material/AspectRatio'
import BuildOutlined from '@mui/icons-material/BuildOutlined'
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import EditOutlined from '@mui/icons-material/EditOutlined'
import History from '@mui/icons-material/History'
import ImageOutlined from '@mui/icons-material/ImageOutlined'
import LightbulbOutlined from '@mui/icons-material/LightbulbOutlined'
import Menu from '@mui/icons-material/Menu'
import PaletteOutlined from '@mui/icons-material/PaletteOutlined'
import SaveOutlined from '@mui/icons-material/SaveOutlined'
import VisibilityOutlined from '@mui/icons-material/VisibilityOutlined'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Drawer from '@mui/material/Drawer'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { type ReactNode, useId } from 'react'
import { builderGuideTexts } from '@/core/i18n/resources/en/help.websiteBuilder'
import { useTexts } from '@/core/i18n/useTexts'
import { PanelBody } from '@/core/ui/dialogs/DetailDialog'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { AiWebsiteCopyAssistant } from './AiWebsiteCopyAssistant'
import { GuideHeading } from './GuideHeading'
import type { CopyAssistant } from './useCopyAssistant'

/**
 * Each key names an entry in the guide's texts and doubles as the React key, so it must be unique
 * and exist there. The order here is the order on screen. Because of `as const` the keys stay
 * literal types, and a misspelt one fails the type check where the texts are looked up.
 */
const builderGuideSteps = [
  ['pickPage', DescriptionOutlined],
  ['editText', EditOutlined],
  ['images', ImageOutlined],
  ['pageStyle', PaletteOutlined],
  ['savePublish', SaveOutlined],
  ['navigation', Menu],
  ['revisions', History],
  ['optimization', AspectRatio],
  ['navStyle', PaletteOutlined],
  ['livePreview', VisibilityOutlined],
] as const

/**
 * For the steps of the table, the icon comes from the table and the rest is spread from the text
 * entry, so the field names here have to match those of the texts.
 */
interface StepProps {
  icon: ReactNode
  title: string
  bullets: readonly string[]
  footnote?: string
}

/**
 * Tolerates incomplete texts: bullets that are not an array become an empty list, and a footnote
 * made only of spaces is left out, since trimming it leaves nothing.
 */
const GuideStepSection = ({ icon, title, bullets, footnote }: StepProps) => (
  <Stack spacing={0.75}>
    <GuideHeading icon={icon}>{title}</GuideHeading>
    <TextList items={Array.isArray(bullets) ? bullets : []} />
    {footnote?.trim() && <Muted variant="caption">{footnote}</Muted>}
  </Stack>
)

interface Props {
  assistant: CopyAssistant
  /**
   * Called with the card alone; the drawer does not close itself here, so the caller has to do
   * that.
   */
  onJump: (card: 'pageStyle' | 'navigation') => void
  onClose: () => void
}

/**
 * Being mounted means being open, as `open` is fixed. The parent ends it by unmounting the
 * component in answer to `onClose`.
 */
export function WebsiteBuilderGuideDrawer({ assistant, onJump, onClose }: Props) {
  const texts = useTexts(builderGuideTexts)
  const titleId = useId()
  // The dialog role sits on the paper, the visible sheet. The same id goes to the panel's body
  // along with the title, and the two must agree for the dialog to get its accessible name.
  const paper = { role: 'dialog', 'aria-modal': true, 'aria-labelledby': titleId } as const

  return (
    <Drawer
      open
      onClose={onClose}
      // Above the builder's floating panels, and below the notices of its copy buttons.
      sx={{ zIndex: ({ zIndex }) => zIndex.modal + 1 }}
      slotProps={{ paper: { ...paper, sx: { width: { xs: '100%', md: 560 }, borderRadius: 0 } } }}
    >
      <PanelBody title={texts.title} subtitle={texts.description} titleId={titleId} onClose={onClose}>
        <Section title={texts.quickActions}>
          <Row>
            <Button variant="outlined" size="small" startIcon={<PaletteOutlined />} onClick={() => onJump('pageStyle')}>
              {texts.goToPageStyle}
            </Button>
            <Button variant="outlined" size="small" startIcon={<Menu />} onClick={() => onJump('navigation')}>
              {texts.goToNav}
            </Button>
          </Row>
        </Section>
        <Divider />
        {builderGuideSteps.map(([key, Icon]) => (
          <GuideStepSection key={key} icon={<Icon color="action" />} {...texts.steps[key]} />
        ))}
        <Divider />
        <GuideStepSection
          icon={<LightbulbOutlined color="primary" />}
          title={texts.tipsTitle}
          bullets={texts.tipsList}
        />
        <Divider />
        <GuideStepSection
          icon={<BuildOutlined color="warning" />}
          title={texts.troubleshootingTitle}
          bullets={texts.troubleshootingList}
        />
        <Divider />
        <GuideHeading icon={<AspectRatio color="action" />}>{texts.uploadsTitle}</GuideHeading>
        <Typography variant="body2">{texts.uploadsDescription}</Typography>
        <Row justify="end">
          <Button variant="contained" onClick={onClose}>
            {texts.close}
          </Button>
        </Row>
        <Divider />
        <AiWebsiteCopyAssistant {...assistant} />
      </PanelBody>
    </Drawer>
  )
}
