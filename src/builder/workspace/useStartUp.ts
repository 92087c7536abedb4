import useEventCallback from '@mui/utils/useEventCallback'
import { useEffect, useRef } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { importLabPresetFromServer } from '../lab/labImports'
import { loadBuilder } from '../operations/loading'
import { hasUnsavedEdits } from '../state/selectors'
import { useBuilder } from '../state/useBuilder'

const LAB_IMPORT = 'importLabPresetOnce'
/** The back end may still be writing the pages of a template that was just imported. */
const RELOAD_AFTER_IMPORT_MS = 300

/** Loads the site, and then does what the tool that opened the builder asked for. Gives the way to try again. */
export function useStartUp() {
  const builder = useBuilder()
  const location = useLocation()
  const navigate = useNavigate()
  const hasStarted = useRef(false)
  const isMounted = useRef(false)

  /** So that a reload of the browser does none of it again. */
  const forgetRequests = useEventCallback(() => {
    const query = new URLSearchParams(location.search)
    query.delete(LAB_IMPORT)
    if (isMounted.current) navigate({ search: query.toString(), hash: location.hash }, { replace: true })
  })

  const start = useEventCallback(async () => {
    const followsImport = Boolean(location.state?.postImportReload)
    const importsLabPreset = new URLSearchParams(location.search).get(LAB_IMPORT) === '1'
    builder.set({ suppressEmptyCanvas: followsImport })
    await loadBuilder(builder)
    if (builder.get().phase.name !== 'ready') return
    if (followsImport) {
      await new Promise((resolve) => setTimeout(resolve, RELOAD_AFTER_IMPORT_MS))
      if (isMounted.current && !hasUnsavedEdits(builder.get())) await loadBuilder(builder)
      builder.set({ suppressEmptyCanvas: false })
    }
    if (importsLabPreset) await importLabPresetFromServer(builder)
    if (followsImport || importsLabPreset) forgetRequests()
  })

  useEffect(() => {
    isMounted.current = true
    if (!hasStarted.current) void start()
    hasStarted.current = true
    return () => {
      isMounted.current = false
    }
  }, [start])

  return start
}
