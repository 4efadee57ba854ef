/*
 * Reads the current season from the lord's data and maps period numbers and ranking types to its
 * fields.
 */
#include "stores/season.h"

#include "data/lord.h"

const CLS_SeasonInfo& season::info() { return lordMisc().InfoSeason; }

DateTime season::endOf(int period) {
  const auto& times = info().InfoTime;
  // Periods count from 1 and the array from 0, so period 3 reads ends[2], which is Period3End.
  const DateTime ends[]{times.Period1End, times.Period2End, times.Period3End, times.Period4End};
  return period >= 1 && period <= 4 ? ends[period - 1] : DateTime(0);
}

std::int64_t season::scoreOf(ESeasonTopType type) {
  const auto& own = info().InfoPlayer;
  using enum ESeasonTopType;
  switch (type) {
    case 排行春季: return own.SeasonScore1;
    case 排行夏季: return own.SeasonScore2;
    case 排行秋季: return own.SeasonScore3;
    case 排行冬季: return own.SeasonScore4;
    case 排行四季: return own.SeasonScore;
    case 排行势力: return own.SeasonScoreG;
  }
  return 0;
}
