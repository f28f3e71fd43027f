import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../config/pagePaths'
import { createLoginState } from './createLoginState'

/** The way to the page that somebody had asked for goes on behind the login. */
export const openLoginPage = () => appHistory.push(pagePaths.Login, createLoginState())
