/*
 * Lays out the body of the status page in four sections: components, incidents, maintenance and
 * uptime. The content comes from statusTables, and the small helpers below give the cards a common
 * look. The one part that depends on the clock is the maintenance card, which NextMaintenance
 * swaps for a plain notice once its date has passed.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { StatusChip } from '@/core/ui/StatusChip'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { cardTitleLook } from '@/marketing/shared/blocks/looks'
import { CardSurface, MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { TitledSection } from '@/marketing/shared/TitledSection'
import { PlainTable } from '../PlainTable'
import { scheduledMaintenance, statusComponents, statusIncidents, statusTones, uptimeRows } from './statusTables'

/**
 * Component names and incident dates serve as React keys, so each must be unique within its list;
 * two incidents of one day need distinct date texts.
 */
export const StatusDetails = () => (
  <>
    <TitledSection eyebrow="Component overview" title="Service availability">
      <CardGrid columns={{ md: 2 }}>
        {statusComponents.map(({ name, status, description }) => (
          <CardSurface key={name}>
            <HeadingWithStatus heading={name} status={status} />
            <BodyText small>{description}</BodyText>
          </CardSurface>
        ))}
      </CardGrid>
    </TitledSection>
    <TitledSection title="Recent incidents">
      {statusIncidents.map(({ date, severity, issue, impact, resolution, status }) => (
        <CardSurface key={date}>
          <HeadingWithStatus heading={date} status={severity} />
          <Typography variant="body2">{issue}</Typography>
          <Detail label="Impact" text={impact} />
          <Detail label="Resolution" text={resolution} />
          <BodyText small>{status}</BodyText>
        </CardSurface>
      ))}
    </TitledSection>
    <TitledSection title="Scheduled maintenance">
      <NextMaintenance />
    </TitledSection>
    <TitledSection title="Uptime overview">
      <PlainTable
        label="Uptime overview"
        headers={['Period', 'Uptime', 'Downtime']}
        rows={uptimeRows.map(({ period, uptime, downtime }) => [period, uptime, downtime])}
      />
      <BodyText small>We guarantee a minimum uptime of 99.9% across all services.</BodyText>
    </TitledSection>
  </>
)

function NextMaintenance() {
  // Renamed to `hours` so that it does not shadow the browser's global window.
  const { date, passedAt, window: hours, affected, description } = scheduledMaintenance
  // Read at render, with no timer: a page left open keeps the announcement until something renders
  // it again. The exact instant of passedAt already counts as passed. A text that Date.parse
  // cannot read gives NaN, the comparison is then false, and the announcement stays.
  if (Date.now() >= Date.parse(passedAt)) return <MarketingCard body="No maintenance is planned." />
  return (
    <MarketingCard title="Next planned maintenance">
      <Detail label="Date" text={date} />
      <Detail label="Window" text={hours} />
      <Detail label="Affected" text={affected} />
      <BodyText small>{description}</BodyText>
    </MarketingCard>
  )
}

/**
 * Serves components by their status and incidents by their severity; both are looked up in
 * statusTones, and a word without an entry there gets undefined as its color.
 */
const HeadingWithStatus = ({ heading, status }: { heading: string; status: string }) => (
  <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 1 }}>
    <Typography component="h3" sx={{ ...cardTitleLook, fontSize: '1.0625rem' }}>
      {heading}
    </Typography>
    <StatusChip label={status} color={statusTones[status]} />
  </Stack>
)

const Detail = ({ label, text }: { label: string; text: string }) => (
  <Typography variant="body2">
    <strong>{label}:</strong> {text}
  </Typography>
)
