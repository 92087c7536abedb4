/*
 * Shows one saved payslip, picked by the id in the route, and lets the reader download its PDF.
 * The page component reads the metadata and chooses between loading rows, a failure with a way
 * back to the portal, and the summary. The summary component owns the download, so its pending and
 * failed states exist only once there is a payslip to show.
 */
import Download from '@mui/icons-material/DownloadOutlined'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { Link, useParams } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { Fact, Facts } from '@/core/ui/Facts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { periodLine } from '../ledger/finalizedPayrollRow'
import { payslipAmount } from './payslipAmount'
import { isCorrected, type PayslipMetadata, payslipMetadataQuery, savedPayslipsApi } from './savedPayslipsApi'

export function PayrollDownloadPage() {
  const { id } = useParams()
  // These are not exclusive: when a refetch fails, React Query keeps the earlier data beside the
  // error, so the alert and the summary can stand together. Before the first answer the payslip is
  // undefined and the title is plain "Payslip".
  const { data: payslip, isLoading, error, refetch } = useQuery(payslipMetadataQuery(id))
  return (
    <StandalonePage>
      <WorkspacePageHero title={payslip ? `Payslip for ${payslip.recruiter_name}` : 'Payslip'} maxWidth={800}>
        {isLoading && <LoadingRows label="Loading payroll document..." />}
        <FailureAlert error={error} fallback="Payroll not found or inaccessible." words="fixed" onRetry={refetch} />
        {error && (
          <Row>
            <Button component={Link} to="/payroll/portal">
              All payslips
            </Button>
          </Row>
        )}
        {payslip && <PayslipSummary key={id} id={id} payslip={payslip} />}
      </WorkspacePageHero>
    </StandalonePage>
  )
}

/**
 * The page mounts this with the id as its key, so another id starts with a fresh download action
 * and not with the last one's failure.
 */
function PayslipSummary({ id, payslip }: { id: string | undefined; payslip: PayslipMetadata }) {
  const download = useAction({
    // An empty file name falls back as well as a missing one, because of `||`: id 42 without a
    // name is saved as payroll-42.pdf.
    mutationFn: () => savedPayslipsApi.download(id, payslip.file_name || `payroll-${id}.pdf`),
  })
  return (
    <Stack useFlexGap spacing={2}>
      <Facts>
        <Fact label="Month:">{payslip.month}</Fact>
        <Fact label="Pay Period:">{periodLine(payslip) + (isCorrected(payslip) ? ' (corrected)' : '')}</Fact>
        <Fact label="Gross Pay:">{payslipAmount(payslip.gross_pay)}</Fact>
        <Fact label="Net Pay:">
          <strong>{payslipAmount(payslip.net_pay)}</strong>
        </Fact>
        <Fact label="Deductions:">{payslip.total_deductions ? payslipAmount(payslip.total_deductions) : 'N/A'}</Fact>
      </Facts>
      <Divider />
      <FailureAlert of={download} fallback="Failed to download the payroll file." words="fixed" />
      <Row>
        <Button
          variant="contained"
          startIcon={<Download />}
          loading={download.isPending}
          onClick={() => download.run()}
        >
          Download PDF
        </Button>
      </Row>
    </Stack>
  )
}
