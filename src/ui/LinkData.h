#pragma once
// A place where the player can get an item: a feature, or a battle of the story (station).
#include <string>
#include <vector>

enum class ELinkType { Sys = 0, Station = 1 };

struct LinkData {
  ELinkType mType = ELinkType::Sys;
  std::string mLinkId;   // Sys: a navigation link (GameGotoManager); Station: a ConfigStation::Id
  bool mUnlock = false;  // true if the player has unlocked the feature or station
};

struct ConfigItem;

// Returns the places where the player can get the item: unlocked before locked ones, then features before stations.
std::vector<LinkData> sourcesOf(const ConfigItem& item);
