#pragma once
// The list "dep.all" of all bundles in one resource version. It has a text form ("ABDT") and a binary form ("ABDB").
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

#include "engine/ordered_map.h"

enum class AssetBundleExportType { Asset = 1, Root, RootAsset, Standalone };

struct AssetBundleData {
  std::string shortName;  // name that the code uses: a resource's path in lower case, or a script's name
  std::string fullName;   // name of the file
  std::string hash;       // SHA-256 of the file
  std::string debugName;
  AssetBundleExportType compositeType = AssetBundleExportType::Asset;
  std::vector<std::string> dependencies;  // full names of other bundles

  static std::string shortNameOf(std::string_view path);  // converts a resource's path
};

std::string writeBundleList(const std::vector<AssetBundleData>& bundles);  // returns the text form

class AssetBundleDataReader {
public:
  struct Malformed : std::runtime_error {
    using std::runtime_error::runtime_error;
  };

  AssetBundleDataReader() = default;
  explicit AssetBundleDataReader(std::string_view list);  // throws Malformed

  // Bundles in the order of the list. The functions return null or nothing if the bundle isn't in the list.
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
