import { useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { HiddenTitle } from '@/app/core/routes/title_id'
import { savePicture } from '@/app/utils/phone/save_picture'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { utilItemDetailsSnackbar } from '../notices/util_item_details_snackbar'
import { utilShowOverlayDialog } from '../overlay/util_show_overlay_dialog'
import { Spinner } from '../spinner/spinner'
import styles from './preview_pic_amazon.module.css'
import { SharedOptimizedImage } from './shared_optimized_image'

/** Photos of an order in small, the latest first. */
export function ListPictureFromAmazon({ pictures, label }: { pictures: readonly string[]; label: string }) {
  return pictures.toReversed().map((url, index) => <PreviewPicAmazon key={index} url={url} label={label} />)
}

interface PhotoProps {
  url: string
  label: string
}

/** A photo of an order, which a tap enlarges. */
function PreviewPicAmazon({ url, label }: PhotoProps) {
  const zoomImage = () =>
    void utilShowOverlayDialog((close) => <ImageZoom url={url} label={label} onClose={close} />, 'rgb(0 0 0 / 80%)')
  return (
    <button className={styles.preview} onClick={zoomImage}>
      <SharedOptimizedImage url={url} label={label} width={65} height={55} progressWidget={null} />
    </button>
  )
}

function ImageZoom({ url, label, onClose }: PhotoProps & { onClose: () => void }) {
  const [isSaving, setIsSaving] = useState(false)
  const save = async () => {
    setIsSaving(true)
    const isSaved = await savePicture(url)
    setIsSaving(false)
    if (!isSaved) return utilItemDetailsSnackbar('var(--error-glow)', translate('trouble_loading'))
    onClose()
    utilItemDetailsSnackbar('var(--success)', translate('downloaded'), { icon: AppIcons.check })
  }
  return (
    <>
      <HiddenTitle>{label}</HiddenTitle>
      <div className={styles.zoom}>
        <SharedOptimizedImage url={url} label={label} width="100%" height="100%" fit="contain" loading="eager" />
        <button className={styles.save} disabled={isSaving} aria-busy={isSaving} onClick={() => void save()}>
          {isSaving ? <Spinner size={20} color="white" /> : <Icon icon={AppIcons.download} size={24} />}
          {translate('download')}
        </button>
      </div>
      <button className={styles.close} aria-label={translate('close')} onClick={() => onClose()}>
        <Icon icon={AppIcons.close} size={30} />
      </button>
    </>
  )
}
