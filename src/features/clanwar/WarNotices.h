#pragma once
// The latest notices about the clan's wars, one per page. A notice that the player has dismissed isn't shown again.
#include "protocol/social/Guild.h"

class WarNotices {
public:
  explicit WarNotices(std::vector<CLS_GameLog> log = {});

  bool empty() const { return clanlog.empty(); }
  std::string text() const;
  std::string counter() const;  // for example (2/5)
  std::int32_t city() const;

  void turn(int pages);                     // turns forward, or back if `pages` is negative; stops at the first and last page
  // Turns to the notice that `read` shows. If newer notices have replaced it, it becomes the last one again.
  void turnToSame(const WarNotices& read);
  void dismiss();

private:
  std::vector<CLS_GameLog> clanlog;
  int nowPan = 0;  // index of the visible notice

  const CLS_GameLog& shown() const { return clanlog.at(std::size_t(nowPan)); }
};
