#pragma once
// The marquee: lines that run over every scene but a battle, the system's in one lane, the players' in another. The lines that
// wait for their turn outlive it (data/chat_store.h). While a window is open they wait too: its title stands where they run.
#include <deque>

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
    double pause;  // seconds between two lines
    std::deque<std::string> ChatStore::* queue;

    bool running = false;  // a line is on its way, or waits out the pause
    bool ended = false;    // its last line has gone, and none waits

    std::deque<std::string>& waiting() const { return ChatStore::Instance().*queue; }  // a logout replaces the store
  };
  Lane notices_, players_;
  bool covered_ = true;  // until it has looked

  void add(Lane& lane, const std::string& text, int times);
  void start(Lane& lane, const std::string& line);
  void end(Lane& lane);
  void startWaiting();
  void restart();

public:
  Page_HorseLamp();
};
