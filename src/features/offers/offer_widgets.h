#pragma once
// Widgets that the tabs of the offers screen share.
#include <functional>
#include <string>
#include <vector>

#include "data/tables/offers.h"
#include "ui/AwardIcons.h"
#include "ui/UIBase.h"
#include "ui/item_looks.h"

// State of one step of an offer, as sent by the server. Each step has its own award.
enum OfferState { NotReached = 1, Claimable = 2, Claimed = 3 };

// Button whose style and caption depend on the offer's state.
struct OfferButton {
  Button button;
  Text caption;

  OfferButton(UIBase* owner, const std::string& path, const char* captionName)
      : button(owner, path), caption(owner, path + "/" + captionName) {}
  void show(ButtonType look, bool enabled, std::string_view text) const;  // `text` is a text or a text key
  void showClaimed(ButtonType look = ButtonType::yellow5) const { show(look, false, "Fund_dec_2"); }
};

// Button that sells a product (a row of ConfigRecharge) for real money. It is disabled while the player's purchase is in
// progress, so that he doesn't buy the product twice by mistake.
class StoreButton : public OfferButton {
public:
  StoreButton(UIBase* owner, const std::string& path, const char* captionName)
      : OfferButton(owner, path, captionName), owner_(*owner) {}
  void offer(std::int32_t product, bool onSale, std::string_view text, ButtonType soldOut = ButtonType::yellow5);
  void offer(ERechargeType only, bool onSale, ButtonType soldOut = ButtonType::yellow5);  // offers the first product of this type

private:
  UIBase& owner_;
  std::function<void()> show_;
};

const ConfigRecharge* GetEGlobalDataAll(ERechargeType type);  // returns the first product of this type, or null
std::string inWon(std::int32_t price);

// Returns the step with the id `nextId`. If `nextId` is 0, the player has finished all steps: returns the last step.
template <class Table>
auto stepOrLast(const Table& steps, std::int32_t nextId) {
  return nextId != 0 ? steps[nextId] : steps.size() > 0 ? steps.end() - 1 : nullptr;
}
