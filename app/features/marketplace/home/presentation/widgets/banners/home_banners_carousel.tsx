import {
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type CSSProperties,
  type MouseEvent,
} from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { usePage } from '@/app/core/routes/page'
import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import type { WeSlidePositionController } from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import { useReconnected } from '@/app/utils/hooks/use_reconnected'
import { windowSize } from '@/app/utils/hooks/use_window_size'
import { bannerSizeSelection } from '../../../utils/banner_size_selection'
import { runBannerAction } from '../../../utils/run_banner_action'
import { BannersCubit } from '../../cubit/banners_cubit'
import { useSwipe } from '../frame/use_swipe'
import { BannerPlaceholder } from './banner_placeholder'
import styles from './home_banners_carousel.module.css'
import { HomeBannersCarouselControls } from './home_banners_carousel_controls'

interface HomeBannersCarouselProps {
  /** Of the tab. */
  color: string
  /** The panel that lies before the banners. */
  panelController: WeSlidePositionController
}

/** What a home tab advertises, behind its panel. */
export function HomeBannersCarousel({ color, panelController }: HomeBannersCarouselProps) {
  const banners = useCubit(BannersCubit)
  useReconnected(() => banners.retry())
  const pages = useCubitState(BannersCubit, ({ banners }) => banners).flatMap(pageOf)
  // Mostly the picture is there. If it isn't, its place is kept a moment later, so that home opens at once.
  const keepsPlace = useDeferredValue(true, false)
  return (
    <div className={styles.carousel} data-color={color.toLowerCase()} style={{ '--tab': color } as CSSProperties}>
      <div className={styles.placeholder}>{keepsPlace && <BannerPlaceholder />}</div>
      {pages.length > 0 && <Pages pages={pages} panelController={panelController} />}
      <div className={styles.shade} />
    </div>
  )
}

interface Page {
  banner: Banners
  picture: string
}

/** Banners without a picture are left out. */
function pageOf(banner: Banners): Page[] {
  const picture = banner.media && bannerSizeSelection(banner.media, windowSize().width * devicePixelRatio)
  return picture ? [{ banner, picture }] : []
}

/** Lets the placeholder be seen. */
const missing = <i className={styles.missing} />

/** How the pages move: by themselves, by an arrow, and when the finger lets them go. */
const motions = {
  itself: '800ms cubic-bezier(0.4, 0, 0.2, 1)',
  arrow: '300ms linear',
  finger: 'var(--enter) var(--ease)',
}
const restMs = 10_000

interface PagesProps {
  pages: readonly Page[]
  panelController: WeSlidePositionController
}

/** An endless row, of which only the pages around the one in sight exist. */
function Pages({ pages, panelController }: PagesProps) {
  const screen = usePage()
  const track = useRef<HTMLDivElement>(null)
  // Places go on beyond the ends of the list.
  const [{ place, last }, setPlaces] = useState({ place: 0, last: 0 })
  const [reported] = useState(() => new Set<Banners>())
  const pageAt = (place: number) => pages.at(place % pages.length)!
  const { banner } = pageAt(place)

  const move = (place: number, motion: string, offset = 0) => {
    const { style } = track.current!
    style.transition = `transform ${motion}`
    style.transform = `translateX(calc(${-100 * place}% + ${offset}px))`
  }
  const turn = (by: number, motion: string) => {
    move(place + by, motion)
    if (by === 0) return
    setPlaces({ place: place + by, last: place })
    const { banner } = pageAt(place + by)
    if (reported.has(banner)) return
    reported.add(banner)
    new ZuviAnalytics().logBanner(banner)
  }
  const { isHeld, handlers } = useSwipe({
    onDrag: (offset) => move(place, '0s', offset),
    onTurn: (by) => turn(by, motions.finger),
  })

  const turnByItself = useEffectEvent(() => {
    const isLeftAlone =
      device.lifecycle.state === 'resumed' &&
      panelController.position < 1 &&
      !track.current!.querySelector(':focus-visible') &&
      track.current!.checkVisibility({ checkVisibilityCSS: true })
    if (isLeftAlone) turn(1, motions.itself)
  })
  /** A finger opens the banner that it touches, also while that moves away. */
  const open = ({ detail, clientX }: MouseEvent) => {
    const { left, width } = track.current!.getBoundingClientRect()
    const touched = detail > 0 ? Math.floor((clientX - left) / width) : place
    void runBannerAction(pageAt(touched).banner, screen)
  }
  const rests = isHeld || pages.length === 1
  useEffect(() => {
    if (rests) return
    const timer = setInterval(() => turnByItself(), restMs)
    return () => clearInterval(timer)
  }, [rests, place])

  const first = Math.min(place, last) - 1
  const near = Array.from({ length: Math.abs(place - last) + 3 }, (_, index) => first + index)
  return (
    <>
      <div className={styles.view} {...handlers} onClick={open}>
        <div ref={track} className={styles.track}>
          {near.map((near) => (
            <button
              key={near}
              className={styles.page}
              style={{ left: `${100 * near}%` }}
              aria-label={pageAt(near).banner.name}
              inert={near !== place}
            >
              <SharedOptimizedImage
                url={pageAt(near).picture}
                width="100%"
                height="100%"
                fit="scale-down"
                loading="eager"
                progressWidget={missing}
                errorWidget={missing}
              />
            </button>
          ))}
        </div>
      </div>
      <HomeBannersCarouselControls
        panelController={panelController}
        onTurn={(by) => {
          new ZuviAnalytics().logBannerTap(banner, by < 0 ? 'banner_left' : 'banner_right')
          turn(by, motions.arrow)
        }}
      />
      <HomeBannerCounterIndicator page={pages.indexOf(pageAt(place)) + 1} count={pages.length} />
    </>
  )
}

const HomeBannerCounterIndicator = ({ page, count }: { page: number; count: number }) => (
  <p className={styles.counter}>
    <b>{page}</b> / {count}
  </p>
)
