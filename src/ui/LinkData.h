#pragma once
// A place where the player can get an item: a feature or a story station.
#include <string>
#include <vector>

enum class ELinkType { Sys = 0, Station = 1 };

struct LinkData {
  ELinkType mType = ELinkType::Sys;
  std::string mLinkId;   // a navigation link, or the id of a story station
  bool mUnlock = false;  // true if the player can go there
};

struct ConfigItem;

std::vector<LinkData> sourcesOf(const ConfigItem& item);  // unlocked sources come first; otherwise, features come before stations
