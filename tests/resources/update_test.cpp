// Tests downloading a new version of the game's files: with working and faulty servers, and when the client is killed during
// the update.
#include <fcntl.h>
#include <sys/statvfs.h>
#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <chrono>
#include <csignal>
#include <fstream>
#include <thread>

#include "../sandbox/LocalHttp.h"
#include "../sandbox/ResourceServer.h"
#include "app/CheckServerConfig.h"
#include "app_fixture.h"
#include "engine/device.h"
#include "engine/digest.h"
#include "engine/sprite.h"
#include "engine/ui/button.h"
#include "engine/ui/text.h"
#include "resources/AssetBundleManager.h"
#include "resources/LuaScriptManager.h"
#include "resources/ResUpdator.h"
#include "script_key.h"

namespace fs = std::filesystem;

namespace {

// Calls of step() that this process still survives. At -1 it isn't killed, however many calls
// follow.
std::atomic<int> stepsToLive = -1;
// Ends the process at the call that finds the counter at 0. With 2, the first two calls only lower
// it (2 to 1, 1 to 0) and the third raises SIGKILL, which runs no destructor or handler, as when
// the system kills an app.
void step() {
  if (stepsToLive >= 0 && stepsToLive-- == 0) std::raise(SIGKILL);
}

std::atomic<bool> isStorageFull = false;

}  // namespace

// Replaces some system functions for files, so that a test can kill the client just before a call, or fill the storage.
extern "C" {
// Goes straight to the kernel, because a call of rename() in here would call this function again.
// step() comes first, so a killed client leaves the old name in place.
int rename(const char* from, const char* to) noexcept {
  step();
  return int(syscall(SYS_renameat, AT_FDCWD, from, AT_FDCWD, to));
}
int unlinkat(int folder, const char* name, int flags) noexcept {
  step();
  return int(syscall(SYS_unlinkat, folder, name, flags));
}
int fsync(int) {
  step();
  return 0;  // skips the slow write to disk, which only matters after a power cut
}
// Reports a storage with blocks of 1 MiB: 3 MiB are free if isStorageFull is set, otherwise 1000
// MiB. All other fields are zero.
int statvfs(const char*, struct statvfs* storage) noexcept {
  *storage = {};
  storage->f_frsize = 1 << 20;
  storage->f_bavail = isStorageFull ? 3 : 1000;
  return 0;
}
}

namespace {

// Plays both sides of an update. publish() and put() fill a folder that a local server offers,
// while restart() and begin() run a client that downloads from it. Nothing moves by itself: a test
// has to step the engine, usually with runUntil(), until a pop-up shows or Start::done is set.
class Updates : public WithApp {
protected:
  using Files = std::map<std::string, std::string>;
  // The update that content() looks for. A test that publishes other files instead can't use
  // content() to judge success.
  const Files fresh{{"layouts/Page_popUp.xml", "<node/>"}, {"layers.json", "{}"}, {"news/today", "new"}};
  const fs::path published = folder / "published";

  Updates() {
    restart(0);
    publish(fresh);
  }

  // Starts a client whose data folder has the number `client`. Replaces all sprites by one pixel to save time.
  void restart(int client) const {
    // Without the singletons and the engine of the previous client, the new one knows just what
    // its data folder holds. A number used before therefore means a restart of the same client,
    // and a new number a first start.
    singletons::releaseAll();
    restartEngine();
    files::useFolder(folder / "data" / std::to_string(client));
    engine().openScene("test");
    // All sprites share the one texture that the lambda owns.
    sprites().provide([texture = std::make_shared<Texture>(glm::ivec2(1))](std::string_view name) {
      return std::make_shared<Sprite>(Sprite{std::string(name), texture, {0, 0}, {1, 1}});
    });
  }

