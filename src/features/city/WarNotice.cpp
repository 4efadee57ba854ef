// Button that appears when there is unread news of the clan's wars.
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
    screen.listen<G2C_Guild_NotifySituation>([this] { refresh(); });
    screen.listen<G2C_Guild_ListLogSituation>([this] {
      if (!MainManager::UI().isOpen("Page_WarSituation")) return;  // closed before the list arrived
      ClanDataManager::Instance().GotoWarNotiy = false;
      refresh();
    });
    screen.setOnClick([] { MainManager::UI().open("Page_WarSituation"); }, screen.Btn_Warnotice);
  }
  void refresh() override {
    screen.Btn_Warnotice.setActive(UserDataManagerClient::IsInClan() && ClanDataManager::Instance().GotoWarNotiy);
  }
};

const CityPanel::Registration<WarNotice> registration{CityPanel::Place::WarNotice};

}  // namespace
