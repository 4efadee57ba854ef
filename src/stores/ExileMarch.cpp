/*
 * Converts the server's records of own, enemy and supporting armies to one common form of march,
 * and works out from the server's clock where the army is. phase() is the basis: currentMap() and
 * legOn() turn its result into a map and a line to draw. The lengths of the stretches come from
 * ExileArmyData.
 */
#include "stores/ExileMarch.h"

#include <algorithm>
#include <tuple>

#include "data/server_clock.h"
#include "stores/ExileArmyData.h"

using enum EExileArmyState;
using enum EMarchLineType;

double shareDone(DateTime start, DateTime end) {
  const auto now = UIDataManager::ServerDateTime();
  // The end is tested first, so equal times give 1 and never a division by zero. Example: 50 s
  // into a march of 200 s gives 0.25.
  return now >= end ? 1 : now <= start ? 0 : (now - start).TotalSeconds() / (end - start).TotalSeconds();
}

// A past end gives 0. The upper limit keeps the conversion to int from overflowing.
int secondsUntil(DateTime end) { return int(std::clamp((end - UIDataManager::ServerDateTime()).TotalSeconds(), 0., 1e9)); }

namespace {

ExileMap home() { return ExileArmyData::Instance().mSelfExileIndex(); }

ExileMap targetOf(const CLS_ExileInfoArmyAtt& army) {
  return army.ArmyType == EExileArmyType::摸金寻宝队伍 ? ExileMap(army.ThuntPosOpp) : ExileMap(army.InfoSimpleOpp.ExileIndex);
}

}  // namespace

template <class Army>
ExileMarch::ExileMarch(EMapLineType kind, const Army& army, EExileArmyState state, const CLS_ExileInfoSimple& other,
                       ExileMap from, ExileMap to)
    : kind(kind),
      uid(army.ArmyUid),
      state(state),
      other(other),
      fromMap(from),
      toMap(to),
      start(army.VectorMy),
      exit(army.VectorMyExit),
      entry(army.VectorOppEntry),
      end(army.VectorOpp),
      DtStart(army.DtStart),
      DtEnd(army.DtEnd) {}

ExileMarch::ExileMarch(const CLS_ExileInfoArmyAtt& army)
    : ExileMarch(EMapLineType::队伍出征, army, army.ArmyState, army.InfoSimpleOpp, home(), targetOf(army)) {
  // The record names the player's side as the start even on the way back, so a returning march is
  // turned round here.
  if (!isReturning(state)) return;
  std::swap(fromMap, toMap);
  std::swap(start, end);  // exit and entry aren't swapped, because the gates are at the same positions on every map
}

ExileMarch::ExileMarch(const CLS_ExileInfoArmyInva& army)
    : ExileMarch(EMapLineType::敌军进攻, army, army.ArmyState, army.InfoSimple, army.InfoSimple.ExileIndex, home()) {}

// Support marches get a fixed state, so legOn() has to recognise their arrival by the phase.
ExileMarch::ExileMarch(const CLS_ExileInfoArmySupport& army)
    : ExileMarch(EMapLineType::友军支援, army, 支援途中, army.InfoSimple, army.InfoSimple.ExileIndex, home()) {}

bool ExileMarch::operator==(const ExileMarch& other) const {
  const auto shown = [](const ExileMarch& march) {
    return std::tuple(march.kind, march.uid, march.state, march.other.Puid, march.start.X, march.start.Y, march.end.X,
                      march.end.Y, march.DtStart, march.DtEnd);
  };
  return shown(*this) == shown(other) && fromMap == other.fromMap && toMap == other.toMap;
}

float ExileMarch::timeShare() const {
  const bool scouts = kind == EMapLineType::队伍出征 && (state == 侦查途中 || state == 侦查撤回途中);
  return scouts ? ExileArmyData::scoutingShare() : 1;
}

EMarchLineType ExileMarch::phase() const {
  // While an army is digging for a treasure, DtStart and DtEnd are the start and end of the digging, not of the march.
  if (state == 摸金寻宝驻扎中) return fromMap == toMap ? 起点地图等待 : 终点地图等待;
  const auto elapsed = std::int64_t((UIDataManager::ServerDateTime() - DtStart).TotalSeconds());
  if (fromMap == toMap) return elapsed < std::int64_t((DtEnd - DtStart).TotalSeconds()) ? 起点地图行军 : 起点地图等待;
  // The time between the maps is always calculated from home to the other map, whichever way the
  // army marches, so both directions take equally long.
  const std::pair<int, EMarchLineType> stretches[]{
      {ExileArmyData::Exile同地图距离所需秒数(start, exit), 起点地图行军},
      {ExileArmyData::secondsBetween(home(), fromMap == home() ? toMap : fromMap), 起点地图等待},
      {ExileArmyData::Exile同地图距离所需秒数(entry, end), 终点地图行军},
  };
  // `until` is the end of the current stretch, in seconds since DtStart. Example: stretches of 20,
  // 100 and 30 s end at 20, 120 and 150, so after 70 s the army is out of sight. With a time share
  // of 0.5 they end at 10, 60 and 75, and it is already on the target map.
  float until = 0;
  for (const auto& [seconds, phase] : stretches)
    if (until += float(seconds) * timeShare(); float(elapsed) < until) return phase;
  return 终点地图等待;
}

ExileMap ExileMarch::currentMap() const {
  if (state == 未出发 || state == 支援驻扎中 || state == 摸金寻宝秘宝消失解散) return home();
  // The comparison relies on the order of EMarchLineType. An army out of sight still counts as
  // being on the map it left.
  return phase() >= 终点地图行军 ? toMap : fromMap;
}

std::optional<ExileMarch::Leg> ExileMarch::legOn(ExileMap map) const {
  const bool own = kind == EMapLineType::队伍出征, leaves = map == fromMap, arrives = map == toMap;
  if ((own && (state == 未出发 || state == 摸金寻宝秘宝消失解散)) || (!leaves && !arrives)) return {};
  const auto now = phase();
  const bool arrived = now == (fromMap == toMap ? 起点地图等待 : 终点地图等待);
  // Own armies are inside a base or in a treasure fight according to their state, supporters once
  // they have arrived, and enemies never.
  const bool inside = own ? state == 支援驻扎中 || state == 摸金寻宝战斗中 : kind == EMapLineType::友军支援 && arrived;
  const bool here = now >= 终点地图行军 ? arrives : leaves;
  // Within one map, `leaves` and `arrives` are both true, so the line runs straight from start to
  // end. Otherwise it runs from start to exit on the first map and from entry to end on the
  // second.
  return Leg{ExileArmyTool::ToVector3(leaves ? start : entry), ExileArmyTool::ToVector3(arrives ? end : exit), here && !inside};
}

bool ExileMarch::isFightingOn(ExileMap map) const { return map == toMap && (state == 进攻战斗中 || state == 摸金寻宝战斗中); }
