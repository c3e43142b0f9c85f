#include "backend/CurlTransport.hpp"

#include "backend/WebSocket.hpp"

#include <curl/curl.h>

namespace BackEnd {

using namespace GameServers;

namespace {

constexpr long secondsToConnect = 5;
constexpr long longestSilenceSeconds = 6; // of a line that is torn; one that is slow still brings something
// The queue sends what it reads together at once.
constexpr int connectionCount = 6;

struct Answer {
    std::string Body;
    std::size_t MostBytes;
};

std::size_t Append(char* data, std::size_t size, std::size_t count, Answer* answer) {
    if (answer->Body.size() + size * count > answer->MostBytes)
        return 0; // ends the transfer with an error
    answer->Body.append(data, size * count);
    return size * count;
}

int IsClosing(const std::stop_token* closing, curl_off_t, curl_off_t, curl_off_t, curl_off_t) {
    return closing->stop_requested();
}

// One connection that stays open between requests.
class Connection {
public:
    Connection(std::string address, CurlTransport::Limits limits)
        : _address(std::move(address)),
          _limits(limits) {}
    Connection(const Connection&) = delete;
    Connection& operator=(const Connection&) = delete;
    ~Connection() { curl_easy_cleanup(_curl); }

    HttpReply Send(const HttpRequest& request, const std::stop_token& closing) {
        curl_easy_reset(_curl);
        const std::string url = UrlOf(request);
        curl_slist* headers = nullptr;
        if (!request.Headers.contains("content-type"))
            headers = curl_slist_append(headers, "Content-Type: application/json");
        for (const auto& [name, value] : request.Headers)
            headers = curl_slist_append(headers, (name + ": " + value).c_str());
        Answer answer{{}, _limits.Bytes};
        std::array<char, CURL_ERROR_SIZE> reason{}; // such as what is wrong with a certificate
        curl_easy_setopt(_curl, CURLOPT_ERRORBUFFER, reason.data());
        curl_easy_setopt(_curl, CURLOPT_URL, url.c_str());
        curl_easy_setopt(_curl, CURLOPT_CUSTOMREQUEST, request.Method.c_str());
        curl_easy_setopt(_curl, CURLOPT_HTTPHEADER, headers);
        if (request.Method != "GET") {
            curl_easy_setopt(_curl, CURLOPT_POSTFIELDS, request.Body.c_str());
            curl_easy_setopt(_curl, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.Body.size()));
        }
        curl_easy_setopt(_curl, CURLOPT_WRITEFUNCTION, &Append);
        curl_easy_setopt(_curl, CURLOPT_WRITEDATA, &answer);
        curl_easy_setopt(_curl, CURLOPT_XFERINFOFUNCTION, &IsClosing);
        curl_easy_setopt(_curl, CURLOPT_XFERINFODATA, &closing);
        curl_easy_setopt(_curl, CURLOPT_NOPROGRESS, 0L);
        curl_easy_setopt(_curl, CURLOPT_CONNECTTIMEOUT, secondsToConnect);
        curl_easy_setopt(_curl, CURLOPT_TIMEOUT, _limits.Seconds);
        curl_easy_setopt(_curl, CURLOPT_LOW_SPEED_LIMIT, 1L);
        curl_easy_setopt(_curl, CURLOPT_LOW_SPEED_TIME, longestSilenceSeconds);
        curl_easy_setopt(_curl, CURLOPT_NOSIGNAL, 1L);
        const CURLcode result = curl_easy_perform(_curl);
        curl_slist_free_all(headers);
        if (result != CURLE_OK)
            throw TransportError(reason[0] ? reason.data() : curl_easy_strerror(result));
        long status = 0;
        curl_easy_getinfo(_curl, CURLINFO_RESPONSE_CODE, &status);
        return {int(status), std::move(answer.Body)};
    }

private:
    std::string UrlOf(const HttpRequest& request) {
        std::string url = _address + request.Path;
        char mark = '?';
        for (const auto& [name, value] : request.Query)
            url += std::exchange(mark, '&') + name + "=" + Escaped(value);
        return url;
    }
    std::string Escaped(const std::string& text) {
        char* escaped = curl_easy_escape(_curl, text.c_str(), int(text.size()));
        std::string result = escaped ? escaped : "";
        curl_free(escaped);
        return result;
    }

    std::string _address;
    CurlTransport::Limits _limits;
    CURL* _curl = curl_easy_init();
};

}

CurlTransport::CurlTransport(const std::string& address, Limits limits)
    : ThreadTransport(connectionCount,
                      [address, limits]() -> Carrier {
                          return [connection = std::make_shared<Connection>(address, limits)](
                                     const HttpRequest& request, const std::stop_token& closing) {
                              return connection->Send(request, closing);
                          };
                      }),
      _address(address) {}

std::shared_ptr<Mailbox> CurlTransport::OpenSocket(const std::string& loginToken) {
    const auto socket = std::make_shared<WebSocket>(_address, "/ws?lang=en&status=false&token=" + loginToken);
    return {socket, &socket->Messages};
}

}
