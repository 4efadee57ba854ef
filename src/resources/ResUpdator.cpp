#include "resources/ResUpdator.h"

#include <algorithm>
#include <cctype>
#include <nlohmann/json.hpp>
#include <set>
#include <sstream>

#include "app/CheckServerConfig.h"
#include "app/random.h"
#include "engine/device.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/format.h"
#include "resources/AssetBundleManager.h"
#include "resources/ResourceManager.h"
#include "sdk/AttributionSDK.h"

ResUpdator& MainManager::BdUpdator() { return managerComponent<ResUpdator>(); }

namespace {

using Json = nlohmann::json;

const std::string versionFile = "Version/VsTap.json", finishedDownloads = "dlCache.cce", updateFolder = "Update/",
                  completeMarker = "complete";

constexpr char diskFullText[] = "리소스를 저장하지 못했습니다. 저장 공간을 확인하십시오.";

// Limits for answers from the resource server, in bytes. The requests have no time limit, because each new attempt would wait
// from the beginning at a crowded server. They only fail after a minute with hardly any data.
constexpr std::uint64_t smallAnswer = 1 << 20, largeAnswer = 1 << 28;

constexpr std::uintmax_t storageForSaving = 4 << 20;  // bytes that an update leaves free

// Returns the text or number with this key, as text. Throws if it is missing or has another type.
std::string textOf(const Json& object, const char* key) {
  const auto& value = object.at(key);
  return value.is_number() ? value.dump() : value.get<std::string>();
}

int versionOf(const std::string& file) {
  const auto text = textOf(Json::parse(file), "AndroidResVersion");
  if (const auto version = parseInt(text)) return *version;
  throw std::runtime_error(text + " isn't a resource version");
}

std::set<std::string> filesInUpdateFolder() {
  std::set<std::string> names;
  if (!files::exists(updateFolder)) return names;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(files::at(updateFolder)))
    if (entry.is_regular_file()) names.insert(entry.path().lexically_relative(files::at(updateFolder)).string());
  return names;
}

// Moves a downloaded file to its final path. First deletes what blocks this path: a folder with the file's name, or files with
// the names of its parent folders.
void moveIntoPlace(const std::string& name) {
  const auto target = files::at(name);
  if (std::filesystem::is_directory(target)) files::remove(name);
  for (auto above = target.parent_path(); above != files::folder(); above = above.parent_path())
    if (std::filesystem::is_regular_file(above)) std::filesystem::remove(above);
  std::filesystem::create_directories(target.parent_path());
  std::filesystem::rename(files::at(updateFolder + name), target);
}

// Installs the downloaded update if it is complete. After an interruption, the next call continues the installation.
void install() {
  if (!files::exists(updateFolder + completeMarker)) return;
  for (const auto& name : filesInUpdateFolder())
    if (name != completeMarker) moveIntoPlace(name);
  files::remove(finishedDownloads);
  files::remove(updateFolder);
  MainManager::ABSystem().Init({});  // reads the new list of bundles, so that files are checked against it
}

}  // namespace

void ResUpdator::onCreate() { URL = device().call("ResourceServer"); }

Task<> ResUpdator::askToRetry(std::string why) {
  const Answer<bool> pressed;
  CheckServerConfig::Instance().ShowPopUp(why, "다시 연결", [pressed] { pressed(true); });
  co_await pressed.later();
  CheckServerConfig::Instance().HidePopUp();
}

// Sends a request and passes the answer to `read`. If `read` throws, asks the player to retry, but only once. Without a usable
// answer, the game continues with the installed resources.
Task<> ResUpdator::requestWithRetry(HttpRequest request, std::function<void(const std::string&)> read) {
  for (const bool again : {true, false}) {
    const auto answer = co_await http().send(request);
    const bool wasRead =
        guarded(request.url, [&] { answer.ok() ? read(answer.body) : throw std::runtime_error(answer.error()); });
    if (wasRead || answer.status / 100 != 2) co_return;
    if (again) co_await askToRetry("업데이트 정보를 읽을 수 없습니다.");
  }
}

