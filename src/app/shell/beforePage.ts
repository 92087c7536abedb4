/*
 * Runs the shell's early steps in a fixed order, with the error filter registered first.
 */
import { buildSettings } from '@/core/settings'
import { analyticsIdDefault, companyBootMarker, devOverlayStub, shellErrorFilter } from './bootSteps'

shellErrorFilter()
devOverlayStub()
analyticsIdDefault(buildSettings.analyticsMeasurementId)
companyBootMarker(buildSettings.primaryHost)
