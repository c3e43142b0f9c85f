#include "gameserver/Connection.hpp"

namespace GameServers {

constexpr std::chrono::seconds longestSilence(5);
// The library reads lines byte by byte: those of a head, and those between the pieces of a body. The game's
// heads have a few hundred bytes.
constexpr std::size_t mostSingleBytes = 8 * 1024;

Connection::~Connection() {
    Cut();
    ::close(_socket);
}

bool Connection::AwaitRequest(std::chrono::milliseconds patience) {
    if (_singleBytes > mostSingleBytes)
        return false;
    _singleBytes = 0;
    _requestBegan = std::chrono::steady_clock::now();
    const bool hasBegun = !_unread.empty() || Await(POLLIN, patience);
    _requestBegan = std::chrono::steady_clock::now();
    return hasBegun;
}

bool Connection::Await(short event, std::chrono::milliseconds patience) const {
    pollfd place{.fd = _socket, .events = event, .revents = 0};
    _waitsSince = _requestBegan;
    const bool isReady = ::poll(&place, 1, int(patience.count())) > 0;
    _waitsSince = Time::max();
    return isReady;
}

bool Connection::is_writable() const {
    pollfd place{.fd = _socket, .events = POLLOUT | POLLRDHUP, .revents = 0};
    return ::poll(&place, 1, 0) > 0 && place.revents == POLLOUT;
}

ssize_t Connection::read(char* place, std::size_t size) {
    _singleBytes = size == 1 ? _singleBytes + 1 : 0;
    if (_singleBytes > mostSingleBytes)
        return -1;
    if (_unread.empty()) {
        if (!Await(POLLIN, longestSilence))
            return -1;
        const ssize_t count = ::recv(_socket, _buffer.data(), _buffer.size(), 0);
        if (count <= 0)
            return count;
        _unread = {_buffer.data(), std::size_t(count)};
    }
    const std::size_t count = _unread.copy(place, size);
    _unread.remove_prefix(count);
    return ssize_t(count);
}

ssize_t Connection::write(const char* data, std::size_t size) {
    for (std::size_t sent = 0; sent < size;) {
        _requestBegan = std::chrono::steady_clock::now(); // what the server took before is not his
        if (!Await(POLLOUT, longestSilence))
            return -1;
        const ssize_t count = ::send(_socket, data + sent, size - sent, MSG_NOSIGNAL | MSG_DONTWAIT);
        if (count <= 0)
            return -1;
        sent += std::size_t(count);
    }
    return ssize_t(size);
}

}
