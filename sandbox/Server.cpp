/*
 * Runs the login, game and fight servers on one io_context. Links accepts connections and starts
 * two coroutines for each Link: receive() reads requests and queues the answers, and send() writes
 * the queue to the socket. A timer runs the rules of online players each second, sends their
 * changes and saves the world. Simulated faults from misbehave() refuse, spoil or hold back
 * messages on the way. The shared data has no locks, so catchUp() and misbehave() post their work
 * to the io_context, and run() must be called by one thread only.
 */
#include "Server.h"

#define ASIO_HAS_CO_AWAIT 1  // this version of Asio doesn't detect clang's C++20 coroutines
#include <algorithm>
#include <asio.hpp>
#include <chrono>
#include <cstdlib>
#include <deque>
#include <random>

#include "answers.h"
#include "crowd.h"
#include "engine/format.h"
#include "engine/log.h"
#include "protocol/core/Debug.h"
#include "protocol/core/Info.h"
#include "protocol/core/Login.h"
#include "protocol/core/Notice.h"

using asio::ip::tcp;
using Work = asio::awaitable<void>;

namespace {

constexpr std::int32_t longestRequest = 1'000'000;

// Returns the value of an environment variable.
std::chrono::milliseconds milliseconds(const char* variable, int fallback, int least = 0) {
  // An unset variable gives the fallback. Text that isn't a number, or a number below `least`,
  // throws: CROWD_PAUSE=0 is refused because its least value is 1.
  const char* const wanted = std::getenv(variable);
  const auto number = wanted ? parseInt(wanted) : fallback;
  if (!number || *number < least)
    throw std::invalid_argument(fmt::format("{}={} isn't a valid number of milliseconds", variable, wanted));
  return std::chrono::milliseconds(*number);
}

// With PUSHES=after, the servers send the player's changed data after the answer to his request, not before it.
bool pushesFollowAnswers() {
  const char* const order = std::getenv("PUSHES");
  if (order && std::string_view(order) != "after")
    throw std::invalid_argument(fmt::format("PUSHES={} isn't valid, only PUSHES=after is", order));
  // True if the variable is set, because only "after" gets this far.
  return order;
}

// The connection to a client. One coroutine receives, and another one sends. An error in one of them ends both.
class Link : public Client {
public:
  Link(World& world, std::int32_t server, tcp::socket socket, std::vector<Fault>& faults, std::chrono::milliseconds latency,
       bool pushesFollowAnswers)
      : Client(world, server),
        socket_(std::move(socket)),
        faults_(faults),
        latency_(latency),
        pushesFollowAnswers_(pushesFollowAnswers),
        wake_(socket_.get_executor()) {
    socket_.set_option(tcp::no_delay(true));
    // This timer never expires by itself. It serves as a signal: cancelling it wakes send().
    wake_.expires_at(asio::steady_timer::time_point::max());
  }

  void write(NetBitStream frame) override {
    if (closing_) return;
    // The due time counts from queueing, so delays don't add up: with a latency of 50 ms, ten
    // messages queued together all become due after 50 ms, not the last one after 500.
    waiting_.push_back({std::move(frame), std::chrono::steady_clock::now() + latency_});
    wake_.cancel();
  }

  // Doesn't cut the connection at once. send() first writes what is already queued and then calls
  // shut(); write() ignores later messages.
  void close() override {
    closing_ = true;
    wake_.cancel();
  }

  Work receive() {
    for (std::vector<std::byte> body; !closing_;) {
      std::int32_t length = 0;
      co_await asio::async_read(socket_, asio::buffer(&length, sizeof length), asio::use_awaitable);
      // Checked before resize(), so that a wrong length can't reserve a huge buffer. The exception
      // ends the connection.
      if (length < 0 || length > longestRequest)
        throw std::runtime_error("the length of a request is invalid: " + std::to_string(length));
      body.resize(std::size_t(length));
      co_await asio::async_read(socket_, asio::buffer(body), asio::use_awaitable);
      if (refuses(decodeHeader(body).ProtocolId)) continue;
      // Compares the pointer without following it, because the player it pointed to may be gone.
      if (player != world.find(playerId_)) player = nullptr;  // the player was deleted on another connection
      // Marks where this request's messages will start. Nothing from here to the rotation waits,
      // so send() can't shorten the queue meanwhile.
      const auto queued = std::ptrdiff_t(waiting_.size());
      guarded("answering a request", [&] { Answers::give(*this, body); });
      const auto first = waiting_.begin() + queued;
      // The answer is the last message queued. Moving it to the front of this request's messages
      // turns push A, push B, answer into answer, push A, push B; older messages keep their
      // places.
      if (pushesFollowAnswers_ && first != waiting_.end()) std::rotate(first, waiting_.end() - 1, waiting_.end());
      playerId_ = player ? player->id() : 0;
    }
  }

