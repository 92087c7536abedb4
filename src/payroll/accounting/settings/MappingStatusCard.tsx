/*
 * Shows how far the mappings to an accounting service are complete, with one chip for each group,
 * and opens the journal preview. The caller supplies both the validation and the decision whether
 * a preview is allowed; the refresh button merely asks that validation to load again.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { accountingTexts } from '@/core/i18n/resources/en/settings.accounting'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { useTexts } from '@/core/i18n/useTexts'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import type { MappingValidation } from '../accountingRecords'
import { MAPPING_GROUPS } from '../mappingKinds'
import type { AccountingService } from './accountingService'
import { JournalPreviewDialog } from './JournalPreviewDialog'

interface Props {
  service: AccountingService
  validation: Load<MappingValidation>
  /**
   * When false, the preview button stays visible but disabled.
   */
  canPreview: boolean
}

/**
 * A group is complete only if its `ok` is truthy. One that the answer lacks, or an answer that is
 * null, shows as incomplete instead of breaking the render.
 */
export function MappingStatusCard({ service, validation, canPreview }: Props) {
  const { mapping: texts, preview } = service.texts
  const common = useTexts(settingsCommonTexts)
  const { mappingStatus } = useTexts(accountingTexts).loaded
  // The dialog is mounted only while this is true, so closing it drops the typed payroll id and
  // the loaded lines.
  const [showsPreview, setShowsPreview] = useState(false)
  return (
    <SectionCard
      title={texts.statusTitle}
      actions={
        <>
          <Button onClick={() => validation.refetch()}>{common.refresh}</Button>
          <Button variant="outlined" disabled={!canPreview} onClick={() => setShowsPreview(true)}>
            {preview.title}
          </Button>
        </>
      }
    >
      <Loaded query={validation} what={mappingStatus} rows={1}>
        {(groups) => (
          <Row>
            {MAPPING_GROUPS.map((group) =>
              groups?.[group]?.ok ? (
                <StatusChip key={group} color="success" label={texts[group].complete} />
              ) : (
                <StatusChip key={group} color="warning" label={texts[group].incomplete} />
              ),
            )}
          </Row>
        )}
      </Loaded>
      {showsPreview && <JournalPreviewDialog service={service} onClose={() => setShowsPreview(false)} />}
    </SectionCard>
  )
}
