/*
 * Turns a city's data into its label: name, colour, reward, notice and protection countdown.
 * SetData works on a copy and evaluates effect() once, so that the effect on the map and the
 * notice agree. follow() is separate and uses the stored position to show, hide and move the label
 * as the camera moves. When the countdown ends, the label asks the server for the city's fight
 * data.
 */
#include "features/worldmap/Com_MapCityName.h"

#include <glm/common.hpp>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/countries.h"
#include "engine/world/camera.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Strategy.h"
#include "stores/MapCities.h"
#include "ui/HidesCoveredParts.h"
#include "ui/TextColorManager.h"
#include "ui/wobble.h"
#include "ui/world_anchor.h"

using LanguageManager::GetTextByKey;

namespace {

constexpr int friendly = 10, allied = 7, hostile = 11;  // indices of text colours

bool isContested(std::int32_t city) {
  const auto* row = ConfigUtil::mConfigCityData.find(city);
  return row && row->Activity == 1;
}

}  // namespace

void Com_MapCityName::OnLoadedUIObj() {
  node().add<HidesCoveredParts>();
  setOnClick([this] { GameMsgHandler::SendStrategyCityInfo(cData.cityID); }, Img_StateIconBG);
  wobble(scope(), Img_StateIconBG.node());
}

void Com_MapCityName::SetData(const MapCityData& cdata) {
  cData = cdata;
  const auto name = GetTextByKey(cData.cityName);
  Txt_cityname->setPlain(cData._allianceName.empty() ? name : "[" + cData._allianceName + "] " + name);
  // Any holder that is neither the player's clan nor an ally counts as hostile, which includes a
  // city that nobody holds.
  const int color = cData.ownership == EOwnership::我方 ? friendly : cData.ownership == EOwnership::同盟 ? allied : hostile;
  Txt_cityname->setColor(TextColorManager::GetColorByIndex(color));
  Img_cityicon.show(UIDataManager::GetWorldMapNameIcon(cData.CountryId));
  showState();

  const auto shown = effect();
  MainManager::WMap().SetEffectPos(cData, shown);
  SetCityNotice(shown == CityEffect::Attackable);
  // A contested city gets 0, which hides the countdown: its shield depends on the contest and not
  // on a time.
  SetProtectedTime(isContested(cData.cityID) ? 0 : UIDataManager::secondsUntil(cData.protectedUntil));
}

// The first match wins. A contested city is either Attackable or under a Shield, whatever its
// protection. For other cities protection comes before being the next target, and Fire appears
// only if neither applies and some of the city's NPCs are dead. A county contest counts only for
// clan members; a royal one counts for everybody.
CityEffect Com_MapCityName::effect() const {
  using enum CityEffect;
  const auto id = cData.cityID;
  if (isContested(id))
    return mapCities().isRoyalContestOpen(id) || (mapCities().isCountyContestOpen(id) && UserDataManagerClient::IsInClan())
               ? Attackable
               : Shield;
  if (mapCities().CityIsProtected(id)) return Shield;
  if (mapCities().isNextTarget(id)) return Attackable;
  const auto* city = mapCities().DictCity.find(id);
  return city && !city->CityInfoBase.IsNpcAllAlive ? Fire : None;
}

// Shows what the player's clan wins if it conquers the city: a chest for a town that no clan holds, otherwise revenue.
void Com_MapCityName::showState() {
  const auto* row = ConfigUtil::mConfigCityData.find(cData.cityID);
  const bool chest = row && isTown(row->CityType) && cData.allianceID == 0;
  // The test for 0 stands on its own so that an unheld city shows its reward even if the player's
  // GuildUid is 0 too. Only a city of the player's own clan hides it.
  Tran_CityState.setActive(cData.allianceID == 0 || cData.allianceID != lord().GuildUid);
  Img_StateIcon.show(chest ? "ui_cccc_icon_baoxiang" : "ui_icon_jinbi_s");
  Txt_StateName.show(chest ? GetTextByKey("map_city_tips1") : "");
}

void Com_MapCityName::SetCityNotice(bool attackable) {
  const auto* state = ConfigUtil::mConfigStateData.find(lord().StateId);
  // The state's neutral city counts as home only as long as MyCapitalCity is 0. Home comes before
  // attackable, both in the choice of text and in the colour.
  const bool home = state && state->NeutralCity == cData.cityID && lord().MyCapitalCity == 0;
  const char* notice = home                                  ? "Map_info_2"
                       : attackable                          ? "Map_info_1"
                       : cData.ownership == EOwnership::我方 ? "Map_info_3"
                                                             : nullptr;
  Img_NoticeIcon.setActive(notice && UserDataManagerClient::IsInClan());
  if (!notice) return;
  Txt_Noticetext.show("(" + GetTextByKey(notice) + ")");
  Txt_Noticetext->setColor(TextColorManager::GetColorByIndex(attackable && !home ? hostile : friendly));
}

void Com_MapCityName::SetProtectedTime(std::int64_t seconds) {
  Sld_EndTime.setActive(seconds > 0);
  if (seconds <= 0) return Txt_time.say("");
  // The constant is in minutes and the countdown in seconds: a value of 30 gives a full slider at
  // 1800 s.
  const double minutes = UIDataManager::constant<double>(EGlobalId::城破后保护时间);
  const auto over = [this] {
    Sld_EndTime.setActive(false);
    sendInBackground(C2G_Strategy_FightInfo{cData.cityID});
  };
  Txt_time.start(seconds, {.allTime = minutes * 60, .slider = Sld_EndTime.get(), .rFunc = over, .type = TimeState::MM_SS});
}

void Com_MapCityName::follow() {
  const auto* camera = world::Camera::main();
  if (!camera) return;
  const auto seen = camera->worldToViewport(cData.cPostion);
  const auto offCentre = glm::abs(glm::vec2(seen) - 0.5f);
  // The viewport runs from 0 to 1, so these limits accept x from -0.1 to 1.1 and y from -0.15 to
  // 1.15. The margin keeps a label whose city is just past the edge. A point behind the camera has
  // z <= 0 and is rejected, though its x and y may look valid.
  const bool inSight = seen.z > 0 && offCentre.x < 0.6f && offCentre.y < 0.65f;
  node().setActive(inSight);
  if (inSight) placeOver(node(), cData.cPostion);
}
