#pragma once
// Finds the bundle of a resource and loads it together with its dependencies. Unloads bundles that are no longer used.
//
// Also checks the hash of each downloaded file before its first use. If the hash is wrong, deletes the file. The packaged file is
// then used, and the next start downloads the file again.
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "app/ComponentWrapped.h"
#include "engine/task.h"
#include "resources/AssetBundleData.h"

class AssetBundleInfo;
// Keeps a bundle loaded as long as the reference exists.
using BundleRef = std::shared_ptr<AssetBundleInfo>;

// Streaming: uses only packaged bundles. Persistence: prefers downloaded bundles.
enum class BunldeLocation { Streaming, Persistence };

class AssetBundleManager : public ComponentWrapped {
public:
  // Paths in the data folder: the folder of downloaded bundles, and the downloaded list of all bundles. The package contains its
  // own list at the same path.
  static inline const std::string folder = "AssetBundles/", list = "AssetBundles/dep.all";
  static inline const std::string digestOfList = "AssetBundles/dep.sha256";  // file with the SHA-256 of the downloaded list

  BunldeLocation locationMode() const { return locationMode_; }
  void setLocationMode(BunldeLocation mode);

  void Init(std::function<void()> callback);  // reads the list of bundles; called again after an update
  const AssetBundleDataReader& depInfoReader() const { return downloaded_ ? *downloaded_ : shipped_; }
  bool isUpdated() const { return downloaded_.has_value(); }  // true if a downloaded list is in use
  // Returns true if the list in use has this bundle with the same hash, and the bundle is packaged or downloaded.
  bool holds(const AssetBundleData& wanted) const;

  using LoadAssetCompleteHandler = std::function<void(BundleRef)>;
  // Loads a bundle in a later frame and passes it to `handler`, or null if there is no such bundle. Higher priorities come first.
  void Load(std::string_view path, LoadAssetCompleteHandler handler, int prority = 0);

  BundleRef LoadNow(std::string_view path);

  BundleRef GetBundleInfo(std::string_view path) const;  // returns null if the bundle isn't loaded
  std::optional<std::string> GetAssetBundleFullName(std::string_view shortFileName) const;

  void RemoveBundle(std::string_view path);  // makes the next load read the bundle again; existing references keep the old bundle
  void UnloadUnusedBundle();                 // called automatically every 5 seconds

  // Returns the SHA-1 of the lower-case path, followed by ".ab". Some bundle lists use such names instead of readable ones.
  static std::string fileNameOf(std::string_view path);

protected:
  void onCreate() override;
  void onUpdate() override;

private:
  struct Request {
    std::string path;
    LoadAssetCompleteHandler handler;
    int prority;
    std::uint64_t frame;
  };
  BunldeLocation locationMode_ = BunldeLocation::Persistence;
  AssetBundleDataReader shipped_;
  std::optional<AssetBundleDataReader> downloaded_;
  bool initialized_ = false;
  std::map<std::string, bool> intact_;                    // results of isIntact(); keys are full names of bundles
  std::vector<Request> newRequests_;                      // requests that aren't in requestQueue_ yet
  std::vector<Request> requestQueue_;                     // sorted by priority, the next request first
  OrderedMap<std::string, BundleRef> loadedAssetBundle_;  // keys are full names of bundles

  void readList();
  std::string find(std::string_view path) const;  // full name of the bundle; "" if there is none
  void queueRequests();
  BundleRef open(const std::string& fullName);
  void unload(const std::string& fullName);
  bool isIntact(const std::string& fullName);  // true if a valid downloaded copy exists
  Task<> unloadRegularly();
};