  // Publishes an update that replaces or adds the files in `changed`.
  void publish(const Files& changed, int version = 1000) {
    // Starts from the shipped list each time, not from the one published last. After
    // publish(fresh) and publish(many), the list names the shipped files and `many`, but no longer
    // the files that only `fresh` added, although these still lie in the folder.
    auto bundles = AssetBundleDataReader(*files::readContent(AssetBundleManager::list)).infoMap();
    for (const auto& [name, text] : changed) {
      if (!bundles.contains(name)) bundles[name] = {.shortName = name, .fullName = name, .debugName = name};
      // The hash belongs to the text given here. If a test changes or removes the file with put()
      // or fs::remove() afterwards, the list still demands this content, which is how the tests
      // make a download faulty.
      bundles[name].hash = digest::sha256(text);
      put(name, text);
    }
    std::vector<AssetBundleData> list;
    for (const auto& [name, bundle] : bundles) list.push_back(bundle);
    put(AssetBundleManager::list, writeBundleList(list));
    // Doubled braces are single ones in the result. The default version 1000 fits the paths in
    // servePublished(), which contain Vrs.1000.
    put("Version/VsTap.json", fmt::format(R"({{"AndroidResVersion": "{}"}})", version));
    put("build.json", *files::readContent("build.json"));
  }
  void put(const std::string& name, const std::string& content) const {
    fs::create_directories((published / name).parent_path());
    // The temporary stream is closed at the end of this statement, so the server finds the whole
    // file afterwards. Earlier content is overwritten.
    std::ofstream(published / name) << content;
  }

  void servePublished(httplib::Server& server) const {
    server.set_mount_point("/Android/Version", published / "Version");
    // Two folders share one path. The server library looks through them in the order of these
    // calls, so a file in published/AssetBundles wins over one with the same name in `published`.
    server.set_mount_point("/Android/Vrs.1000/AssetBundles", published / "AssetBundles");
    server.set_mount_point("/Android/Vrs.1000/AssetBundles", published);
  }

  enum class Content { Old, New, Mixed };
  // Compares the files of `fresh` with the client's list of bundles. A file counts as updated if
  // it has the new text and the list has its hash, and as old if it equals the shipped one and
  // fits the list, or doesn't exist. Unless all files are on the same side, the content is mixed:
  // two new files and an old one give Mixed, and so does a new file with an old hash in the list.
  Content content() const {
    std::size_t old = 0, updated = 0;
    for (const auto& [name, text] : fresh) {
      const auto is = files::readNewest(name);
      const auto* listed = MainManager::ABSystem().depInfoReader().GetAssetBundleInfo(name);
      if (is != files::readContent(name)) updated += is == text && listed && listed->hash == digest::sha256(text);
      else old += !is || listed->hash == digest::sha256(*is);
    }
    return old == fresh.size() ? Content::Old : updated == fresh.size() ? Content::New : Content::Mixed;
  }

