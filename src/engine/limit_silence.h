#pragma once
// Ends a connection if the server's system doesn't confirm sent data for 30 seconds. Without this, a phone that has changed to
// another network would keep its dead connections for many minutes. A connection that sends nothing stays open.
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>

inline void limitSilence(int socket) {
  constexpr int seconds = 30;
#ifdef TCP_USER_TIMEOUT
  constexpr int option = TCP_USER_TIMEOUT, longest = seconds * 1000;
#else
  constexpr int option = TCP_RXT_CONNDROPTIME, longest = seconds;
#endif
  setsockopt(socket, IPPROTO_TCP, option, &longest, sizeof longest);
}
