/*
 * Shows one section of the event at a time and moves between sections. Opening, refreshing, the
 * arrows and links all go through LoadSectionInfo, which takes an offset from the shared
 * CurrentSectionId and draws the picture, the station marks, the stars and the counters. A section
 * becomes current only if it exists and is open. A change of belongings redraws just the counters
 * and leaves the map alone.
 */
#include "features/jingzhou/Page_ActivityLevel.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "engine/format.h"
#include "engine/split.h"
#include "handlers/FirstActivity.h"
#include "stores/ActivityLevelData.h"
#include "ui/OpenUIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_ActivityLevel> screen;

namespace {

ActivityLevelData& data() { return ActivityLevelData::Instance(); }

}  // namespace

void Page_ActivityLevel::OnLoadedUIObj() {
  ShowTitle(*Tran_Hud, "JZJB_DecTip5");
  setOnClick(ActivityLevelData::AddChallengeTimes, Btn_AddChallengeTimes);
  setOnClick(ActivityLevelData::AddJingZhouToken, Btn_AddToken);
  setOnClick([this] { LoadSectionInfo(-1); }, Btn_Left);
  setOnClick([this] { LoadSectionInfo(1); }, Btn_Right);
  setOnClick([] { GameMsgHandler::RequestActivityLevelReward(); }, Btn_FirstPass);
  listen<BelongingsChanged>([this] { LoadTextInfo(); });
  LoadSectionInfo(0);
}

void Page_ActivityLevel::onRefresh(const Payload&) {
  // Draws the current section before it looks at the link, so a link that leads nowhere still
  // leaves an up-to-date map.
  LoadSectionInfo(0);
  followLink();
}

void Page_ActivityLevel::followLink() {
  // The link's tab holds the section and its part the station's number, which counts as 0 if it
  // can't be parsed. Without a valid section nothing happens.
  const auto link = UIDataManager::takeLink("JingZhou");
  const auto section = parseInt(link.tab), number = parseInt(link.part);
  if (!section) return;
  const auto* station = StationProgress::find(ConfigUtil::mConfigJingzhouStationData, *section, number.value_or(0));
  if (!station) return;
  data().CurrentStationId = station->Id;
  // Turns the section into an offset: from section 2, a link to section 5 gives 3. The details
  // open only if that section could be shown.
  if (LoadSectionInfo(*section - data().CurrentSectionId)) MainManager::OpenUI().OpenActivityLevelInfo();
}

bool Page_ActivityLevel::CheckIsSectionOpen(const ConfigJingzhouSection& section) {
  // Progress is tested before level, so the player sees one reason at a time. If the default
  // section is 3, section 4 stays locked at any level. With an OpenLevel of 30, a lord of level 29
  // gets the second prompt and one of level 30 gets in.
  if (section.Id > ActivityLevelData::GetDefaultSectionId()) prompt("JZJB_DecTip6");
  else if (lord().Level >= section.OpenLevel) return true;
  else prompt(Util::StringFormat("LevelOpenTips_02", section.OpenLevel));
  return false;
}

bool Page_ActivityLevel::LoadSectionInfo(int num) {
  const auto& sections = ConfigUtil::mConfigJingzhouSectionData;
  const auto* section = sections.find(data().CurrentSectionId + num);
  // Nothing has been changed up to here, so a refused section leaves the old one on the screen and
  // in the shared data.
  if (!section || !CheckIsSectionOpen(*section)) return false;
  data().CurrentSectionId = section->Id;
  // The arrows depend on the row's place in the table, but the lookup above adds the offset to the
  // id. Neighbouring rows therefore need consecutive ids, or a visible arrow would find no
  // section.
  Btn_Left.setActive(section != sections.begin());
  Btn_Right.setActive(section + 1 != sections.end());
  Img_Map.show(section->ChapterPic);
  ShowTitle(*Tran_Hud, section->SectionName);

  std::vector<const ConfigJingzhouStation*> stations;
  // StationID lists ids separated by '|', such as "101|102". Ids without a row in the station
  // table are left out, and the star display gets the number of stations that were found.
  for (const auto id : splitInts(section->StationID, '|'))
    if (const auto* station = ConfigUtil::mConfigJingzhouStationData[id]) stations.push_back(station);
  _solStationBtnList.show(stations, [&](auto& mark, const auto& entry) { mark.Init(*entry); });
  Tran_Stars->show(int(stations.size()), data().GetCurTotalStar(), data().GetCurrentSectionBoxState());
  LoadTextInfo();
  LoadFirstPassInfo();
  return true;
}

void Page_ActivityLevel::LoadTextInfo() {
  Txt_RestTimes.show(formatText("{0}/{1}", data().GetCurrentChallengeTimes(), data().GetMaxChallengeTimes()));
  Txt_Token.show(data().GetTokenItemNum());
  if (const auto* token = ConfigUtil::mConfigItemData[data().GetJingZhouTokenItemId()]) Img_Token.show(token->Icon);
  // With all attempts available, such as 5/5, there is nothing to wait for. Below that, a
  // countdown runs to the recovery time and then requests fresh data.
  if (data().GetCurrentChallengeTimes() >= data().GetMaxChallengeTimes()) Txt_RecoveryTime.full();
  else
    Txt_RecoveryTime.count(UIDataManager::secondsUntil(data().record().DtRecoverTime),
                           [] { GameMsgHandler::RequestJingZhouInfo(); });
}

void Page_ActivityLevel::LoadFirstPassInfo() {
  Tran_FirstPass.setActive(data().CheckIsHardSection());
  // Outside hard sections the panel was just hidden, so its award and button aren't updated.
  if (!data().CheckIsHardSection()) return;
  Tran_FirstPassItem.show(UIDataManager::GetEGlobalData(EGlobalId::荆州急报普通关卡首通奖励));
  UIDataManager::setButtonEnable(*Btn_FirstPass, data().CheckIsCanGetFirstPassAward());
  if (data().record().bGetLastAward) Txt_FirstPass.say("Fund_dec_2");
}
