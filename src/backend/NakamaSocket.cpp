/*
 * Keeps a socket to the server open and passes its notifications to the resolver. Listen
 * alternates between reading one connection to its end and logging in again for the next; messages
 * are taken on the frame loop, once a frame.
 */
#include "backend/NakamaSocket.hpp"

#include "backend/GameServerClient.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/tasks/RealSeconds.hpp"
#include "logging/Log.hpp"

namespace BackEnd {

using namespace engine;

namespace {

struct Notifications {
    std::vector<Notification> notifications;
};
BOOST_DESCRIBE_STRUCT(Notifications, (), (notifications))

struct SocketMessage {
    // The list lies two levels deep: {"notifications": {"notifications": [...]}}.
    Notifications notifications;
};
BOOST_DESCRIBE_STRUCT(SocketMessage, (), (notifications))

}

NakamaSocket::NakamaSocket(NakamaProfile profile, INakamaSocketRequestsResolver& nakamaSocketRequestsResolver)
    : _profile(std::move(profile)),
      _nakamaSocketRequestsResolver(nakamaSocketRequestsResolver) {
    Listen(_container->Token());
}

// The loop has no exit of its own; cancelling the scope's token ends it at one of its waits.
Task<> NakamaSocket::Listen(CancellationToken token) {
    for (;;) {
        co_await ListenUntilClosed(token);
        Log::Network::Warn("Disconnect from nakama socket");
        do {
            // Comes before the first try too, so a socket that closes at once can't make this loop
            // spin.
            co_await RealSeconds(1, token);
            Log::Network::Warn("Try to reconnect socket");
        } while (!co_await LogIn());
    }
}

Task<> NakamaSocket::ListenUntilClosed(CancellationToken token) {
    const auto mailbox = _transport->OpenSocket(_profile.Session.Token);
    while (!mailbox->HasEnded()) {
        while (const auto message = mailbox->Take())
            OnMessage(*message);
        co_await NextFrame(token);
    }
}

// The login of the last connection may have expired meanwhile.
Task<bool> NakamaSocket::LogIn() {
    try {
        // Only the session is renewed; client and account stay as they were given.
        _profile.Session = co_await _profile.Client->AuthenticateDevice(_deviceIdService->GetId());
        co_return true;
    } catch (const std::exception& error) {
        Log::Network::Warn("The server can't be reached: {}", error.what());
        co_return false;
    }
}

// An error ends this message, along with the notifications after it, but not the listening.
void NakamaSocket::OnMessage(const std::string& message) {
    try {
        for (const Notification& notification :
             FromJsonText<SocketMessage>(message).notifications.notifications)
            _nakamaSocketRequestsResolver.ResolveRequest(notification);
    } catch (const std::exception& error) {
        Log::Network::Warn("A message of the server is passed over: {}", error.what());
    }
}

}
