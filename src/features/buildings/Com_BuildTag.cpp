#include "features/buildings/Com_BuildTag.h"

#include "app/Util.h"
#include "data/tables/functions.h"
#include "data/unlocks.h"
#include "engine/script/hook.h"
#include "ui/UIManager.h"

void Com_BuildTag::SetVerticalTagByFunctionId(const std::string& functionId, Chosen chosen, std::string_view defaultTab) {
  HOTFIX(this, functionId, chosen);
  std::vector<Tab> tabs;
  for (const auto* function : UIDataManager::GetFunctionById(functionId))
    if (function->Location != 1 && function->Location != 2) tabs.push_back({function->Id.substr(function->Id.rfind('_') + 1), function->Title, function});
  SetTabs(std::move(tabs), std::move(chosen), defaultTab);
}

void Com_BuildTag::SetTabs(std::vector<Tab> tabs, Chosen chosen, std::string_view defaultTab) {
  mCallBack = std::move(chosen);
  tabs_ = std::move(tabs);
  mSolBtnList.show(int(tabs_.size()), [this](SolBtnTag& row, int i) {
    row.SetData(tabs_[std::size_t(i)].title);
    setOnClick([this, i] { BtnOnClick(std::size_t(i)); }, row.Img_Tag);
  });
  if (tabs_.empty()) return;
  const auto wanted = std::ranges::find_if(tabs_, [&](const Tab& tab) { return tab.name == defaultTab && isOpen(tab); });
  select(wanted == tabs_.end() ? 0 : std::size_t(wanted - tabs_.begin()));
}

bool Com_BuildTag::isOpen(const Tab& tab, bool showTips) const {
  const auto* lock = tab.lock;
  if (!lock) return true;
  if (lock->BuildUnlock < 1 || mBuildLv >= lock->BuildUnlockLevel) return UIDataManager::IsUnlock(lock->Level, showTips);
  if (showTips) MainManager::UI().ShowPopUp(Util::StringFormat(lock->Unlock, lock->BuildUnlockLevel));
  return false;
}

void Com_BuildTag::select(std::size_t tab) {
  mSolBtnList.show(int(tabs_.size()), [tab](SolBtnTag& row, int i) { row.SetImgState(std::size_t(i) == tab); });
  mCallBack(tabs_[tab].name);
}

void Com_BuildTag::BtnOnClick(std::size_t tab) {
  HOTFIX(this, tab);
  if (isOpen(tabs_[tab], true)) select(tab);
}
