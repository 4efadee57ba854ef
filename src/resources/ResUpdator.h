#pragma once
// Runs before the login screen opens. Asks the resource server whether this version of the game is allowed to run, which login
// server it uses, and whether there are newer resources. Then installs the newer resources.
//
// New files are first downloaded to a separate folder. When all files are there, the client writes a marker file and moves the
// files to their final folders. If the client is killed during the move, the next start finds the marker and finishes the move.
#include <deque>
#include <functional>
#include <map>
#include <string>

#include "app/AppMain.h"
#include "app/ComponentWrapped.h"
#include "engine/http.h"
#include "engine/task.h"

class AssetBundleDataReader;

class ResUpdator : public ComponentWrapped {
public:
  std::string URL;          // address of the resource server; empty if this build has none
  std::string mResVersion;  // version of the resources before the update; set by CheckVersion()

  // Determines the login server's address. Calls `callBack` only if this version of the game is allowed to run.
  void GetServerIP(std::function<void()> callBack);
  void ResetCDNUrl();  // adds the platform's folder to URL; call it when GetServerIP() has finished
  void CheckVersion(std::function<void(UPEnum)> act);
  void StartUpdate(std::function<void()> cb);  // calls `cb` when the update is installed or has failed

protected:
  void onCreate() override;

private:
  struct File {
    std::string name, hash;
    double retryAt = 0;  // engine().unscaledTime() when a failed download may begin again
  };
  std::string newVersion_, versionFile_;  // the newest version on the server, and the content of its version file
  std::deque<File> filesToDownload_;
  std::map<std::string, int> failures_;  // number of failed downloads since a file last arrived; the keys are file names
  std::size_t downloading_ = 0, downloaded_ = 0;
  int successiveFailures_ = 0;  // number of failed downloads since the last successful one
  double failingSince_ = 0;     // engine().unscaledTime() of the first failed download since the line last worked
  double pausedUntil_ = 0;      // engine().unscaledTime() when the next download may begin
  bool hasAnswered_ = false;    // true if the server answered the last download request

  Task<> askServer(std::function<void()> callBack);
  Task<> requestWithRetry(HttpRequest request, std::function<void(const std::string& body)> read);
  bool readServerConfig(const std::string& file);
  Task<> compareVersions(std::function<void(UPEnum)> act);
  int installedVersion();
  static bool isWhole();
  Task<> update(std::function<void()> cb);
  void chooseFiles(const AssetBundleDataReader& wanted);
  Task<bool> downloadAll(std::string folder);
  Task<> download(std::string folder, File file);
  Task<> finishUpdate();
  Task<> askToRetry(std::string why);
};
