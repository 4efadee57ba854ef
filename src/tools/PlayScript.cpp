/*
 * Runs a Lua script as a coroutine that is resumed at most once between two frames, so the script
 * can wait while the game goes on. The constructor registers C++ functions as Lua globals, runs a
 * prelude that builds waiting commands from them, and loads the script without starting it. The
 * registered functions find nodes by path or text, check what covers them and pass touches to the
 * input system. run resumes the script until it ends, raises an error, or logged_ holds an
 * unexpected error from the log.
 */
#include "tools/PlayScript.h"

#include <fmt/format.h>
#include <fmt/ranges.h>

#include <cstdio>
#include <fstream>
#include <map>
#include <thread>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UCamera.h"
#include "battle/control/BattleManager.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "engine/display.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/real_time.h"
#include "engine/script/environment.h"
#include "engine/script/stack.h"
#include "engine/ui/input.h"
#include "engine/ui/second_tap.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "engine/window.h"
#include "engine/world/camera.h"
#include "engine/world/collider.h"
#include "engine/world/space.h"
#include "handlers/BattleEntry.h"
#include "handlers/Notice.h"
#include "net/AwaitedRequests.h"
#include "net/NetWrapper.h"
#include "net/ReconnetManager.h"
#include "net/Refused.h"
#include "net/ScreenRequests.h"
#include "net/current_request.h"
#include "resources/LuaScriptManager.h"
#include "start/UTConsole.h"
#include "stores/StoryLevelData.h"
#include "tools/Sandbox.h"
#include "tools/appearance.h"
#include "tools/belongings.h"
#include "tools/misplaced.h"
#include "ui/GameGotoManager.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

// Lua functions for play scripts. They can wait for several frames, unlike the C++ functions that they call.
constexpr char prelude[] = R"(
require "helpers"  -- so that hotfixes in play scripts can use the same functions and tables as in an update
local function fail(problem)  -- at the line of the play script
  local level = 2
  while debug.getinfo(level, "S") and debug.getinfo(level, "S").short_src == "chunk" do level = level + 1 end
  error(problem, level)
end
function till(what, done, seconds)
  seconds = seconds or 15
  local last = now() + seconds
  local lastOnTheWall = os.time() + seconds // 2  -- the game's clock can run faster than the servers, so real time must pass, too
  while true do
    local problem = done()
    if not problem then return end
    if now() > last and os.time() >= lastOnTheWall then fail(what .. ": " .. problem) end
    coroutine.yield()
  end
end
function wait(seconds) local last = now() + seconds; while now() < last do coroutine.yield() end end
function waitFor(what, seconds) till("waitFor " .. what, function() return not shown(what) and "it doesn't show" end, seconds) end
function waitForWords(what, words, seconds)
  till("waitForWords " .. what, function() return not (shown(what) and text(what):find(words, 1, true)) and "it doesn't say " .. words end, seconds)
end
function gone(what, seconds) till("gone " .. what, function() return shown(what) and "it still shows" end, seconds) end
local function act(name, what, begin, seconds)
  till(name .. " " .. what, function() return cover(what) or hasJustAppeared(what) and "it has just appeared" end, seconds)
  begin()
  repeat coroutine.yield() until idle()
end
function open(name) till("open " .. name, function() return busy() and "a scene is on its way" end) openNow(name) end
function follow(link) till("follow " .. link, function() return busy() and "a scene is on its way" end) followNow(link) end
function fight(station)
  till("fight " .. station, function() return busy() and "a scene is on its way" end)
  fightNow(station)
  till("fight " .. station, function()
    local no = refusal()
    if no then fail("fight " .. station .. ": the server says " .. no) end
    return not busy() and "it doesn't begin"
  end)
end
function tap(what, seconds) act("tap", what, function() startTap(what) end, seconds) end
function drag(what, x, y, seconds) act("drag", what, function() startDrag(what, x, y) end, seconds) end
function wheel(what, notches, seconds) act("wheel", what, function() turnWheel(what, notches) end, seconds) wait(0.5) end
function look(what) till("look " .. what, function() return not lookNow(what) and "there is no such thing" end) wait(1) end
function gm(command, ...)  -- waits for the answer; the data that the command has changed arrives before it
  sendCommand(command, {...})
  till("gm " .. command, function() return connected() and commanding() and "the server doesn't answer" end, 60)