  Work send() {
    for (;;) {
      while (waiting_.empty()) {
        // Looked at only when the queue is empty, so that messages queued before close() still go
        // out.
        if (closing_) co_return shut();
        // Cancelling the timer is reported as an error. It is the normal wake-up here, so it must
        // not throw.
        asio::error_code woken;
        co_await wake_.async_wait(asio::redirect_error(asio::use_awaitable, woken));
      }
      // Moved out of the queue, because the frame must outlive pop_front() and the waits below.
      const auto [frame, due] = std::move(waiting_.front());
      waiting_.pop_front();
      if (latency_.count() > 0) co_await until(due);
      co_await send(frame, faultFor(decodeHeader(frame.body()).ProtocolId));
    }
  }

  // May run several times for one connection, from send(), from both ended handlers and from
  // misbehave(), so errors of the socket are ignored.
  void shut() {
    closing_ = true;
    for (const auto& [id, each] : world.players) {  // the connection may have served several players
      // Clears only pointers to this link. A player who has reconnected already points to a newer
      // one.
      if (each->client == this) each->client = nullptr;
      if (each->fight == this) each->fight = nullptr;
    }
    player = nullptr;
    asio::error_code ignored;
    socket_.shutdown(tcp::socket::shutdown_both, ignored);
    // Aborts a pending read, which ends receive(); the cancel below does the same for a waiting
    // send().
    socket_.close(ignored);
    wake_.cancel();
  }

private:
  tcp::socket socket_;
  // Shared by all connections, so a fault counts matching messages across all clients.
  std::vector<Fault>& faults_;
  std::chrono::milliseconds latency_;
  bool pushesFollowAnswers_;
  struct Waiting {
    NetBitStream frame;
    std::chrono::steady_clock::time_point due;
  };
  std::deque<Waiting> waiting_;
  // Uses the executor of socket_, so it must be declared after it.
  asio::steady_timer wake_;
  bool closing_ = false;
  std::int64_t playerId_ = 0;

  // Refuses the request and returns true if a simulated fault (Fault::Kind::Refuse) is set for it. A fault for all message types
  // doesn't affect some requests, such as logins.
  bool refuses(EProtocolId request) {
    const auto* answer = answerTo(request);
    if (!answer) return false;
    const auto name = nameOf(request);
    const bool byNameOnly = !name.starts_with("C2G_") || name.starts_with("C2G_LOGIN_") ||
                            request == C2G_Info_GetAll::ProtocolId || request == C2G_Debug_Cmd::ProtocolId;
    const auto at = std::ranges::find_if(faults_, [&](const Fault& fault) {
      return fault.kind == Fault::Kind::Refuse &&
             (fault.message == answer->id || (fault.message == EProtocolId::UNKNOWN_TYPE && !byNameOnly));
    });
    // Lets `passes` matching requests through first. With passes = 2 and times = 1, the third
    // request is refused and the fault is then removed.
    if (at == faults_.end() || at->passes-- > 0) return false;
    logs::info("refusing {}", name);
    // The request isn't carried out: the client gets an empty answer with the fault's result.
    write(answer->encodeEmpty({.Result = at->result}));
    if (--at->times <= 0) faults_.erase(at);
    return true;
  }
  // An answer has the id after its request's. The name checks rule out neighbours that aren't such
  // a pair; the result is then null.
  static const MessageType* answerTo(EProtocolId request) {
    const auto* answer = messageType(EProtocolId(int(request) + 1));
    return answer && nameOf(request).starts_with("C2") && !answer->name.starts_with("C2") ? answer : nullptr;
  }

  std::optional<Fault> faultFor(EProtocolId message) {
    const auto due = [&](const Fault& fault) {
      // refuses() handles answers before the request runs. Here a Refuse fault only affects
      // messages that answer no request, and only by their exact type.
      if (fault.kind == Fault::Kind::Refuse) return fault.message == message && !answerTo(EProtocolId(int(message) - 1));
      return fault.message == message || fault.message == EProtocolId::UNKNOWN_TYPE;
    };
    const auto at = std::ranges::find_if(faults_, due);
    if (at == faults_.end() || at->passes-- > 0) return {};
    // Copied, because erasing would invalidate the iterator.
    const auto fault = *at;
    if (--at->times <= 0) faults_.erase(at);
    return fault;
  }

