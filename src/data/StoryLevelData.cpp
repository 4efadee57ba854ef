#include "data/StoryLevelData.h"

#include "data/ConfigUtil.h"
#include "data/tables/levels.h"

std::int64_t StoryLevelData::GetStarFlag(bool victory, float secondsLeft, int fallen) {
  const auto* station = ConfigUtil::mConfigStationData[mCurrentStationId];
  if (!station) return 0;
  mConditionList = {victory, secondsLeft >= float(station->ConditionStar2 / 1000), fallen < station->ConditionStar3};
  std::int64_t stars = 0;
  for (std::size_t i = 0; i < mConditionList.size(); ++i) stars |= std::int64_t(mConditionList[i]) << i;
  return stars;
}
