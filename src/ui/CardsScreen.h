#pragma once
// Base class of screens that show either a list of cards, such as one card for each event, or the details of one card.
// showDetails() stores the card's id, so that the same details can open again when the player returns from another screen.
#include "ui/UIBase.h"

class CardsScreen : public UIBase {
protected:
  struct Frame {
    const char *title, *cards, *details;  // paths in the layout
    std::string help = "";                // key of the help page (Page_help); "": no help button
    bool closesOnlyItself = false;        // true: the close button closes only this screen, not all screens
  };
  explicit CardsScreen(Frame frame)
      : title_(this, frame.title), cards_(this, frame.cards), details_(this, frame.details), frame_(std::move(frame)) {}

  void showCards(std::string_view title) { turn(false, title); }
  void showDetails(std::string_view title, std::int32_t card = 0);
  std::int32_t cardToReopen() const;  // id of the card whose details should open again; 0: none
  std::int32_t openCard() const;      // id of the card whose details are shown; 0: none
  virtual void backToCards() = 0;
  virtual void leave();

  bool cameForDetails_ = false;  // true: a navigation link has opened the details, so the back button closes the screen

private:
  Tran title_, cards_, details_;
  Frame frame_;
  bool detailsShow_ = false;

  void turn(bool details, std::string_view title);
  void goBack();
};
