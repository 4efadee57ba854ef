/*
 * Builds a building page's tabs from the function table, decides which are open, and tells the
 * page which one is selected. SetTabs() stores the tabs, fills one row per tab, and ends with
 * Select(), which redraws the highlight and calls the page's callback. Taps and Select() share
 * BtnUnlock(). It reads the building's level, so call SetBuildLevel() before SetTabs().
 */
#include "features/buildings/Com_BuildTag.h"

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/functions.h"
#include "data/unlocks.h"
#include "ui/UIManager.h"

std::vector<Com_BuildTag::Tab> Com_BuildTag::GetFunctionVerticalById(const std::string& functionId) {
  std::vector<Tab> tabs;
  // The name is the part of the id after the last '_': "FieldBuild_depot_storage" gives "storage".
  // An id without '_' is used whole, because npos + 1 is 0.
  for (const auto* function : UIDataManager::GetFunctionById(functionId))
    if (function->Location != 1 && function->Location != 2)
      tabs.push_back({function->Id.substr(function->Id.rfind('_') + 1), function->Title, function, {}, "Img_Tag"});
  return tabs;
}

void Com_BuildTag::SetTabs(std::vector<Tab> tabs, Chosen chosen, std::string_view defaultTab) {
  mCallBack = std::move(chosen);
  tabs_ = std::move(tabs);
  mSolBtnList.show(tabs_, [this](SolBtnTag& row, const auto& entry, int i) {
    row.SetData(entry.title);
    row.node().name = "SolBtnTag_" + std::to_string(i);
    row.Img_Tag.node().name = entry.control;
    setOnClick([this, i] { BtnOnClick(std::size_t(i)); }, row.Img_Tag);
  });
  Select(defaultTab);
}

void Com_BuildTag::Select(std::string_view name) {
  if (tabs_.empty()) return;
  // Only the named tab can show a tip, because && skips BtnUnlock() for the others. The fallback
  // search below stays silent.
  auto wanted = std::ranges::find_if(tabs_, [&](const Tab& tab) { return tab.name == name && BtnUnlock(tab, true); });
  if (wanted == tabs_.end()) wanted = std::ranges::find_if(tabs_, [&](const Tab& tab) { return BtnUnlock(tab); });
  // If all tabs are locked, the first one is selected anyway, so that the page has something to
  // show.
  if (wanted == tabs_.end()) wanted = tabs_.begin();
  mSolBtnList.show(int(tabs_.size()), [&](SolBtnTag& row, int i) { row.SetImgState(tabs_.begin() + i == wanted); });
  mCallBack(wanted->name);
}

// Returns true if the tab is unlocked. This depends on the player's level and, for some tabs, on the building's level. If the tab
// is locked and `showTips` is true, shows the required level.
bool Com_BuildTag::BtnUnlock(const Tab& tab, bool showTips) const {
  const auto* lock = tab.lock;
  if (!lock) return true;
  const bool ofBuilding = lock->BuildUnlock >= 1;
  const int needed = ofBuilding ? lock->BuildUnlockLevel : lock->Level;
  // A tab that depends on the building must also pass IsUnlock() with lock->Level.
  if ((ofBuilding ? mBuildLv : UserDataManagerClient::GetUserLevel()) >= needed)
    return UIDataManager::IsUnlock(lock->Level, showTips);
  if (showTips) MainManager::UI().ShowPopUp(Util::StringFormat(lock->Unlock, needed));
  return false;
}

void Com_BuildTag::BtnOnClick(std::size_t index) {
  const auto& tab = tabs_[index];
  // Select() would jump to the first unlocked tab, so a tap on a locked tab ends here and the
  // current tab stays.
  if (!BtnUnlock(tab, true)) return;
  if (tab.ask) tab.ask();
  else Select(tab.name);
}
