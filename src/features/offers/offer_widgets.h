#pragma once
// What the tabs of the offers screen are made of.
#include <functional>
#include <string>
#include <vector>

#include "data/tables/offers.h"
#include "ui/AwardIcons.h"
#include "ui/UIBase.h"
#include "ui/item_looks.h"

// How the server tells a step of an offer.
enum OfferState { NotReached = 1, Claimable = 2, Claimed = 3 };

// A button whose look and caption follow its offer.
struct OfferButton {
  Button button;
  Text caption;

  OfferButton(UIBase* owner, const std::string& path, const char* captionName)
      : button(owner, path), caption(owner, path + "/" + captionName) {}
  void show(ButtonType look, bool enabled, std::string_view text) const;  // the text may be a key
  void showClaimed(ButtonType look = ButtonType::yellow5) const { show(look, false, "Fund_dec_2"); }
};

// Sells a row of ConfigRecharge for real money. What is being paid for, or has been, can't be tapped until the server has told
// how the offer stands since.
class StoreButton : public OfferButton {
public:
  StoreButton(UIBase* owner, const std::string& path, const char* captionName)
      : OfferButton(owner, path, captionName), owner_(*owner) {}
  void offer(std::int32_t product, bool onSale, std::string_view text, ButtonType soldOut = ButtonType::yellow5);
  void offer(ERechargeType only, bool onSale, ButtonType soldOut = ButtonType::yellow5);  // the first product of this kind

private:
  UIBase& owner_;
  std::function<void()> show_;
};

const ConfigRecharge* GetEGlobalDataAll(ERechargeType type);  // the first product of this kind
std::string inWon(std::int32_t price);

template <class Table>
auto rowsOf(const Table& table) {  // by id
  std::vector<decltype(table.begin())> rows;
  for (const auto& row : table) rows.push_back(&row);
  return rows;
}

// Of a chain of steps. The server names none, 0, once all are taken.
template <class Table>
auto stepOrLast(const Table& steps, std::int32_t nextId) {
  return nextId != 0 ? steps[nextId] : steps.size() > 0 ? steps.end() - 1 : nullptr;
}
