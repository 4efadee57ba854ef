#pragma once
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>

// Ends a connection if the server's system doesn't confirm sent data for `seconds`. Without this, a phone that has changed to
// another network would keep its dead connections for many minutes. A connection that sends nothing stays open. 0: the system's
// own limit.
inline void limitSilence(int socket, int seconds = 30) {
#ifdef TCP_USER_TIMEOUT
  constexpr int option = TCP_USER_TIMEOUT, unit = 1000;
#else
  constexpr int option = TCP_RXT_CONNDROPTIME, unit = 1;  // iPhones
#endif
  const int longest = seconds * unit;
  setsockopt(socket, IPPROTO_TCP, option, &longest, sizeof longest);
}
