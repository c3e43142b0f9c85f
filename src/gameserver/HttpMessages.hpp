#pragma once

#include <map>
#include <string>

namespace GameServers {

// What a client asks of a game server, whichever way it travels.
struct HttpRequest {
    std::string Method = "GET";
    std::string Path;
    std::map<std::string, std::string> Query;
    // Names in lower case.
    std::map<std::string, std::string> Headers;
    std::string Body;
};

struct HttpReply {
    int Status = 200;
    std::string Body;
};

HttpReply ErrorAnswer(int status, const std::string& message);

// The header by which a client shows the server's key.
std::string BasicAuthorization(const std::string& serverKey);

}
