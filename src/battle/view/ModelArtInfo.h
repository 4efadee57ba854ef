#pragma once
// What a figure shows and sounds of its own, from the start and with each clip: the text dynConfig_<figure>. It has a block for
// each element of the three lists, opened by "node:" and the list's name.
#include <string>
#include <vector>

struct ModelArtInfo {
  struct nodeInfo {
    enum class eType { OnlyBattle, OnlyShow, All };
    std::string nodeName;  // of actionEffList: the clip
    eType type = eType::OnlyShow;
    std::vector<std::string> effNameList;  // of ArtInfoList
  };
  struct ArtInfo {
    enum class eType { InitEffect, AimEffect, Materials, ActiveObject, Sound };
    std::string nodeName;
    eType type = eType::InitEffect;
    int id = 0;  // which shape below effPos gets the colour `mat`
    bool isActive = false;
    float awakeTime = 0, durationTime = -1;  // -1: it stays
    std::string effObj;                      // an effect, or the key of a sound
    std::string effPos;                      // a part of the figure; none is the figure itself
    std::string mat;
  };

  std::vector<nodeInfo> initEffList, actionEffList;
  std::vector<ArtInfo> ArtInfoList;

  static ModelArtInfo Import(const std::string& resName);      // empty where the figure has none
  std::vector<ArtInfo> entriesOf(const nodeInfo& node) const;  // unknown names are left out
};
