/*
 * Supplies the small parts of a year-end form's row: the status chip and the buttons for its audit
 * trail and PDF. The buttons show nothing themselves but hand the desk a description of what to
 * view.
 */
import History from '@mui/icons-material/HistoryOutlined'
import PictureAsPdf from '@mui/icons-material/PictureAsPdfOutlined'
import { IconAction } from '@/core/ui/IconAction'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { fetchFile } from '../common/payrollFiles'
import type { FormDesk } from './useFormDesk'
import { formFileName, type TaxForm, type TaxFormType, type YearEndRecordType } from './yearEndForms'

const FORM_NAMES: Record<YearEndRecordType, string> = { roe: 'ROE', t4: 'T4', w2: 'W-2' }
/**
 * A status without an entry here gets no color of its own, and an empty one is shown as a dash.
 */
const TAX_FORM_COLORS: Record<string, StatusColor> = { issued: 'success', approved: 'warning', rejected: 'error' }

export const TaxFormStatus = ({ status = '' }: { status?: string }) => (
  <StatusChip label={status || '-'} color={TAX_FORM_COLORS[status]} />
)

interface Props {
  type: YearEndRecordType
  id: number
  desk: FormDesk
}

/**
 * The label includes the record's id, which tells the buttons of different rows apart.
 */
export const AuditTrailButton = ({ type, id, desk }: Props) => (
  <IconAction
    label={`Audit Trail of ${FORM_NAMES[type]} ${id}`}
    hint="Audit Trail"
    onClick={() =>
      desk.view({ kind: 'audit', title: `${FORM_NAMES[type]} Audit History`, recordType: type, recordId: id })
    }
  >
    <History fontSize="small" />
  </IconAction>
)

interface PdfProps {
  type: TaxFormType
  form: TaxForm
  year: number
  desk: FormDesk
}

export function TaxFormPdfButton({ type, form, year, desk }: PdfProps) {
  const { id } = form
  // The PDF is fetched inside the function given to the desk, so a failed request can be reported
  // with the failure text. The file name makes the viewer offer a download beside the preview.
  const preview = () =>
    desk.fetchAndView(
      async () => ({
        kind: 'pdf',
        title: `${FORM_NAMES[type]} PDF Preview`,
        file: await fetchFile(`/yearend/${type}/${id}/export-pdf`),
        fileName: `${formFileName(type, year, form)}.pdf`,
      }),
      { failureText: 'PDF export failed.' },
    )
  return (
    <IconAction
      label={`Preview/Download PDF of ${FORM_NAMES[type]} ${id}`}
      hint="Preview/Download PDF"
      onClick={preview}
    >
      <PictureAsPdf fontSize="small" />
    </IconAction>
  )
}