Task<> ResUpdator::finishUpdate() {
  while (!guarded("installing the update", install)) co_await askToRetry(diskFullText);
}

// --- checking whether this version is allowed to run --------------------------------------------------------------------

void ResUpdator::GetServerIP(std::function<void()> callBack) {
  CheckServerConfig::Instance().ShowServerCfgBG();
  askServer(std::move(callBack));
}

Task<> ResUpdator::askServer(std::function<void()> callBack) {
  co_await finishUpdate();
  if (URL.empty()) co_return callBack();  // a build without a resource server uses its own settings
  AppMain::mode = AppMode::Release;       // readServerConfig() can select the test mode instead
  enum { failed, stopped, done } result = failed;
  const auto url = URL + "ServerCfg/Cfg.json";
  while (result == failed) {
    const auto answer = co_await http().send({.url = url, .limit = smallAnswer});
    guarded(url, [&] {
      if (!answer.ok()) throw std::runtime_error(answer.error());
      result = readServerConfig(answer.body) ? done : stopped;
    });
    if (result == failed) {
      logs::warning("GetServerIP Fail use perfab; ip = {}", int(AppMain::Instance().DefaultNet));
      co_await askToRetry("서버 설정 시간 초과 가져오기");
    }
  }
  if (result == done) callBack();
}

