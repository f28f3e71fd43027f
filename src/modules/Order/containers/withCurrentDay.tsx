/*
 * Wraps a page so that it is shown only for today or a later day, and otherwise leads to the start
 * of the service that the address belongs to.
 */
import type { ComponentType } from 'react'
import { Redirect, useParams } from 'wouter'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { useToday } from '@/helpers/dates/useToday'
import { menuModulePath, modulePath } from '../config'
import { ModuleContext } from '../types/ModuleContext'
import type { FacilitiesProps } from './FacilitiesProps'
import { useModuleContext } from './useModuleContext'

/** What was left open overnight gives way to the menus of the new day. */
export const withCurrentDay =
  (Page: ComponentType<FacilitiesProps>) => (props: FacilitiesProps) => {
    const { date = '' } = useParams()
    const today = useToday()
    const isMenu = useModuleContext() === ModuleContext.MENU
    if (parseLocalDate(date) >= parseLocalDate(today)) return <Page {...props} />
    // Replacing the entry keeps the past day out of the history, where going back would only lead
    // here again.
    return <Redirect to={isMenu ? menuModulePath : modulePath} replace />
  }
