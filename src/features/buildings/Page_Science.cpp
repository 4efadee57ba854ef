/*
 * Runs the research part of the academy page, which shows either the choice of three trees or the
 * tiles of one open tree. CurType holds that state, and openTree() sets it together with the
 * title, the visible nodes and the tiles. Opening the research tab asks the server for the list of
 * sciences, and the answer opens the tree kept in wanted_. Later changes of the player's data go
 * through refreshSciences(), which updates tiles in place.
 */
#include "features/buildings/Page_Science.h"

#include "app/DispatcherName.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/buildings.h"
#include "data/tables/functions.h"
#include "features/buildings/sciences.h"
#include "handlers/Item.h"
#include "handlers/Science.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Science> screen;

void Page_Science::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  ShowTitle(*Tran_Back, "LangAcademy_01", [this] { ClickBack(); }, {}, closer());
  // Starts hidden, so that open() treats the first visit to the research tab as new and calls
  // openTree(0).
  Tran_Science.setActive(false);
  for (int i = 0; i < 3; ++i) setOnClick([this, i] { openTree(i + 1); }, trees_[i].picture);
  detail_->toAcademy = [this] { mBuildTag->Select("levelup"); };

  // The exchange uses up wanted_, so a later list doesn't move the player to that tree again. A
  // tree that is already open stays open if wanted_ is 0.
  listen<G2C_Science_List>([this] {
    if (Tran_Science->activeSelf() && (CurType == 0 || wanted_ != 0)) openTree(std::exchange(wanted_, 0));
  });
  listen([this](const G2C_Science_Info& answer) {
    const auto* level = scienceLevel(answer.Info);
    // The player may have tapped a required science that belongs to another tree.
    if (level && detail_->isOpen() && level->Type != CurType) openTree(level->Type);
    // ScienceComData has tiles for the open tree only. The switch of trees must come first,
    // because it creates these tiles and also hides the panel that show() opens again.
    if (ScienceComData.contains(answer.Info.ScienceType)) detail_->show(answer.Info);
  });
  listen<FiefChanged, LordChanged>([this] { refreshSciences(); });
  listen(DispatcherName::City_ScienceLearnEnd, [] { prompt("LangIns_0225_61"); });
}

std::string Page_Science::linkedTab(const UIDataManager::Link& link) {
  const int linked = link.tab == "economic" ? 3 : link.tab != "battle" ? 0 : link.part == "02" ? 2 : 1;
  // Without a tab in the link, the remembered tree is used. It is copied to wanted_ because
  // openTree(0) overwrites the remembered number.
  wanted_ = link.tab.empty() ? chosenTab<int>(*this) : linked;
  return linked ? "study" : link.tab;
}

std::vector<Com_BuildTag::Tab> Page_Science::tabs(const ConfigBuilding&) const {
  const auto* lock = ConfigUtil::mConfigInterfaceFunctionData.find("FieldBuild_Science_study");
  return {{"levelup", "LangAcademy_02", nullptr, {}, "Tog_info"}, {"study", "LangAcademy_03", lock, {}, "Tog_Science"}};
}

void Page_Science::open(std::string_view tab) {
  const bool studies = tab == "study";
  // openTree(0) closes the selected tree of sciences. If the research tab was already open and is only refreshed, the tree stays
  // open.
  if (!studies || !Tran_Science->activeSelf()) openTree(0);
  Tran_Science.setActive(studies);
  Img_shu.play(studies);
  if (studies) GameMsgHandler::SendMsgToSeverByFiefScience();
}

void Page_Science::ClickBack() {
  if (CurType != 0) openTree(0);
  else MainManager::UI().CloseUI(*this);
}

// Opens a tree of sciences, which fills the page and changes its title. If `tree` is 0, shows all trees, so that the player can
// choose one.
void Page_Science::openTree(int tree) {
  // Trees count from 1 but trees_ from 0, so tree 3 has its title in trees_[2].
  CurType = chosenTab<int>(*this) = tree;
  ShowTitle(*Tran_Back, tree == 0 ? "LangIns_250" : trees_[tree - 1].title);
  Tran_Tag.setActive(tree == 0);
  Tran_choose.setActive(tree == 0);
  Tran_Tree.setActive(tree != 0);
  detail_.setActive(false);
  RefrshScroll();
}

// Creates a tile for each science of the open tree. ConfigScience::LocationY is measured in half tiles.
void Page_Science::RefrshScroll() {
  for (const auto& [type, tile] : std::exchange(ScienceComData, {})) tile->node().destroy();
  constexpr glm::vec2 cell{400, 150};
  glm::vec2 size(0);
  for (const auto& [type, science] : UserDataManagerClient::GetFiefScienceData()) {
    const auto* level = scienceLevel(science);
    if (!level || level->Type != CurType) continue;
    auto& tile = MainManager::UI().createUI<Com_ScienceInfo>(*this, Tran_Component.node());
    // Example: LocationX 2 and LocationY 4 give the corner (400, 225). The tile is placed at y =
    // -225, and the content becomes at least 800 by 375.
    const glm::vec2 corner{float(level->LocationX - 1) * cell.x, float(level->LocationY - 1) * cell.y / 2};
    tile.node().changeRect([&](Rect& rect) { rect.anchoredPosition = {corner.x, -corner.y}; });
    tile.InitScience(type);
    size = glm::max(size, corner + cell);
    ScienceComData[type] = tile;
  }
  Tran_Component->changeRect([&](Rect& rect) { rect.sizeDelta = size; });
}

void Page_Science::refreshSciences() {
  // show() also opens the panel, so a closed panel must be left out here.
  if (const auto* shown = UserDataManagerClient::GetFiefScienceData().find(detail_->type()); shown && detail_->isOpen())
    detail_->show(*shown);
  for (const auto& [type, tile] : ScienceComData) tile->InitScience(type);
  for (int i = 0; i < 3; ++i)
    trees_[i].running.play(std::ranges::any_of(UserDataManagerClient::GetFiefScienceData(), [i](const auto& each) {
      const auto* level = scienceLevel(each.second);
      return each.second.IsInLearning && level && level->Type == i + 1;
    }));
}
