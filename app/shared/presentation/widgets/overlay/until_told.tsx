import { useState, useSyncExternalStore } from 'react'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { HiddenTitle } from '@/app/core/routes/title_id'
import { LottiePage } from '../lottie/lottie_page'
import styles from './until_told.module.css'

/**
 * Does what can't be undone. Neither finger, key, back nor link gets at anything until the work is over, which has to
 * end with telling its outcome: a message or page that it has opened, or what the page in sight then shows.
 */
export async function untilTold<T>(work: () => Promise<T>): Promise<T> {
  let uncover = () => {}
  const cover = (close: () => void) => {
    uncover = close
    return <Cover />
  }
  void ZuviRouter.router.show(cover, { kind: 'dialog', isGate: true, barrierColor: 'transparent' })
  try {
    return await work()
  } finally {
    uncover()
  }
}

/** The page that was tapped shows what is being done. Where a link has led elsewhere meanwhile, nothing else would. */
function Cover() {
  const path = useSyncExternalStore(ZuviRouter.router.listen, () => ZuviRouter.actualPath())
  const [tapped] = useState(path)
  return (
    <>
      <HiddenTitle>{translate('loading')}</HiddenTitle>
      {path !== tapped && (
        <div className={styles.veil}>
          <LottiePage width={250} height={160} />
        </div>
      )}
    </>
  )
}
