#pragma once
// Where an item is to be found.
#include <string>
#include <vector>

enum class ELinkType { Sys = 0, Station = 1 };

struct LinkData {
  ELinkType mType = ELinkType::Sys;
  std::string mLinkId;   // a navigation link, or the number of a story station
  bool mUnlock = false;  // the player can go there
};

struct ConfigItem;

std::vector<LinkData> sourcesOf(const ConfigItem& item);  // those first that are open, systems before stations
