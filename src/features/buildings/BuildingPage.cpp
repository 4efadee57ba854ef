#include "features/buildings/BuildingPage.h"

#include <algorithm>
#include <utility>

#include "data/building_rows.h"
#include "data/screen_state.h"
#include "data/tables/buildings.h"
#include "ui/UIManager.h"
#include "ui/chosen_tab.h"

void BuildingPage::OnLoadedUIObj() {
  auto& manager = MainManager::UI();
  m_buildInfo = manager.createUI<Com_BuildInfoNew>(*this, Tran_Com.node());
  mBuildTag = manager.createUI<Com_BuildTag>(*this, Tran_Tag.node());
  m_buildInfo->HideUI();
  m_buildInfo->SetUpdateLvCallBack([this] { mBuildTag->SetBuildLevel(m_buildInfo->BuildInfo()->Level); });
  m_buildInfo->SetBuildInfoCallBack([this] { showTabs(); });
  listen("UI_Build_Info", [this](const BuildingPlace& place) { refresh(place); });
}

void BuildingPage::refresh(const BuildingPlace& place) {
  if (place.buildPosId == 0) return;  // a script can send a place without a building
  const bool another = place_.buildPosId != 0 && place_.buildPosId != place.buildPosId;
  place_ = place;
  shown_ = nullptr;
  tab_ = linkedTab(UIDataManager::takeLink());
  if (another || !tab_.empty()) rememberTab(tab_);
  if (tab_.empty()) tab_ = chosenTab<std::string>(*this);
  if (tab_.empty()) tab_ = place.tab.empty() ? firstTab_ : place.tab;
  ShowTitle(*Tran_Back, UIDataManager::GetBuildName(place.type));
  if (place.system == BuildSystemType::Fief)
    m_buildInfo->ShowFieFBuildInfo(place.type, place.buildPosId, yieldsResources(place.type));
  if (canOpenNow()) showTabs();
}

// Returns false if the page must wait for the server's answer: the client has no data about the building, or the requested tab is
// locked. The answer can unlock the tab, because the building may have been upgraded.
bool BuildingPage::canOpenNow() const {
  const auto* known = m_buildInfo->BuildInfo();
  if (!known) return false;
  mBuildTag->SetBuildLevel(known->Level);
  const auto all = tabs(*known);
  const auto wanted = std::ranges::find(all, tab_, &Com_BuildTag::Tab::name);
  return wanted == all.end() || mBuildTag->BtnUnlock(*wanted);
}

std::vector<Com_BuildTag::Tab> BuildingPage::tabs(const ConfigBuilding& building) const {
  return Com_BuildTag::GetFunctionVerticalById(building.Interface);
}

// Stores the tab, so that the page shows it again when the player returns from another screen. Forgets what the player has
// selected inside the previous tab, such as a research tree.
void BuildingPage::rememberTab(const std::string& tab) {
  chosenTabs.erase(mPfbName);
  chosenTab<std::string>(*this) = tab;
}

void BuildingPage::showTabs() {
  const auto* building = m_buildInfo->BuildInfo();
  if (!building || building == std::exchange(shown_, building)) return;
  mBuildTag->SetBuildLevel(building->Level);
  const auto chosen = [this](std::string_view tab) {
    if (tab != tab_) rememberTab(tab_ = tab);
    if (tab == upgradeTab_) m_buildInfo->ShowUI();
    else m_buildInfo->HideUI();
    open(tab);
  };
  mBuildTag->SetTabs(tabs(*building), chosen, tab_);
}
