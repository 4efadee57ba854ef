/*
 * Answers chat requests over HTTP, each a JSON object sent to the path of its operation. serve()
 * parses the request, locks the state, finds the user by the login ticket and calls the
 * operation's rule, which reads or changes the shared users and letters. Messages reach a client
 * through its queue of news: deliver() adds to it, and the operation "events" waits up to ten
 * seconds for something to collect. Private messages are also kept in a file, which is loaded
 * before the server starts to listen, while room messages exist only in the queues.
 */
#include "ChatServer.h"

#include <chrono>
#include <condition_variable>
#include <ctime>
#include <deque>
#include <map>
#include <mutex>
#include <set>

#include "LocalHttp.h"
#include "crowd.h"
#include "engine/digest.h"
#include "engine/log.h"
#include "keep.h"
#include "sdk/chat_json.h"
#include "sdk/record_json.h"
#include "simulated_players.h"

namespace {

using Json = nlohmann::json;

enum Code { Ok = 0, Refused = 1, NotLoggedIn = 2 };
constexpr auto longestWait = std::chrono::seconds(10);

struct Letter : ChatMessage {
  bool unheard = false;  // the receiver has blocked the sender, so only the sender sees the message
};
// The cast selects the conversion of the base class; without it, this function would call itself
// without end. The flag is written only if it's set, and from_json takes a missing flag as false.
void to_json(Json& json, const Letter& letter) {
  json = static_cast<const ChatMessage&>(letter);
  if (letter.unheard) json["unheard"] = true;
}
void from_json(const Json& json, Letter& letter) {
  from_json(json, static_cast<ChatMessage&>(letter));
  letter.unheard = json.value("unheard", false);
}

// An empty ticket means that the user isn't logged in. Only password, nickname, extra and blocked
// are saved; the other fields start empty, or at their defaults, when the server restarts.
struct User {
  std::string password, ticket, nickname, area, extra;
  std::set<std::string> rooms, blocked;
  std::deque<ChatMessage> news;  // messages that haven't been sent to the client yet
  bool hearsRooms = true;
};

constexpr std::string_view replies[]{"久仰大名！", "他日必当登门拜访。", "乱世之中，彼此照应。", "我军正在操练，改日再叙。"};
// In English: "I have heard much about you!" "I'll visit you some day." "In times like these we should help each other."
// "My troops are training. Let's talk another day."

}  // namespace

// The mutex protects users and letters. The rules don't lock it themselves, because serve() holds
// it while it calls them. `http` is declared last and thus destroyed first, while the data that
// its requests use still exists.
struct ChatServer::State {
  using Rule = Json (State::*)(const std::string& user, const Json& request);

  std::filesystem::path file;
  std::mutex mutex;
  std::condition_variable said;
  bool stopping = false;
  std::map<std::string, User> users;
  std::vector<Letter> letters;  // private messages
  LocalHttp http;

  void load() {
    const auto stored = readKept<Json>(file);
    letters = stored.value("letters", letters);
    // Needs a name of its own, because items() only refers to the object: a temporary would be
    // gone before the loop ends.
    const auto profiles = stored.value("users", Json::object());
    for (const auto& [id, profile] : profiles.items())
      users[id] = {.password = profile.value("password", ""),
                   .nickname = profile.value("nickname", ""),
                   .extra = profile.value("extra", ""),
                   .blocked = profile.value("blocked", std::set<std::string>())};
  }
  void save() const {
    Json profiles = Json::object();
    for (const auto& [id, user] : users)
      profiles[id] = {{"password", user.password}, {"nickname", user.nickname}, {"extra", user.extra}, {"blocked", user.blocked}};
    guarded("saving the chat", [&] { keep(file, Json{{"letters", letters}, {"users", profiles}}.dump()); });
  }

  std::filesystem::path voiceFile(std::uint64_t message) const {
    return file.parent_path() / "voices" / std::to_string(message);
  }

  // Uses find instead of [], so that a question about an unknown user doesn't create an account.
  // An unknown user blocks nobody.
  bool blocks(const std::string& who, const std::string& sender) const {
    const auto user = users.find(who);
    return user != users.end() && user->second.blocked.contains(sender);
  }

