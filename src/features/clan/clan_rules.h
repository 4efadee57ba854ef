#pragma once
// What the clan's screens work out, and how they word it.
#include <string>
#include <vector>

#include "protocol/social/Guild.h"

struct ConfigCityScience;
struct ConfigForceBox;

namespace clan {

std::string stateName(std::int32_t state);
std::string cityName(std::int32_t city);
std::string governorName(const std::string& governor);  // as a city tells it, which may have none
std::string capitalName(const CLS_GuildInfoDetails& details);
std::string officeName(std::int32_t office);
std::string memberCount(const CLS_CountInfo& count);              // 12/30
std::string argument(const CLS_GameLog& log, std::size_t index);  // empty where the line has none
std::string bonusOf(const ConfigCityScience& science);

// The keys of "online", and of days, hours, minutes and seconds.
struct AbsenceWords {
  const char *online = "LangIns_223", *days = "LangIns_pub_04", *hours = "LangIns_pub_05", *minutes = "LangIns_pub_06",
             *seconds = "LangIns_pub_07";
};
std::string absence(const CLS_PubPlayerBase& player, const AbsenceWords& words = {});  // in its largest unit
const char* presenceIcon(const CLS_PubPlayerBase& player);

const char* faultOfName(const std::string& name);  // the key of what is wrong with its length; none where it will do
std::vector<CLS_GuildInfoBase> FilTrateTheSameCountryforce(std::vector<CLS_GuildInfoBase> clans);  // of the player's country

struct LevelProgress {  // within the clan's level
  std::int32_t gained = 0, needed = 0;
  bool last = false;

  explicit LevelProgress(const CLS_GuildInfoDetails& details);
  float share() const;
  std::string numbers() const;
  std::string text() const;  // the last level says so
};

// What the impeachment panel offers a member.
struct Impeaching {
  enum class Offer { Nothing, Barred, Start, Second, Seconded };
  Offer offer;
  bool running;  // it tells how far it has come, not the conditions

  static Impeaching seenBy(std::int64_t member, const CLS_GuildImpeachInfo& info);
};

// What the day's affairs add up to.
struct Liveness {
  std::int32_t total = 0, tiersReached = 0;
  const ConfigForceBox* tier = nullptr;  // the highest of them

  explicit Liveness(const OrderedMap<std::int32_t, CLS_Liveness_Info>& affairs = {});
};

}  // namespace clan
