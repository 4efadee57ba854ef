#pragma once
// Calculations and texts for the clan's screens.
#include <string>
#include <vector>

#include "protocol/social/Guild.h"

struct ConfigCityScience;
struct ConfigForceBox;

namespace clan {

std::string stateName(std::int32_t state);
std::string cityName(std::int32_t city);
std::string governorName(const std::string& governor);  // if `governor` is empty, returns a text such as "no governor"
std::string capitalName(const CLS_GuildInfoDetails& details);
std::string officeName(std::int32_t office);
std::string memberCount(const CLS_CountInfo& count);              // for example 12/30
std::string argument(const CLS_GameLog& log, std::size_t index);  // empty if the log entry has no such argument
std::string bonusOf(const ConfigCityScience& science);

// Text keys for "online" and for the units of time.
struct PresenceWords {
  const char *online = "LangIns_223", *days = "LangIns_pub_04", *hours = "LangIns_pub_05", *minutes = "LangIns_pub_06",
             *seconds = "LangIns_pub_07";
};
// Returns how long the player has been offline, in the largest unit, for example "3 days", or the text for "online".
std::string presenceText(const CLS_PubPlayerBase& player, const PresenceWords& words = {});
const char* presenceIcon(const CLS_PubPlayerBase& player);

const char* nameError(const std::string& name);  // text key of the error if the name is blank or too long, otherwise null
// Returns only the clans of the player's country.
std::vector<CLS_GuildInfoBase> FilTrateTheSameCountryforce(std::vector<CLS_GuildInfoBase> clans);

struct LevelProgress {  // progress from the clan's current level to the next
  std::int32_t gained = 0, needed = 0;
  bool last = false;

  explicit LevelProgress(const CLS_GuildInfoDetails& details);
  float share() const;
  std::string numbers() const;
  std::string text() const;  // same as numbers(), or the text for "highest level" if there is no next level
};

// Data for the impeachment panel, where members can vote to remove the clan's leader.
struct Impeaching {
  enum class Offer { Nothing, Barred, Start, Second, Seconded };
  Offer offer;
  bool running;  // true: the panel shows the progress of the vote; false: the conditions for a vote

  static Impeaching seenBy(std::int64_t member, const CLS_GuildImpeachInfo& info);
};

// Activity points that the clan has earned today, and the award (ConfigForceBox) that its members get for them at midnight.
struct Liveness {
  std::int32_t total = 0, tiersReached = 0;
  const ConfigForceBox* tier = nullptr;  // the best award that the clan has reached; null: none yet

  explicit Liveness(const OrderedMap<std::int32_t, CLS_Liveness_Info>& affairs = {});
};

}  // namespace clan
