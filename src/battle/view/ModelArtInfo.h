#pragma once
// Effects, sounds and colours of a model. Some are there from the start, others belong to a clip. Read from the text
// dynConfig_<model>. Each element of the three lists has its own block in the text. A block begins with "node:" and the name of
// the list.
#include <string>
#include <vector>

struct ModelArtInfo {
  struct nodeInfo {
    enum class eType { OnlyBattle, OnlyShow, All };
    std::string nodeName;  // in actionEffList: the clip
    eType type = eType::OnlyShow;
    std::vector<std::string> effNameList;  // names of entries in ArtInfoList
  };
  struct ArtInfo {
    enum class eType { InitEffect, AimEffect, Materials, ActiveObject, Sound };
    std::string nodeName;
    eType type = eType::InitEffect;
    int id = 0;  // number of the shape below effPos that gets the colour `mat`
    bool isActive = false;
    float awakeTime = 0, durationTime = -1;  // seconds; a duration of -1 is unlimited
    std::string effObj;                      // an effect, or the key of a sound
    std::string effPos;                      // path of a part of the model; empty for the model itself
    std::string mat;
  };

  std::vector<nodeInfo> initEffList, actionEffList;
  std::vector<ArtInfo> ArtInfoList;

  static ModelArtInfo Import(const std::string& resName);      // empty if the model has no such text
  std::vector<ArtInfo> entriesOf(const nodeInfo& node) const;  // skips unknown names
};
