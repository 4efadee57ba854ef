#pragma once
// The latest news of the clan's wars, one per page. Dismissed news don't return.
#include "protocol/social/Guild.h"

class WarNotices {
public:
  explicit WarNotices(std::vector<CLS_GameLog> log = {});

  bool empty() const { return clanlog.empty(); }
  std::string text() const;
  std::string counter() const;  // for example (2/5)
  std::int32_t city() const;

  void turn(int pages);                     // stops at both ends
  void turnToSame(const WarNotices& read);  // turns to the notice that `read` shows, if it is still in the list
  void dismiss();

private:
  std::vector<CLS_GameLog> clanlog;
  int nowPan = 0;  // starts with 0

  const CLS_GameLog& shown() const { return clanlog.at(std::size_t(nowPan)); }
};
