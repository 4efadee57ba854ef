/*
 * Shows received awards page by page and decides what follows when they have been seen. refresh()
 * sorts each incoming entry: it is shown at once, queued in funcList behind the current one, or
 * held in the shared UpAwardData after a level-up. Each tap goes through acceleratePlay(), which
 * tries the next page, then the next queued entry, and then closes the pop-up. After that comes
 * either a pop-up for a new rank or the tutorial and feature guides.
 */
#include "ui/Page_General_Award.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/row_name.h"
#include "data/tables/functions.h"
#include "data/tables/lord.h"
#include "engine/ui/second_tap.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "features/guide/VisitManager.h"
#include "resources/MusicManager.h"
#include "ui/UIManager.h"
#include "ui/award_cell.h"

static const Screen<Page_General_Award> screen{EUIOderType::SupUI};

namespace {

std::string countText(const CLS_AwardItem& award) {
  // Generals never show a number. Equipment shows one only above 1: a count of 1 gives an empty
  // text, a count of 3 gives "3".
  switch (award.Type) {
    case EAwardType::武将:
    case EAwardType::绑定武将: return "";
    case EAwardType::装备: return award.Count > 1 ? std::to_string(award.Count) : "";
    default: return std::to_string(award.Count);
  }
}

std::string rankName(std::int32_t rank) { return nameOf(ConfigUtil::mConfigNobilityData[rank]); }

// Continues the tutorial for new players. If the player has finished it and has just reached a new level, starts the guide to a
// feature that the level has unlocked.
void OpenNoviceGuild(bool levelled, std::int32_t before) {
  if (!GuideManager::Instance().GuideIsEnd()) {
    GuideManager::Instance().OnAwardClosed();
  } else if (levelled) {
    const auto opened = std::ranges::find_if(
        ConfigUtil::mConfigSyOpenData, [before, level = UserDataManagerClient::GetUserLevel()](const auto& row) {
          // Covers levels that were skipped: after a rise from 5 to 8, rows with OpenLevel 6, 7
          // and 8 match, but 5 doesn't. If before is 0, only the current level counts. The first
          // match in table order wins.
          const bool isNew = row.OpenLevel == level || (before > 0 && row.OpenLevel > before && row.OpenLevel < level);
          return isNew && row.AutoTeach == 1 && row.SysTeacher != 0;
        });
    if (opened != ConfigUtil::mConfigSyOpenData.end()) return SystemGuideManager::Instance().DoGuide(opened->SysTeacher);
  }
}

}  // namespace

void SolGeneralAwardItem::setinfo(const CLS_AwardItem& award) {
  const bool known = showAward({Img_Frame, Img_Icon, Img_Fram, Img_Bound, Txt_Name}, award.Type, award.ConfigId);
  Txt_Info.show(countText(award));
  // Also shows a cell again that an earlier page or entry has hidden.
  node().setActive(known);
}

void Page_General_Award::OnLoadedUIObj() {
  setOnClick([this] { acceleratePlay(); }, Img_Mask_bg);
  // Stays hidden until ShowFuncPanel(), because a level-up can open this pop-up without any awards
  // to show.
  Tran_Award.setActive(false);
  GuideManager::Instance().HideGuideUI();
}

// Callbacks wait until the whole pop-up is released, not just until their own entry has been seen.
// They run in the order in which the entries were shown.
void Page_General_Award::OnRelease() {
  for (const auto& closed : closers) guarded("an award's end", closed);
}

void Page_General_Award::refresh(const GeneralAwardData& entry) {
  using enum AwardType;
  const bool bringsAwards = entry.AwardType == strengthening || entry.AwardType == Produce || entry.AwardType == GetAward;
  if (GeneralData && bringsAwards && entry.Cls_award_List.empty()) return logs::info("无效的奖励获得");
  auto& held = UserDataManager::Instance().UpAwardData;
  // The type is tested first, so entries of other types leave the flag set. The first GetAward
  // entry clears it, so a second one is shown or queued as usual.
  if (entry.AwardType == GetAward && std::exchange(upGradeAndAward, false) && held.Cls_award_List.empty()) {
    held = entry;
  } else if (entry.AwardType == LevelUp) {
    mCheckSystemGuide = true;
    // Holds the next awards back only if none are on display here and none are held already.
    upGradeAndAward = !showsAwards() && held.Cls_award_List.empty();
    levelBefore_ = entry.BeforeLevel;
    MainManager::UI().open("Page_RoleUpgrade");
    MainManager::UI().refreshUI("Page_RoleUpgrade", entry);
  } else if (GeneralData) {
    // GeneralData stays set after the last page, so a new entry never replaces awards on display;
    // it waits for a tap.
    funcList.push_back(entry);
  } else {
    ShowFuncPanel(entry);
  }
}

