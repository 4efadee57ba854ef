/*
 * Keeps a label over a building and shows what can be done there. Init() ties the label to the
 * building's node, and RefreshData() then sets every part from the latest record, so it can be
 * called again at any time. The two overloads serve the fief and the clan's city and share
 * showName(). A tap on the icon only sends a request and sets willRunAction; the next
 * RefreshData() for the fief uses up that flag and plays the fade. Timers and animations run
 * between refreshes, and onLateUpdate() moves the label with the building.
 */
#include "features/city/Com_CityBuildInformation.h"

#include <cmath>

#include "app/DispatcherName.h"
#include "data/UserDataManagerClient.h"
#include "data/building_rows.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/buildings.h"
#include "data/tables/functions.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "engine/real_time.h"
#include "engine/ui/alpha_group.h"
#include "handlers/BuildingPlayer.h"
#include "handlers/Speedup.h"
#include "protocol/core/player_flags.h"
#include "resources/sound_keys.h"
#include "stores/ClanDataManager.h"
#include "ui/HidesCoveredParts.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/play_effect.h"
#include "ui/wobble.h"
#include "ui/world_anchor.h"

using enum EBuildingType;

namespace {

// Values of ConfigBuildingPlayer::TipsType: what a tap on the building's icon does. Harvest: collects resources. Recruits:
// collects new soldiers. Banquet: opens the banquet hall.
enum { Harvest = 1, Recruits = 2, Banquet = 3 };

// Returns null for buildings that don't recruit. showWork() relies on this to skip the recruitment
// countdown.
const char* campIcon(EBuildingType type) {
  switch (type) {
    case 步兵营: return "ui_zjm_icon_rw_bubing";
    case 骑兵营: return "ui_zjm_icon_rw_qibing";
    case 弓兵营: return "ui_zjm_icon_rw_gongbing";
    default: return nullptr;
  }
}

// Goes from the building's row to the system that opens it, and from there to the required level.
// If either row is missing, the result is 0, which doesn't lock the building at any level from 0
// up.
int unlockLevelOf(int place) {
  const auto* row = ConfigUtil::mConfigBuildingPlayerData.find(place);
  const auto* system = row ? ConfigUtil::mConfigSyOpenData.find(row->OpenLevel) : nullptr;
  return system ? system->OpenLevel : 0;
}

// Makes the node wobble if it is visible, otherwise stops the animation.
void keepWobbling(Tween& wobbling, Scope& scope, Node& node) {
  // An animation that is already running is left alone, so repeated refreshes don't restart it.
  if (!node.activeSelf()) wobbling.kill();
  else if (!wobbling.running()) wobbling = wobble(scope, node);
}

// Shows a countdown of `left` seconds on the slider, and hides `group` when the countdown ends.
void countDown(Ref<Com_Time>& time, UIBase& plate, const Tran& group, ui::Slider& slider, double left, double total) {
  group.setActive(true);
  // The timer is created at the first countdown and reused afterwards.
  if (!time) {
    time = MainManager::UI().createUI<Com_Time>(plate, slider.node());
    time->SetFontSize(16);
  }
  // The callback keeps a reference to `group`, which must therefore outlive the countdown. The
  // callers pass controls of the label itself.
  time->SetTime(std::floor(left), {.allTime = total, .slider = &slider, .rFunc = [&group] { group.setActive(false); }});
}

}  // namespace

void Com_CityBuildInformation::OnLoadedUIObj() {
  node().add<HidesCoveredParts>();
  Txt_GetNumer.show("");
  // These parts stay hidden until a refresh finds a reason to show them.
  for (const ControlBase* part : std::initializer_list<const ControlBase*>{&Img_IconBg, &Tran_ProgressBg, &Tran_ProgressBg1,
                                                                           &Btn_buildforfree, &Img_Tips, &Tran_BoxAward})
    part->setActive(false);
  setOnClick([this] { onGetClick(); }, Img_IconBg, UIResidentSound::generic_resourceget);
  // Reads posId at the time of the tap, because it is still 0 when this handler is set.
  setOnClick([this] { GameMsgHandler::Send_BuildingPlayer_SpeedupComplete(posId, ESpeedupType::快速完成); }, Btn_buildforfree);
  setOnClick(
      [] {
        // Must be set before OpenClan(). It is false for a player without a clan.
        ClanDataManager::Instance().GotoClanbox = UserDataManagerClient::IsInClan();
        MainManager::OpenUI().OpenClan();
      },
      Img_BoxIcon);
  listen(DispatcherName::Com_CityBuildInformationm_RedPoint, [this] { RefreshRedPoint(); });
}

