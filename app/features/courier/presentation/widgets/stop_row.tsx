import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { SharedSearchInputAddress } from '@/app/shared/presentation/widgets/input_search/shared_search_input_address'
import { sharedSnackBar } from '@/app/shared/presentation/widgets/notices/shared_snack_bar'
import type { RouteMapModel } from '../../data/models/route_map_model'
import { mapRouteRouter } from '../../utils/map_route_router'
import { tellRefusal } from '../../utils/tell_refusal'
import { mostStops, RouteMapCubit } from '../cubit/route_map_cubit'
import styles from './stop_row.module.css'

/** A stop among the others. While one is being edited, the others wait. */
export function StopRow({ stop }: { stop: RouteMapModel }) {
  const route = useCubit(RouteMapCubit)
  const page = usePage()
  const { routeEditing, isRoundTrip } = useCubitState(RouteMapCubit)
  const isEdited = routeEditing?.indexID === stop.indexID
  const isWaiting = routeEditing !== undefined && !isEdited
  const { name, isValid, nameLetter, indexID } = isEdited ? routeEditing : stop

  const edit = () => {
    if (!routeEditing) route.editRoute(stop)
    void page.push('/map_routes/map-routes-edit')
  }
  const remove = async () => {
    if (route.state.areAdjacentPointsEqual(indexID)) return tellRefusal('point_repeat_map_delete')
    if (!(await askToRemove(nameLetter, isRoundTrip && indexID === 0))) return
    route.deleteRoute(stop)
    const aboveButton = '0 15px calc(80px + var(--inset-bottom))'
    sharedSnackBar({ style: { fontSize: innerWidth > 390 ? 16 : 13 }, margin: aboveButton })
    if (route.state.routes.length === 0) void mapRouteRouter({ newRoute: true })
  }
  return (
    <div className={styles.stop} data-is-waiting={isWaiting}>
      <SharedSearchInputAddress
        showAvatar
        letter={nameLetter}
        avatarColor={isEdited ? 'var(--brand)' : undefined}
        showMoreIcon={indexID + 1 < mostStops || isRoundTrip}
        readOnly
        hintText={name}
        color={isValid ? 'var(--ink)' : 'var(--delete)'}
        fillColor="var(--paper-off)"
        borderColor={isValid ? (isEdited ? 'var(--brand)' : 'var(--line)') : 'var(--delete)'}
        showEditRemove
        editColor={isEdited ? 'var(--brand)' : undefined}
        removeColor={isWaiting ? 'var(--ink-faint)' : undefined}
        onEdit={edit}
        onRemove={() => void remove()}
      />
    </div>
  )
}

function askToRemove(letterStep: string, isStartOfRoundTrip: boolean): Promise<boolean> {
  const [title, body] = isStartOfRoundTrip
    ? [translate('route_delete_point_roundtrip'), translate('route_delete_point_text_roundtrip')]
    : [translate('route_delete_point_title'), translate('route_delete_point_text', { letterStep })]
  return showMessageCard({
    title,
    body,
    btnName: translate('route_delete_point_btn'),
    secondBtnName: translate('route_delete_point_cancel'),
  })
}