  // Drops the message without an error if the receiver is unknown or has blocked the sender. All
  // waiting requests share one condition variable, so all are woken, and each checks its own
  // user's queue.
  void deliver(const std::string& to, const ChatMessage& message) {
    const auto user = users.find(to);
    if (user == users.end() || blocks(to, message.sender)) return;
    user->second.news.push_back(message);
    said.notify_all();
  }

  // --- requests
  Json login(const std::string&, const Json& request) {
    // Creates the account if the name is new; its first valid password then becomes the account's
    // password. An empty password is always refused.
    auto& user = users[request.value("user", "")];
    const auto password = request.value("password", "");
    if (password.empty() || (!user.password.empty() && user.password != password)) return {{"code", Refused}};
    user.password = password;
    // Replaces the ticket of an earlier login, so a client that still uses the old one gets
    // NotLoggedIn. The rooms are cleared as well, so the client has to join them again.
    user.ticket = digest::uniqueId();
    user.rooms.clear();
    // The ticket is the user's name, a space and the id, such as "anna 5f3", so that userOf can
    // look up the name without searching all users.
    return {{"code", Ok}, {"ticket", request.value("user", "") + " " + user.ticket}};
  }
  Json logout(const std::string& user, const Json&) {
    users[user].ticket.clear();
    users[user].rooms.clear();
    // Wakes this user's waiting request for news, which then finds its ticket invalid and ends at
    // once.
    said.notify_all();
    return {};
  }
  Json profile(const std::string& user, const Json& request) {
    users[user].nickname = request.value("nickname", "");
    users[user].area = request.value("area", "");
    users[user].extra = request.value("extra", "");
    save();
    return {};
  }
  Json user(const std::string&, const Json& request) {
    const auto id = request.value("id", "");
    // Simulated players come first, since their profiles aren't in `users`. They count as online
    // if hoursAway is zero.
    if (const auto lord = simulatedProfileOf(id))
      return {{"nickname", lord->name}, {"area", ""}, {"extra", std::to_string(lord->headIndex)}, {"online", !lord->hoursAway}};
    const auto& other = users[id];
    return {{"nickname", other.nickname}, {"area", other.area}, {"extra", other.extra}, {"online", !other.ticket.empty()}};
  }
  Json contacts(const std::string& user, const Json&) {
    std::map<std::string, int> unread;
    for (const auto& letter : letters) {
      // The mere access creates an entry with the count 0, so that people whom the user has
      // written to are listed even if they never replied. Example: a letter to B, and one read and
      // one unread letter from C give B 0 and C 1.
      if (letter.sender == user) unread[letter.receiver];
      if (letter.receiver == user && !letter.unheard) unread[letter.sender] += !letter.read;
    }
    Json all = Json::array();
    for (const auto& [id, count] : unread) all.push_back({{"id", id}, {"unread", count}});
    return {{"contacts", all}};
  }
  Json join(const std::string& user, const Json& request) {
    users[user].rooms.insert(request.value("room", ""));
    return {};
  }
  Json leave(const std::string& user, const Json& request) {
    users[user].rooms.erase(request.value("room", ""));
    return {};
  }
  Json receive(const std::string& user, const Json& request) {
    // While this is off, room messages stay in the queue instead of being dropped. Switching it on
    // wakes the waiting request, which then collects them.
    users[user].hearsRooms = request.value("on", true);
    said.notify_all();
    return {};
  }
  Json block(const std::string& user, const Json& request) {
    auto& blocked = users[user].blocked;
    if (request.value("blocked", true)) blocked.insert(request.value("id", ""));
    else blocked.erase(request.value("id", ""));
    save();
    return {};
  }