void Com_CityBuildInformation::onLateUpdate() {
  if (objPos) placeOver(node(), objPos->worldPosition());
  // The bubble for a harvest and "免费完成" are side by side if both are visible.
  const bool both = Img_IconBg.node().activeSelf() && Btn_buildforfree.node().activeSelf();
  Img_IconBg.node().changeRect([both](Rect& rect) { rect.anchoredPosition.x = both ? -44 : 0; });
  Btn_buildforfree.node().changeRect([both](Rect& rect) { rect.anchoredPosition.x = both ? 34 : 0; });
}

// --- buildings in the fief, the player's own city -----------------------------------------------------------------------

void Com_CityBuildInformation::Init(Node* building, const CLS_BuildingPlayerInfo& info) {
  // Without a building, the label keeps its previous state.
  if (!building) return;
  objPos = *building;
  RefreshData(info);
  Img_BuildIcon.show(UIDataManager::GetIconNameByIdIndex(info.Id));
}

int Com_CityBuildInformation::TipsType() const {
  const auto* place = ConfigUtil::mConfigBuildingPlayerData.find(posId);
  return place ? place->TipsType : 0;
}

void Com_CityBuildInformation::RefreshData(const CLS_BuildingPlayerInfo& info, bool _IsRun) {
  // posId comes first because unlockLevelOf() and TipsType() look up the building by it.
  // showName() must then run before showWork() and RefreshRedPoint(), which read the mBuildingType
  // that it sets.
  posId = info.Id;
  totalStock = info.Stock;
  const auto type = EBuildingType(info.BuildingType);
  const auto* row = UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType::Fief, type, 1);
  showName(type, info.Level, row ? row->Maxlevel : 0, unlockLevelOf(posId));
  if (type == 活动建筑) showEvent();
  showWork(info);
  showIcon(info, _IsRun);
  RefreshRedPoint();
}

void Com_CityBuildInformation::showName(EBuildingType type, int level, int maxLevel, int unlockLevel) {
  mBuildingType = type;
  // If the required level is 10 and the player has level 8, the lock is shown and the number is
  // blank. An unlocked building with a single level shows neither.
  const bool hasLevels = maxLevel > 1, locked = UserDataManagerClient::GetUserLevel() < unlockLevel;
  Txt_BuildName.show(UIDataManager::GetBuildName(type));
  Img_LevelBg.setActive(hasLevels || locked);
  Img_Lock.setActive(locked);
  Txt_BuildLevel.show(hasLevels && !locked ? std::to_string(level) : "");
}

void Com_CityBuildInformation::showEvent() {
  Img_NameBgimage.show("ui_zjm_yh_hdtj_mp");
  // The flag makes sure that repeated refreshes add the effect only once.
  if (!std::exchange(sparkles_, true)) showEffect("eff_huodong_tj_ui", Tran_effposimage.node());
}

void Com_CityBuildInformation::showWork(const CLS_BuildingPlayerInfo& info) {
  // BuildEndMs is used as the time left, not as a point in time: 90500 gives 90.5 seconds, which
  // countDown() rounds down to 90.
  Tran_ProgressBg.setActive(info.IsInBuilding);
  if (info.IsInBuilding)
    countDown(m_time, *this, Tran_ProgressBg, *Sld_BuildPergress, double(info.BuildEndMs) / 1000, info.CostTime.TotalSeconds());

  // Hidden first, so that the bar is visible only if a recruitment is still running.
  Tran_ProgressBg1.setActive(false);
  if (const auto* icon = campIcon(mBuildingType)) {
    const auto& recruiting = info.RecruitInfo;
    const double total = (recruiting.DtRecruitEnd - recruiting.DtRecruitStart).TotalSeconds();
    // Recruitment has a fixed end time, so the time left is measured against the server's clock.
    const double left = (recruiting.DtRecruitEnd - UIDataManager::ServerDateTime()).TotalSeconds();
    Img_buildworktype.show(icon);
    const bool recruits = ERecruitStatus(recruiting.ERecruitStatus) == ERecruitStatus::募兵中;
    if (recruits && left > 0 && total > 0) countDown(m_time1, *this, Tran_ProgressBg1, *Sld_BuildPergress1, left, total);
  }

  offerFreeFinish(info);
}

void Com_CityBuildInformation::offerFreeFinish(const CLS_BuildingPlayerInfo& info) {
  // Stops the timer of the previous refresh. Otherwise it could show the button for a construction
  // that has since changed or ended.
  free_.end();
  const auto* vip = UIDataManager::GetVipPrivilege();
  // Milliseconds until the rest of the construction is short enough to be free. With 300000 left
  // and 120000 free, the button appears after 180 seconds; with 100000 left, it appears at once.
  const auto wait = vip ? info.BuildEndMs - vip->FreeBiuld : 0;
  const auto offer = [this](bool offered) {
    Btn_buildforfree.setActive(offered);
    keepWobbling(wobbling_[1], scope(), Btn_buildforfree.node());
  };
  offer(vip && info.IsInBuilding && wait <= 0);
  if (info.IsInBuilding && wait > 0) realTimeDelay(free_, double(wait) / 1000, [offer] { offer(true); });
}

