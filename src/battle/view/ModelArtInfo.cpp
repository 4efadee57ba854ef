/*
 * Reads a model's lists of effects, sounds and colours, and works out which assets they use.
 * Import() fills the lists, entriesOf() resolves names against ArtInfoList, and assets() builds on
 * it to collect what a battle or a stage uses.
 */
#include "battle/view/ModelArtInfo.h"

#include <algorithm>

#include "battle/view/GameConfigManager.h"
#include "resources/MusicManager.h"

ModelArtInfo ModelArtInfo::Import(const std::string& resName) {
  ModelArtInfo art;
  const auto file = GameConfigManager::ImportConfig("dynConfig_" + resName).value_or("");
  for (std::string_view text = file; !text.empty();) {
    const auto keyword = takeLine(text);
    fields::eachNamed(art, [&](std::string_view name, auto& list) {
      // A line "node:initEffList" adds one element to initEffList and reads the block up to its
      // "end" into it.
      if (keyword == "node:" + std::string(name)) GameConfigManager::ReadBlock(text, list.emplace_back());
    });
  }
  return art;
}

std::vector<ModelArtInfo::ArtInfo> ModelArtInfo::entriesOf(const nodeInfo& node) const {
  std::vector<ArtInfo> entries;
  // Keeps the order of effNameList. Unknown names are skipped, and if two entries share a name,
  // the first one counts.
  for (const auto& name : node.effNameList)
    if (const auto entry = std::ranges::find(ArtInfoList, name, &ArtInfo::nodeName); entry != ArtInfoList.end())
      entries.push_back(*entry);
  return entries;
}

std::vector<AssetInfo> ModelArtInfo::assets(bool inBattle) const {
  using enum ArtInfo::eType;
  const auto unused = inBattle ? nodeInfo::eType::OnlyShow : nodeInfo::eType::OnlyBattle;
  std::vector<AssetInfo> all;
  const auto add = [&](const nodeInfo& node) {
    for (const auto& entry : entriesOf(node)) {
      if (entry.effObj.empty()) continue;
      if (entry.type == InitEffect || entry.type == AimEffect) all.push_back({BundleType::EFFECT, entry.effObj});
      if (entry.type == Sound) all.push_back({BundleType::AUDIO, MainManager::Music().GetPlayVoiceName(entry.effObj)});
    }
  };
  for (const auto& node : initEffList)
    if (node.type != unused) add(node);
  // Clips are taken whatever their `type` says; only initEffList is filtered.
  for (const auto& node : actionEffList) add(node);
  return all;
}
