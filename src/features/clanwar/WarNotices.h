#pragma once
// The latest news of the clan's wars, read one at a time. What the player dismisses doesn't come again.
#include "protocol/social/Guild.h"

class WarNotices {
public:
  explicit WarNotices(std::vector<CLS_GameLog> log = {});

  bool empty() const { return clanlog.empty(); }
  std::string text() const;
  std::string counter() const;  // (2/5)
  std::int32_t city() const;

  void turn(int pages);                     // not beyond either end
  void turnToSame(const WarNotices& read);  // to the notice that shows there, if it is still in the list
  void dismiss();

private:
  std::vector<CLS_GameLog> clanlog;
  int nowPan = 0;  // from 0

  const CLS_GameLog& shown() const { return clanlog.at(std::size_t(nowPan)); }
};
