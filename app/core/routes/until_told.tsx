import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from './router'
import { HiddenTitle } from './title_id'

/**
 * Does what can't be undone. Neither finger, key, back nor link gets at anything until the work is over, which has to
 * end with telling its outcome: a message or page that it has opened, or what the page in sight then shows.
 */
export async function untilTold<T>(work: () => Promise<T>): Promise<T> {
  let uncover = () => {}
  const cover = (close: () => void) => {
    uncover = close
    return <HiddenTitle>{translate('loading')}</HiddenTitle>
  }
  void ZuviRouter.router.show(cover, { kind: 'dialog', isGate: true, barrierColor: 'transparent' })
  try {
    return await work()
  } finally {
    uncover()
  }
}