end
function type(text) startType(text); repeat coroutine.yield() until idle() end
function press(key)
  if key == "Back" then till("press Back", function() return hasNewResult() and "a result has just appeared" end) end
  startPress(key)
  repeat coroutine.yield() until idle()
end
function sleep(seconds) fault("sleep " .. seconds) sleptFor(seconds) end
function comeBack()
  till("comeBack", function()
    if shown("CheckServerConfig/Btn_Ok") then tap("CheckServerConfig/Btn_Ok") end  -- yes, download the update
    return not shown("Page_LoginNew") and "the login page doesn't show"
  end, 60)
  tap("Btn_BeginGame") tap("Btn_StartGame_LoginGame", 30)
  waitFor("Page_CityUI", 30)
  waitFor("Page_Notice") press("Back") gone("Page_Notice")
end
function looksRight()
  local faults = misplaced()
  if faults ~= "" then fail(faults) end
end
local function numbers()
  local all = {}
  for _, of in ipairs{"yuanbao", "jinbi", "yinbi", "mucai", "liangshi", "tiekuang", "power", "VipSysLevel", "FightForce"} do
    all[#all + 1] = text("Page_CityUI/Txt_" .. of)
  end
  return table.concat(all, " ")
end
function seesWhatIs()
  local before = numbers()
  fault("evict ALL_BASE_RESULT") wait(10)  -- the next login tells everything anew
  if numbers() ~= before then fail(("he saw %s, but the server says %s"):format(before, numbers())) end
end
function wander(frames, seed)
  for frame = 1, frames do
    local problem = logged() or idle() and startWandering(seed or 1)
    coroutine.yield()
    if problem then error(("frame %d of wandering: %s"):format(frame, problem), 2) end
  end
end
)";

// The key names that press accepts. startPress throws a script error for any other name.
const std::map<std::string, Key> keys{
    {"Back", Key::Back}, {"Enter", Key::Enter}, {"Backspace", Key::Backspace}, {"BackQuote", Key::BackQuote}, {"P", Key::P}};

// Looks at the controls first, then at the world, where the object that is hit must be the node
// itself. A point at which nothing is hit has no obstacle either, so nullopt alone doesn't prove
// that the node is there.
std::optional<std::string> obstacleAt(glm::vec2 pixels, const Node& node) {
  if (const auto above = input().touchableAt(pixels); !above.empty()) return above.front()->name + " lies over it";
  const auto hit = world::space().touched(pixels);
  if (hit && &*hit->node != &node) return hit->node->name + " stands before it";
  return {};
}

// Returns the point at which to touch an object in the world: the middle, or a point near it if only the middle is covered.
// Returns nullopt for a control, and for an object whose middle is outside the screen.
std::optional<glm::vec2> placeInWorld(const Node& node) {
  const auto* camera = world::Camera::main();
  // A node without a collider counts as a control, and so does everything while there is no main
  // camera. The callers then use the node's area on the stage instead.
  if (!camera || !node.get<world::Collider>()) return {};
  const glm::vec2 middle = camera->worldToScreen(node.worldPosition());
  if (!PixelArea{{0, 0}, display().pixels()}.contains(middle)) return {};
  if (!obstacleAt(middle, node)) return middle;
  // Tries a grid around the middle, in points: at a display scale of 2, the offset (50, -40)
  // becomes 100 and -80 pixels. The extra call of touched is needed because obstacleAt also
  // reports no obstacle beside the object, where a touch would hit nothing.
  for (const float x : {0, 50, -50})
    for (const float y : {0, 40, -40})
      if (const auto beside = middle + glm::vec2(x, y) * display().scale();
          world::space().touched(beside) && !obstacleAt(beside, node))
        return beside;
  // All the points are covered. The middle is returned all the same, so that obstacle can name
  // what covers it; nullopt would make the callers take the object for a control.
  return middle;
}

// Prefers the touch point in the world, then the centre of the visible area. A node that has
// neither gives the point (0, 0).
glm::vec2 middleOf(Node& node) {
  const auto area = ui::stage().visibleArea(node);
  return placeInWorld(node).value_or(area ? (area->min + area->max) / 2.f : glm::vec2(0));
}

