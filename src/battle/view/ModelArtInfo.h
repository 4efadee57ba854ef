#pragma once
// Effects, sounds and colours of a model, read from the config file dynConfig_<model>. Some are shown from the start
// (initEffList), others are played with an animation clip (actionEffList).
#include <string>
#include <vector>

#include "resources/BundleType.h"

struct ModelArtInfo {
  struct nodeInfo {
    enum class eType { OnlyBattle, OnlyShow, All };
    std::string nodeName;  // only in actionEffList: name of the animation clip
    eType type = eType::OnlyShow;
    std::vector<std::string> effNameList;  // names of entries in ArtInfoList
  };
  struct ArtInfo {
    enum class eType { InitEffect, AimEffect, Materials, ActiveObject, Sound };
    std::string nodeName;
    eType type = eType::InitEffect;
    int id = 0;  // for Materials: index of a shape in the part effPos; this shape gets the colour `mat`
    bool isActive = false;
    float awakeTime = 0, durationTime = -1;  // seconds; a duration of -1 is unlimited
    std::string effObj;                      // name of an effect, or key of a sound
    std::string effPos;                      // path of a part of the model; empty for the model itself
    std::string mat;
  };

  std::vector<nodeInfo> initEffList, actionEffList;
  std::vector<ArtInfo> ArtInfoList;

  static ModelArtInfo Import(const std::string& resName);      // empty if there is no file dynConfig_<resName>
  std::vector<ArtInfo> entriesOf(const nodeInfo& node) const;  // entries of ArtInfoList that are listed in `node`
  std::vector<AssetInfo> assets(bool inBattle) const;          // effects and sounds that are used in battles, or on stages
};
