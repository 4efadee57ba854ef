#pragma once
// Shows a web page over the game. On devices that can't show web pages, this base class itself is used: its load() only reports
// an error. Handlers of the events can destroy this object.
#include <functional>
#include <glm/vec2.hpp>
#include <memory>
#include <string>

#include "engine/signal.h"

class Node;

class WebViewPlugin {
public:
  virtual ~WebViewPlugin() = default;

  struct Message {  // sent by the page
    std::string path;
  };
  using Completed = std::function<void(const std::string& resultCode, const std::string& result)>;  // resultCode "0": success

  virtual void setFrame(glm::ivec2 /*pixels*/) {}  // makes the page cover the whole screen; `pixels` is the screen's size
  virtual void follow(Node& /*rectangle*/) {}
  virtual void load(const std::string& url);
  virtual void show(double /*seconds*/) {}
  virtual void hide(double /*seconds*/) {}
  virtual void cleanCache() {}
  virtual void addScript(const std::string& /*script*/, Completed completed) { completed("-1", ""); }
  virtual void evaluate(const std::string& /*script*/, Completed completed) { completed("-1", ""); }

  Signal<int, const std::string&> pageFinished;  // sent with the HTTP status and the page's URL
  Signal<int, const std::string&> pageError;
  Signal<const Message&> messageReceived;
  // Called when the player closes the page. Returns false to keep the page open. Copy the function before you call it, because
  // the call can destroy this object.
  std::function<bool()> shouldClose;

  const std::shared_ptr<void> lifetime = std::make_shared<char>();  // weak pointers to it expire when this object is destroyed

protected:
  Scope scope_;
};
