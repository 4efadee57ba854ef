/*
 * Lets the player set an amount with a slider and hands it to the callback of the current offer.
 * open() stores the offer before it touches the slider, because the handlers read the price from
 * it.
 */
#include "features/challenges/AmountPanel.h"

#include <algorithm>

#include "data/award_look.h"
#include "data/awards.h"
#include "data/row_name.h"

void AmountPanel::OnLoadedUIObj() {
  Sld_use->changed.add(scope(), [this](float) { useItemBySlider(); });
  setOnClick([this] { close(); }, Btn_cancel);
  setOnClick([this] { offer_.buy(amount()); }, Btn_Tobuy);
}

void AmountPanel::open(Offer offer) {
  offer_ = std::move(offer);
  node().setActive(true);
  Img_use_icon->setItem(offer_.goods);
  Txt_use_name.show(nameOf(awardLook(offer_.goods.Type, offer_.goods.ConfigId)));
  Img_yuanbao.show(UIDataManager::GetIconNameByAwardType(offer_.money));
  // A limit of 0 or less becomes 1, so the slider's range is never reversed.
  Sld_use->setRange(1, float(std::max(offer_.most, 1)));
  Sld_use->setValue(1);
  // Updates the texts for the new offer even if the slider already stood at 1.
  useItemBySlider();
}

void AmountPanel::useItemBySlider() {
  Txt_handle_num.show(amount());
  Txt_use_count.show(amount() * offer_.price);
}
