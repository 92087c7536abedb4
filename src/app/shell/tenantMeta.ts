/*
 * Starts the tenant's sharing tags on load and waits for nothing.
 */
import { buildSettings } from '@/core/settings'
import { tenantMetaBootstrap } from './tenantSharingTags'

void tenantMetaBootstrap(buildSettings.primaryHost)
