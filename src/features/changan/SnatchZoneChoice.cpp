#include "features/changan/SnatchZoneChoice.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/wars.h"
#include "handlers/Bank.h"
#include "resources/LoadSpriteManager.h"

void SnatchZoneChoice::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_SelectAtkAreatitle, "신수");
  setOnClick([this] { node().setActive(false); }, Img_SelectAtkArea);
  setOnClick(
      [this] {
        GameMsgHandler::SEndBankSignIn(chosen_ + 1);
        node().setActive(false);
      },
      Btn_SelectAtkAreaArrirm);
}

void SnatchZoneChoice::show() {
  constexpr int most = 4;
  const auto& rows = ConfigUtil::mConfigBankZoneData;
  zones_.show(std::min(int(rows.size()), most), [&](SolSnatchZone& zone, int index) {
    MainManager::LoadSprite().setImageSprite(*zone.Img_Zone, rows.begin()[index].Resource);
    zone.Txt_Zone->setText(LanguageManager::GetTextByKey(rows.begin()[index].Name));
    zone.Img_Chosen.setActive(index == chosen_);
    setOnClick(
        [this, index] {
          chosen_ = index;
          show();
        },
        zone.node());
  });
  node().setActive(true);
}
