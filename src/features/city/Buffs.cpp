// Row of icons for the player's bonuses. A tap opens a list that explains them.
#include "data/tables/buffs.h"

#include "app/DispatcherName.h"
#include "data/OutsideBuffMgr.h"
#include "features/city/Page_CityUI.h"
#include "handlers/Login.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIManager.h"

namespace {

// Puts the bonus at index i of the list into the icon slot at index i. The slots already exist as
// children of Tran_buff, so nothing is created here, and RefreshBuff() runs again whenever the
// event reports a change. All slots share one tap action.
class Buffs : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    for (const auto& slot : screen.Tran_buff->children()) screen.setOnClick([] { BufferOnClick(); }, *slot);
    screen.listen(DispatcherName::UI_RefreshBuffInfo_Event, [this] { RefreshBuff(); });
    RefreshBuff();
  }

private:
  void RefreshBuff() {
    const auto& buffs = OutsideBuffMgr::Instance().GetBuffList();
    for (std::size_t i = 0; const auto& slot : screen.Tran_buff->children()) {
      // With 2 bonuses and 5 slots, slots 0 and 1 are shown and the other three hidden.
      slot->setActive(i < buffs.size());
      if (i < buffs.size()) MainManager::LoadSprite().setImageSprite(slot->get<ui::Image>(), buffs[i].mConfigBuff->Icon);
      ++i;
    }
  }

  static void BufferOnClick() {
    GameMsgHandler::SendBuffInfo();
    MainManager::UI().open("Page_BufferInfo");
  }
};

const CityPanel::Registration<Buffs> registration{CityPanel::Place::Buffs};

}  // namespace
