#pragma once
// Widgets that the tabs of the offers screen share.
#include <functional>
#include <string>
#include <vector>

#include "data/tables/offers.h"
#include "ui/AwardIcons.h"
#include "ui/UIBase.h"
#include "ui/item_looks.h"

// State of an offer's step, as sent by the server.
enum OfferState { NotReached = 1, Claimable = 2, Claimed = 3 };

// Button whose look and caption depend on the offer's state.
struct OfferButton {
  Button button;
  Text caption;

  OfferButton(UIBase* owner, const std::string& path, const char* captionName)
      : button(owner, path), caption(owner, path + "/" + captionName) {}
  void show(ButtonType look, bool enabled, std::string_view text) const;  // `text` is a text or a text key
  void showClaimed(ButtonType look = ButtonType::yellow5) const { show(look, false, "Fund_dec_2"); }
};

// Sells a row of ConfigRecharge for real money. The button is disabled during and after a payment, until the server has sent the
// offer's new state.
class StoreButton : public OfferButton {
public:
  StoreButton(UIBase* owner, const std::string& path, const char* captionName)
      : OfferButton(owner, path, captionName), owner_(*owner) {}
  void offer(std::int32_t product, bool onSale, std::string_view text, ButtonType soldOut = ButtonType::yellow5);
  void offer(ERechargeType only, bool onSale, ButtonType soldOut = ButtonType::yellow5);  // offers the first product of this kind

private:
  UIBase& owner_;
  std::function<void()> show_;
};

const ConfigRecharge* GetEGlobalDataAll(ERechargeType type);  // first product of this kind
std::string inWon(std::int32_t price);

template <class Table>
auto rowsOf(const Table& table) {  // sorted by id
  std::vector<decltype(table.begin())> rows;
  for (const auto& row : table) rows.push_back(&row);
  return rows;
}

// Returns the next step. If `nextId` is 0, all steps are claimed, and the last step is returned.
template <class Table>
auto stepOrLast(const Table& steps, std::int32_t nextId) {
  return nextId != 0 ? steps[nextId] : steps.size() > 0 ? steps.end() - 1 : nullptr;
}