void Page_General_Award::ShowFuncPanel(GeneralAwardData entry) {
  using enum AwardType;
  if (entry.CloseUi) closers.push_back(entry.CloseUi);
  std::string received = "接收到奖品:";
  for (const auto& award : entry.Cls_award_List) received += fmt::format("{},{}  ", award.ConfigId, award.Count);
  UTLog::Log("{}", received);
  Img_get_award.setActive(entry.AwardType == GetAward);
  Img_strengthening.setActive(entry.AwardType == strengthening);
  Img_produce_item.setActive(entry.AwardType == Produce);
  Img_juewei.setActive(entry.AwardType == Juewei);
  // Only for this type are the two levels read as ranks. A LevelUp entry carries the player's
  // level in BeforeLevel.
  if (entry.AwardType == Juewei) Txt_juewei.show(rankName(entry.BeforeLevel) + " → " + rankName(entry.AfterLevel));
  Tran_Award.setActive(true);
  MainManager::Music().Play("public_ui_get");
  GeneralData = std::move(entry);
  _itemIndex = 0;
  // ShowNextPage() doesn't touch the cells if the entry has no awards, so the previous entry's
  // cells would stay visible without this.
  for (const auto& cell : cells) cell->node().setActive(false);
  ShowNextPage();
}

// Returns false if no awards are left, which tells acceleratePlay() to move on. With 23 awards,
// the pages start at 0, 10 and 20. The third fills three cells and hides the rest; _itemIndex is
// then 30, so the next call returns false.
bool Page_General_Award::ShowNextPage() {
  if (!GeneralData || _itemIndex >= GeneralData->Cls_award_List.size()) return false;
  ++node().getOrAdd<ui::TapContext>().version;  // a quick second tap must not skip these awards
  const auto& awards = GeneralData->Cls_award_List;
  for (std::size_t place = 0; place < cellsOnPage; ++place, ++_itemIndex) {
    if (_itemIndex < awards.size()) {
      // Cells are made on demand and reused by later pages and entries.
      if (place == cells.size()) cells.push_back(Sol_General_Award_Item.make());
      cells[place]->setinfo(awards[_itemIndex]);
    } else if (place < cells.size()) {
      cells[place]->node().setActive(false);
    }
  }
  return true;
}

void Page_General_Award::acceleratePlay() {
  if (ShowNextPage()) return;
  if (!funcList.empty()) {
    // Taken out before pop_front() destroys the element.
    const auto next = std::move(funcList.front());
    funcList.pop_front();
    return ShowFuncPanel(next);
  }
  auto& manager = MainManager::UI();
  manager.CloseUI(*this);

  // The flag is cleared only if the rank has risen, so it survives until then, and the rank pop-up
  // opens once. The return skips the guides below.
  if (UIDataManager::NobilityLv < lordMisc().TitleId && std::exchange(UIDataManager::bCheckNobility, false)) {
    manager.open<Page_General_Award>();
    return manager.refreshUI<Page_General_Award>(
        GeneralAwardData{
            .AwardType = AwardType::Juewei, .BeforeLevel = UIDataManager::NobilityLv, .AfterLevel = lordMisc().TitleId},
        false);
  }
  // Captures copies instead of this, because the message's receiver may call it when the pop-up no
  // longer exists.
  const std::function<void()> goOn = [levelled = mCheckSystemGuide, before = levelBefore_] { OpenNoviceGuild(levelled, before); };
  if (manager.checkTargetUIActive("Page_chaptertask") && !VisitManager::Instance().isLeaving())
    MessageDispatcher::SendMessage(DispatcherName::Page_chaptertask_GetAll, goOn);
  else goOn();
}
