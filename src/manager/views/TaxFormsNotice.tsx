/*
 * Shows a page that holds no form itself but links to the views roe, T4 and W2, under the names
 * that the menu texts give them.
 */
import AccountBalance from '@mui/icons-material/AccountBalanceOutlined'
import Button from '@mui/material/Button'
import { Link } from 'react-router'
import { managerMenuTexts } from '@/core/i18n/resources/en/manager.menu'
import { useTexts } from '@/core/i18n/useTexts'
import { EmptyState } from '@/core/ui/EmptyState'
import { Row } from '@/core/ui/layout/Row'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { managerViewPath } from '../shared/managerViews'

export function TaxFormsNotice() {
  const texts = useTexts(managerMenuTexts)
  // The const assertion keeps each key a literal type instead of a plain string, so it can be
  // checked as a view key. The case of the keys counts, since they go into the path as written
  // here.
  const forms = [
    ['roe', texts.roe],
    ['T4', texts.t4],
    ['W2', texts.w2],
  ] as const
  return (
    <WorkspacePageHero title={texts.tax}>
      <EmptyState
        icon={<AccountBalance />}
        title="Tax forms stand under “ROE”, “T4” and “W2”."
        action={
          <Row>
            {forms.map(([key, label]) => (
              <Button key={key} variant="outlined" component={Link} to={managerViewPath(key)}>
                {label}
              </Button>
            ))}
          </Row>
        }
      />
    </WorkspacePageHero>
  )
}
