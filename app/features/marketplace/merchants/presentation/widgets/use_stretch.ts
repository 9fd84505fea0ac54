import { useEffect, type RefObject } from 'react'
import { followPull, giveWay, isAtStart } from '@/app/utils/touch/follow_pull'

type Part = RefObject<HTMLElement | null>

/** Lets a finger pull a merchant's page down beyond its start. The cover grows into the room above; what lies on it stays. */
export function useStretch(header: Part, cover: Part, controls: Part): void {
  useEffect(() => {
    const page = header.current!.parentElement!
    const parts = () => Array.from(page.children, (part) => part as HTMLElement)
    const stretch = (distance: number, isHeld: boolean) => {
      const zoom = 1 + distance / header.current!.offsetHeight
      for (const { style } of [...parts(), cover.current!, controls.current!]) {
        style.transition = isHeld ? 'none' : ''
        style.willChange = isHeld ? 'translate, scale' : ''
      }
      for (const { style } of parts()) style.translate = distance ? `0 ${distance}px` : ''
      controls.current!.style.translate = distance ? `0 ${-distance}px` : ''
      cover.current!.style.scale = distance ? `${zoom}` : ''
    }
    return followPull(page, {
      isFree: (touched) => page.dataset['still'] !== 'true' && isAtStart(touched, page),
      onMove: (distance) => stretch(giveWay(distance), true),
      onEnd: () => stretch(0, false),
    })
  }, [header, cover, controls])
}