  // The client's content when it started (`before`) and after the update (`after`).
  struct Start {
    Content before{}, after{};
    bool done = false;
  };
  // Only starts the chain and returns: server configuration, download address, version check, then
  // the update if there is one. The callbacks run while the engine steps.
  void begin(const std::string& url, Start& start) {
    auto& updator = MainManager::BdUpdator();
    // Init() comes before content(), so that the files are compared with the list that the client
    // has now and not with one loaded before the update.
    const auto read = [this](Content& into) {
      MainManager::ABSystem().Init({});
      into = content();
    };
    updator.URL = url;
    updator.GetServerIP([=, &updator, &start] {
      updator.ResetCDNUrl();
      updator.CheckVersion([=, &updator, &start](UPEnum result) {
        // Must be read before StartUpdate(). It shows what an earlier, perhaps killed, client left
        // in the folder.
        read(start.before);
        // Copies `read`, because begin() has returned long before the update calls this.
        const auto end = [=, &start] {
          read(start.after);
          start.done = true;
        };
        result == UPEnum::HOTUPD ? updator.StartUpdate(end) : end();
      });
    });
  }
  // Steps the engine until `test` holds, at most 5000 times. That is 5 seconds of game time and at
  // least as much real time, since each step is followed by a sleep in which the server's threads
  // can work. The result is that of a last call of `test`, so `test` may be called again after it
  // has succeeded.
  template <class Test>
  static bool runUntil(Test test) {
    for (int i = 0; i < 5000 && !test(); ++i) {
      engine().step(0.001);
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    return test();
  }

  // Returns the text of the pop-up on the start screen, or "" while it is hidden. Tests use "" as
  // the sign that the player isn't being asked anything.
  static std::string popUp() {
    const Node* shown = CheckServerConfig::Instance().node().findDeep("Tran_PopUp");
    return shown->active() ? shown->findDeep("Txt_desc")->get<ui::Text>()->text() : "";
  }
  // Calls the button's handler directly, without a touch, so it doesn't matter whether the pop-up
  // is visible. Check popUp() first.
  static void press() { CheckServerConfig::Instance().node().findDeep("Btn_Ok")->get<ui::Button>()->clicked(); }

  // Starts a client in its own process and data folder. It waits for release(). After `steps` calls of rename(), unlinkat() or
  // fsync(), the next such call kills the client. -1: it isn't killed.
  pid_t runClient(int client, int steps, const std::string& url) {
    const auto child = fork();
    if (child != 0) return child;
    // Stops the child until release() continues it.
    std::raise(SIGSTOP);
    files::useFolder(folder / "data" / std::to_string(client));
    // Set only now, so that the steps are counted from the start of the update and the parent
    // process keeps its -1.
    stepsToLive = steps;
    Start start;
    begin(url, start);
    runUntil([&] { return start.done; });
    // _exit() skips the destructors and exit handlers copied from the parent, which would
    // otherwise clean up the test's things while the parent still uses them. The status is 0 only
    // if the client found unmixed content and ended with the new one.
    _exit(start.before != Content::Mixed && start.after == Content::New ? 0 : 1);
  }
  // Lets the clients run. Call it when all have been forked: the threads of a server that answers requests hold locks at times,
  // and a process that is forked then would wait for such a lock forever.
  static void release(const std::vector<pid_t>& clients) {
    for (const auto client : clients) {
      // Waits until the client has really stopped. A SIGCONT sent before its SIGSTOP would have no
      // effect, and the client would then stay stopped.
      waitpid(client, nullptr, WUNTRACED);
      kill(client, SIGCONT);
    }
  }
  // Waits for the end of a client and returns the raw status: 0 after _exit(0), otherwise to be
  // examined with macros such as WIFSIGNALED.
  static int endOf(pid_t child) {
    int status = 0;
    waitpid(child, &status, 0);
    return status;
  }
};

TEST_F(Updates, AnInterruptedUpdateNeverMixesOldAndNewContent) {
  const ResourceServer server({.package = published});
  constexpr int clients = 40;
  std::vector<pid_t> first, next;
  // Client i survives i steps and dies at the next one, so together the clients try every point of
  // interruption from the first step on.
  for (int i = 0; i < clients; ++i) first.push_back(runClient(i, i, server.url()));
  release(first);
  int killed = 0;
  for (const auto child : first) killed += WIFSIGNALED(endOf(child));
  // Enough clients must die for the test to mean something, and at least one must survive. A
  // survivor shows that the numbers reach beyond the last step of an update.
  EXPECT_GT(killed, 15);
  EXPECT_LT(killed, clients) << "there are more steps than clients now";
  // The same data folders again, this time without a kill. All first clients have ended by now,
  // because endOf() has waited for them.
  for (int i = 0; i < clients; ++i) next.push_back(runClient(i, -1, server.url()));
  release(next);
  for (int i = 0; i < clients; ++i) EXPECT_EQ(endOf(next[std::size_t(i)]), 0) << "after " << i << " steps";
}

TEST_F(Updates, DamagedDownloadsAreRetriedAndNeverUsed) {
  // "bad" is as long as "new", so its length doesn't give it away, only its hash. "ne" is too
  // short, and the last file doesn't exist at all.
  const std::pair<const char*, std::function<void()>> faults[]{
      {"other content", [this] { put("news/today", "bad"); }},
      {"cut off", [this] { put("news/today", "ne"); }},
      {"missing", [this] { fs::remove(published / "news/today"); }},
  };
  int client = 0;
  for (const auto& [fault, happen] : faults) {
    SCOPED_TRACE(fault);
    // A new number for each fault, so that no file downloaded in an earlier round helps. The
    // constructor has used 0.
    restart(++client);
    publish(fresh);
    happen();
    const ResourceServer server({.package = published});
    Start start;
    begin(server.url(), start);
    EXPECT_TRUE(runUntil([] { return popUp() != ""; }));
    // The two intact files may have arrived by now, but none may be in use while the third is
    // missing.
    EXPECT_EQ(content(), Content::Old);
    // Mends the file before the button is pressed, so that the repeated download succeeds.
    publish(fresh);
    press();
    EXPECT_TRUE(runUntil([&] { return start.done; }));
    EXPECT_EQ(start.after, Content::New);
  }
}

TEST_F(Updates, AFileThatStaysDamagedDoesntBlockTheGame) {
  put("news/today", "bad");
  const ResourceServer server({.package = published});
  Start start, next;
  begin(server.url(), start);
  EXPECT_TRUE(runUntil([] { return popUp() != ""; }));
  // The file is still damaged here. The game must go on with the old content instead of asking
  // forever.
  press();
  EXPECT_TRUE(runUntil([&] { return start.done; }));
  EXPECT_EQ(start.after, Content::Old);
  // The same client again: its failed update must not keep it from getting the mended one.
  restart(0);
  publish(fresh);
  begin(server.url(), next);
  EXPECT_TRUE(runUntil([&] { return next.done; }));
  EXPECT_EQ(next.after, Content::New);
}

TEST_F(Updates, AMissingFileDoesntBlockTheGame) {
  using Result = httplib::Server::HandlerResponse;
  for (const bool breaksOff : {false, true}) {
    SCOPED_TRACE(breaksOff);
    restart(breaksOff);
    // Holds back layers.json until the game has started. Server threads read it while the test
    // changes it, hence atomic. It is declared before `http`, so it still exists when the server
    // is destroyed.
    std::atomic<bool> isLate = true;
    LocalHttp http;
    http.server.Get("/ServerCfg/Cfg.json", [](const auto&, auto& answer) { answer.set_content("{}", "application/json"); });
    // Runs before the server looks for files. Unhandled passes the request on to the published
    // folders, Handled ends it here.
    http.server.set_pre_routing_handler([&, breaksOff](const auto& request, auto& answer) {
      while (isLate && request.path.ends_with("layers.json")) std::this_thread::sleep_for(std::chrono::milliseconds(1));
      if (!request.path.ends_with("news/today")) return Result::Unhandled;
      answer.status = 503;
      // Announces 9 bytes but delivers none, so the connection breaks off during a seemingly good
      // answer. The other round gets a plain error 503.
      if (breaksOff) answer.status = 200, answer.set_content_provider(9, "text/plain", [](auto, auto, auto&) { return false; });
      return Result::Handled;
    });
    servePublished(http.server);
    http.listen();
    Start start;
    begin(http.url(), start);
    EXPECT_TRUE(runUntil([] { return popUp() != ""; }));
    press();
    EXPECT_TRUE(runUntil([&] { return start.done; }));
    EXPECT_EQ(start.after, Content::Old);
    // A file that arrives later must not reopen the start screen.
    CheckServerConfig::Instance().node().destroy();
    isLate = false;
    // The client notes finished downloads in this file, so the name appears there once the late
    // file has been dealt with.
    EXPECT_TRUE(runUntil([] { return files::read("dlCache.cce").value_or("").contains("layers.json"); }));
    EXPECT_TRUE(engine().findAll<CheckServerConfig>().empty());
  }
}

TEST_F(Updates, IfAllDownloadsFailThePlayerIsAskedBeforeAFileHasFailedOften) {
  Files many;
  for (int i = 0; i < 1000; ++i) many["many/" + std::to_string(i)] = "";
  publish(many);
  // Removed after publishing: the list still names the 1000 files, but the server has none of
  // them.
  fs::remove_all(published / "many");
  const ResourceServer server({.package = published});
  Start start;
  begin(server.url(), start);
  // Up to 1000 steps of 0.1 seconds, which is 100 seconds of game time in little more than a
  // second of real time.
  for (int i = 0; i < 1000 && popUp() == ""; ++i) {
    engine().step(0.1);
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  EXPECT_NE(popUp(), "");
}

TEST_F(Updates, AnOverloadedServerGetsFewRequests) {
  Files many;
  for (int i = 0; i < 1000; ++i) many["many/" + std::to_string(i)] = "";
  publish(many);
  // Without this, the server would find the files in the published folder and the handler below
  // would not be asked.
  fs::remove_all(published / "many");
  std::atomic<int> asked = 0;
  LocalHttp http;
  http.server.Get("/ServerCfg/Cfg.json", [](const auto&, auto& answer) { answer.set_content("{}", "application/json"); });
  http.server.Get("/Android/Vrs.1000/AssetBundles/many/.*", [&](const auto&, auto& answer) { ++asked, answer.status = 503; });
  servePublished(http.server);
  http.listen();
  Start start;
  begin(http.url(), start);
  // Counts from the first request on, because the longer steps that follow should cover the
  // client's pauses and not the start.
  EXPECT_TRUE(runUntil([&] { return asked > 0; }));
  for (int i = 0; i < 500 && popUp() == ""; ++i) {
    engine().step(0.1);
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  EXPECT_NE(popUp(), "");
  // The 1000 files would cause far more requests if the client went on as fast as it gets
  // refusals.
  EXPECT_LT(asked, 200);
}

TEST_F(Updates, AFileThatTheServerRefusesIsRequestedLaterAndDelaysNoOtherFile) {
  Files many = fresh;
  for (int i = 0; i < 30; ++i) many["many/" + std::to_string(i)] = "";
  publish(many);
  std::atomic<int> asked = 0;
  LocalHttp http;
  http.server.Get("/ServerCfg/Cfg.json", [](const auto&, auto& answer) { answer.set_content("{}", "application/json"); });
  http.server.set_pre_routing_handler([&](const auto& request, auto& answer) {
    // Refuses only the first request for layers.json. The counter isn't touched by other files,
    // because || stops at the first true operand.
    if (!request.path.ends_with("layers.json") || ++asked > 1) return httplib::Server::HandlerResponse::Unhandled;
    answer.status = 503;
    return httplib::Server::HandlerResponse::Handled;
  });
  servePublished(http.server);
  http.listen();
  Start start;
  begin(http.url(), start);
  // Almost no game time passes, so a pause wouldn't end.
  const auto arrived = [] { return std::ranges::count(files::read("dlCache.cce").value_or(""), '\n'); };
  // `last` falls by one in each step in which all files but one have arrived. The loop thus runs
  // about 100 steps longer than needed, in which a hasty second request would show. Even 5000
  // steps are only 0.005 seconds of game time.
  for (int i = 0, last = 100; i < 5000 && last > 0; ++i, last -= arrived() >= int(many.size()) - 1) {
    engine().step(1e-6);
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  EXPECT_EQ(asked, 1);
  EXPECT_EQ(arrived(), int(many.size()) - 1);
  // Normal steps let the pause end, and the second request succeeds.
  EXPECT_TRUE(runUntil([&] { return start.done; }));
  EXPECT_EQ(start.after, Content::New);
}

TEST_F(Updates, ShortInterruptionsOfSlowDownloadsDontAddUp) {
  Files slow;
  for (int i = 0; i < 9; ++i) slow["slow/" + std::to_string(i)] = "";
  publish(slow);
  std::atomic<int> begun = 0, cut = 0;
  LocalHttp http;
  http.server.Get("/ServerCfg/Cfg.json", [](const auto&, auto& answer) { answer.set_content("{}", "application/json"); });
  http.server.Get("/Android/Vrs.1000/AssetBundles/slow/.*", [&](const auto&, auto& answer) {
    // Each request gets a number. It sends 1 of its 9 bytes, then hangs until `cut` reaches its
    // number, and breaks off.
    answer.set_content_provider(9, "text/plain", [&, last = ++begun](auto, auto, auto& sink) {
      sink.write("1", 1);
      while (cut < last) std::this_thread::sleep_for(std::chrono::milliseconds(1));
      return false;
    });
  });
  // Doesn't use servePublished(), because that would also offer the slow files themselves and the
  // handler above would never run.
  http.server.set_mount_point("/Android/Version", published / "Version");
  http.server.set_mount_point("/Android/Vrs.1000/AssetBundles", published / "AssetBundles");
  http.listen();
  Start start;
  begin(http.url(), start);
  const auto allRun = [&] { return begun >= cut + 8; };  // the server answers 8 requests at once
  EXPECT_TRUE(runUntil(allRun));
  for (int i = 0; i < 3; ++i) {
    // 350 steps of 0.1 seconds per round. The interruptions lie far apart in game time, so they
    // must not be counted together.
    frames(350, 0.1);
    // Breaks off all requests begun so far. If 8 have begun, `cut` becomes 8, and allRun() holds
    // again at the 16th, when the client has asked anew for all places.
    cut = begun.load();
    EXPECT_TRUE(runUntil(allRun)) << popUp();
  }
  // Releases the requests that still hang, since the server can't end while its threads wait.
  cut = 1000;
}

TEST_F(Updates, AnUpdateLeavesStorageFreeUnlessInstalledFilesAreMissing) {
  const ResourceServer server({.package = published});
  // Plays client 0 again in the same folder, so that each call continues with what the previous
  // one left. Pop-ups are confirmed at once.
  const auto play = [&] {
    restart(0);
    Start start;
    begin(server.url(), start);
    EXPECT_TRUE(runUntil([&] {
      if (popUp() != "") press();
      return start.done;
    }));
    return start.after;
  };
  isStorageFull = true;
  EXPECT_EQ(play(), Content::Old);
  // Some downloads end only after the update has failed. Their files are deleted, too.
  EXPECT_TRUE(runUntil([] { return !files::exists("Update/AssetBundles/news/today"); }));
  isStorageFull = false;
  EXPECT_EQ(play(), Content::New);
  files::remove("AssetBundles/news/today");
  // The storage is as full as in the first round, but now an installed file is gone. The client
  // must fetch it nevertheless.
  isStorageFull = true;
  EXPECT_EQ(play(), Content::New);
  // The variable is global, so later tests in this process would see a full storage, too.
  isStorageFull = false;
}

TEST_F(Updates, ABrokenUpdatedLayoutIsReplacedByTheShippedOne) {
  // The published list contains the hashes of exactly these texts. The downloads are therefore
  // valid, and only the XML is broken.
  const Files broken{{"scenes/Login.xml", "<scene><camera></scene>"}, {"layouts/Page_LoginNew.xml", "<no"}};
  publish(broken);
  const ResourceServer server({.package = published});
  Start start;
  begin(server.url(), start);
  EXPECT_TRUE(runUntil([&] { return start.done; }));
  for (const auto& [name, text] : broken) {
    // The client keeps the broken file. If it deleted the file, the next start would download it again.
    EXPECT_EQ(files::read(AssetBundleManager::folder + name), text);
    EXPECT_EQ(files::readNewest(name), files::readContent(name));
  }
}

TEST_F(Updates, FinishedDownloadsArentRepeated) {
  // One missing file keeps the first update from finishing, while the other two arrive and wait in
  // the Update folder.
  fs::remove(published / "news/today");
  const ResourceServer server({.package = published});
  Start first, next;
  begin(server.url(), first);
  const auto arrived = [](const char* name) { return files::exists(std::string("Update/AssetBundles/") + name); };
  EXPECT_TRUE(runUntil([&] { return popUp() != "" && arrived("layers.json") && arrived("layouts/Page_popUp.xml"); }));

  restart(0);
  publish(fresh);
  // The list still demands both files, but the server no longer has them. The update can only
  // succeed with the copies from the first attempt.
  fs::remove(published / "layers.json");
  fs::remove(published / "layouts/Page_popUp.xml");
  begin(server.url(), next);
  EXPECT_TRUE(runUntil([&] { return next.done; }));
  EXPECT_EQ(next.after, Content::New);
}

TEST_F(Updates, AnInvalidListOrVersionIsDownloadedAgain) {
  // Makes a list that is correct in form and hash, but whose file name leads out of the client's
  // folder.
  const auto listed = [](const char* name) {
    return writeBundleList({{.shortName = "luaMain", .fullName = name, .hash = digest::sha256("print()"), .debugName = name}});
  };
  const std::pair<std::string, std::string> nonsense[]{{AssetBundleManager::list, listed("../../evil")},
                                                       {AssetBundleManager::list, listed("/tmp/evil")},
                                                       {AssetBundleManager::list, "ABDT\r\nx\nx\nx\nx\nx\n"},
                                                       {AssetBundleManager::list, ""},
                                                       {"Version/VsTap.json", R"({"AndroidResVersion": "newest"})"},
                                                       {"Version/VsTap.json", "[]"},
                                                       {"Version/VsTap.json", "<html>"},
                                                       {"Version/VsTap.json", std::string(2 << 20, ' ')}};
  int client = 0;
  for (const auto& [file, text] : nonsense) {
    // Shortened, because the last text is 2 MiB long.
    SCOPED_TRACE(text.substr(0, 100));
    // Alternates: clients 1, 3, 5 and 7 find a mended file when they try again, the others find
    // the same nonsense and must start with the old content.
    const bool mended = ++client % 2;
    restart(client);
    publish(fresh);
    const ResourceServer server({.package = published});
    put(file, text);
    Start start;
    begin(server.url(), start);
    EXPECT_TRUE(runUntil([] { return popUp() != ""; }));
    if (mended) publish(fresh);
    press();
    EXPECT_TRUE(runUntil([&] { return start.done; }));
    EXPECT_EQ(start.after, mended ? Content::New : Content::Old);
  }
}

TEST_F(Updates, OnlySignedScriptsRun) {
  // A signed script begins with its signature. Here spaces take that place.
  publish({{"LuaCode/luaMain", std::string(128, ' ') + "evil = true"}});
  const ResourceServer server({.package = published});
  Start start;
  begin(server.url(), start);
  EXPECT_TRUE(runUntil([&] { return start.done; }));
  // The file is installed, because its hash fits the list. The refusal must come later, when the
  // script is about to run.
  EXPECT_NE(files::read("AssetBundles/LuaCode/luaMain"), std::nullopt);
  MainManager::Lua().Init();
  EXPECT_NO_THROW(MainManager::Lua().mLuaEnv->run("assert(not evil)"));
}

TEST_F(Updates, AFileDamagedLaterIsReplacedAndDownloadedAgain) {
  const Files changed{
      {"scenes/Login.xml", "<scene/>"}, {"models/tree.xml", "<model/>"}, {"config/cfg_battle_general_1.txt", "new"}};
  publish(changed);
  const ResourceServer server({.package = published});
  const auto play = [&] {
    restart(0);
    Start start;
    begin(server.url(), start);
    EXPECT_TRUE(runUntil([&] { return start.done; }));
    for (const auto& [name, text] : changed) EXPECT_EQ(files::readNewest(name), text);
  };
  play();

  // Changes the installed files behind the client's back. The list still has the hashes of the
  // good ones.
  for (const auto& [name, text] : changed) files::write(AssetBundleManager::folder + name, "<cut off");
  restart(0);
  MainManager::ABSystem().Init({});
  for (const auto& [name, text] : changed) EXPECT_EQ(files::readNewest(name), files::readContent(name));
  play();

  const auto list = files::read(AssetBundleManager::list).value();
  // Finds the last such mark that begins in the first half of the list and drops everything from
  // there on, so the list loses entries without ending in the middle of a line of text.
  files::write(AssetBundleManager::list, list.substr(0, list.rfind("<==========>", list.size() / 2)));
  play();
}

TEST_F(Updates, AnEndlessLuaMainDoesntBlockTheGameOrItsUpdate) {
  const auto key = [] {
    // The key can sign scripts, so only its owner may read it.
    EXPECT_EQ(fs::status(SCRIPT_KEY).permissions() & ~fs::perms::owner_all, fs::perms::none);
    std::ifstream file(SCRIPT_KEY);
    return std::string(std::istreambuf_iterator(file), {});
  }();
  const auto play = [&](const std::string& luaMain, int version) {
    // The signature covers the script alone and stands in front of it. The list's hash covers
    // both.
    publish({{"LuaCode/luaMain", digest::sign(luaMain, key) + luaMain}}, version);
    const ResourceServer server({.package = published});
    // Client 0 keeps its folder, so the second call starts with the endless script installed.
    restart(0);
    device().provide("ResourceServer", [url = server.url()](const std::string&) { return url; });
    auto& app = AppMain::Instance();
    app.Start();
    for (int i = 0; i < 5000 && app.starting; ++i) {
      if (popUp() != "") press(), frames(2);
      frames(1, 0.01);
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    EXPECT_FALSE(app.starting);
  };
  // An error raised to stop the inner loop is caught by pcall(), and the outer loop starts it
  // again. One interruption isn't enough to end this script.
  play("endless = true while endless do pcall(function() while true do end end) end", 1000);
  EXPECT_NO_THROW(MainManager::Lua().mLuaEnv->run("assert(endless)"));
  // The higher version makes the client update. That `endless` is unset afterwards shows that the
  // new script runs in a fresh Lua state.
  play("mended = true", 1001);
  EXPECT_NO_THROW(MainManager::Lua().mLuaEnv->run("assert(mended and not endless)"));
}

TEST_F(Updates, TheServerConfigurationDecidesWhetherThisVersionRuns) {
  std::vector<std::string> opened;
  for (const auto& [state, runs] : {std::pair("Open", true), {"later", true}, {"UPDATE", false}, {"close", false}}) {
    SCOPED_TRACE(state);
    restart(0);
    device().browser = [&](const std::string& url) { opened.push_back(url); };
    AppMain::Instance().AppVerson = "1.0.0";
    const ResourceServer server({.package = published, .loginPort = 4711, .state = state});
    bool mayRun = false;
    auto& updator = MainManager::BdUpdator();
    updator.URL = server.url();
    // Calls back only if this version may run. Otherwise a pop-up appears, so the wait below ends
    // in either case.
    updator.GetServerIP([&] { mayRun = true; });
    EXPECT_TRUE(runUntil([&] { return mayRun || popUp() != ""; }));
    EXPECT_EQ(mayRun, runs);
    // The client uses the test mode and the port from the server's configuration only if the state there is "Open".
    EXPECT_EQ(AppMain::mode, state == std::string("Open") ? AppMode::Test : AppMode::Release);
    EXPECT_EQ(AppMain::Instance().mCDN_Port, state == std::string("Open") ? "4711" : "");
    if (!runs) press(), press();
  }
  // Two states refuse the version, and the button is pressed twice for each. The second press must
  // open the page again, so there are 4 calls.
  EXPECT_EQ(opened.size(), 4u);
}

}  // namespace
