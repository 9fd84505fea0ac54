import { preload } from 'react-dom'
import { translate } from '@/app/core/localization/translate'
import ride from '@/assets/images/BG-SLIDE1.png'
import wave from '@/assets/images/BG-SLIDE2.png'
import pond from '@/assets/images/BG-SLIDE3.png'
import { LottieAnimation, loadLottiePlayer } from '@/zuvi_ds/animations/lottie_animation'
import styles from './tour_pages.module.css'

// The first scene comes along with the tour's code, so that it slides in complete.
const firstFilm = import('@/assets/lottie/first_time_tour.json')
Promise.all([firstFilm, loadLottiePlayer()]).catch(() => {})
preload(ride, { as: 'image' })

interface TourSceneProps {
  ground: string
  load: () => Promise<{ default: object }>
}

function TourScene({ ground, load }: TourSceneProps) {
  return (
    <div className={styles.scene}>
      <img className={styles.ground} src={ground} alt="" />
      <LottieAnimation load={load} height="100%" />
    </div>
  )
}

/** What the tour tells, one page after the other. */
export const tourPages = [
  <div key="first" className={styles.first}>
    <h1 className={styles.text}>
      {translate('text_first_page_tour')}
      <b>{translate('text_first_page_tour2')}</b>
      {translate('text_first_page_tour3')}
    </h1>
    <TourScene ground={ride} load={() => firstFilm} />
  </div>,
  <div key="second" className={styles.second}>
    <h1 className={styles.text}>
      {translate('text_second_page_tour')}
      <br />
      {translate('text_second_page_tour2')}
    </h1>
    <TourScene ground={wave} load={() => import('@/assets/lottie/second_time_tour.json')} />
    <p className={styles.text}>
      {translate('text_second_page_tour3')}
      <br />
      {translate('text_second_page_tour4')}
    </p>
  </div>,
  <div key="third" className={styles.third}>
    <TourScene ground={pond} load={() => import('@/assets/lottie/third_time_tour.json')} />
    <h1 className={styles.text}>{translate('text_third_page_tour')}</h1>
  </div>,
  <div key="fourth" className={styles.fourth}>
    <TourScene ground={wave} load={() => import('@/assets/lottie/four_time_tour.json')} />
    <h1 className={styles.text}>{translate('text_four_page_tour')}</h1>
  </div>,
  <div key="fifth" className={styles.third}>
    <TourScene ground={pond} load={() => import('@/assets/lottie/five_time_tour.json')} />
    <h1 className={styles.text}>{translate('text_five_page_tour')}</h1>
  </div>,
]
