// Controls for the exile maps, where players have bases and send armies: the name of the current map, and buttons that open
// the list of maps and the bookmarks.
#include "data/tables/world.h"
#include "features/city/Page_CityUI.h"
#include "handlers/Exile.h"
#include "stores/ExileArmyData.h"
#include "ui/UIManager.h"

namespace {

class ExileMapButtons : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    onTap([] { MainManager::UI().open("Page_ExileArmyMap"); }, screen.Img_OpenExileArmyMap);
    onTap([] { MainManager::UI().open("Page_CityCollect"); }, screen.Btn_Collect);
    screen.listen<G2C_Exile_PushExileInfoMy, G2C_Exile_MapInfo>([this] { RefreshExileArmy(); });
    RefreshExileArmy();
  }

private:
  void RefreshExileArmy() {
    if (const auto* map = ExileArmyData::Instance().GetCurExileArmyMapInfo()) screen.Txt_CurExileArmyMapName.say(map->Name);
  }
};

const CityPanel::Registration<ExileMapButtons> registration{CityPanel::Place::ExileMapButtons};

}  // namespace
