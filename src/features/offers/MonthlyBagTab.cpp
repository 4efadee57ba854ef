// Tab with gift bags on a carousel. Each bag can be bought a limited number of times per month. The player can only buy the bag
// that is in the middle of the carousel.
#include <algorithm>
#include <numeric>

#include "data/tables/offers.h"
#include "engine/display.h"
#include "engine/engine.h"
#include "features/offers/BoonsTab.h"
#include "features/offers/Carousel.h"
#include "handlers/Preference.h"
#include "layouts/Com_GiftMouthItem.h"
#include "sdk/SDKManager.h"
#include "stores/BoonsManager.h"
#include "ui/EventTriggerListener.h"
#include "ui/UIManager.h"

namespace {
class Com_GiftMouthItem : public layout::Com_GiftMouthItem<> {
public:
  const ConfigGiftbagMonthly* bag = nullptr;

  void Init(const ConfigGiftbagMonthly& row, int bought) {
    bag = &row;
    Txt_MouthGiftName.say(row.Name);
    Txt_MouthGiftMoney.say("ChargeLimit_dec8", row.CostPrice);
    Txt_BuyCountm.say("THFL_Meiyue1", row.Number - bought);
    Btn_BuyMouthGift.offer(row.Id, bought < row.Number, inWon(row.Price));
  }

  // The position v decides where the card is and how large; 0.5 is the middle. A scale of 0 hides
  // the card. The cover Img_zhezhao comes off only when onTop is true, and MouthOnClick() relies
  // on that.
  void place(float v, bool onTop) {
    const auto& carousel = BoonsManager::Instance();
    const float scale = carousel.GetScale(v);
    node().setActive(scale > 0);
    node().changeRect([&](Rect& rect) { rect.anchoredPosition = {carousel.GetPosition(v), 0}; });
    node().setScale({scale, scale, 1});
    Img_zhezhao.setActive(!onTop);
  }

private:
  StoreButton Btn_BuyMouthGift{this, "Btn_BuyMouthGift", "Txt_BuyMouthGift"};

  void OnLoadedUIObj() override {
    setOnClick([this] { MouthOnClick(); }, Btn_BuyMouthGift.button);
  }
  void MouthOnClick() {
    // The cover doubles as the lock: while place() has it shown, a tap on the button starts no
    // payment.
    if (!Img_zhezhao->activeSelf()) SDKManager::Instance().Pay(bag->Id);
  }
};

class MonthlyBagTab : public BoonsTab {
  Tran Tran_GiftList{this, "Tran_GiftList"};
  Button Btn_Toleft{this, "Btn_Toleft"}, Btn_Toright{this, "Btn_Toright"};
  AwardIcons Tran_GiftMouthPos{this, "Tran_giftIcons/Tran_GiftMouthPos"};

  std::vector<Ref<Com_GiftMouthItem>> mouthGift;
  Carousel carousel_;
  std::optional<float> placed_;  // position of the first card at the latest call of placeCards()

  void OnLoadedUIObj() override {
    listen(&MonthlyBagTab::RefreshGiftByMouth);
    setOnClick([this] { step(-1); }, Btn_Toleft);
    setOnClick([this] { step(1); }, Btn_Toright);
    auto& pointer = EventTriggerListener::Get(node());
    pointer.drag.add(scope(), [this](const ui::PointerEvent& event) {
      // Converts the pointer's movement to a share of the carousel's width. A movement of 60 at
      // scale 2 with Width 600 gives 60 / 2 / 600 = 0.05.
      carousel_.drag(event.delta.x / display().scale() / BoonsManager::Instance().Width);
    });
    pointer.endDrag.add(scope(), [this](const ui::PointerEvent& event) {
      // Passes true if the pointer ended to the right of where it was pressed, or at the same x.
      carousel_.release(event.position.x >= event.pressPosition.x);
      // After a drag, the award icons change half a second later, while step() changes them at
      // once.
      delay(0.5, [this] { CheckMiddleAward(); });
    });
  }

  void onSelected() override { GameMsgHandler::Send_C2G_MonthlyBag_Info(); }

  void RefreshGiftByMouth(const G2C_MonthlyBag_Info& info) {
    open();
    const auto bags = ConfigUtil::mConfigGiftbagMonthlyData.rows();
    // Built only with the first message, so that later ones, for example after a purchase, keep
    // the position to which the player has moved.
    if (mouthGift.empty()) carousel_ = Carousel(int(bags.size()));
    for (std::size_t i = 0; i < bags.size(); ++i) {
      // Creates a card only if there is none at this index yet. Existing cards are reused and just
      // get their new counts from Init().
      if (i == mouthGift.size()) mouthGift.push_back(MainManager::UI().createUI<Com_GiftMouthItem>(*this, *Tran_GiftList));
      mouthGift[i]->Init(*bags[i], info.DictInfo.get(bags[i]->Id));
    }
    placeCards();
    CheckMiddleAward();
  }

  void step(int cards) {
    carousel_.step(cards);
    CheckMiddleAward();
  }

  // Uses destination() and not middle(), so the icons can already show the awards of the card that
  // the carousel is moving to. Needs Init() to have set each card's bag.
  void CheckMiddleAward() {
    if (!mouthGift.empty()) Tran_GiftMouthPos.show(mouthGift[std::size_t(carousel_.destination())]->bag->Reward);
  }

  // Runs the movement by elapsed time, so its speed doesn't depend on the frame rate.
  void onUpdate() override {
    carousel_.advance(float(engine().deltaTime()));
    placeCards();
  }

  // Moves the cards to their current positions. Cards nearer to the middle are drawn on top of the others.
  void placeCards() {
    // exchange() stores the first card's new position and returns the old one. If they are equal,
    // nothing has moved and the sorting is skipped. An empty placed_ equals no position, so the
    // first call with cards goes on.
    if (mouthGift.empty() || std::exchange(placed_, carousel_.positionOf(0)) == carousel_.positionOf(0)) return;
    std::vector<int> order(mouthGift.size());
    std::iota(order.begin(), order.end(), 0);
    // Sorts by distance from the middle, farthest first. Positions 0.5, 0.3 and 0.9 have distances
    // 0, 0.2 and 0.4, which gives the order 2, 1, 0.
    std::ranges::stable_sort(order, std::greater(), [this](int card) { return std::abs(carousel_.positionOf(card) - 0.5f); });
    for (const int index : order) {
      auto& card = *mouthGift[std::size_t(index)];
      card.place(carousel_.positionOf(index), index == carousel_.middle());
      // Moves each card to the end of its siblings in turn, so the one handled last, nearest to
      // the middle, ends up on top.
      card.node().setSiblingIndex(mouthGift.size());
    }
  }
};

const BoonsTab::Registration<MonthlyBagTab> registration{EPreferenceId::每月礼包, "Tran_GiftMouth"};

}  // namespace
