#include "ResourceServer.h"

#include <httplib.h>

#include <fstream>
#include <nlohmann/json.hpp>
#include <stdexcept>
#include <thread>

struct ResourceServer::Http {
  httplib::Server server;
  int port = 0;
  std::thread thread;
};

namespace {

nlohmann::json readJson(const std::filesystem::path& path) {
  std::ifstream file(path);
  if (!file) throw std::runtime_error("can't read " + path.string() + ": build the package, or name another by --package");
  return nlohmann::json::parse(file);
}

}  // namespace

ResourceServer::ResourceServer(const Settings& settings) : http_(std::make_unique<Http>()) {
  auto& server = http_->server;
  http_->port = settings.port ? (server.bind_to_port("127.0.0.1", settings.port) ? settings.port : -1)
                              : server.bind_to_any_port("127.0.0.1");
  if (http_->port < 0) throw std::runtime_error("the port " + std::to_string(settings.port) + " is taken");

  server.set_tcp_nodelay(true);
  server.set_keep_alive_max_count(1);  // a connection that is kept keeps one of its few threads

  const auto build = readJson(settings.package / "build.json");
  const nlohmann::json entry{{"State", settings.state},
                             {"IP", "127.0.0.1"},
                             {"Port", settings.loginPort},
                             {"ResCdnUrl", url()},
                             {"Debug", build.value("DebugPassPhrase", "")},
                             {"UpdateUrl_Android", url() + "store"}};
  server.Get("/ServerCfg/Cfg.json", [config = nlohmann::json{{build.value("GetAppVerson", "1"), entry}}.dump()](
                                        const auto&, auto& answer) { answer.set_content(config, "application/json"); });

  const auto version = readJson(settings.package / "Version/VsTap.json").value("AndroidResVersion", "");
  const auto files = "/Android/Vrs." + version + "/AssetBundles";
  server.set_mount_point("/Android/Version", settings.package / "Version");
  server.set_mount_point(files, settings.package / "AssetBundles");  // the list
  server.set_mount_point(files, settings.package);
  http_->thread = std::thread([this] { http_->server.listen_after_bind(); });
  while (!server.is_running()) std::this_thread::yield();
}

ResourceServer::~ResourceServer() {
  http_->server.stop();
  http_->thread.join();
}

std::string ResourceServer::url() const { return "http://127.0.0.1:" + std::to_string(http_->port) + "/"; }
