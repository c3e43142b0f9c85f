#pragma once

#include "backend/DeviceIdService.hpp"
#include "backend/NakamaBatchRequests.hpp"
#include "backend/NakamaRequests.hpp"

namespace BackEnd {

// Keeps the connection to the game server: logs the device in, again and again if need be, behind a queue of
// calls that outlives every login.
class NakamaService final : public engine::Object, public INakamaService {
public:
    explicit NakamaService(std::string serverKey) : _serverKey(std::move(serverKey)) {}

    engine::Task<bool> Initialize(engine::CancellationToken token) override;
    Outage LastOutage() const override { return _lastOutage; }
    const NakamaProfile& Profile() const override { return _profile; }
    INakamaRequests& Requests() override { return *_requests; }
    INakamaBatchRequests& BatchRequests() override { return *_batchRequests; }

private:
    engine::Task<bool> LogIn();
    engine::Task<NakamaProfile> Connect(std::string deviceId);

    std::string _serverKey;
    std::optional<GameServerClient> _client;
    NakamaProfile _profile;
    engine::Task<bool> _login; // the latest; whoever wants one meanwhile waits for it
    Outage _lastOutage = Outage::NoAnswer;
    engine::Inject<IHttpTransport> _transport;
    engine::Inject<IDeviceIdService> _deviceIdService;
    engine::Inject<NakamaRequests> _requests;
    engine::Inject<NakamaBatchRequests> _batchRequests;
};

// Binds everything that leads to the server but the transport and the reconnection.
void InstallBackend(engine::Scope& scope, const std::string& serverKey);

}
