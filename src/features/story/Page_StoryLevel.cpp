/*
 * Draws a section of the story map and leads from it to stations, chests and other sections. A
 * change of section goes through the server: buttons and links only send a request, and
 * onRefresh() redraws everything from the story store when the stations change. section_ is set
 * only there, so it is null until the first section is known. A link to a station in another
 * section waits for that redraw in mIsGoto.
 */
#include "features/story/Page_StoryLevel.h"

#include <algorithm>

#include "app/AppMain.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/awards.h"
#include "data/lord.h"
#include "data/screen_state.h"
#include "data/server_clock.h"
#include "data/tables/levels.h"
#include "engine/split.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/Station.h"
#include "stores/StoryLevelData.h"
#include "ui/Com_UiTitle.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/levels.h"

static const Screen<Page_StoryLevel> screen;

namespace {

constexpr int normalType = 1, hardType = 2;

std::vector<const ConfigSection*> sectionsOf(int type) {
  return ConfigUtil::mConfigSectionData.rows([=](const auto& section) { return section.Type == type; });
}

// If the player's level is too low for the section, tells him which level he needs, and returns false.
bool CheckLevelUnlock(std::int32_t sectionId) {
  const auto* section = ConfigUtil::mConfigSectionData.find(sectionId);
  // An id without a row counts as locked too, but without a message.
  if (!section) return false;
  if (lord().Level >= section->OpenLevel) return true;
  prompt(Util::StringFormat("LevelOpenTips_02", section->OpenLevel));
  return false;
}

// Takes no station, so story().mCurrentStationId must be set before the call.
void openStation() {
  if (MainManager::UI().GetTargetUI("Page_UpgradeMaterial", false)) MainManager::UI().CloseUI("Page_UpgradeMaterial");
  MainManager::OpenUI().OpenStoryLevelInfo();
}

}  // namespace

void SolSectionItem::show(const ConfigSection& section, bool reached) {
  Btn_SectionItem.show(section.Type == hardType ? "ui_jqfb_bg01_kunnan" : "ui_jqfb_bg01", false, !reached);
  // An id is the type times 100 plus the number, so 103 and 203 both show 3.
  Txt_SectionNumber.say("Story_section_number", section.Id % 100);
  Txt_SectionName.say(section.SectionName);
}

void Page_StoryLevel::OnLoadedUIObj() {
  GameMsgHandler::Send_C2G_GameLevelStory();
  ShowTitle(*Tran_Hud, "LangIns_260");
  setOnClick(levels::AddPower, Btn_AddTili);
  setOnClick(
      [this] {
        if (hard()) GameMsgHandler::Send_C2G_Station_Info(story().mCurrentLevelNormalId);
      },
      Btn_Normal);
  setOnClick(
      [this] {
        if (!hard()) chooseHard();
      },
      Btn_Hard);
  // Neighbouring sections have consecutive ids, so the arrows go one step down or up.
  setOnClick([this] { RefreshSctionInfo(story().mCurrentSectionId - 1, true); }, Btn_Left);
  setOnClick([this] { RefreshSctionInfo(story().mCurrentSectionId + 1, true); }, Btn_Right);
  setOnClick([this] { openPicker(); }, Btn_Sction);
  setOnClick([this] { closePicker(); }, Btn_CloseSection);
  for (const int chest : {0, 1, 2}) setOnClick([this, chest] { OnBoxClick(chest); }, Tran_Stars->chest(chest));
  listen<StationsChanged>([this] { onRefresh({}); });
  RefreshButtonShow(true);

  // While the guide for new players is running, shows the first section before the server has answered, because the guide may
  // point at a station.
  if (const auto first = sectionsOf(normalType); !first.empty() && !GuideManager::Instance().GuideIsEnd())
    showStations(*first[0]);
}

void Page_StoryLevel::OnRelease() { MainManager::OpenUI().HideGameTipsUI(); }

void Page_StoryLevel::onRefresh(const Payload&) {
  const auto* section = ConfigUtil::mConfigSectionData.find(story().mCurrentSectionId);
  if (!section) {
    // There is nothing to draw, so the screen stays as it is, and the story is requested again if
    // mReset is set.
    if (story().mReset) GameMsgHandler::Send_C2G_GameLevelStory();
    return;
  }
  // Must come before Init() and followLink(), which use section_ without a check for null.
  section_ = section;
  Init();
  // Runs after Init(), so that an mIsGoto set here waits for the next refresh, when the other
  // section is there. The other way round, Init() would use it up at once, with the old section on
  // the map.
  followLink();
  // Comes last, when the station rows exist under the names by which the guide finds them.
  MainManager::UI().refreshUI("Page_NewbieGuide");
}

// False as long as no section is known, so the screen starts out as normal.
bool Page_StoryLevel::hard() const { return section_ && section_->Type == hardType; }

