#pragma once
// Base class for the player's progress in the levels of the story or of an event. Levels are called stations. Stations are
// grouped in sections. The player can earn three stars in each station.
#include <algorithm>

#include "protocol/core/StationRecords.h"

class StationProgress {
public:
  virtual ~StationProgress() = default;

  EStationState GetEStationState(std::int32_t stationId) const;
  bool IsUnlock(std::int32_t stationId) const { return GetEStationState(stationId) != EStationState::不可战斗; }
  bool IsDone(std::int32_t stationId) const { return GetEStationState(stationId) == EStationState::已通关; }
  std::int64_t starsOf(std::int32_t stationId) const;  // stars that the player has won; bit 0: first star
  int GetCurTotalStar() const;                         // number of stars that the player has won in the current section

  // Returns the text of the condition for star 1, 2 or 3.
  template <class Station>
  static std::string GetLevelCondition(int star, const Station& row) {
    switch (star) {
      case 1: return conditionText(row.ConditionType1, row.IntroStar1, row.ConditionStar1);
      case 2: return conditionText(row.ConditionType2, row.IntroStar2, row.ConditionStar2);
      case 3: return conditionText(row.ConditionType3, row.IntroStar3, row.ConditionStar3);
      default: return "";
    }
  }

  // Returns the table row of the station with this number in a section; null if there is none.
  template <class Stations>
  static auto find(const Stations& table, std::int32_t section, std::int32_t number) {
    const auto row =
        std::ranges::find_if(table, [=](const auto& each) { return each.SectionID == section && each.Station == number; });
    return row == table.end() ? nullptr : row;
  }

protected:
  using Stations = OrderedMap<std::int32_t, CLS_Station_InfoExt>;
  virtual const Stations& currentStations() const = 0;  // stations of the current section
  virtual const CLS_Station_InfoExt* station(std::int32_t id) const { return currentStations().find(id); }

private:
  static std::string conditionText(int type, const std::string& key, int value);
};
