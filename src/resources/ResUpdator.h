#pragma once
// Before the game starts: asks the resource server whether this version may run and where its login server is, then
// whether newer resources are there, and brings them in.
//
// New files wait in a folder of their own, beside the installed ones. Once all are there a marker says so, and only then do
// they move over. A start that finds the marker finishes the move before anything is loaded: whenever the client is
// killed, the next start has the old resources or the new ones, whole.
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
  std::string URL;          // of the resource server's folder for this version
  std::string mResVersion;  // what is installed

  void GetServerIP(std::function<void()> callBack);  // runs once the game may start
  void ResetCDNUrl();                                // after it: this platform's folder
  void CheckVersion(std::function<void(UPEnum)> act);
  void StartUpdate(std::function<void()> cb);  // runs in any case: without the server the game starts with what it has

protected:
  void onCreate() override;

private:
  struct File {
    std::string name, hash;
  };
  std::string newVersion_, versionFile_;  // that of the server
  std::deque<File> left_;                 // what is still to come
  std::map<std::string, int> failures_;   // of each file
  std::size_t downloading_ = 0, downloaded_ = 0;
  bool hasAnswered_ = false;  // the server, at the last failure: the link is there, what it gives is no use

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
