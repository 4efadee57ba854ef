/*
 * Serves a client's configuration and the files of a built package over HTTP. The constructor
 * reads the package's version files, prepares the configuration once, mounts the folders and then
 * starts listening. If a version file can't be read, it throws and no server starts.
 */
#include "ResourceServer.h"

#include <fstream>
#include <nlohmann/json.hpp>
#include <stdexcept>

#include "LocalHttp.h"

namespace {

nlohmann::json readJson(const std::filesystem::path& path) {
  std::ifstream file(path);
  if (!file) throw std::runtime_error("can't read " + path.string() + ": build the package, or name another by --package");
  return nlohmann::json::parse(file);
}

}  // namespace

ResourceServer::ResourceServer(const Settings& settings) : http_(std::make_unique<LocalHttp>(settings.port)) {
  auto& server = http_->server;
  server.set_tcp_nodelay(true);

  const auto build = readJson(settings.package / "build.json");
  // url() already works here, because LocalHttp binds its port when it is constructed, before
  // listen().
  const nlohmann::json entry{{"State", settings.state},
                             {"IP", "127.0.0.1"},
                             {"Port", settings.loginPort},
                             {"ResCdnUrl", url()},
                             {"Debug", build.value("DebugPassPhrase", "")},
                             {"UpdateUrl_Android", url() + "store"}};
  // The configuration is keyed by the app version and stored as finished text, so later requests
  // don't read build.json again.
  server.Get("/ServerCfg/Cfg.json", [config = nlohmann::json{{build.value("GetAppVerson", "1"), entry}}.dump()](
                                        const auto&, auto& answer) { answer.set_content(config, "application/json"); });

  const auto version = readJson(settings.package / "Version/VsTap.json").value("AndroidResVersion", "");
  const auto files = "/Android/Vrs." + version + "/AssetBundles";
  server.set_mount_point("/Android/Version", settings.package / "Version");
  server.set_mount_point(files, settings.package / "AssetBundles");  // contains the file list
  // Folders mounted at the same path are tried in order, so this one supplies files that
  // AssetBundles lacks.
  server.set_mount_point(files, settings.package);
  http_->listen();
}

ResourceServer::~ResourceServer() = default;

std::string ResourceServer::url() const { return http_->url(); }
