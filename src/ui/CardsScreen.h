#pragma once
// A screen that shows either cards or the details of one card. Back returns to the cards, then closes the screen. If
// showDetails() gets a card's id, this card's details show again when the player returns from another screen.
#include "ui/UIBase.h"

class CardsScreen : public UIBase {
protected:
  struct Frame {
    const char *title, *cards, *details;  // paths in the layout
    std::string help = "";                // the help page for the cards; "" if there is none
    bool crossLeaves = false;             // true: the cross closes only this screen, not all screens
  };
  explicit CardsScreen(Frame frame)
      : title_(this, frame.title), cards_(this, frame.cards), details_(this, frame.details), frame_(std::move(frame)) {}

  void showCards(std::string_view title) { turn(false, title); }
  void showDetails(std::string_view title, std::int32_t card = 0);
  std::int32_t cardLeft() const;  // id of the card whose details should show again; otherwise 0
  virtual void backToCards() = 0;
  virtual void leave();

  bool cameForDetails_ = false;  // a link opened the details directly, so Back closes the screen

private:
  Tran title_, cards_, details_;
  Frame frame_;
  bool detailsShow_ = false;

  void turn(bool details, std::string_view title);
  void goBack();
};
