#include "features/buildings/Page_Science.h"

#include "app/DispatcherName.h"
#include "data/LanguageManager.h"
#include "data/UIDataManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/buildings.h"
#include "engine/script/hook.h"
#include "features/buildings/sciences.h"
#include "handlers/Science.h"
#include "ui/GameHelper.h"

static const Screen<Page_Science> screen;

void Page_Science::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  Tran_Science.setActive(false);
  Tran_Tree.setActive(false);
  for (int i = 0; i < 3; ++i) setOnClick([this, i] { openTree(i + 1); }, trees_[i].picture);
  setOnClick([this] { openTree(0); }, Btn_back);

  listen(DispatcherName::City_ScienceList, [this](const Payload&) {
    if (const int tree = std::exchange(wanted_, 0)) openTree(tree);
    refreshSciences();
  });
  listen(DispatcherName::City_ScienceInfo, [this](const Payload& data) {
    refreshSciences();
    if (const auto* science = data.get<CLS_ScienceInfo>()) detail_->show(*science);
  });
  for (const auto* event : {DispatcherName::City_ScienceLearn, DispatcherName::City_ScienceLearnEnd, DispatcherName::Build_RefreshBuildingData,
                            DispatcherName::UI_G2C_Item_ResourcesUse})
    listen(event, [this](const Payload&) {
      refreshSciences();
      if (detail_->isOpen()) GameMsgHandler::SendMsgToSeverByFiefScienceInfo(detail_->type());
    });
  listen(DispatcherName::City_ScienceLearnEnd, [](const Payload&) { MainManager::UI().setHurryPrompt("LangIns_0225_61"); });
}

// Links name a tree in place of a tab.
void Page_Science::refresh(const BuildingPlace& place) {
  auto &tab = UIDataManager::ui_name_tab1, &part = UIDataManager::ui_name_tab2;
  wanted_ = tab == "economic" ? 3 : tab != "battle" ? 0 : part == "02" ? 2 : 1;
  if (wanted_) tab = "study";
  part.clear();
  BuildingPage::refresh(place);
}

void Page_Science::open(std::string_view tab) {
  Tran_Science.setActive(tab == "study");
  if (tab == "study") GameMsgHandler::SendMsgToSeverByFiefScience();
}

void Page_Science::openTree(int tree) {
  HOTFIX(this, tree);
  CurType = tree;
  Tran_choose.setActive(tree == 0);
  Tran_Tree.setActive(tree != 0);
  if (tree == 0) return;
  Txt_Tree->setText(LanguageManager::GetTextByKey(trees_[tree - 1].title));
  RefrshScroll();
}

// Two rows of the tree's grid are as high as a tile.
void Page_Science::RefrshScroll() {
  HOTFIX(this);
  for (const auto& [type, tile] : std::exchange(ScienceComData, {})) MainManager::UI().removeUI(*tile);
  constexpr glm::vec2 cell{330, 150};
  glm::vec2 size(0);
  for (const auto& [type, science] : UserDataManagerClient::GetFiefScienceData()) {
    const auto* level = scienceLevel(science);
    if (!level || level->Type != CurType) continue;
    auto& tile = MainManager::UI().createUI<Com_ScienceInfo>("Com_ScienceInfo", *this, &Tran_Component.node());
    const glm::vec2 corner{float(level->LocationX - 1) * cell.x, float(level->LocationY - 1) * cell.y / 2};
    tile.node().changeRect([&](Rect& rect) { rect.anchoredPosition = {corner.x, -corner.y}; });
    tile.InitScience(type);
    GameHelper::AddDragEvent(tile.Btn_Science.node(), *Tran_ScienceScroll);
    size = glm::max(size, corner + cell);
    ScienceComData[type] = tile;
  }
  Tran_Component->changeRect([&](Rect& rect) { rect.sizeDelta = size; });
}

void Page_Science::refreshSciences() {
  HOTFIX(this);
  for (const auto& [type, tile] : ScienceComData) tile->InitScience(type);
  for (int i = 0; i < 3; ++i)
    trees_[i].running.setActive(std::ranges::any_of(UserDataManagerClient::GetFiefScienceData(), [i](const auto& each) {
      const auto* level = scienceLevel(each.second);
      return each.second.IsInLearning && level && level->Type == i + 1;
    }));
}