void Page_StoryLevel::Init() {
  RefreshButtonShow(!hard());
  // Clears the flag while reading it; otherwise every later refresh would open the station again.
  if (std::exchange(mIsGoto, false)) openStation();
  FreshPower();
  Img_Map.show(section_->ChapterPic);
  ShowTitle(*Tran_Hud, section_->SectionName);
  showStations(*section_);
  FreshAwardBox();
  CheckGuide();
  OpenTips();
  CheckRedPoint();
  const auto general = parseAwards(section_->OutputWarrior);
  // Shows only the first of these awards, and hides the node if there is none or setItem() fails.
  Tran_GeneralNode.setActive(!general.empty() && Tran_GeneralIcon->setItem(general.front()));
}

// Follows the current navigation link if it leads to the story. "FieldBuild_story_103_04" opens station 4 of section 103.
void Page_StoryLevel::followLink() {
  const auto link = UIDataManager::takeLink("story");
  // In the example above, the target is 103 and the number is 4. A link without a number looks for
  // station 0, and one without a valid section ends here.
  const auto target = parseInt(link.tab), number = parseInt(link.part);
  if (!target || !CheckLevelUnlock(*target)) return;
  const bool shows = *target == section_->Id;
  // A section that is already shown needs no request. For another one, the link ends here without
  // a tip if the section can't be opened yet.
  if (!shows && !RefreshSctionInfo(*target, false)) return;

  const auto* station = StationProgress::find(ConfigUtil::mConfigStationData, *target, number.value_or(0));
  if (!station) return;
  story().mCurrentStationId = station->Id;
  // The station opens at once if its section is on the map. Otherwise Init() opens it after the
  // server's answer.
  if (shows) openStation();
  else mIsGoto = true;
}

void Page_StoryLevel::showStations(const ConfigSection& section) {
  const auto ids = splitInts(section.StationID, '|');
  mSolBtnList.show(ids, [&](SolStoryLevelSation& row, const auto& entry, int index) {
    const auto* station = ConfigUtil::mConfigStationData[entry];
    row.node().name = std::to_string(index);  // the guide for new players finds a station by this name
    // A station without a row in the table is hidden rather than left out, so the names of the
    // rows after it don't shift.
    row.node().setActive(station);
    if (station) row.Init(*station);
  });
}

void Page_StoryLevel::RefreshButtonShow(bool isNormal) {
  Img_Select_Nor.setActive(isNormal);
  Img_Select_Hard.setActive(!isNormal);
  Txt_Nor->setColor(TextColorManager::GetColorByIndex(isNormal ? 19 : textColor::white));
  Txt_Hard->setColor(TextColorManager::GetColorByIndex(isNormal ? textColor::white : 19));
  Img_bgd.show(isNormal ? "ui_jqfb_bg_ptfb" : "ui_jqfb_bg_knfb");
}

void Page_StoryLevel::FreshPower() {
  Tran_Power.setActive(true);
  Txt_tili.show(fmt::format("{}/{}", story().Power, story().maxPower));
  if (story().Power >= story().maxPower) return Txt_remainTiliTime.full();
  // When the countdown ends, the stamina isn't counted up here; the section is requested again,
  // and the redraw takes the new values from the store.
  Txt_remainTiliTime.count(UIDataManager::secondsUntil(story().RecoveryTime),
                           [] { GameMsgHandler::Send_C2G_Station_Info(story().mCurrentSectionId); });
}

void Page_StoryLevel::CheckRedPoint() {
  const auto shown = section_->Id;
  Btn_Left.setActive(story().IsSectionMinStationUnlock(shown - 1));
  Btn_Right.setActive(story().IsSectionMinStationUnlock(shown + 1));
  const auto chestWaits = [](int first, int last) {
    return std::ranges::any_of(story().mDictSectionBox,
                               [=](const auto& box) { return box.second && box.first >= first && box.first <= last; });
  };
  // Rounds down to the start of the section's type. For section 203 this is 200, so the left dot
  // covers 200 to 202 and the right one 204 to 299.
  const int hundreds = shown / 100 * 100;
  Img_NRed.setActive(chestWaits(100, 199));
  Img_HRed.setActive(chestWaits(200, 299));
  Img_LRed.setActive(chestWaits(hundreds, shown - 1));
  Img_RRed.setActive(chestWaits(shown + 1, hundreds + 99));
}

