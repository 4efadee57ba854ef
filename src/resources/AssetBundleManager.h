#pragma once
// Turns the path of a resource into its bundle, loaded together with all that it depends on. Each bundle is loaded once,
// however many ask for it, and goes when nobody needs it any more.
//
// It also watches over what updates have brought: files::newest() asks here, whoever reads. A file that isn't what the
// installed list says is deleted, the one that the game ships serves, and the next start fetches it again.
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
// Keeps a bundle loaded for as long as it is held.
using BundleRef = std::shared_ptr<AssetBundleInfo>;

enum class BunldeLocation { Streaming, Persistence };  // only what the game ships, or downloaded bundles first

class AssetBundleManager : public ComponentWrapped {
public:
  // Of the data folder. The package has a list of the same name.
  static inline const std::string folder = "AssetBundles/", list = "AssetBundles/dep.all";
  static inline const std::string digestOfList = "AssetBundles/dep.sha256";  // beside a downloaded one

  BunldeLocation locationMode() const { return locationMode_; }
  void setLocationMode(BunldeLocation mode);

  void Init(std::function<void()> callback);  // reads which bundles there are; again after an update
  const AssetBundleDataReader& depInfoReader() const { return downloaded_ ? *downloaded_ : shipped_; }
  bool isUpdated() const { return downloaded_.has_value(); }  // the list came with an update, and is intact
  bool holds(const AssetBundleData& wanted) const;            // this very content, shipped or downloaded

  // The answer comes in a later frame: none if there is no such bundle. Higher priorities load first.
  using LoadAssetCompleteHandler = std::function<void(BundleRef)>;
  void Load(std::string_view path, LoadAssetCompleteHandler handler, int prority = 0);

  BundleRef LoadNow(std::string_view path);

  BundleRef GetBundleInfo(std::string_view path) const;  // only if it is loaded
  std::optional<std::string> GetAssetBundleFullName(std::string_view shortFileName) const;

  void RemoveBundle(std::string_view path);  // the next load reads it anew; who still holds it keeps the old one
  void UnloadUnusedBundle();                 // happens by itself every 5 seconds

  // The name of a bundle's file.
  static std::string fileNameOf(std::string_view path);

protected:
  void onCreate() override;
  void onUpdate() override;

private:
  struct Request {
    std::string path;
    LoadAssetCompleteHandler handler;
    int prority;
    std::uint64_t frame;  // in which it was asked for
  };
  BunldeLocation locationMode_ = BunldeLocation::Persistence;
  AssetBundleDataReader shipped_;
  std::optional<AssetBundleDataReader> downloaded_;
  bool initialized_ = false;
  std::map<std::string, bool> intact_;                    // the downloaded files that have been read in this run
  std::vector<Request> asked_;                            // in this frame, or since the last one
  std::vector<Request> requestQueue_;                     // the next one first
  OrderedMap<std::string, BundleRef> loadedAssetBundle_;  // by full name

  void readList();
  std::string find(std::string_view path) const;  // the full name of its bundle, "" if there is none
  void queueRequests();
  BundleRef open(const std::string& fullName);
  bool isIntact(const std::string& fullName);  // there is a downloaded copy, and it is what the list says
  Task<> sweep();
};
