#pragma once
// A screen of cards that gives way to the details of one. Back leads to the cards again, and from them out. The details whose
// card is named are there again when he comes back from another screen.
#include "ui/UIBase.h"

class CardsScreen : public UIBase {
protected:
  struct Frame {
    const char *title, *cards, *details;  // their places in the layout
    std::string help = "";                // the page that explains the cards; none without
    bool crossLeaves = false;             // only this screen: otherwise it leads out of all of them
  };
  explicit CardsScreen(Frame frame)
      : title_(this, frame.title), cards_(this, frame.cards), details_(this, frame.details), frame_(std::move(frame)) {}

  void showCards(std::string_view title) { turn(false, title); }
  void showDetails(std::string_view title, std::int32_t card = 0);
  std::int32_t cardLeft() const;  // whose details are still to come back; 0: none
  virtual void backToCards() = 0;
  virtual void leave();

  bool cameForDetails_ = false;  // by a link: back leaves the screen

private:
  Tran title_, cards_, details_;
  Frame frame_;
  bool detailsShow_ = false;

  void turn(bool details, std::string_view title);
  void goBack();
};