  Json send(const std::string& user, const Json& request) {
    auto message = request.value("message", ChatMessage());
    // Overwrites whatever sender and time the client has sent.
    message.sender = user;
    message.time = std::time(nullptr);
    if (request.contains("voice"))
      guarded("saving a voice message", [&] { keep(voiceFile(message.reqID), request.value("voice", "")); });
    if (message.kind == ChatMessage::Kind::Room) {
      // Becomes true as soon as another user is in the room, even if that user has blocked the
      // sender and deliver() drops the message.
      bool heard = false;
      for (auto& [id, other] : users) {
        if (id == user || !other.rooms.contains(message.receiver)) continue;
        deliver(id, message);
        heard = true;
      }
      // Rooms of world chats have a number as their name. If nobody else is in such a room, a simulated player replies.
      const bool world = std::ranges::all_of(message.receiver, [](unsigned char letter) { return std::isdigit(letter); });
      // The request's id selects one of six speakers: 8 % 6 * 3 + 1 = 7 gives "qvr7". The possible
      // numbers are 1, 4, 7, 10, 13 and 16.
      if (!heard && world) deliver(user, answer(message, fmt::format("qvr{}", 1 + message.reqID % 6 * 3), message.receiver));
      return {{"time", message.time}};
    }
    // The letter is stored even if the receiver has blocked the sender, so that it still appears
    // in the sender's own history.
    letters.push_back({message, blocks(message.receiver, user)});
    deliver(message.receiver, message);
    // A simulated player who isn't away answers at once. The reply is stored and delivered like
    // any other letter, with the roles swapped, so it's also subject to the user's blocked list.
    if (const auto lord = simulatedProfileOf(message.receiver); lord && !lord->hoursAway) {
      const auto reply = answer(message, message.receiver, user);
      letters.push_back({reply, blocks(user, reply.sender)});
      deliver(user, reply);
    }
    save();
    return {{"time", message.time}};
  }
  // The reply's id and time are one higher than the question's, which places it after the
  // question. The text changes with every eighth id: 8 / 8 % 4 = 1 selects the second reply, as do
  // the ids up to 15. The sender must be a simulated player, otherwise value() throws.
  static ChatMessage answer(const ChatMessage& message, const std::string& sender, const std::string& to) {
    const auto lord = simulatedProfileOf(sender).value();
    return {.kind = message.kind,
            .sender = sender,
            .receiver = to,
            .reqID = message.reqID + 1,
            .time = message.time + 1,
            .text = std::string(replies[message.reqID / 8 % std::size(replies)]),
            .param = recordJson::write(ChatParam{.name = lord.name, .headIndex = lord.headIndex})};
  }

  // Returns a line that another lord says in a room.
  static ChatMessage lineOfCrowd(const std::string& room) {
    const std::int64_t now = std::time(nullptr);
    // The random id makes answer() choose a random line, while the current second chooses the
    // speaker.
    const ChatMessage question{.kind = ChatMessage::Kind::Room, .reqID = std::uint64_t(digest::randomId()), .time = now};
    return answer(question, fmt::format("qvr{}", 1 + now % 6 * 3), room);
  }

  Json history(const std::string& user, const Json& request) {
    const auto with = request.value("with", "");
    // Copies only the ChatMessage part of each letter, so the sender doesn't learn from `unheard`
    // that they are blocked.
    std::vector<ChatMessage> between;
    for (const auto& letter : letters)
      if ((letter.sender == user && letter.receiver == with) ||
          (letter.sender == with && letter.receiver == user && !letter.unheard))
        between.push_back(letter);
    // New letters are appended at the end, so this keeps the latest ones: of 120 letters and a
    // count of 50, the first 70 are erased.
    if (const auto most = request.value("count", std::size_t(50)); between.size() > most)
      between.erase(between.begin(), between.end() - std::ptrdiff_t(most));
    return {{"messages", between}};
  }
  Json forget(const std::string& user, const Json& request) {
    const auto with = request.value("with", "");
    // Both sides share one list, so the conversation also disappears for the other person.
    std::erase_if(letters, [&](const ChatMessage& letter) {
      return (letter.sender == user && letter.receiver == with) || (letter.sender == with && letter.receiver == user);
    });
    save();
    return {};
  }
  Json read(const std::string& user, const Json& request) {
    for (auto& letter : letters)
      if (letter.receiver == user && letter.reqID == request.value("id", std::uint64_t(0))) letter.read = true;
    save();
    return {};
  }
  Json voice(const std::string&, const Json& request) {
    const auto found = files::readOrSetAside(voiceFile(request.value("id", std::uint64_t(0))));
    return found ? Json{{"voice", *found}} : Json{{"code", Refused}};
  }

  // --- handling of requests
  const std::string* userOf(const Json& request) const {  // finds the user by the request's login ticket
    // Takes the part before the first space as the name: "anna 5f3" leads to the user "anna",
    // whose ticket must be "5f3". Without the check for an empty ticket, "anna " would match a
    // user who has logged out. The returned pointer refers to the map's key and stays valid when
    // other users are added.
    const auto ticket = request.value("ticket", "");
    const auto user = users.find(ticket.substr(0, ticket.find(' ')));
    return user != users.end() && !user->second.ticket.empty() && ticket.ends_with(" " + user->second.ticket) ? &user->first
                                                                                                              : nullptr;
  }

