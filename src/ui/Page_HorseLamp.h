#pragma once
// The marquee: texts that move across the screen, except in battles. One lane shows texts of the type HorseLampDATA::Player, the
// other lane shows all other texts. ChatStore contains the texts that aren't shown yet, so they aren't lost when the marquee
// closes. While a window is open, texts about players are hidden, because they would cover the window.
#include <deque>
#include <optional>

#include "stores/chat_store.h"
#include "ui/HorseLampDATA.h"
#include "ui/UIBase.h"

class Page_HorseLamp : public UIRefreshed<HorseLampDATA> {
public:
  bool back() override { return false; }

protected:
  void OnLoadedUIObj() override;
  void refresh(const HorseLampDATA& line) override;
  void onUpdate() override;

private:
  struct Lane {
    Tran row, mask;
    Text content;
    double pause;  // in seconds, between two texts
    std::deque<std::string> ChatStore::* queue;

    bool running = false;  // true while a text moves, and in the pause before the next text
    bool ended = false;    // true after the last text has left the screen, until another text starts

    // Gets the store at each call, because a logout replaces the store.
    std::deque<std::string>& waiting() const { return ChatStore::Instance().*queue; }
  };
  Lane notices_, players_;
  std::optional<bool> covered_;  // true while a window is open; empty before the first onUpdate()
  Rect usualPlace_;              // position of the notices while no window is open

  void add(Lane& lane, const std::string& text, int times);
  void start(Lane& lane, const std::string& line);
  void end(Lane& lane);
  void startWaiting();
  void restart();

public:
  Page_HorseLamp();
};
