#pragma once
// The list of all bundles of one resource version, "dep.all". It has a text form ("ABDT") and a binary one ("ABDB").
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

#include "engine/ordered_map.h"

enum class AssetBundleExportType { Asset = 1, Root, RootAsset, Standalone };

struct AssetBundleData {
  std::string shortName;  // by which the game asks for it: a resource's path in lower case, or the name of a script
  std::string fullName;   // of its file
  std::string hash;       // the SHA-256 of its file
  std::string debugName;
  AssetBundleExportType compositeType = AssetBundleExportType::Asset;
  std::vector<std::string> dependencies;  // full names

  static std::string shortNameOf(std::string_view path);  // of a resource
};

std::string writeBundleList(const std::vector<AssetBundleData>& bundles);  // in the text form

class AssetBundleDataReader {
public:
  struct Malformed : std::runtime_error {
    using std::runtime_error::runtime_error;
  };

  AssetBundleDataReader() = default;
  explicit AssetBundleDataReader(std::string_view list);  // throws Malformed

  // In the list's order. None where there is no such bundle.
  const OrderedMap<std::string, AssetBundleData>& infoMap() const { return infoMap_; }
  const AssetBundleData* GetAssetBundleInfo(std::string_view fullName) const { return infoMap_.find(fullName); }
  const AssetBundleData* GetAssetBundleInfoByShortName(std::string_view shortName) const;
  std::optional<std::string> GetFullName(std::string_view shortName) const;

private:
  OrderedMap<std::string, AssetBundleData> infoMap_;
  OrderedMap<std::string, std::string> shortName2FullName_;

  void readText(std::string_view list);
  void readBinary(std::string_view list);
  void add(AssetBundleData data);
};