// Returns nullopt if a touch would reach the node, otherwise the reason why not. An object in the
// world is judged at the same point that a tap uses, so the check and the tap agree.
std::optional<std::string> obstacle(Node& node) {
  const auto pixels = placeInWorld(node);
  return pixels ? obstacleAt(*pixels, node) : input().obstacle(node);
}

// Compares names without the suffix "(Clone)", which copies of a template have.
bool isCalled(const Node& node, std::string_view name) {
  // For the name "Sol_item", both "Sol_item" and "Sol_item(Clone)" match, but "Sol_item2" doesn't,
  // because only the exact suffix may follow.
  return node.name.starts_with(name) && (node.name.size() == name.size() || node.name.substr(name.size()) == "(Clone)");
}

// Compares the path from its end upwards: for "Page_Mail/Btn_ok", the node must be called Btn_ok
// and its parent Page_Mail. Nodes above the first name don't matter. The null check ends the
// recursion when the path is longer than the chain of parents. Without a slash, npos + 1 wraps to
// 0, so the whole path is the name.
bool isAt(const Node* node, std::string_view path) {
  const auto slash = path.rfind('/');
  return node && isCalled(*node, path.substr(slash + 1)) && (slash == path.npos || isAt(node->parent(), path.substr(0, slash)));
}

Node* findBelow(Node& top, std::string_view path) {
  // An inactive result isn't good enough, because an active copy of the same template may exist.
  // The search below finds such copies, as isAt ignores their suffix.
  if (auto* found = top.findDeep(path); found && found->active()) return found;
  Node* copy = nullptr;
  top.visit([&](Node& node) {
    if (!copy && node.active() && isAt(&node, path)) copy = &node;
  });
  return copy;
}

// Finds a visible node by its path or text. If several nodes match, prefers one that can be touched.
Node* findShown(const std::string& what) {
  Node* found = nullptr;
  // Each node is tried as the first name of the path, and the rest is searched below it. For
  // "Page_Mail/Btn_ok", look therefore stops at nodes called Page_Mail and calls findBelow with
  // "Btn_ok".
  const auto slash = what.find('/');
  const auto look = [&](Node& node) {
    if (!node.active()) return;
    Node* match = nullptr;
    if (isCalled(node, what.substr(0, slash))) match = slash == what.npos ? &node : findBelow(node, what.substr(slash + 1));
    // The whole text must be equal; a part of it doesn't match. A node found by its text takes
    // precedence over a match by name from the same step.
    if (const auto* text = node.get<ui::Text>(); text && text->text() == what) match = &node;
    if (!match || !match->active() || !(ui::stage().visibleArea(*match) || placeInWorld(*match))) return;
    // The first match stays unless it is covered and a later one is free. If all are covered, one
    // is still returned, so that the script's error can say what is in the way.
    if (!found || (obstacle(*found) && !obstacle(*match))) found = match;
  };
  for (const auto& scene : engine().scenes()) scene->visit(look);
  return found;
}

// Returns false if there is no camera or no such object, which lets look try again in the next
// frame until its time is up.
bool lookAt(const std::string& name) {
  auto* camera = UCamera::main();
  if (!camera) return false;
  for (const auto& scene : engine().scenes())
    if (const auto* thing = scene->findDeep(name)) return camera->ForcusPos(thing->worldPosition()), true;
  return false;
}

std::filesystem::path pictureFile(const std::string& name) {
  // An absolute path is used exactly as given, without adding an extension. Any other name, such
  // as "login", becomes screenshots/login.png in the client's folder.
  if (std::filesystem::path(name).is_absolute()) return name;
  files::createFolder("screenshots");
  return files::at("screenshots/" + name + ".png");
}

// While the client waits for an answer, slows the game's clock down to real time, in which the servers answer. So a late answer
// feels as late as it does to a player.
void keepPaceWithServers(int& framesWaited) {
  const auto* lock = MainManager::UI().GetTargetUI("Page_NetWait");
  const bool waits = !AwaitedRequests::Instance().idle() || (lock && lock->mUIShowObj->activeSelf());
  framesWaited = waits ? framesWaited + 1 : 0;
  // Sleeps in frames 2 to 29 of a wait: 28 times 30 ms, so 0.84 seconds at most. An answer within
  // one frame costs no time, and a longer wait goes on at full speed. The count starts again at 0
  // once nothing is awaited.
  if (framesWaited > 1 && framesWaited < 30) std::this_thread::sleep_for(std::chrono::milliseconds(30));
}