  Json news(std::unique_lock<std::mutex>& lock, const Json& request) {
    std::vector<ChatMessage> received;
    // Runs before the wait and after each wake-up. The wait releases the lock, so the user may
    // have logged out in the meantime and is looked up again each time. True ends the wait: there
    // are messages, the ticket is no longer valid, or the server is stopping.
    const auto collect = [&] {
      const auto* id = userOf(request);
      if (!id || stopping) return true;
      auto& user = users[*id];
      std::erase_if(user.news, [&](const ChatMessage& message) {
        const bool now = user.hearsRooms || message.kind == ChatMessage::Kind::Private;
        if (now) received.push_back(message);
        return now;
      });
      return !received.empty();
    };
    // False only if the time has run out without a message.
    const bool found = said.wait_for(lock, longestWait, collect);
    if (const auto* id = userOf(request); id && !found && Crowd::isChosen("chat")) {
      // Adds one simulated line for each room that the user is in. collect() has to run again to
      // move these lines from the queue into this answer.
      for (const auto& room : users[*id].rooms) deliver(*id, lineOfCrowd(room));
      collect();
    }
    return userOf(request) ? Json{{"code", Ok}, {"messages", received}} : Json{{"code", NotLoggedIn}};
  }

  void serve(const std::string& operation, Rule rule) {
    http.server.Post("/" + operation, [this, rule, operation](const httplib::Request& asked, httplib::Response& response) {
      // Remains the answer if anything below throws, for example because the body isn't valid
      // JSON.
      Json answer{{"code", Refused}};
      try {
        const auto request = Json::parse(asked.body);
        std::unique_lock lock(mutex);
        const auto* user = userOf(request);
        // Has to come before the call of the rule, because "events" is registered with a null
        // pointer. It also needs the lock itself, to release it while waiting.
        if (operation == "events") answer = news(lock, request);
        else if (!user && operation != "login") answer = {{"code", NotLoggedIn}};
        else answer = (this->*rule)(user ? *user : "", request);
        // Rules that have nothing to report return null, which becomes an object with just the
        // code Ok.
        if (answer.is_null()) answer = Json::object();
        if (!answer.contains("code")) answer["code"] = Ok;
      } catch (const std::exception& error) {
        logs::error("chat, {}: {}", operation, error.what());
      }
      // Replaces invalid UTF-8 in the texts. By default dump() would throw, and this line is
      // outside the try block.
      response.set_content(answer.dump(-1, ' ', false, Json::error_handler_t::replace), "application/json");
    });
  }
};

ChatServer::ChatServer(std::filesystem::path file) : state_(std::make_unique<State>()) {
  state_->file = std::move(file);
  try {
    state_->load();
  } catch (const Json::exception& error) {
    // A file with unusable content is set aside, and the chat starts empty. Both containers are
    // cleared because load() may have filled them partly before it failed.
    files::setAside(state_->file, fmt::format("{}: {}", state_->file.string(), error.what()));
    state_->users.clear();
    state_->letters.clear();
  }
  // Many threads, because a request for new messages blocks its thread until a message arrives or 10 seconds have passed.
  state_->http.server.new_task_queue = [] { return new httplib::ThreadPool(32); };
  const std::pair<const char*, State::Rule> rules[]{
      {"login", &State::login},       {"logout", &State::logout}, {"profile", &State::profile}, {"user", &State::user},
      {"contacts", &State::contacts}, {"join", &State::join},     {"leave", &State::leave},     {"receive", &State::receive},
      {"block", &State::block},       {"send", &State::send},     {"history", &State::history}, {"forget", &State::forget},
      {"read", &State::read},         {"voice", &State::voice},   {"events", nullptr},
  };
  // All operations are registered before listen(), so no request can arrive at a path that doesn't
  // exist yet.
  for (const auto& [operation, rule] : rules) state_->serve(operation, rule);
  state_->http.listen();
}

ChatServer::~ChatServer() {
  {
    // Sets the flag under the lock, so that a waiting request can't miss the notification between
    // checking the flag and going to sleep.
    const std::lock_guard lock(state_->mutex);
    state_->stopping = true;
  }
  state_->said.notify_all();
}

std::string ChatServer::url() const { return state_->http.url(); }
