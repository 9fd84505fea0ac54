import { useEffect } from 'react'
import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { HomePage } from '@/app/features/marketplace/home/pages'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { LottiePage } from '@/app/shared/presentation/widgets/lottie/lottie_page'
import { leaveSplash } from '../../utils/leave_splash'
import { SplashCubit } from '../cubit/splash_cubit'
import { liftFirstPicture } from '../first_picture'
import styles from './splash_page.module.css'

/** The moving mark, while the app finds out where to go. */
export function SplashPage() {
  useScreenName('zuvi_page_splash')
  return (
    <CubitProvider type={SplashCubit} start={(cubit) => cubit.checkUserLogged()}>
      <SplashMark />
    </CubitProvider>
  )
}

function SplashMark() {
  useCubitListener(SplashCubit, (state) => void leaveSplash(state === 'first_time'))
  useEffect(() => {
    liftFirstPicture()
    // Home opens with all that it is made of.
    HomePage.load().catch(() => {})
    for (const font of ['1em AppIcons', '1em CategoriasZuvi', '800 1em Nunito'])
      document.fonts.load(font).catch(() => {})
  }, [])
  return (
    <main className={styles.page}>
      <LottiePage />
    </main>
  )
}