// For functions that need the node at once. Commands that wait must ask shown or cover first, as
// waitForWords does before it calls text, because the exception would end their wait.
Node& shownNode(const std::string& what) {
  if (auto* node = findShown(what)) return *node;
  throw script::ScriptError(what + " isn't visible");
}

}  // namespace

PlayScript::PlayScript(const std::filesystem::path& file, Window& window, Sandbox* servers)
    : window_(window),
      name_(file.filename().string()),
      environment_(std::make_unique<script::Environment>(LuaScriptManager::textOf)) {
  // std::function deduces its signature from the lambda, which gives push the types of the
  // arguments and the result.
  const auto give = [state = environment_->state()](const char* name, auto function) {
    script::push(state, std::function(std::move(function)));
    lua_setglobal(state, name);
  };
  give("now", [] { return engine().unscaledTime(); });
  give("busy", [] { return AppMain::Instance().starting || !MainManager::Scene().IsCanLoad(); });
  give("idle", [] { return input().idle(); });
  give("shown", [](const std::string& what) { return findShown(what) != nullptr; });
  // A hidden control counts as covered, so act waits with a single test until the control both
  // shows and can be touched.
  give("cover", [](const std::string& what) {
    auto* node = findShown(what);
    return node ? obstacle(*node) : std::optional<std::string>("it doesn't show");
  });
  // Needs a visible control. In act, cover comes first, and its answer for a hidden control keeps
  // Lua from evaluating this call.
  give("hasJustAppeared", [](const std::string& what) {
    ui::secondTap().watch();
    return ui::secondTap().isTooEarly(middleOf(shownNode(what)));
  });
  give("text", [](const std::string& what) {
    const auto* text = shownNode(what).getBelow<ui::Text>();
    return text ? text->text() : std::string();
  });
  give("startTap", [](const std::string& what) {
    auto& node = shownNode(what);
    // An object in the world is tapped at the point that placeInWorld chose, which may lie beside
    // its middle. A control is passed on as a node.
    if (const auto pixels = placeInWorld(node)) return input().tap(*pixels);
    // The first touch on a moving list would only stop it.
    for (const Node* above = &node; above; above = above->parent())
      if (auto* const list = above->get<ui::ScrollView>()) list->stop();
    input().tap(node);
  });
  give("startTapAgain", [] { input().tapAgain(); });
  give("startDrag", [](const std::string& what, float x, float y) {
    auto& node = shownNode(what);
    const glm::vec2 way(x, y);
    // The way is given in points, but this overload takes pixels: at a display scale of 2, a drag
    // by 200 points covers 400 pixels. The overload for a control gets the points unchanged.
    if (const auto pixels = placeInWorld(node)) input().drag(*pixels, *pixels + way * display().scale());
    else input().drag(node, way);
  });
  give("turnWheel", [](const std::string& what, float notches) { input().wheelTurned(middleOf(shownNode(what)), notches); });
  give("lookNow", lookAt);
  give("startTouch", [](float fromX, float fromY, float toX, float toY, bool drag) {
    // The coordinates are fractions of the screen: (0.5, 0.25) on 1920 x 1080 pixels is the point
    // (960, 270). Without drag, the end point is ignored.
    const glm::vec2 screen(display().pixels()), from(fromX, fromY), to(toX, toY);
    if (drag) input().drag(from * screen, to * screen);
    else input().tap(from * screen);
  });
  give("startWandering", [this](unsigned seed) {
    // The first call creates the wanderer, and later calls go on with it, so only the first seed
    // has an effect.
    if (!wanderer_) wanderer_.emplace(seed);
    wanderer_->touch();
    const auto problem = wanderer_->stuck();
    return problem ? problem : Wanderer::rawText();
  });
  // Takes the error out of logged_, so that wander can report it together with the frame number.
  // run would otherwise fail with the bare log entry.
  give("logged", [this] { return std::exchange(logged_, {}); });
  // Shared by the Lua function and the log listener below. A script must call provoke before the
  // error occurs, because the listener checks the texts when an entry arrives.
  const auto provoked = std::make_shared<std::vector<std::string>>();
  give("provoke", [provoked](const std::string& error) { provoked->push_back(error); });
  give("startType", [](const std::string& text) { input().type(text); });
  give("startPress", [](const std::string& name) {
    const auto key = keys.find(name);
    if (key == keys.end()) throw script::ScriptError("there is no such key");
    input().press(key->second, key->second == Key::P);
  });
  give("openNow", [](const std::string& screen) { MainManager::UI().OpenUI(screen, EUIOderType::SupUI); });
  give("followNow", [](const std::string& link) { MainManager::Goto().OnGoTo(link); });
  // Keeps the latest refusal until the script asks for it, which also clears it. fightNow resets
  // it before it sends anything, so that fight doesn't report a refusal from an earlier step.
  const auto refusal = std::make_shared<std::optional<std::string>>();
  MessageDispatcher::AddListener(scope_, MessageDispatcher::EventOf<Refused>(), [refusal](const Message& message) {
    if (isBackgroundRefresh()) return;  // the player doesn't notice this refusal
    const auto& [answer, result] = *message.get<Refused>();
    *refusal = fmt::format("{}: {}", nameOf(answer), LanguageManager::GetResultTextByKey(result));
  });
  give("refusal", [refusal] { return std::exchange(*refusal, {}); });
  give("connected",
       [] { return MainManager::Reconnet().session() == ReconnetManager::Session::InGame && NetWrapper::IsSocketConnected(); });
  give("fightNow", [this, refusal](int station) {
    refusal->reset();
    fight(station);
  });
  give("sendCommand",
       [](int command, const std::vector<std::string>& arguments) { GameMsgHandler::Send_GM_DebugCmd(command, arguments); });
  give("commanding", [] { return AwaitedRequests::Instance().isAwaited(C2G_Debug_Cmd::ProtocolId); });
  give("screenshot", [this](const std::string& name) { return window_.screenshot(pictureFile(name)); });
  give("lookAgain", [] { ScreenRequests::Instance().refresh(); });
  give("answered", [] { return AwaitedRequests::Instance().idle(); });
  give("hasNewResult", [] { return AwaitedRequests::Instance().hasNewResult(); });
  give("changing", [] { return AwaitedRequests::Instance().isResultAwaited(); });
  give("appearance", [] { return fmt::format("{}", fmt::join(appearance(), "\n")); });
  give("controls", [] {
    std::string paths;
    for (const auto& [path, control] : controlsShown())
      if (!control->get<ui::Input>()) paths += path + "\n";  // a tap on a text field only opens the phone's keyboard
    return paths;
  });
  give("tapControl", [](const std::string& path) {
    // Looks the controls up anew, because the screen may have changed since the script got the
    // paths from controls. A control that is gone gives false, not an error, so the script can go
    // on.
    const auto controls = controlsShown();
    const auto control = controls.find(path);
    if (control != controls.end()) input().tap(*control->second);
    return control != controls.end();
  });
  // scrollLists leaves the function here that scrollBack calls later. Scripts must call
  // scrollLists first, because calling an empty std::function throws.
  const auto scrollBack = std::make_shared<std::function<void()>>();
  give("scrollLists", [scrollBack] { *scrollBack = scrollLists(); });
  give("scrollBack", [scrollBack] { (*scrollBack)(); });
  give("belongings", [] { return fmt::format("{}", fmt::join(belongings(), "\n")); });
  give("misplaced", [] { return fmt::format("{}", fmt::join(misplaced(), "\n")); });
  give("step", [](const std::string& name) {
    fmt::print("  {}\n", name);
    std::fflush(stdout);  // a pipe would otherwise show the steps only at the end
  });
  give("fault", [servers](const std::string& fault) {
    if (!servers) throw script::ScriptError("no stand-in servers are running: start the client with --sandbox");
    servers->misbehave(fault);
  });
  give("sleptFor", sleptFor);
  // Defines the waiting commands before the script can use them. From here on, the global type is
  // the command that types text, not Lua's own function.
  environment_->run(prelude);
  // Keeps only the first entry of kind Assert or above whose text contains none of the provoked
  // texts. It merely stores the entry, and run or wander picks it up later.
  MainManager::UTConsole().entryAdded.add(scope_, [this, provoked](const logs::Entry& entry) {
    if (entry.kind < logs::Kind::Assert || logged_) return;
    for (const auto& error : *provoked)
      if (entry.text.find(error) != entry.text.npos) return;
    logged_ = entry.text + "\n" + entry.where;
  });

  std::ifstream stream(file);
  const std::string source{std::istreambuf_iterator(stream), {}};
  // The iterators read from the buffer and leave the stream's flags alone, so this check still
  // tells whether the file could be opened.
  if (!stream) throw std::runtime_error("can't read the play script " + file.string());
  // The "@" marks the name as a file name, so Lua's messages begin like "login.lua:3:". The
  // compiled script stays on top of the stack, where run expects it; nothing may be pushed in
  // between.
  if (luaL_loadbuffer(environment_->state(), source.data(), source.size(), ("@" + name_).c_str()) != LUA_OK)
    throw std::runtime_error(lua_tostring(environment_->state(), -1));
}