// --- icon for things to collect -----------------------------------------------------------------------------------------

void Com_CityBuildInformation::showIcon(const CLS_BuildingPlayerInfo& info, bool _IsRun) {
  const int means = TipsType();
  const bool ready = info.RecruitInfo.ERecruitStatus == int(ERecruitStatus::募兵完成);
  Img_IconBg.setActive((means == Harvest && info.Stock > 0) || (means == Recruits && ready) || means == Banquet);
  // The banquet icon is made transparent instead of inactive, so the control that handles the tap
  // stays active.
  Img_IconBg->setColor(means == Banquet ? Color::clear : Color::white);
  Txt_GetNumer.setActive(means != Banquet && info.Stock > 0);
  Txt_GetNumer.show(info.Stock);
  keepWobbling(wobbling_[0], scope(), Img_IconBg.node());

  // Reads and clears the flag in one step, so one tap leads to one fade.
  const bool taken = std::exchange(willRunAction, false);
  if (means == Banquet || !(taken || _IsRun)) return;
  if (means == Recruits && ready && !taken) return;  // "harvest all" doesn't collect recruits
  // A harvest that emptied the stock has just hidden the icon above. After a tap it is made
  // visible again so that the fade can be seen.
  if (means != Recruits) Img_IconBg.setActive(taken || info.Stock != 0);
  RunIconAction();
}

// Fades the icon out. Then shows it again if the building still has resources to collect.
void Com_CityBuildInformation::RunIconAction() {
  auto& icon = Img_IconBg.node();
  auto& look = icon.getOrAdd<ui::AlphaGroup>();
  // The icon grows to 1.3 times its size while its alpha falls from 1 to 0. At part 0.5, the scale
  // is 1.15 and the alpha 0.5.
  tween::run(scope(), icon, 1,
             [&icon, &look](float part) {
               icon.setScale(glm::vec3(1 + 0.3f * part));
               look.setAlpha(1 - part);
             })
      .ease(Ease::InQuad)
      .onDone([this, &icon, &look] {
        // The same node is used for the next harvest, so scale and alpha must return to 1.
        icon.setScale(glm::vec3(1));
        look.setAlpha(1);
        // Reads totalStock when the fade ends, so a refresh during the fade is taken into account.
        Img_IconBg.setActive(totalStock >= 1 && TipsType() != Recruits);
      });
}

void Com_CityBuildInformation::SetGetNum(std::int64_t num) { Txt_GetNumer.show(fmt::format("+{}", num)); }

void Com_CityBuildInformation::onGetClick() {
  if (mBuildingType == 宴会厅 && !MainManager::UI().checkTargetUIActive("Page_TheBanquetHall")) {
    MainManager::UI().open("Page_TheBanquetHall");
    return;
  }
  GameMsgHandler::SendMsgToSeverByFiefBuildRes(posId);
  willRunAction = true;
}

void Com_CityBuildInformation::RefreshRedPoint() {
  Img_Tips.setActive(mBuildingType == 剧情副本 && lordMisc()[EFlagInt::章节宝箱可领的章节ID] != 0);
}

// --- buildings in the clan's city ---------------------------------------------------------------------------------------

void Com_CityBuildInformation::Init(Node* building, const CLS_CityBuildingInfo& info) {
  if (!building) return;
  objPos = *building;
  RefreshData(info);
}

void Com_CityBuildInformation::RefreshData(const CLS_CityBuildingInfo& info) {
  posId = info.Pos;
  const auto type = EBuildingType(info.BuildingType);
  const auto* row = UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType::City, type, 1);
  // In the clan's city, the required level comes from the building's own row, not from
  // unlockLevelOf().
  showName(type, info.Level, row ? row->Maxlevel : 0, row ? row->RoleLevel : 0);
  if (type == 武神像) CheckClanBox();
}

// Shows the icon of the clan's chests and a countdown to midnight. At midnight, the members get new chests for the clan's cities.
void Com_CityBuildInformation::CheckClanBox() {
  // Must come before keepWobbling(), which stops the animation of an inactive node.
  Tran_BoxAward.setActive(true);
  keepWobbling(wobbling_[2], scope(), Img_BoxAward.node());
  const auto now = UIDataManager::ServerDateTime();
  if (!timetitle) timetitle = MainManager::UI().createUI<Com_Time>(*this, Txt_LimitTime.node());
  timetitle->SetOuterText(*Txt_LimitTime);
  // At 21:30 server time, the countdown starts at 9000 seconds.
  timetitle->SetTime((now.Date().AddDays(1) - now).TotalSeconds(),
                     {.type = TimeState::DD_HH_MM_SS, .showZero = false, .Fromt = true});
}
