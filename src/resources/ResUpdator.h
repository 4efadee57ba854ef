#pragma once
// Runs before the game starts. It asks the resource server whether this version may run, where its login server is, and whether
// there are newer resources. Newer resources are then installed.
//
// New files are first downloaded to a separate folder. When the folder is complete, a marker file is written and the files are
// moved to their places. If the client is killed during the move, the next start finds the marker and finishes the move before it
// loads anything. So the resources are always completely old or completely new.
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
  std::string URL;          // the resource server's folder for this version
  std::string mResVersion;  // installed version

  void GetServerIP(std::function<void()> callBack);  // calls `callBack` when the game may start
  void ResetCDNUrl();                                // called after GetServerIP(): selects this platform's folder
  void CheckVersion(std::function<void(UPEnum)> act);
  void StartUpdate(std::function<void()> cb);  // calls `cb` when the update is installed or has failed

protected:
  void onCreate() override;

private:
  struct File {
    std::string name, hash;
  };
  std::string newVersion_, versionFile_;  // the server's version and its version file
  std::deque<File> left_;                 // files to download
  std::map<std::string, int> failures_;   // failed downloads by file
  std::size_t downloading_ = 0, downloaded_ = 0;
  bool hasAnswered_ = false;  // true if the server answered the last download, so the connection works

  Task<> askServer(std::function<void()> callBack);
  Task<> ask(HttpRequest request, std::function<void(const std::string& body)> read);
  bool readServerConfig(const std::string& file);
  Task<> compareVersions(std::function<void(UPEnum)> act);
  int installedVersion();
  static bool isWhole();
  Task<> update(std::function<void()> cb);
  void chooseFiles(const AssetBundleDataReader& wanted);
  Task<bool> downloadAll(std::string folder);
  Task<> download(std::string folder, File file, std::size_t total);
  Task<> finishUpdate();
  Task<> askToRetry(std::string why);
};