  Work until(std::chrono::steady_clock::time_point time) {
    asio::steady_timer timer(socket_.get_executor(), time);
    co_await timer.async_wait(asio::use_awaitable);
  }

  Work send(const NetBitStream& frame, std::optional<Fault> fault) {
    // A copy that the faults can change. It lives until the last write ends, since the writes only
    // refer to it.
    std::vector<std::byte> bytes(frame.frame().begin(), frame.frame().end());
    const auto write = [&](std::size_t from, std::size_t count) {
      return asio::async_write(socket_, asio::buffer(bytes.data() + from, count), asio::use_awaitable);
    };
    if (!fault) co_return void(co_await write(0, bytes.size()));
    logs::info("misbehaving with {}", nameOf(decodeHeader(frame.body()).ProtocolId));

    switch (fault->kind) {
      case Fault::Kind::Drop: co_return shut();
      // The client receives the start of a message, such as 50 of 101 bytes, and then the end of
      // the connection.
      case Fault::Kind::Half: co_await write(0, bytes.size() / 2); co_return shut();
      // The message is lost, but the connection stays open.
      case Fault::Kind::Silent: co_return;
      case Fault::Kind::Delay: {
        const std::chrono::duration<double> delay(fault->seconds);
        // Also holds back the later messages, because send() writes one after the other.
        co_await until(std::chrono::steady_clock::now() + std::chrono::duration_cast<std::chrono::milliseconds>(delay));
        break;
      }
      case Fault::Kind::Trickle:
        for (std::size_t i = 0; i < bytes.size(); ++i) co_await write(i, 1);
        co_return;
      case Fault::Kind::Garbage:
        // Keeps the header, so that only the content is wrong.
        std::generate(bytes.begin() + NetBitStream::header_length, bytes.end(),
                      [random = std::mt19937(std::random_device{}())]() mutable { return std::byte(random()); });
        break;
      case Fault::Kind::Refuse: {
        const auto refusal = messageType(decodeHeader(frame.body()).ProtocolId)->encodeEmpty({.Result = fault->result});
        bytes.assign(refusal.frame().begin(), refusal.frame().end());
        break;
      }
      // misbehave() carries these out itself and never puts them into the list.
      case Fault::Kind::Evict:
      case Fault::Kind::Away:
      case Fault::Kind::Back: break;
      // Four bytes of 0x7f read as a 32-bit length give 2,139,062,143, far more than follows.
      case Fault::Kind::Endless: std::fill_n(bytes.begin(), NetBitStream::header_length, std::byte(0x7f)); break;
    }
    co_await write(0, bytes.size());
  }
};

}  // namespace

struct Server::Links {
  explicit Links(const Settings& settings)
      : world(settings.folder),
        login(io, {asio::ip::address_v4::loopback(), asio::ip::port_type(settings.loginPort)}),
        game(io, {asio::ip::address_v4::loopback(), asio::ip::port_type(settings.gamePort)}),
        secondGame(io, {asio::ip::address_v4::loopback(), 0}),
        fight(io, {asio::ip::address_v4::loopback(), 0}) {
    // The keys are the server numbers that are passed to accept() below. Port 0 above lets the
    // system choose, so the real ports are read back.
    world.gamePorts = {{1, game.local_endpoint().port()}, {3, secondGame.local_endpoint().port()}};
    world.fightPort = fight.local_endpoint().port();
    // The coroutines make no progress until run(). The acceptors already listen, so earlier
    // connections wait.
    asio::co_spawn(io, accept<L2C_Login_Connect>(login), asio::detached);
    asio::co_spawn(io, accept<G2C_Login_Connect>(game, 1), asio::detached);
    asio::co_spawn(io, accept<G2C_Login_Connect>(secondGame, 3), asio::detached);
    asio::co_spawn(io, accept<void>(fight), asio::detached);
    asio::co_spawn(io, everySecond(), asio::detached);
    if (!crowd.empty()) asio::co_spawn(io, tellCrowd(), asio::detached);
  }

  World world;
  std::vector<Fault> faults;
  const std::chrono::milliseconds latency = milliseconds("LATENCY", 0);  // each message to a client arrives so much later
  const std::chrono::milliseconds crowdPause = milliseconds("CROWD_PAUSE", 100, 1);
  const std::vector<Crowd>& crowd = Crowd::chosen();
  const bool pushesFollowAnswers = ::pushesFollowAnswers();
  // While this is true, accept() drops new connections at once.
  bool away = false;
  int secondsUnsaved = 0;
  // Weak, so that this list doesn't keep ended connections alive.
  std::vector<std::weak_ptr<Link>> open;
  // Declared after the world and the faults, so that it is destroyed before them: its coroutines
  // own the links, which refer to both.
  asio::io_context io{1};
  tcp::acceptor login, game, secondGame, fight;

