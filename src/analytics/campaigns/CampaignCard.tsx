import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import TextField from '@mui/material/TextField'
import { useMemo } from 'react'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { campaignTexts } from '@/core/i18n/resources/en/campaigns'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { CampaignField } from './CampaignField'
import type { CampaignPreviewRow } from './campaignsApi'
import type { CampaignColumn, CampaignTexts, CampaignType } from './campaignTypes'
import { rowKeyOf, useCampaign } from './useCampaign'

const CLIENT_COLUMNS: CampaignColumn[] = [
  { key: 'client_id', word: 'clientId' },
  { key: 'name', word: 'name' },
  { key: 'email', word: 'email' },
]

const overridesOf = (texts: CampaignTexts) => [
  { name: 'subject', label: texts.subjectLabel, helperText: texts.subjectHelper },
  { name: 'heading', label: texts.headingLabel, helperText: texts.customize.headingHelper },
  { name: 'intro', label: texts.introLabel, helperText: texts.customize.introHelper, minRows: 3 },
  { name: 'subtext', label: texts.subtextLabel, helperText: texts.customize.subtextHelper, minRows: 2 },
]

const cellText = (key: string, value: unknown) =>
  String((key === 'suggested_coupon' ? value || '' : value) ?? '') || '-'

/** One campaign: its fields, its preview, and the sending of exactly what the preview shows. */
export function CampaignCard({ type }: { type: CampaignType }) {
  const texts = useTexts(campaignTexts)
  const campaign = useCampaign(type)
  const { parameters, edit, preview, sending, isDryRun, nothingToSend } = campaign
  const columns = useMemo(
    () =>
      [...CLIENT_COLUMNS, ...type.columns].map(
        ({ key, word, numeric }): Column<CampaignPreviewRow> => ({
          label: texts.columns[word],
          numeric,
          cell: (row) => cellText(key, row[key]),
        }),
      ),
    [type, texts],
  )
  const mode = sending.data?.dry_run ? texts.dryRunStatusOnShort : texts.dryRunStatusOffShort
  const result = nothingToSend
    ? texts[nothingToSend]
    : sending.isSuccess && fill(texts.sendResult, { count: sending.data?.sent ?? 0, mode })

  return (
    <>
      <Muted>{texts.cards[type.card].help}</Muted>
      <AutoGrid min={240} keepEmpty>
        {type.fields.map((field) => (
          <CampaignField
            key={field.name}
            field={field}
            value={parameters[field.name] ?? ''}
            onChange={(value) => edit(field.name, value)}
          />
        ))}
      </AutoGrid>
      {type.key !== 'broadcast' && (
        <FoldedSection title={texts.customizeCopy}>
          <AutoGrid min={300}>
            {overridesOf(texts).map((field) => (
              <TextField
                key={field.name}
                {...field}
                multiline={Boolean(field.minRows)}
                data-wide={field.minRows}
                value={parameters[field.name]}
                onChange={({ target }) => edit(field.name, target.value)}
              />
            ))}
          </AutoGrid>
        </FoldedSection>
      )}
      <Row sx={{ gap: 1.5 }}>
        <Button variant="contained" onClick={campaign.loadPreview}>
          {texts.preview}
        </Button>
        <SwitchField
          label={`${texts.dryRun} (${isDryRun ? texts.dryRunOn : texts.dryRunOff})`}
          value={isDryRun}
          onChange={campaign.setIsDryRun}
        />
        <Button
          variant="outlined"
          disabled={sending.isPending || !preview.data?.length}
          onClick={() => campaign.send('selected')}
        >
          {texts.sendSelected}
        </Button>
        <Button variant="outlined" disabled={sending.isPending} onClick={() => campaign.send('all')}>
          {texts.sendAllServer}
        </Button>
      </Row>
      {(preview.isFetching || sending.isPending) && <LinearProgress aria-label={texts.cards[type.card].title} />}
      <FailureAlert error={preview.error} fallback={texts.failedToLoadPreview} />
      {sending.error && (
        <Alert severity="error">
          {isOutcomeUnknown(sending.error) ? texts.sendUnknown : errorMessage(sending.error, texts.failedToSend)}
        </Alert>
      )}
      {result && <Alert severity="success">{result}</Alert>}
      <DataTable
        label={texts.cards[type.card].title}
        columns={columns}
        rows={preview.data ?? []}
        rowKey={rowKeyOf}
        maxHeight={480}
        emptyText={preview.data ? texts.nobodyFits : texts.noPreviewYet}
        selection={{
          selected: campaign.selected,
          onChange: campaign.setSelected,
          label: (row) => String(row.name || row.email),
        }}
      />
    </>
  )
}
