#pragma once
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>

// Returns the number of milliseconds after which the system ends the client's connection to this port if the server's system
// doesn't confirm sent data. 0: the system's default. `ownPort`: the client's port, if it has several connections to the server.
inline int silenceLimit(int port, int ownPort = 0) {
  for (int file = 3; file < 1024; ++file) {
    sockaddr_in server{};
    socklen_t size = sizeof server;
    if (getpeername(file, reinterpret_cast<sockaddr*>(&server), &size) || ntohs(server.sin_port) != port) continue;
    sockaddr_in own{};
    size = sizeof own;
    if (ownPort && (getsockname(file, reinterpret_cast<sockaddr*>(&own), &size) || ntohs(own.sin_port) != ownPort)) continue;
    int limit = -1;
    size = sizeof limit;
    getsockopt(file, IPPROTO_TCP, TCP_USER_TIMEOUT, &limit, &size);
    return limit;
  }
  return -1;
}
