#pragma once
// Reads and writes "dep.all", the list of all bundles of one resource version. A bundle is a file with one resource. The list is
// text that begins with "ABDT", or binary data that begins with "ABDB".
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

#include "engine/ordered_map.h"

enum class AssetBundleExportType { Asset = 1, Root, RootAsset, Standalone };

struct AssetBundleData {
  std::string shortName;  // name by which the code loads the bundle: a resource's path in lower case, or a script's name
  std::string fullName;   // path inside the package or the download folder, such as "layouts/Page_Mail.xml"
  std::string hash;       // SHA-256 of the file
  std::string debugName;
  AssetBundleExportType compositeType = AssetBundleExportType::Asset;
  std::vector<std::string> dependencies;  // full names of other bundles

  static std::string shortNameOf(std::string_view path);  // returns the path in lower case
};

std::string writeBundleList(const std::vector<AssetBundleData>& bundles);  // returns the list as text

class AssetBundleDataReader {
public:
  struct Malformed : std::runtime_error {
    using std::runtime_error::runtime_error;
  };

  AssetBundleDataReader() = default;
  explicit AssetBundleDataReader(std::string_view list);  // throws Malformed

  // infoMap() is keyed by full name. The other functions return null or nullopt if the list doesn't contain the bundle.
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