// Defined here because the header only declares script::Environment, and unique_ptr needs the
// complete type to delete it.
PlayScript::~PlayScript() = default;

// Starts a story battle. Sends the same requests as the screen where the player chooses his generals.
void PlayScript::fight(int station) {
  StoryLevelData::Instance().mCurrentStationId = station;
  OrderedMap<std::int32_t, std::int64_t> lineUp;
  const auto& generals = UserDataManagerClient::GetWarriorData();
  for (const auto& general : generals) {
    // The last of several generals gets the place gMainPosNum, the others count up from 0. With
    // four generals, the first three get 0, 1 and 2. A single general gets 0, because the line-up
    // is still empty when its turn comes.
    const bool last = lineUp.size() > 0 && lineUp.size() + 1 == generals.size();
    lineUp[last ? BattleInfo::gMainPosNum : int(lineUp.size())] = general->Id;
  }
  // Drops a listener that an earlier fight may have left, which would send a second battle request
  // for its own station.
  fight_.end();
  // The battle request has to wait for this event, so the listener is added before the requests go
  // out. It ends itself at once and therefore sends only one battle request per call.
  MessageDispatcher::AddListener(fight_, DispatcherName::PreBattleData_Pve_GoBattle, [this, station](const Message&) {
    fight_.end();
    GameMsgHandler::Send_C2G_GameLevelStory_Battle(station);
  });
  GameMsgHandler::SendRequset_C2G_Pve_ArmyChange(ETeamType::剧情副本, lineUp);
  GameMsgHandler::SendRequset_C2G_Pve_GoBattle(ETeamType::剧情副本);
}

