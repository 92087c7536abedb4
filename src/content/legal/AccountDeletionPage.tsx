/*
 * Shows the account deletion instructions in the shared legal page form.
 */
import { accountDeletion } from './documents/accountDeletion'
import { LegalPage } from './LegalPage'

export const AccountDeletionPage = () => <LegalPage {...accountDeletion} />
