/*
 * Gathers the photos of the parcel and shows what became of them. TakePhotoWidget draws the list
 * held by RouteMapCubit; askForPhotos opens a sheet and hands the files it gets back to the cubit,
 * and PreviewPic removes a photo through the same cubit. No list of photos is kept here, so every
 * change comes back as new cubit state.
 */
import { useEffect, useRef, type ReactNode } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { HiddenTitle } from '@/app/core/routes/title_id'
import { BottomSheetSize, showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import warningError from '@/assets/icons/warning-error-m.png'
import warning from '@/assets/icons/warning.png'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { mostPhotos, RouteMapCubit } from '../../cubit/route_map_cubit'
import type { ParcelPhoto } from '../../cubit/route_map_state'
import { SharedUploadBtn } from './shared_upload_btn'
import styles from './take_photo_widget.module.css'

/** Up to two photos, by which the courier recognises the parcel. */
export function TakePhotoWidget() {
  const route = useCubit(RouteMapCubit)
  // Full means mostPhotos, and then the upload button is gone. With room for two and one photo
  // present, the sheet is asked for 2 - 1 = 1 more.
  const { pictures, isReadingPictures, hasLostPictures } = useCubitState(RouteMapCubit)
  const color = pictures.length > 0 ? 'var(--brand)' : '#ffc107'
  // The photos are drawn from last to first, and the keys count down with them. With two photos
  // the keys are 2 and 1, so a photo added at the end of the list gets a new key while the earlier
  // ones keep theirs and are not built again.
  return (
    <AppExpansionTile
      title={translate('general_instructions')}
      leading={<Icon icon={AppIcons.shieldCheck} size={26} color={color} />}
      padding="20px 20px 0"
      initiallyExpanded
    >
      <div className={styles.parcel}>
        <h3>{translate('photos_ref_title')}</h3>
        <p>
          {translate('photos_text1')}
          <b>{translate('photos_text2')}</b>
        </p>
        <div className={styles.photos}>
          {pictures.length < mostPhotos && (
            <SharedUploadBtn
              isLoading={isReadingPictures}
              onPressed={() => askForPhotos(mostPhotos - pictures.length, (photos) => void route.addPictures(photos))}
            />
          )}
          {pictures.toReversed().map((picture, index) => (
            <PreviewPic key={pictures.length - index} picture={picture} />
          ))}
        </div>
        {hasLostPictures && <Warning sign={warning}>{translate('error_download_amazon_images')}</Warning>}
        {pictures.some(({ isAccepted }) => !isAccepted) && (
          <Warning sign={warningError}>{translate('image_description_error')}</Warning>
        )}
      </div>
    </AppExpansionTile>
  )
}

function PreviewPic({ picture }: { picture: ParcelPhoto }) {
  const route = useCubit(RouteMapCubit)
  const image = useRef<HTMLImageElement>(null)
  const { file, isAccepted } = picture
  // The address made for a file holds that file in memory until it is revoked, so it is given up
  // when the file changes or the photo goes. It is written straight to the image, which needs no
  // second render; the image is always drawn, so its ref is filled before the effect runs.
  useEffect(() => {
    const url = URL.createObjectURL(file)
    image.current!.src = url
    return () => URL.revokeObjectURL(url)
  }, [file])
  return (
    <span className={styles.photo} data-is-accepted={isAccepted}>
      <img ref={image} alt="" />
      <button aria-label={`${translate('remove')} ${file.name}`} onClick={() => route.removePicture(picture)}>
        <Icon icon={AppIcons.close} size={16} />
      </button>
    </span>
  )
}

/** Comes into sight by itself. */
function Warning({ sign, children }: { sign: string; children: ReactNode }) {
  // In here this name hides the imported picture of the same name, which is why the picture comes
  // in as sign.
  const warning = useRef<HTMLParagraphElement>(null)
  // With no dependencies this runs when the warning appears, not on later renders. A warning that
  // goes and comes back is a new one and scrolls again; 'nearest' leaves the page still if it is
  // already in full view.
  useEffect(() => {
    // Gives back a promise, which React would take for the way to clean up.
    warning.current?.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
  }, [])
  return (
    <p ref={warning} role="alert" className={styles.warning}>
      <img src={sign} width={37} height={37} alt="" />
      {children}
    </p>
  )
}

/** The photos come from the camera or the gallery. Whoever has forbidden both is led to the phone's settings. */
function askForPhotos(most: number, onPhotos: (photos: readonly File[]) => void): void {
  // Shared by both ways of getting photos. An empty result leaves the sheet open, so the customer
  // can try the other way; with photos, the sheet is closed before they are handed on.
  const ask = async (close: Close, getPhotos: () => Promise<readonly File[]>) => {
    try {
      const photos = await getPhotos()
      if (photos.length === 0) return
      close()
      onPhotos(photos)
    } catch {
      // When getPhotos rejects, the sheet has not been closed and is still there on the way back
      // from the settings.
      await device.location.openAppSettings()
    }
  }
  // Wraps the single photo in a list, so that ask can treat the camera like the gallery. It needs
  // no limit, as the sheet is opened only while there is room for at least one.
  const takeOne = async () => {
    const photo = await device.photos.take()
    return photo ? [photo] : []
  }
  showZuviBottomSheet(
    (close) => (
      <div className={styles.ways}>
        <HiddenTitle>{translate('add_photos')}</HiddenTitle>
        <button onClick={() => void ask(close, takeOne)}>
          <Icon icon={AppIcons.camera} size={26} color="var(--brand)" />
          {translate('take_photo')}
        </button>
        <button onClick={() => void ask(close, () => device.photos.choose(most))}>
          <Icon icon={AppIcons.image} size={26} color="var(--brand)" />
          {translate('choose_photo')}
        </button>
      </div>
    ),
    { bottomSheetSize: BottomSheetSize.dynamic, showHeader: false, opacity: 0.8 },
  )
}
