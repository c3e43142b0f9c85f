#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace GameServers {

// The part of the WebSocket protocol (RFC 6455) by which a server speaks to a game: texts one way, signs of
// life the other.
struct WebSocketFrame {
    enum Kinds { Continuation = 0, Text = 1, Close = 8, Ping = 9, Pong = 10 };
    int Kind = Text;
    bool IsLast = true; // of the frames that make one message
    std::string Content;
};

// Takes the first frame off the bytes that have arrived; none while a part of it is missing. A frame that is
// larger than any message of a game server raises std::runtime_error.
std::optional<WebSocketFrame> TakeFrame(std::string& arrived);
std::string ServersFrame(const WebSocketFrame& frame);
// A client's bytes are mixed with a random mask.
std::string ClientsFrame(const WebSocketFrame& frame);

std::string NewWebSocketKey();
// What a server answers to a client's key, to show that it speaks the protocol.
std::string AnswerToWebSocketKey(const std::string& key);

}