void Page_StoryLevel::CheckGuide() {
  // A level-up that Page_RushAward::OnRelease() put aside goes first, and no guide starts in the
  // same call.
  if (std::exchange(story().mIsNeedShowLevelUp, false)) {
    // The callback can run after this screen is gone, so it holds a Ref and tests it before use.
    MainManager::UI().open("Page_General_Award", [cover = Ref(*Tran_LevelUp)] {
      if (cover) cover->setActive(false);
    });
    // Empties the stored news while passing it on, because Page_RushAward joins later level-ups to
    // whatever is still there.
    return MainManager::UI().refreshUI("Page_General_Award", std::exchange(story().mGeneralAwardData, {}), false);
  }
  Tran_LevelUp.setActive(false);
  // Looks for the won station with the highest id, whose guide is started if its GuidID isn't 0.
  std::int32_t lastWon = 0;
  for (const auto& [id, station] : story().mDicStation)
    if (station.StationState == EStationState::已通关) lastWon = std::max(lastWon, station.Info.Id);
  if (const auto* station = ConfigUtil::mConfigStationData.find(lastWon); station && station->GuidID != 0)
    SystemGuideManager::Instance().DoGuide(EFirstSysTech(station->GuidID));
}

// Shows an effect that points at the first unlocked station that the player hasn't won yet.
void Page_StoryLevel::OpenTips() {
  // Hides the old effect first, because the station that it points at may have been won since. In
  // Korean, or while the picker is open, no new one follows.
  MainManager::OpenUI().HideGameTipsUI();
  if (AppMain::Instance().mLanguageType == LanguageType::韩语 || Tran_Section->activeSelf()) return;
  Node* next = nullptr;
  mSolBtnList.each([&](SolStoryLevelSation& row) {
    if (!next && row.mStationState == EStationState::未通关可战斗) next = &row.node();
  });
  if (next) MainManager::OpenUI().OpenGameTipsUI(*this, *next);
}

// --- chests

void Page_StoryLevel::FreshAwardBox() {
  if (section_) Tran_Stars->show(int(split(section_->StationID, '|').size()), story().GetCurTotalStar(), story().mBoxState);
}

void Page_StoryLevel::OnBoxClick(int chest) {
  if (!section_) return;
  // A chest that is ready is claimed from the server. In any other state, a click only shows what
  // is in it.
  if (Tran_Stars->state(chest) == EGetState::可领取)
    return GameMsgHandler::Send_C2G_Station_Reward(section_->Id, StoryLevelData::GetFlag(chest));
  MainManager::OpenUI().OpenAwardBox(chest == 0 ? section_->Award1 : chest == 1 ? section_->Award2 : section_->Award3);
}

// --- other sections

// Requests the stations (levels) of a story section from the server. Returns false if the section is still locked.
bool Page_StoryLevel::RefreshSctionInfo(std::int32_t sectionId, bool showTips) {
  if (!CheckLevelUnlock(sectionId)) return false;
  // If the section's first station is unlocked, that is enough. Otherwise CheckPreSection()
  // decides, and 0 means that nothing is lacking.
  if (const int lacking = story().IsSectionMinStationUnlock(sectionId) ? 0 : story().CheckPreSection(sectionId)) {
    // The arrows ask for this tip, while links and the picker don't. The message about the level
    // in CheckLevelUnlock() appears in any case.
    if (showTips) prompt(lacking == 2 ? "FuBen_newtips4" : "FuBen_newtips3");
    return false;
  }
  GameMsgHandler::Send_C2G_Station_Info(sectionId);
  return true;
}

void Page_StoryLevel::chooseHard() {
  // The player needs the level of the hard section with the same number: 203 if the map shows section 103.
  if (!CheckLevelUnlock(hardType * 100 + story().mCurrentSectionId % 100)) return;
  if (!story().IsSectionMinStationUnlock(StoryLevelData::mMinHardId)) return prompt("HardStoryTips2");
  // Opens the section stored for the hard type, which needn't be the one whose level was tested
  // above.
  GameMsgHandler::Send_C2G_Station_Info(story().mCurrentLevelHardId);
}

void Page_StoryLevel::openPicker() {
  Tran_Section.setActive(true);
  MainManager::OpenUI().HideGameTipsUI();
  const auto sections = sectionsOf(hard() ? hardType : normalType);
  const auto furthest = hard() ? story().mCurrentLevelHardId : story().mCurrentLevelNormalId;
  mSectionScroll.show(
      sections,
      [=, this](SolSectionItem& row, const auto& entry) {
        const auto& section = *entry;
        // Ids rise within a type: if the furthest section is 105, then 101 to 105 are reached and
        // 106 isn't.
        const bool reached = section.Id <= furthest;
        row.show(section, reached);
        // Runs on a later click, so it keeps copies of reached and the id instead of references to
        // local variables.
        row.chosen = [this, reached, id = section.Id] {
          if (!reached) return prompt("JZJB_DecTip6");
          RefreshSctionInfo(id, false);
          closePicker();
        };
      },
      true);
}

void Page_StoryLevel::closePicker() {
  Tran_Section.setActive(false);
  // Must follow the line above, because OpenTips() shows no effect while the picker is active.
  OpenTips();
}
