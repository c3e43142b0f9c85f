/*
 * Logs the device in and keeps what the login gave. Initialize starts a login or joins the one
 * under way; LogIn then stores the profile and hands the balances to the requests, or notes the
 * outage.
 */
#include "backend/NakamaService.hpp"

#include "backend/GlobalTimeService.hpp"
#include "logging/Log.hpp"

namespace BackEnd {

using namespace engine;

Task<NakamaProfile> NakamaService::Connect(std::string deviceId) {
    // Made once and kept, as each profile points to it.
    if (!_client)
        _client.emplace(*_transport, _serverKey);
    const Session session = co_await _client->AuthenticateDevice(std::move(deviceId));
    co_return NakamaProfile{&*_client, session, co_await _client->GetAccount(session)};
}

Task<bool> NakamaService::Initialize(CancellationToken token) {
    // The login isn't given the token, since other callers may be waiting for it too.
    if (_login.IsFinished())
        _login = LogIn();
    try {
        co_return co_await _login.Under(token);
    } catch (const Cancelled&) {
        co_return false; // nobody wants it any more
    }
}

Task<bool> NakamaService::LogIn() {
    try {
        // Assigned only when session and account have both come, so a failed attempt leaves the
        // earlier profile in place.
        _profile = co_await Connect(_deviceIdService->GetId());
        _requests->SetWallet(_profile.Account.Wallet);
        Log::Network::Info("Connection successful");
        co_return true;
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Network::Error("Cant connect to Nakama {}", error.what());
        _lastOutage = OutageOf(error);
        co_return false;
    }
}

void InstallBackend(Scope& scope, const std::string& serverKey) {
    scope.Bind<DeviceIdService, IDeviceIdService>();
    scope.Bind<NakamaPoolRequests>();
    scope.Bind<NakamaRequests, INakamaRequests>();
    scope.Bind<NakamaBatchRequests, INakamaBatchRequests>();
    scope.Bind<NakamaService, INakamaService>(serverKey);
    scope.Bind<DeviceClock, IDeviceClock>();
    scope.Bind<GlobalTimeService, IGlobalTimeService>();
}

}
