import { useLayoutEffect, useRef } from 'react'
import { translate } from '@/app/core/localization/translate'
import type { WeSlidePositionController } from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './home_banners_carousel_controls.module.css'

interface HomeBannersCarouselControlsProps {
  panelController: WeSlidePositionController
  onTurn: (by: -1 | 1) => void
}

/** The arrows. They fade as the panel rises, and at its end give way to the banner below them. */
export function HomeBannersCarouselControls({ panelController, onTurn }: HomeBannersCarouselControlsProps) {
  const row = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => {
    const follow = () => {
      const { position } = panelController
      row.current!.style.opacity = `${1 - position}`
      row.current!.inert = position > 0.8
    }
    follow()
    return panelController.listen(follow)
  }, [panelController])
  return (
    <div ref={row} className={styles.controls}>
      <button aria-label={translate('previous_banner')} onClick={() => onTurn(-1)}>
        <Icon icon={AppIcons.arrowLeft} size={30} />
      </button>
      <button aria-label={translate('next_banner')} onClick={() => onTurn(1)}>
        <Icon icon={AppIcons.arrowRight} size={30} />
      </button>
    </div>
  )
}
