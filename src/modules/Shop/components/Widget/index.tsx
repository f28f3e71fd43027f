/*
 * Connects the widget to the context that provides its facilities.
 */
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import { Widget } from './Widget'

export default withModuleContext(SERVICE.FACILITY, 'withFacilities', true)(Widget)
