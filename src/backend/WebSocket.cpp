/*
 * Opens a WebSocket over a libcurl connection and puts each finished text message into the
 * mailbox. The thread started by the constructor executes Run, which connects, shakes hands and
 * then takes frames out of one buffer, reading more bytes whenever no frame can be taken. Failures
 * travel as exceptions up to the thread's function, which ends the mailbox afterwards. The stop
 * token reaches the connecting through curl's progress callback, and the sending and reading
 * through WouldWait.
 */
#include "backend/WebSocket.hpp"

#include "engine/base/DebugLog.hpp"
#include "gameserver/WebSocketFrames.hpp"

#include <curl/curl.h>

#include <poll.h>

#include <memory>
#include <stdexcept>

namespace BackEnd {

using namespace GameServers;

namespace {

constexpr long secondsToConnect = 30;
constexpr int millisecondsBetweenLooks = 100; // whether the game still wants the socket

// A result other than zero makes libcurl abort the transfer, so a stop request also ends a
// connection attempt that is still under way.
int IsClosing(const std::stop_token* closing, curl_off_t, curl_off_t, curl_off_t, curl_off_t) {
    return closing->stop_requested();
}

// The bytes of one connection, encrypted where the address wants it.
class Stream {
public:
    Stream(const std::string& address, const std::stop_token& closing) : _closing(closing) {
        curl_easy_setopt(_curl.get(), CURLOPT_URL, address.c_str());
        // curl_easy_perform then only connects, with TLS where the scheme asks for it, and leaves
        // the bytes to curl_easy_send and curl_easy_recv.
        curl_easy_setopt(_curl.get(), CURLOPT_CONNECT_ONLY, 1L);
        curl_easy_setopt(_curl.get(), CURLOPT_SSL_ENABLE_ALPN, 0L); // sockets belong to HTTP 1.1
        curl_easy_setopt(_curl.get(), CURLOPT_CONNECTTIMEOUT, secondsToConnect);
        curl_easy_setopt(_curl.get(), CURLOPT_TCP_KEEPALIVE, 1L); // finds out when the line is cut
        curl_easy_setopt(_curl.get(), CURLOPT_TCP_KEEPIDLE, 15L);
        curl_easy_setopt(_curl.get(), CURLOPT_TCP_KEEPINTVL, 5L);
        curl_easy_setopt(_curl.get(), CURLOPT_XFERINFOFUNCTION, &IsClosing);
        curl_easy_setopt(_curl.get(), CURLOPT_XFERINFODATA, &closing);
        // Without this zero libcurl never calls the progress callback.
        curl_easy_setopt(_curl.get(), CURLOPT_NOPROGRESS, 0L);
        // Keeps libcurl from using signals for its timeouts, which doesn't go together with
        // several threads.
        curl_easy_setopt(_curl.get(), CURLOPT_NOSIGNAL, 1L);
        Check(curl_easy_perform(_curl.get()));
        curl_easy_getinfo(_curl.get(), CURLINFO_ACTIVESOCKET, &_socket);
    }

    void Send(std::string_view bytes) {
        // curl may take only a part of the bytes, so what it took is cut off the front until
        // nothing is left.
        while (!bytes.empty()) {
            std::size_t sent = 0;
            if (!WouldWait(curl_easy_send(_curl.get(), bytes.data(), bytes.size(), &sent), POLLOUT))
                bytes.remove_prefix(sent);
        }
    }
    // Waits for more bytes and adds them.
    void ReadInto(std::string& arrived) {
        char bytes[16 * 1024];
        std::size_t count = 0;
        while (WouldWait(curl_easy_recv(_curl.get(), bytes, sizeof bytes, &count), POLLIN)) {
        }
        // curl reports a connection closed by the other side as success with zero bytes.
        if (count == 0)
            throw std::runtime_error("The server has hung up");
        arrived.append(bytes, count);
    }

private:
    static void Check(CURLcode result) {
        if (result != CURLE_OK)
            throw std::runtime_error(curl_easy_strerror(result));
    }
    // True means that the same call has to be made again. The stop token is looked at first, even
    // after a success, so a waiting loop ends about 100 ms after the request at the latest.
    bool WouldWait(CURLcode result, short event) {
        if (_closing.stop_requested())
            throw std::runtime_error("The game has hung up");
        if (result != CURLE_AGAIN) {
            Check(result);
            return false;
        }
        pollfd waited{int(_socket), event, 0};
        // The result doesn't matter: ready or timed out, the caller tries again and curl tells
        // which it was.
        poll(&waited, 1, millisecondsBetweenLooks);
        return true;
    }

    // Only a reference, so the token must outlive the stream.
    const std::stop_token& _closing;
    std::unique_ptr<CURL, void (*)(CURL*)> _curl{curl_easy_init(), curl_easy_cleanup};
    curl_socket_t _socket = CURL_SOCKET_BAD;
};

// Leaves what follows the server's answer in `arrived`.
void ShakeHands(Stream& stream, const std::string& address, const std::string& target, std::string& arrived) {
    const std::string key = NewWebSocketKey();
    stream.Send("GET " + target + " HTTP/1.1\r\nHost: " + address.substr(address.find("://") + 3) +
                "\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Version: 13\r\n"
                "Sec-WebSocket-Key: " +
                key + "\r\n\r\n");
    constexpr std::string_view end = "\r\n\r\n";
    constexpr std::size_t longestAnswer = 16 * 1024;
    while (!arrived.contains(end) && arrived.size() < longestAnswer)
        stream.ReadInto(arrived);
    const std::string answer = arrived.substr(0, arrived.find(end));
    if (!answer.starts_with("HTTP/1.1 101 ") || !answer.contains(AnswerToWebSocketKey(key)))
        throw std::runtime_error("The server opens no socket: " + answer.substr(0, answer.find('\r')));
    // The first frames may arrive together with the answer, so only the answer and its blank line
    // are removed.
    arrived.erase(0, answer.size() + end.size());
}

}

// The thread uses Messages, which is declared before _thread: it exists when the thread starts,
// and the jthread is stopped and joined before it is destroyed.
WebSocket::WebSocket(std::string address, std::string target)
    : _thread(
          [this, address = std::move(address), target = std::move(target)](const std::stop_token& closing) {
              try {
                  Run(closing, address, target);
              } catch (const std::exception& error) {
                  if (!closing.stop_requested())
                      engine::DebugLog::Normal(std::string("The socket has ended: ") + error.what());
              }
              // Stands behind the try block so that it is reached after a close frame as well as
              // after an error.
              Messages.End();
          }) {}

void WebSocket::Run(const std::stop_token& closing, const std::string& address, const std::string& target) {
    Stream stream(address, closing);
    std::string arrived, message;
    ShakeHands(stream, address, target, arrived);
    for (;;) {
        const auto frame = TakeFrame(arrived);
        if (!frame) {
            stream.ReadInto(arrived);
            continue;
        }
        switch (frame->Kind) {
        case WebSocketFrame::Close:
            return;
        case WebSocketFrame::Ping:
            stream.Send(ClientsFrame({.Kind = WebSocketFrame::Pong, .Content = frame->Content}));
            break;
        case WebSocketFrame::Text:
        case WebSocketFrame::Continuation:
            // A message may be split over frames: "Hel" without IsLast and then "lo" with it are
            // put as one "Hello", after which the collected text is empty again.
            message += frame->Content;
            if (frame->IsLast)
                Messages.Put(std::exchange(message, {}));
            break;
        default:
            break;
        }
    }
}

}
