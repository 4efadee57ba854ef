#pragma once
// Sends requests to the publisher's five HTTP services. If the player's session has expired, logs him in again and repeats the
// request once. Other failed requests aren't repeated.
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <string>
#include <vector>

#include "engine/task.h"
#include "sdk/kesto_records.h"

struct HttpRequest;

class KestoServices {
public:
  Scope& scope() { return scope_; }

  struct Service {
    const char* name;
    int port;
  };
  static constexpr Service auth{"auth", 6100}, payment{"payment", 6200}, passportapi{"passportapi", 6300}, term{"term", 6700},
      token{"token", 7100};

  enum Trait { WithToken = 1, SecretAnswer = 2, AnswerUnread = 4 };
  struct Request {
    const char* method;
    Service service;
    std::vector<std::string> path = {};  // parts of the URL after "games/<GameID>"
    int traits = 0;
    std::string body = "{}";
    double timeout = 0;  // maximum duration in seconds; 0: as for other HTTP requests
  };
  using OnResult = std::function<void(const nlohmann::ordered_json& result)>;
  // `seen` gets the result from the server's answer before `success` or `fail` is called, even if the request was refused.
  void send(const Request& request, OnResult success, OnFailDetailCallback fail, OnResult seen = {});
  void sendPlain(const Request& request, OnSuccessVoid success, OnFailDetailCallback fail);  // `success` doesn't get the result

  std::string address(const Request& request) const;  // returns "" if no server is configured
  static KestoErrorType GetErrorTypeByStatus(int status);

  bool IsTestMode = false;
  int m_GameID = 0;
  std::string m_AccessToken;
  std::function<std::optional<Request>()> login;  // returns the request that begins a new session, or null if nobody is logged in

private:
  Scope scope_;
  std::vector<std::function<void()>> waiting_;  // repeat the requests that wait for a new session

  void sendOnce(const Request& request, OnResult success, OnFailDetailCallback fail, OnResult seen);
  Task<> exchange(HttpRequest request, int traits, OnResult success, OnFailDetailCallback fail, OnResult seen);
};