  template <class Greeting>
  Work accept(tcp::acceptor& acceptor, std::int32_t server = 0) {
    for (;;) {
      auto socket = co_await acceptor.async_accept(asio::use_awaitable);
      if (away) continue;
      const auto link = std::make_shared<Link>(world, server, std::move(socket), faults, latency, pushesFollowAnswers);
      std::erase_if(open, [](const auto& each) { return each.expired(); });
      open.push_back(link);
      // Holding the link here keeps it alive until both coroutines have ended, because they use it
      // through a plain `this`.
      const auto ended = [link](const std::exception_ptr& error) {
        if (!error) return;  // no error: send() closes the connection after the last message
        link->shut();
        try {
          std::rethrow_exception(error);
        } catch (const std::system_error&) {  // the client has disconnected
        } catch (const std::exception& other) {
          logs::error("a client's connection failed: {}", other.what());
        }
      };
      // Queued before the coroutines start, so the greeting is the first message.
      if constexpr (!std::is_void_v<Greeting>) link->tell(Greeting{});
      asio::co_spawn(io, link->receive(), ended);
      asio::co_spawn(io, link->send(), ended);
    }
  }

  Work everySecond() {
    for (asio::steady_timer timer(io);;) {
      timer.expires_after(std::chrono::seconds(1));
      co_await timer.async_wait(asio::use_awaitable);
      catchUp();
    }
  }
  Work tellCrowd() {
    asio::steady_timer timer(io);
    for (int round = 1;; ++round) {
      timer.expires_after(crowdPause);
      co_await timer.async_wait(asio::use_awaitable);
      for (const auto& [id, player] : world.players)
        for (const auto& each : crowd)
          if (player->client && round % each.rounds == 0)
            guarded("a message about other lords", [&] { each.call(*player, round / each.rounds); });
    }
  }
  void catchUp() {
    for (const auto& [id, player] : world.players) {
      if (!player->client) continue;
      // The rules run before tellChanges(), so their effects reach the client in the same second.
      for (const auto call : EverySecond::all()) guarded("a rule that runs every second", [&] { call(*player); });
      player->tellChanges();
    }
    save();
  }

  // Saves the servers' data. As long as saving fails, warns all online players once a minute.
  void save() {
    constexpr int minute = 60;
    try {
      world.save();
      secondsUnsaved = 0;
    } catch (const std::exception& error) {
      // Counts failed saves, normally one per second: the first is reported, the next 59 are
      // silent, and the 61st is reported again.
      if (secondsUnsaved++ % minute != 0) return;
      logs::error("saving the world: {}", error.what());
      const G2C_Notice_Rolling warning{{{.Text = "无法存档，请清理磁盘空间，否则本次进度将会丢失！", .Count = 1}}};
      for (const auto& [id, player] : world.players) player->tell(warning);
    }
  }
};

Server::Server(const Settings& settings) : links_(std::make_unique<Links>(settings)) {}
Server::~Server() = default;

int Server::loginPort() const { return links_->login.local_endpoint().port(); }
int Server::gamePort() const { return links_->game.local_endpoint().port(); }

// Blocks until stop() is called, then saves once more, because changes since the last tick would
// be lost.
void Server::run() {
  links_->io.run();
  links_->secondsUnsaved = 0;  // makes save() report a failure now, although it usually reports only one per minute
  links_->save();
}

void Server::stop() { links_->io.stop(); }

// The future becomes ready after the rules, the messages and the save are done. It needs a running
// run(), or it never does.
std::future<void> Server::catchUp() {
  return asio::post(links_->io, asio::use_future([links = links_.get()] { links->catchUp(); }));
}

std::future<void> Server::misbehave(const Fault& fault) {
  const auto take = [links = links_.get(), fault] {
    if (fault.kind == Fault::Kind::Away || fault.kind == Fault::Kind::Back) {
      links->away = fault.kind == Fault::Kind::Away;
      // Back ends the outage and also removes all faults that are still set.
      if (!links->away) return links->faults.clear();
      for (const auto& each : links->open)
        if (const auto link = each.lock()) link->shut();
      return;
    }
    if (fault.kind != Fault::Kind::Evict) return links->faults.push_back(fault);
    for (const auto& [id, player] : links->world.players) {
      if (!player->client) continue;
      player->client->write(messageType(fault.message)->encodeEmpty({}));
      // The message above is already queued, so send() still writes it before closing.
      player->client->close();
    }
  };
  return asio::post(links_->io, asio::use_future(take));
}