// Returns false if this version isn't allowed to run. A dialog then links to the new version. If the file has no entry for this
// version, the game runs with the settings of the build.
bool ResUpdator::readServerConfig(const std::string& file) {
  auto& app = AppMain::Instance();
  const auto config = Json::parse(file).get<std::map<std::string, Json>>();
  if (!config.contains(app.AppVerson)) {
    logs::info("json have no key; key = {}", app.AppVerson);
    return true;
  }
  const auto& entry = config.at(app.AppVerson);
  auto state = textOf(entry, "State");
  std::ranges::transform(state, state.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
  if (state == "update" || state == "close") {
    CheckServerConfig::Instance().ShowPopUp("버전이 업데이트되었으니 최신 버전을 다운로드하십시오.", "가다",
                                            [url = textOf(entry, "UpdateUrl_Android")] { device().openUrl(url); });
    return false;
  }
  if (state != "open") {
    logs::warning("GetServerIP State = unknow; ip = {}", int(app.DefaultNet));
    return true;
  }
  const auto ip = textOf(entry, "IP"), port = textOf(entry, "Port"), url = textOf(entry, "ResCdnUrl"),
             debug = textOf(entry, "Debug");
  logs::info("GetServerIP State  = Open; ip = {}", ip);
  logs::info("GetServerIP State  = Open; Port = {}", port);
  app.DefaultNet = Netconnect::CDN;
  app.mCDN_IP = ip;
  app.mCDN_Port = port;
  URL = url;
  const auto passPhrase = device().call("DebugPassPhrase");
  AppMain::mode = !passPhrase.empty() && debug == passPhrase ? AppMode::Test : AppMode::Release;
  return true;
}

void ResUpdator::ResetCDNUrl() {
  if (!URL.empty()) URL += "Android/";
}

// --- checking for an update ---------------------------------------------------------------------------------------------

void ResUpdator::CheckVersion(std::function<void(UPEnum)> act) {
  if (ResourceManager::m_gameLoadType == ResLoadType::Resource) {
    MainManager::ABSystem().setLocationMode(BunldeLocation::Streaming);
    act(UPEnum::DONT);
  } else {
    compareVersions(std::move(act));
  }
}

Task<> ResUpdator::compareVersions(std::function<void(UPEnum)> act) {
  const int installed = installedVersion();
  mResVersion = std::to_string(installed);
  if (URL.empty()) co_return act(UPEnum::DONT);
  int newest = installed - 1;
  co_await requestWithRetry({.url = URL + versionFile, .limit = smallAnswer}, [&](const std::string& file) {
    newest = versionOf(file);
    logs::info("wwwData Version {}", newest);
    versionFile_ = file;
  });
  if (newest < installed || (newest == installed && isWhole())) co_return act(UPEnum::DONT);
  newVersion_ = std::to_string(newest);
  MainManager::ABSystem().setLocationMode(BunldeLocation::Persistence);
  act(UPEnum::HOTUPD);
}

// Returns the version of the installed resources. First deletes downloaded resources that can't be used, for example because the
// package contains newer ones.
int ResUpdator::installedVersion() {
  auto& bundles = MainManager::ABSystem();
  const auto packaged = files::readContent(versionFile).value_or("");
  const auto downloaded = files::readOrSetAside(files::at(versionFile));
  int packagedVersion = 0, downloadedVersion = -1;
  guarded("the packaged version file", [&] { packagedVersion = versionOf(packaged); });
  if (downloaded) guarded("the installed version file", [&] { downloadedVersion = versionOf(*downloaded); });
  logs::info("dataAsset Version {}", packagedVersion);
  if (downloaded) logs::info("dataPersistent Version {}", downloadedVersion);
  bundles.Init({});
  if (downloadedVersion == packagedVersion || (downloadedVersion > packagedVersion && bundles.isUpdated()))
    return downloadedVersion;
  bundles.setLocationMode(BunldeLocation::Streaming);
  guarded("removing old resources", [&] {
    for (const auto& old : {updateFolder, finishedDownloads, AssetBundleManager::folder}) files::remove(old);
    files::write(versionFile, packaged);
  });
  return packagedVersion;
}

// Returns false if files of the installed version are missing, for example because a damaged file was deleted. The missing files
// are then downloaded, even if the installed version is the newest.
bool ResUpdator::isWhole() {
  const auto& bundles = MainManager::ABSystem();
  return std::ranges::all_of(bundles.depInfoReader().infoMap(), [&](const auto& entry) { return bundles.holds(entry.second); });
}

// --- the update ---------------------------------------------------------------------------------------------------------

void ResUpdator::StartUpdate(std::function<void()> cb) { update(std::move(cb)); }

Task<> ResUpdator::update(std::function<void()> cb) {
  const auto folder = URL + "Vrs." + newVersion_ + "/";
  std::string list;
  co_await requestWithRetry({.url = folder + AssetBundleManager::list, .limit = largeAnswer}, [&](const std::string& file) {
    chooseFiles(AssetBundleDataReader(file));
    list = file;
  });
  if (list.empty()) co_return cb();

  auto& screen = CheckServerConfig::Instance();
  if (!filesToDownload_.empty()) {
    screen.ShowDownLoadPgs();
    if (!co_await downloadAll(folder + AssetBundleManager::folder)) {
      screen.HideDownLoadPgs();
      co_return cb();
    }
    MainManager::Attribution().TrackRichEvent("af_patch_complete", {{"patchVersion", newVersion_}});
  }

  const auto prepared = [&] {
    files::write(updateFolder + AssetBundleManager::list, list);
    files::write(updateFolder + AssetBundleManager::digestOfList, digest::sha256(list));
    files::write(updateFolder + versionFile, versionFile_);
    files::write(updateFolder + completeMarker, "");
  };
  while (!guarded("the update", prepared)) co_await askToRetry(diskFullText);
  co_await finishUpdate();
  screen.HideDownLoadPgs();
  cb();
}

// Selects the files to download. Skips files that are installed, or that an interrupted download has already fetched. Deletes
// fetched files that the new version doesn't need.
void ResUpdator::chooseFiles(const AssetBundleDataReader& wanted) {
  std::set<std::string> there;
  std::istringstream lines(files::readOrSetAside(files::at(finishedDownloads)).value_or(""));
  for (std::string line; std::getline(lines, line);) there.insert(line);

  filesToDownload_.clear();
  auto unwanted = filesInUpdateFolder();
  for (const auto& [name, data] : wanted.infoMap()) {
    if (MainManager::ABSystem().holds(data)) continue;
    if (!there.contains(name + " " + data.hash) || !unwanted.erase(AssetBundleManager::folder + name))
      filesToDownload_.push_back({name, data.hash});
  }
  for (const auto& name : unwanted) files::remove(updateFolder + name);
}

// Downloads the selected files. If a file fails several times while no other file arrives, asks the player to retry. If this
// happens again, returns false, and the game starts with the installed resources. But if installed files are missing or no answer
// arrives, keeps asking.
Task<bool> ResUpdator::downloadAll(std::string folder) {
  const auto total = filesToDownload_.size();
  bool asked = false;
  for (downloaded_ = 0; downloaded_ < total; co_await nextFrame()) {
    CheckServerConfig::Instance().UpdataPgs(float(downloaded_) / float(total));
    if (std::ranges::any_of(failures_, [](const auto& failure) { return failure.second > 3; })) {
      if (asked && hasAnswered_ && isWhole()) co_return false;
      co_await askToRetry("리소스 다운로드에 실패했습니다. 네트워크와 저장 공간을 확인하십시오.");
      asked = true;
      failures_.clear();
      successiveFailures_ = 0;
      pausedUntil_ = 0;
    }
    if (filesToDownload_.empty() || downloading_ >= 9) continue;
    if (engine().unscaledTime() < std::max(pausedUntil_, filesToDownload_.front().retryAt)) continue;
    auto next = std::move(filesToDownload_.front());
    filesToDownload_.pop_front();
    download(folder, std::move(next));
  }
  co_return true;
}

Task<> ResUpdator::download(std::string folder, File file) {
  const auto url = folder + file.name, target = updateFolder + AssetBundleManager::folder + file.name;
  const double begin = engine().unscaledTime();
  ++downloading_;
  const auto answer = co_await http().download(url, target, 0, largeAnswer);
  --downloading_;
  const bool arrived = guarded("www.url = " + url, [&] {
    hasAnswered_ = answer.status != 0;
    if (!answer.ok()) throw std::runtime_error(fmt::format("{}  {}", answer.error(), answer.status));
    std::error_code ignored;  // if the free storage can't be read, it counts as unlimited
    if (std::filesystem::space(files::folder(), ignored).available < storageForSaving && isWhole()) {
      files::remove(target);
      failures_[file.name] = 3;  // a retry would fail, too, so the player is asked at once
      throw std::runtime_error("the file leaves too little storage to save the player's data");
    }
    if (digest::sha256(files::read(target).value()) != file.hash)
      throw std::runtime_error("the file's hash differs from the one in the bundle list");
    files::append(finishedDownloads, file.name + " " + file.hash + "\n");
  });
  if (arrived) {
    ++downloaded_;
    successiveFailures_ = 0;
    failures_.clear();  // a busy server may refuse single files again and again
  } else {
    constexpr int manyFailures = 18;  // twice the number of parallel downloads
    const double now = engine().unscaledTime();
    // If a download breaks off in the middle, the line has worked in the meantime, so the 30 seconds begin again. If it fails only
    // after a minute, no more data has arrived.
    const bool hasWorked = answer.status / 100 == 2 && now - begin > 3 && now - begin < 60;
    if (successiveFailures_++ == 0 || hasWorked) failingSince_ = now;
    // Asks the player if all downloads fail for 30 seconds, because with many files it takes minutes until one fails four times.
    const bool allFail = successiveFailures_ >= manyFailures && now - failingSince_ > 30;
    failures_[file.name] += allFail ? 4 : 1;
    // The phone may be changing its network, or the server may be overloaded. But a busy server may also refuse single files, so
    // the first failure after a success only delays this file.
    file.retryAt = now + Util::retryPause(0);
    if (successiveFailures_ > 1) pausedUntil_ = now + Util::retryPause(successiveFailures_ / manyFailures);
    filesToDownload_.push_back(std::move(file));
  }
}
