// Map on which the player selects a region of the world map. Page_Collection then shows the resource points in this region.
#include "layouts/Page_CollectionMap.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/tables/countries.h"
#include "handlers/Grab.h"
#include "handlers/Strategy.h"
#include "resources/LoadSpriteManager.h"
#include "stores/TrivaldCollectPro.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

// UpdateCity() fills the plates from the store, and a tap on a plate leads to a request for that
// region's resource points.
class Page_CollectionMap : public layout::Page_CollectionMap<> {
protected:
  void OnLoadedUIObj() override {
    setOnClick(closer(), Tran_Bg);
    Tran_States.setActive(false);
    listen<G2C_Map_ListCity>([] { TrivaldCollectPro::Instance().ProListCityData(); });
    listen<G2C_Map_ListCity>([this] { UpdateCity(); });
    // Sent after both listeners are registered, so that they are in place for the answer. Until
    // then, Tran_States stays hidden.
    GameMsgHandler::SendMapListCity();
  }

private:
  std::vector<std::int32_t> myStateList;

  void UpdateCity() {
    const auto& points = TrivaldCollectPro::Instance();
    myStateList = points.openStates();
    Tran_States.setActive(true);
    // The index only advances for plates that are shown, so plates and regions pair up in order.
    // With 3 regions and 5 plates, the first three plates get a region and the other two are
    // hidden.
    for (std::size_t i = 0; const auto& plate : Tran_States->children()) {
      plate->setActive(i < points.ZhouIdList.size());
      if (!plate->activeSelf()) continue;
      const auto state = points.ZhouIdList[i++];
      const char* look = std::ranges::count(myStateList, state) ? "ui_icon_junchenglv" : "ui_icon_junchenghong";
      MainManager::LoadSprite().setImageSprite(plate->child("belongsType")->get<ui::Image>(), look);
      CommonTool::SetString(*plate->getBelow<ui::Text>(), ConfigUtil::mConfigStateData[state]->Name);
      plate->child("Choose")->setActive(state == points.ChooseState);
      setOnClick([this, state] { Tran_NamemapClick(state); }, *plate);
    }
  }

  // Plates of regions that aren't open can be tapped too, but only cause a prompt. The request
  // repeats the stored ChooseType, so the kind of resource stays the same when the region changes.
  void Tran_NamemapClick(std::int32_t state) {
    if (!std::ranges::count(myStateList, state)) return prompt("LangIns_303");
    send(C2G_Grab_List{.StateId = state, .Type = TrivaldCollectPro::Instance().ChooseType});
    MainManager::UI().CloseUI(*this);
  }
};

static const Screen<Page_CollectionMap> screen{EUIOderType::SupUI};
