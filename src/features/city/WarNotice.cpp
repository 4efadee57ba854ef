// The clan is at war.
#include "data/UserDataManagerClient.h"
#include "engine/log.h"
#include "features/city/Page_CityUI.h"
#include "stores/ClanDataManager.h"
#include "ui/UIManager.h"

namespace {

class WarNotice : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    screen.Btn_Warnotice.setActive(UserDataManagerClient::IsInClan() && ClanDataManager::Instance().GotoWarNotiy);
    screen.listen<G2C_Guild_NotifySituation>([this] { screen.Btn_Warnotice.setActive(UserDataManagerClient::IsInClan()); });
    screen.setOnClick(
        [this] {
          MainManager::UI().open("Page_WarSituation");
          screen.Btn_Warnotice.setActive(false);
        },
        screen.Btn_Warnotice);
  }
};

const CityPanel::Joins<WarNotice> joins{CityPanel::Place::WarNotice};

}  // namespace
