/*
 * Lists the zones from a config table, remembers the tapped one, and sends it to the server on
 * confirmation.
 */
#include "features/changan/SnatchZoneChoice.h"

#include "data/ConfigUtil.h"
#include "data/tables/wars.h"
#include "handlers/Bank.h"

void SnatchZoneChoice::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_SelectAtkAreatitle, "신수");
  setOnClick([this] { node().setActive(false); }, Img_SelectAtkArea);
  setOnClick(
      [this] {
        // chosen_ counts from 0, the request from 1: the third zone is sent as 3.
        GameMsgHandler::SEndBankSignIn(chosen_ + 1);
        node().setActive(false);
      },
      Btn_SelectAtkAreaArrirm);
}

void SnatchZoneChoice::show() {
  constexpr const char* controls[]{"Tog_qinglongdi", "Tog_zhuquedi", "Tog_baihudi", "Tog_xuanwudi"};
  const auto& rows = ConfigUtil::mConfigBankZoneData;
  zones_.show(std::min(int(rows.size()), int(std::size(controls))), [&](SolSnatchZone& zone, int index) {
    zone.Img_Zone.show(rows.begin()[index].Resource);
    zone.Txt_Zone.say(rows.begin()[index].Name);
    zone.Img_Chosen.setActive(index == chosen_);
    zone.node().name = controls[index];
    setOnClick(
        [this, index] {
          // Set before show(), which redraws the rows and moves the mark to this zone.
          chosen_ = index;
          show();
        },
        zone.node());
  });
  node().setActive(true);
}