bool PlayScript::run() {
  lua_State* const main = environment_->state();
  lua_State* const play = lua_newthread(main);
  // Puts the new thread below the compiled script, so that the script is on top and can move to
  // the thread. The thread itself stays on the main stack, which keeps the garbage collector from
  // freeing it.
  lua_insert(main, -2);
  lua_xmove(main, play, 1);
  for (int results = 0, framesWaited = 0; engine().running; window_.frame()) {
    keepPaceWithServers(framesWaited);
    // The loop still runs window_.frame() after continue, so the game goes on and the answer can
    // arrive while the script pauses.
    if (NetWrapper::isOnlyPingAwaited()) continue;  // a player would wait, too, or tap again
    const int status = lua_resume(play, main, 0, &results);
    if (status == LUA_OK) window_.frame();  // errors that the script's last step has logged arrive in the next frame
    else if (status != LUA_YIELD) return failed(lua_tostring(play, -1));
    // Comes before the check for success, so an error in the log also fails a script that has just
    // ended. The traceback shows where the script is now, which can be a step after the one that
    // caused the error.
    if (logged_) {
      luaL_traceback(main, play, ("the log has an error: " + *logged_).c_str(), 0);
      return failed(lua_tostring(main, -1));
    }
    if (status == LUA_OK) return true;
    // Removes the values that the script passed to yield, which must not be on the coroutine's
    // stack when it is resumed.
    lua_pop(play, results);
  }
  // Reached only when the engine stops running first, for example because the window was closed.
  // That counts as a failure, as the script hasn't finished.
  logs::error("the client ended before the play script {} did", name_);
  return false;
}

// Returns false so that run can end with it directly. The problem is null if the script raised an
// error value that is neither a string nor a number, such as a table.
bool PlayScript::failed(const char* problem) {
  const auto picture = pictureFile(name_ + ".failed");
  logs::error("the play script failed: {}", problem ? problem : "without a message");
  if (window_.screenshot(picture)) logs::info("what was on the screen then: {}", picture.string());
  return false;
}
